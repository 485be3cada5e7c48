/** The leader that comes from outside, and the shop of the full hour. */
export const RAIDER = 191;
export const CALLED_SHOP = 2381;
