// Which way the stick points: the thumb's own angle, held until it is well past the border.
import { turnTo } from '../utils/degrees.ts';
import { DirectionUtil } from '../world/Direction.ts';

/** Degrees of one of the eight directions, and how far past its border it still holds. */
const SECTOR = 45;
const HOLD = 10;

/** So many degrees off the middle of a direction the thumb leans to that side. */
const LEANS = 3;
/** To which side of a direction the thumb leans; straight ahead it is as `before`. */
export function stickLean(dx: number, dy: number, direction: number, before: 1 | -1): 1 | -1 {
  const off = turnTo((direction - 2) * SECTOR, (Math.atan2(-dy, dx) * 180) / Math.PI);
  return Math.abs(off) < LEANS ? before : off > 0 ? 1 : -1;
}

/** The thumb's place from the middle; `held` is the direction that it pointed to before, −1 for none. */
export function stickDirection(dx: number, dy: number, held = -1): number {
  const angle = (Math.atan2(-dy, dx) * 180) / Math.PI;
  if (held >= 0 && Math.abs(turnTo((held - 2) * SECTOR, angle)) <= SECTOR / 2 + HOLD) return held;
  return DirectionUtil.getDirByAngle(angle);
}
