// Places and solids in space.
import { BOTH, type Dice } from './numbers.ts';

const { cos, sin, sqrt, PI } = Math;
/** Three axes and an origin, three numbers each. */
type Matrix = readonly [number, number, number, number, number, number, number, number, number, number, number, number];

/** Every step is taken inside the place before it: x to the body's left, y up, z ahead; angles in degrees. */
export class Place {
  readonly m: Matrix;
  constructor(m: Matrix = [1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0]) {
    this.m = m;
  }
  in(b: Matrix): Place {
    const [ax, ay, az, bx, by, bz, cx, cy, cz, ox, oy, oz] = this.m;
    const [dx, dy, dz, ex, ey, ez, fx, fy, fz, px, py, pz] = b;
    return new Place([
      ax * dx + bx * dy + cx * dz,
      ay * dx + by * dy + cy * dz,
      az * dx + bz * dy + cz * dz,
      ax * ex + bx * ey + cx * ez,
      ay * ex + by * ey + cy * ez,
      az * ex + bz * ey + cz * ez,
      ax * fx + bx * fy + cx * fz,
      ay * fx + by * fy + cy * fz,
      az * fx + bz * fy + cz * fz,
      ax * px + bx * py + cx * pz + ox,
      ay * px + by * py + cy * pz + oy,
      az * px + bz * py + cz * pz + oz,
    ]);
  }
  at(x: number, y: number, z = 0): Place {
    return this.in([1, 0, 0, 0, 1, 0, 0, 0, 1, x, y, z]);
  }
  size(x: number, y = x, z = x): Place {
    return this.in([x, 0, 0, 0, y, 0, 0, 0, z, 0, 0, 0]);
  }
  pitch(degrees: number): Place {
    const [c, s] = turn(degrees);
    return this.in([1, 0, 0, 0, c, s, 0, -s, c, 0, 0, 0]);
  }
  yaw(degrees: number): Place {
    const [c, s] = turn(degrees);
    return this.in([c, 0, -s, 0, 1, 0, s, 0, c, 0, 0, 0]);
  }
  roll(degrees: number): Place {
    const [c, s] = turn(degrees);
    return this.in([c, s, 0, -s, c, 0, 0, 0, 1, 0, 0, 0]);
  }
  /** How high it lies, and how far ahead. */
  get y(): number {
    return this.m[10];
  }
  get z(): number {
    return this.m[11];
  }
  /** The axes of this place around the point of another. */
  from({ m: [, , , , , , , , , x, y, z] }: Place): Place {
    const [ax, ay, az, bx, by, bz, cx, cy, cz] = this.m;
    return new Place([ax, ay, az, bx, by, bz, cx, cy, cz, x, y, z]);
  }
}
const turn = (degrees: number): [number, number] => [cos((degrees * PI) / 180), sin((degrees * PI) / 180)];

/** Solids fill the space from -1 to 1. Round ones hold x² + z² = p + 2qy + ry²: a ball, or a rod that narrows to `top`. */
export type Round = { readonly p: number; readonly q: number; readonly r: number; readonly top: number; readonly shell: boolean };
/** What lies behind all its sides. */
export type Side = readonly [x: number, y: number, z: number, distance: number];
export type Block = { readonly sides: readonly Side[] };
export type Solid = Round | Block;

export const BALL: Round = { p: 1, q: 0, r: -1, top: 0, shell: false };
const rods = new Map<number, Round>();
/** A `shell` is open in front and has no ends: a cape, a skirt. */
export function rod(top = 1, shell = false): Round {
  const key = shell ? -top : top;
  let found = rods.get(key);
  if (!found) {
    const k = (top - 1) / 2;
    const m = (top + 1) / 2;
    found = { p: m * m, q: m * k, r: k * k, top, shell };
    rods.set(key, found);
  }
  return found;
}
const block = (...sides: Side[]): Block => ({ sides });
const ENDS: Side[] = [
  [1, 0, 0, 1],
  [-1, 0, 0, 1],
];
export const BOX = block(...ENDS, [0, 1, 0, 1], [0, -1, 0, 1], [0, 0, 1, 1], [0, 0, -1, 1]);
export const GEM = block(...BOTH.flatMap((x) => BOTH.flatMap((y) => BOTH.map((z): Side => [x, y, z, 1]))));
export const BLADE = block(
  ...BOTH.flatMap((x) => BOTH.map((z): Side => [x, 0, z * 0.9, 1])),
  ...BOTH.map((z): Side => [0, 1, z * 0.6, 1.1]),
  [0, -1, 0, 1],
);
/** Two roofs: one steep, one flat that reaches out at the eaves. */
export const STEEP = block(...BOTH.map((z): Side => [0, 1.15, z, 1.05]), ...ENDS, [0, -1, 0, 0.12]);
export const EAVES = block(...BOTH.map((z): Side => [0, 2.2, z, 1.3]), ...ENDS, [0, -1, 0, 0]);
export const boulder = (roll: Dice): Block =>
  block(
    ...Array.from({ length: 14 }, (_, i): Side => {
      const y = 1 - (i + 0.5) / 7;
      const q = sqrt(1 - y * y);
      return [cos(i * 2.4) * q, y, sin(i * 2.4) * q, 0.72 + roll() * 0.22];
    }),
  );

/** A line of sight: a point, and the step towards the eye. Both it and the hit stay in place, for this runs 80,000 times a figure. */
export const ray = { ax: 0, ay: 0, az: 0, bx: 0, by: 0, bz: 0 };
/** How many steps from the point, and which way the surface looks there. */
export const hit = { t: 0, x: 0, y: 0, z: 0 };
function found(t: number, x: number, y: number, z: number): true {
  hit.t = t;
  hit.x = x;
  hit.y = y;
  hit.z = z;
  return true;
}

export function meetRound({ p, q, r, top, shell }: Round): boolean {
  const { ax, ay, az, bx, by, bz } = ray;
  const A = bx * bx + bz * bz - r * by * by;
  const B = ax * bx + az * bz - by * (q + r * ay);
  const D = B * B - A * (ax * ax + az * az - p - 2 * q * ay - r * ay * ay);
  let met = false;
  if (D >= 0) {
    let root = sqrt(D);
    for (let i = 0; i < 2 && !(met && A > 0); i++, root = -root) {
      const t = (root - B) / A;
      const y = ay + t * by;
      if (y <= 1 && y >= -1 && !(met && t < hit.t) && !(shell && az + t * bz > 0)) met = found(t, ax + t * bx, -q - r * y, az + t * bz);
    }
  }
  // the flat ends of a rod
  if (top && !shell)
    for (let y = -1; y < 2; y += 2) {
      const t = (y - ay) / by;
      const x = ax + t * bx;
      const z = az + t * bz;
      const wide = y < 0 ? 1 : top;
      if (!(met && t < hit.t) && x * x + z * z <= wide * wide) met = found(t, 0, y, 0);
    }
  return met;
}

export function meetBlock({ sides }: Block): boolean {
  const { ax, ay, az, bx, by, bz } = ray;
  let near = 1e9;
  let far = -1e9;
  let first = sides[0] as Side;
  for (let i = 0; i < sides.length; i++) {
    const side = sides[i] as Side;
    const facing = side[0] * bx + side[1] * by + side[2] * bz;
    const gap = side[3] - side[0] * ax - side[1] * ay - side[2] * az;
    if (facing < 1e-9 && facing > -1e-9) {
      if (gap < 0) return false;
    } else if (facing < 0) {
      if (gap / facing > far) far = gap / facing;
    } else if (gap / facing < near) {
      near = gap / facing;
      first = side;
    }
  }
  return near > far && found(near, first[0], first[1], first[2]);
}
