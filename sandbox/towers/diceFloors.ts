// The dice tower's floors: who waits on each, a leader on every twentieth, and nobody on the one with the wheel.
import { FLOORS, INSTANCE, WHEEL_FLOOR } from '../../src/utils/rules/diceTower.ts';

const KEEPERS = [102, 103, 104, 105, 111, 112, 113, 114];
const LEADERS = [131, 132, 133, 134, 135];
const STEP = 20;

export const isLed = (floor: number): boolean => floor % STEP === 0;
export function keeperOf(floor: number): number {
  if (floor === WHEEL_FLOOR) return 0;
  const kinds = isLed(floor) ? LEADERS : KEEPERS;
  return kinds[Math.floor(((floor - 1) / FLOORS) * kinds.length)] ?? 0;
}
export const SECONDS = 600;
export const FREE = 3;
/** The box of what a leader leaves; its number is that of its floor. */
export const boxOf = (floor: number): number => INSTANCE + floor;
/** "threshold#price&…" of common and golden dice, and the price of each spin. */
export const TIERS = { common: '1#10&4#20&8#50', golden: '1#50&4#80&8#120' };
export const SPINS = [10, 20, 30, 50, 80, 120, 160, 200];
export const PRIZES: readonly (readonly [itemId: number, count: number])[] = [
  [3031, 2],
  [3041, 30],
  [3042, 10],
  [1, 50_000],
  [3044, 3],
  [3032, 2],
  [3045, 20],
  [39051, 1],
];
