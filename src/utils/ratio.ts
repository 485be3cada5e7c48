// How full something is: 0 when there is no maximum, at most 1.
export const ratio = (value: number, maximum: number): number => (maximum > 0 ? Math.max(0, Math.min(1, value / maximum)) || 0 : 0);
