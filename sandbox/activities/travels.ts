// The adventure's board: what lies on its places, what happens on some of them, and what the laps bring.
export const TRAVELS = 2402;
/** The common die and the one that obeys. */
export const DICE = [93951, 93952] as const;
type Gift = readonly [itemId: number, count: number];

/** 1 a chest that costs something to open, 2 a stranger who plays for steps, 3 a tale without a choice. */
export const Event = { chest: 1, stranger: 2, tale: 3 } as const;
const EVENTS: Record<number, number> = {
  5: Event.chest,
  9: Event.tale,
  14: Event.stranger,
  19: Event.chest,
  24: Event.tale,
  29: Event.stranger,
};
const GIFTS: readonly Gift[] = [
  [1, 3000],
  [3041, 3],
  [3005, 10],
  [3042, 1],
  [6, 10],
  [3006, 10],
  [3045, 2],
  [3031, 1],
];
export const PRICE = 20;
export const CHEST: Gift = [3044, 1];
export const places = Array.from({ length: 32 }, (_, i) => ({
  id: i + 1,
  gift: GIFTS[i % GIFTS.length] as Gift,
  event: EVENTS[i + 1] ?? 0,
}));
export const questionOf = (event: number): string => `${10_300 + event}${event === Event.tale ? '' : `#${10_310 + event}`}`;

const lap = (points: readonly number[], gifts: readonly Gift[]) => points.map((point, i) => ({ point, gift: gifts[i] as Gift }));
/** Three rewards on the way, then those of which one can be chosen. */
export const laps = [
  lap(
    [10, 20, 30, 40, 40, 40],
    [
      [3041, 20],
      [3042, 5],
      [3031, 2],
      [3044, 3],
      [3032, 2],
      [39051, 1],
    ],
  ),
  lap(
    [15, 30, 45, 60, 60, 60],
    [
      [3041, 40],
      [3042, 10],
      [3031, 3],
      [3044, 5],
      [3032, 3],
      [39052, 1],
    ],
  ),
  lap(
    [25, 50, 75, 100, 100, 100],
    [
      [3041, 60],
      [3042, 20],
      [3031, 5],
      [3044, 10],
      [3032, 5],
      [39053, 1],
    ],
  ),
];
export const rewardId = (lap: number, at: number): number => TRAVELS * 100 + lap * 10 + at;
