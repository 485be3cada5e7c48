// The periods of the hall of fame are weeks.
export const WEEK = 7 * 86_400;
export const weekOf = (time: number): number => Math.floor(time / 1000 / WEEK);
export const hallWeek = weekOf(Date.now());
/** Server seconds. */
export const hallEnds = (hallWeek + 1) * WEEK;
/** It is the fifth. */
export const hallPeriod = 5;
