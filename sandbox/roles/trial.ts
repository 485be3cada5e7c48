// The trials of rebirth: what each level asks and gives.
import { byCareer } from './lines.ts';

export const LAST = 19;
/** So many are part of the story. */
export const TOLD = 2;
/** The level from which the trial after a rebirth level is open. */
export const needOf = (rebirth: number): number => (rebirth > 0 ? Math.min(150, 60 + 10 * rebirth) : 50);
/** What having reached a rebirth level gives. */
export const giftOf = (rebirth: number): string => byCareer({ hp: rebirth * 800, attack: rebirth * 45, defence: rebirth * 25 });
/** Stones of three grades, the better ones after more rebirths. */
export const priceOf = (rebirth: number, point: number): string => {
  const grade = Math.min(2, Math.floor(rebirth / 2));
  return `${91601 + grade}#${(rebirth % 2) * 4 + Math.ceil(point / 2) + 1}`;
};
/** Per cent: the last points like to go out again. */
export const chanceOf = (point: number): number => (point < 6 ? 100 : point < 9 ? 80 : 60);
/** Tasks are numbered by kind, rebirth level and step. */
export const taskId = (type: number, star: number, step: number): number => type * 1000 + star * 10 + step;
/** Kinds of the tasks, by body. */
export const TRIALS = { 1: 201, 2: 202 } as const;
/** Who is hunted in the second and third step: the beast and how many. */
export const HUNTS = [
  [103, 20],
  [104, 20],
  [105, 20],
] as const;
export const huntOf = (star: number, step: number): (typeof HUNTS)[number] => HUNTS[(star + step) % HUNTS.length] ?? HUNTS[0];
