// Hunts for dragon balls, crystals and warrior cards: what they cost and give.
export const [BALLS, BALL_GOALS, CRYSTALS, CARDS] = [2421, 168, 2422, 2423] as const;
/** The hunt for cards once more, in the tavern of the nation war. */
export const TAVERN = 2424;
/** "count#price&…" */
export const PRICES = { [BALLS]: '1#20&10#180&50#800', [CRYSTALS]: '1#30&10#270' };
export const CRYSTAL_TARGET = 100;
/** Whenever the bar is full. */
export const CRYSTAL_SURPRISE = '39052#1';
export const KEY = 26;
/** A missing key's worth. */
export const KEY_PRICE = 50;

export const ballPrizes = '3044#1&3032#1&39051#1&3042#5&3041#10&3045#5';
/** A chance in hundredths of a percent, and the prizes that have it. */
export const rates: readonly (readonly [rate: number, items: string])[] = [
  [50, '39051-1'],
  [450, '3044-1;3032-1'],
  [2500, '3042-5;3045-5'],
  [7000, '3041-10;3005-20;3006-20;1-5000;3031-1;6-10;3001-20'],
];
export const rateBox = (at: number): number => 24_210 + at;
export const crystalPrizes = [3044, 3032, 3042, 3045, 3041, 3031, 39052];

/** Hunts for each of the seven balls, and the part of the later ones that is full from the start. */
export const balls: readonly (readonly [hunts: number, reward: string, filled?: number])[] = [
  [10, '3031#3&3041#20'],
  [30, '3042#10&3032#1', 10],
  [60, '3044#3&3045#20', 10],
  [100, '3032#3&3042#20', 15],
  [200, '39051#1&3044#5', 15],
  [350, '39052#1&3044#10', 20],
  [500, '39053#1&3032#10', 20],
];
export const ballGoal = (at: number): number => 16_801 + at;
/** The better cards lie in the first pool, where they come less often. */
export const pools = { 1: [5001, 5003, 5004, 5002], 2: [5005, 5006, 5002] } as const;
export const poolBox = (pool: number): number => 24_230 + pool;
