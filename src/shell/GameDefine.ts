// Fixed measures and speeds of the world.
export const GameDefine = {
  MAP_GRID_WIDTH: 48,
  MAP_GRID_HEIGHT: 32,
  MAP_TILE_WIDTH: 512,
  MAP_TILE_HEIGHT: 256,
  MAX_MAP_CACHE: 40,
  /** A skill aims this many pixels above the foot. */
  SKILL_HitTestY: 60,
  /** Pixels in a sixtieth of a second. */
  Walk_SPEED: 3.4,
  RUN_SPEED: 3.7,
  MWalk_SPEED: 1.48,
  Minion_SPEED: 2.7,
  /** Models whose picture did not arrive. */
  logstr: [] as number[],
};
