// What the healer takes.

/** From so many cures a day on, the next one costs this. */
export const PRICES: readonly [from: number, cost: string][] = [
  [1, '1#200'],
  [5, '1#1000'],
  [10, '1#5000'],
];
