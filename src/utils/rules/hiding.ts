// Who hides whom in a fight.

/** So many cells a figure reaches up from its feet, with what stands over its head. */
export const TALL = 3;

/** Whether one hides the other who stands `deep` cells above it and `aside` cells beside it: the lower one covers the other, also from a column beside her; in one column her bars and numbers lie on him, too. `girth`: cells that the larger body takes to each side of its own. */
export function areInWay(deep: number, aside: number, girth = 0): boolean {
  const far = Math.abs(aside);
  return deep ? Math.abs(deep) <= TALL && far <= Math.max(deep > 0 ? 1 : 0, girth) : !far;
}
