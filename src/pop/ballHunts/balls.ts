// How full the seven dragon balls are after so many hunts.
export type BallGoal = {
  /** The hunts that it takes. */
  needed: number;
  /** The part of it, in hundredths, that is full from the start. */
  cost?: number | undefined;
};
/** Grey balls wait for those before them. */
export type Ball = { percent: number; grey: boolean };
const MOST = 0.99;
const thousandths = (value: number) => Math.round(value * 1000) / 1000;

export function fillBalls(hunts: number, goals: readonly BallGoal[]): Ball[] {
  const current = goals.findIndex(({ needed }) => needed > hunts);
  return goals.map(({ needed, cost }, i) => {
    if (current < 0 || i < current) return { percent: 100, grey: false };
    if (i > current) return { percent: 0, grey: true };
    const before = goals[i - 1]?.needed ?? 0;
    const span = Math.floor((needed - before) / ((100 - (cost ?? 0)) / 100));
    const full = cost ? (cost + Math.floor(100 * thousandths((hunts - before) / span))) / 100 : thousandths(hunts / needed);
    return { percent: Math.floor(100 * Math.min(full, MOST)), grey: false };
  });
}
