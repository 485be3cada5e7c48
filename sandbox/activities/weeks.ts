// The periods of the hall of fame are weeks.
export const WEEK = 7 * 86_400;
const now = Math.floor(Date.now() / 1000 / WEEK);
/** Server seconds. */
export const hallEnds = (now + 1) * WEEK;
/** It is the fifth. */
export const hallPeriod = 5;
