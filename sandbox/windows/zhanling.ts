// The war spirit that the gallery looks at: the player's first.
export const opened = { 649: [[1, 1]], 656: [[1, 1]] };
