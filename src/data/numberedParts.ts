// What systems of a few numbered parts, each with levels, ask of them.

/** The highest value that at least `count` of them reach, not below `least`; 0 for none. */
export function reachedBy(values: readonly number[], count: number, least = 0): number {
  const sorted = values.toSorted((a, b) => b - a);
  const reached = sorted[count - 1] ?? 0;
  return reached >= least ? reached : 0;
}
