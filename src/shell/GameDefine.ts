// Sizes, speeds and limits of the world.
import { fresh } from '../utils/fresh.ts';

export const GameDefine = fresh(() => ({
  MAP_TILE_WIDTH: 512,
  MAP_TILE_HEIGHT: 256,
  MAP_GRID_WIDTH: 48,
  MAP_GRID_HEIGHT: 32,
  /** Smaller on mini-game hosts. */
  MAX_MAP_CACHE: 40,

  /** Speeds are pixels in a sixtieth of a second. */
  RUN_SPEED: 3.7,
  Walk_SPEED: 3.4,
  /** Monsters; running ones move at twice this. */
  MWalk_SPEED: 1.48,
  Minion_SPEED: 2.7,

  /** A bullet aims this far above its target's feet. */
  SKILL_HitTestY: 60,
  Effect_Wait_Time: 500,
  AttackDelay: 400,

  /** Models whose pictures failed to load. */
  logstr: [] as number[],
}));
