// Attributes that come as the two ends of a range: lower end, upper end, name of both.
export const RANGES: readonly (readonly [min: number, max: number, name: string])[] = [
  [4, 5, '攻　　击'],
  [92, 93, '魔　　法'],
  [94, 95, '道　　术'],
  [6, 7, '防　　御'],
  [20, 21, '魔　　防'],
];
