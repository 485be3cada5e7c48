// The talent tree: four tiers, each node with those before it. It branches as its places do.
export const TIERS = [12, 16, 22, 27];
export const SEED = 91731;
export const nodeId = (tier: number, node: number): number => tier * 100 + node;
/** Which nodes lead to each: mostly the one or two before. */
const BEFORE: readonly Record<number, readonly number[]>[] = [
  { 1: [], 2: [1], 3: [2], 4: [3], 5: [3], 6: [4], 7: [5], 8: [6], 9: [7], 10: [8, 9], 11: [10], 12: [11] },
  {
    1: [],
    2: [1],
    3: [2],
    4: [3],
    5: [3],
    6: [4],
    7: [5],
    8: [6, 7],
    9: [8],
    10: [9],
    11: [12],
    12: [10],
    13: [10],
    14: [13],
    15: [11, 12],
    16: [13, 14],
  },
];
export const before = (tier: number, node: number): readonly number[] =>
  BEFORE[tier - 1]?.[node] ?? (node < 4 ? [node - 1].filter(Boolean) : [node - 2, node - 1]);
