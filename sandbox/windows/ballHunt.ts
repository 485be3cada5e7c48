// With what the gallery opens the windows of the hunts.
const rewards = [3041, 3042, 3044, 3031, 3045, 1].map((itemId, i) => ({ itemId, count: i + 1 }));
export const opened = { 321: [2423, 1], 572: [168], 602: [{ rewards }] };
