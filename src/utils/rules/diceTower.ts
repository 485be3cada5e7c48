// What dice cost, and where a throw leads.
import { pairs } from '../packed.ts';

export const FLOORS = 100;
/** The floor whose reward is a wheel. */
export const WHEEL_FLOOR = 50;
/** The instance of a floor is this and its number. */
export const INSTANCE = 110_000;

/** "threshold#price&…": what the next one costs when so many were bought today. */
export function tierPrice(tiers: string | undefined, bought: number): number {
  return pairs(tiers).findLast(([from]) => from <= bought + 1)?.[1] ?? 0;
}
/** The last floor leads back to the first ones. */
export const floorAfter = (floor: number, face: number): number => (floor === FLOORS ? face : Math.min(FLOORS, floor + face));
