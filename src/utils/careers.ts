// The three careers, which are counted from 1.
export const CAREERS = [
  { id: 1, name: '战士', short: '战', power: '攻击', attack: [4, 5], figure: 'warrior' },
  { id: 2, name: '法师', short: '法', power: '魔法', attack: [92, 93], figure: 'mage' },
  { id: 3, name: '道士', short: '道', power: '道术', attack: [94, 95], figure: 'monk' },
] as const;
/** `power` is what it fights with, `attack` the attributes with its lower and upper end, `figure` how it is drawn. */
export type Career = (typeof CAREERS)[number];
/** The upper end of each one's own attack. */
export const ATTACKS = CAREERS.map(({ attack }) => attack[1]);
/** Whoever has none yet counts as the first. */
export const careerOf = (id: number): Career => CAREERS[id - 1] ?? CAREERS[0];
export const otherCareers = (id: number): number[] => CAREERS.flatMap((career) => (career.id === id ? [] : [career.id]));
