/** Wakes spirit weapons. */
export const SPIRIT_DUST = 91721;
