// Movement: rows of numbers that run through time, one a joint.
import { BOTH, mix, smooth, wave } from './numbers.ts';
import { Place } from './space.ts';

const { abs, floor, max, min } = Math;

/** A value that stays, or one that runs through the row: a loop comes back to its start, any other stops where the row ends. */
type Row = number | readonly number[];
function at(row: Row | undefined, t: number, loop: boolean): number {
  if (typeof row !== 'object') return row ?? 0;
  const n = row.length;
  const p = loop ? t * n : min(t, 0.9999) * (n - 1);
  const i = floor(p);
  return mix(row[i % n] as number, row[(i + 1) % n] as number, smooth(0, 1, p - i));
}
const swing = (middle: number, by: number, late = 0): number[] => Array.from({ length: 8 }, (_, i) => middle + by * wave(i / 8, late));
const lift = (middle: number, by: number, late = 0): number[] => swing(0, by, late).map((v) => middle + max(0, v));

export type Action = 'stand' | 'walk' | 'attack' | 'cast' | 'hit' | 'die';
/** Milliseconds a frame; a loop's last frame is followed by its first. */
type Timing = { frames: number; time: number; loop?: boolean };

// ---- Persons: degrees, of arms [ahead, out, bent], legs [ahead, bent, out] and the weapon's tilt from upright [ahead, out]
const JOINTS = {
  // So far ahead that a blade hides no face, from whichever side one looks.
  armR: [6, 26, 42],
  armL: [-4, 12, 24],
  legR: [-6, 8, 4],
  legL: [8, 8, 4],
  aim: [40, 18, 0],
} satisfies Record<string, [Row, Row, Row]>;
type Joint = keyof typeof JOINTS;
const BODY = ['lean', 'turn', 'nod', 'hop', 'fall', 'flap', 'blow'] as const;
type Body = (typeof BODY)[number];
type Motion = Timing & { [K in Joint]?: readonly [Row, Row?, Row?] } & { [K in Body]?: Row };

export const ACTIONS: Record<Action, Motion> = {
  stand: {
    frames: 6,
    time: 180,
    loop: true,
    lean: swing(2, 1),
    armR: [6, 26, swing(42, 3)],
    armL: [-4, 12, swing(24, 4, 0.1)],
    aim: [swing(40, 2), 18],
    flap: swing(0, 1),
    blow: swing(2, 2),
  },
  walk: {
    frames: 8,
    time: 80,
    loop: true,
    lean: 9,
    turn: swing(0, 10, 0.5),
    nod: -4,
    armR: [swing(6, -20), 16, 52],
    armL: [swing(0, 28), 12, 42],
    aim: [swing(28, -8), 22],
    legR: [swing(0, 34), lift(10, 42, 0.25)],
    legL: [swing(0, -34), lift(10, 42, 0.75)],
    flap: swing(0, 1),
    blow: swing(18, 4, 0.3),
  },
  attack: {
    frames: 8,
    time: 60,
    lean: [4, -8, -12, 14, 26, 22, 10, 4],
    turn: [0, -46, -60, 20, 48, 42, 16, 0],
    flap: [0, 1, 1, -1, -1, 0, 0, 0],
    blow: [2, -8, -8, 24, 34, 22, 8, 2],
    armR: [
      [6, 110, 155, 112, 62, 40, 30, 6],
      [26, 40, 34, 20, 4, 4, 14, 26],
      [42, 66, 60, 10, 6, 20, 40, 42],
    ],
    armL: [
      [-4, 40, 50, 0, -30, -30, -10, -4],
      [12, 22, 22, 22, 22, 22, 16, 12],
      [24, 50, 50, 50, 50, 50, 40, 24],
    ],
    legR: [
      [-6, -16, -22, -30, -36, -32, -14, -6],
      [8, 16, 20, 10, 8, 10, 8, 8],
    ],
    legL: [
      [8, 10, 16, 40, 46, 42, 20, 8],
      [8, 16, 20, 30, 42, 38, 18, 8],
    ],
    aim: [
      [40, -30, -64, 40, 110, 132, 64, 40],
      [18, 28, 20, 0, -30, -40, 0, 18],
    ],
  },
  cast: {
    frames: 8,
    time: 70,
    lean: [2, -4, -8, -10, -8, 13, 10, 2],
    nod: [0, -4, -12, -16, -14, 4, 2, 0],
    hop: [0, 0, 2, 7, 8, 0, 0, 0],
    flap: [0, 0.6, 1, 1, 1, -1, -0.4, 0],
    blow: [2, 6, 12, 16, 16, -6, 0, 2],
    armR: [
      [6, 80, 130, 150, 150, 95, 80, 6],
      [26, 22, 24, 26, 26, 6, 10, 26],
      [42, 44, 26, 16, 16, 6, 16, 42],
    ],
    armL: [
      [-4, 60, 120, 140, 140, 90, 70, -4],
      [12, 20, 26, 30, 30, 10, 12, 12],
      [24, 40, 24, 16, 16, 4, 20, 24],
    ],
    aim: [
      [40, 12, 0, -4, 0, 62, 50, 40],
      [18, 8, 4, 0, 0, 0, 4, 18],
    ],
  },
  hit: {
    frames: 4,
    time: 70,
    lean: [2, -28, -16, 2],
    turn: [0, 26, 12, 0],
    nod: [0, -20, 8, 0],
    blow: [2, 14, 8, 2],
    armR: [
      [6, 50, 40, 6],
      [26, 36, 32, 26],
      [42, 54, 50, 42],
    ],
    armL: [[-4, 50, 30, -4], [12, 40, 30, 12], 30],
    legR: [[-6, 18, 8, -6], 14],
    legL: [[8, -22, -10, 8], 14],
    aim: [
      [40, 54, 46, 40],
      [18, 48, 36, 18],
    ],
  },
  die: {
    frames: 8,
    time: 90,
    fall: [0, 0, 8, 40, 80, 92, 87, 90],
    lean: [2, -14, 16, 12, 0, 0, 0, 0],
    nod: [0, -20, 20, 0, -8, -4, -4, -4],
    armR: [
      [6, 70, 40, 60, 40, 30, 30, 30],
      [26, 50, 40, 50, 70, 76, 76, 76],
      [42, 24, 24, 24, 24, 24, 24, 24],
    ],
    armL: [[-4, 60, 30, 50, 30, 20, 20, 20], [12, 40, 40, 50, 60, 66, 66, 66], 30],
    legR: [
      [-6, 6, 36, 30, 12, 6, 6, 6],
      [8, 20, 90, 70, 30, 18, 18, 18],
    ],
    legL: [
      [8, -6, 20, 12, -4, -6, -6, -6],
      [8, 20, 80, 60, 20, 8, 8, 8],
    ],
    aim: [
      [40, 44, 30, 10, 0, 0, 0, 0],
      [18, 50, 70, 90, 100, 104, 104, 104],
    ],
  },
};
/** What a rider does otherwise: the legs hold on, and walking is only being carried. */
const SEATED: Partial<Motion> = { legR: [58, 62, 30], legL: [58, 62, 30] };
const CARRIED: Motion = {
  ...ACTIONS.walk,
  lean: swing(5, 3),
  turn: 0,
  nod: 0,
  hop: swing(0, 1.6, 0.1),
  armR: [14, 24, 56],
  armL: [42, 6, 30],
  aim: [swing(18, 4), 26],
  blow: swing(20, 6, 0.2),
};

type Turn = readonly [number, number, number];
export type Pose = Record<Joint, Turn> & Record<Body, number> & { seated: boolean };
export function pose(action: Action, t: number, seated = false): Pose {
  const motion = seated ? { ...(action === 'walk' ? CARRIED : ACTIONS[action]), ...SEATED } : ACTIONS[action];
  const value = (row: Row | undefined) => at(row, t, motion.loop === true);
  const joint = (name: Joint): Turn => {
    const [a, b, c] = JOINTS[name];
    const [x, y, z] = motion[name] ?? JOINTS[name];
    return [value(x ?? a), value(y ?? b), value(z ?? c)];
  };
  const body = Object.fromEntries(BODY.map((name) => [name, value(motion[name])])) as Record<Body, number>;
  return { ...body, seated, armR: joint('armR'), armL: joint('armL'), legR: joint('legR'), legL: joint('legL'), aim: joint('aim') };
}

type Leg = { thigh: Place; shin: Place; foot: Place };
/** `s`: -1 the right, 1 the left. */
type Arm = { s: number; upper: Place; fore: Place; hand: Place };
export type Joints = {
  hip: Place;
  waist: Place;
  chest: Place;
  head: Place;
  legs: Leg[];
  arms: Arm[];
  /** The right hand's place with the body's axes. */
  grip: Place;
  slim: number;
  lean: number;
  blow: number;
  flap: number;
  /** How far the feet are apart. */
  stride: number;
};
/** The joints of a body in a pose. The lower foot finds the ground, so weight and bob come by themselves. */
export function joints(p: Pose, o = new Place(), slim = 1, saddle = 0): Joints {
  const legsOf = (hip: Place) =>
    BOTH.map((s) => {
      const [ahead, bent, out] = s < 0 ? p.legR : p.legL;
      const thigh = hip
        .at(s * 6 * slim, 0)
        .roll(s * out)
        .pitch(-ahead);
      const shin = thigh.at(0, -14).pitch(bent);
      return { thigh, shin, foot: shin.at(0, -13).pitch(ahead * 0.6 - bent * 0.7) };
    });
  const free = legsOf(new Place());
  const stand = 3.5 - min(...free.map(({ foot }) => foot.y));
  const hip = o.at(0, p.hop + (p.seated ? saddle : stand)).yaw(p.turn * 0.35);
  const waist = hip.pitch(p.lean).yaw(p.turn * 0.65);
  const chest = waist.at(0, 17);
  const head = chest
    .at(0, 22, 1)
    .pitch(-10 - p.lean * 0.6 + p.nod)
    .yaw(p.turn * -0.5);
  const arm = (s: number): Arm => {
    const [ahead, out, bent] = s < 0 ? p.armR : p.armL;
    const upper = chest
      .at(s * 12.5 * slim, 5)
      .roll(s * out)
      .pitch(-ahead);
    const fore = upper.at(0, -10.5).pitch(-bent);
    return { s, upper, fore, hand: fore.at(0, -11) };
  };
  const right = arm(-1);
  const grip = waist.from(right.hand).roll(p.aim[1]).pitch(p.aim[0]);
  const stride = p.seated ? 0 : max(...free.map(({ foot }) => abs(foot.z)));
  const { lean, blow, flap } = p;
  return { hip, waist, chest, head, legs: legsOf(hip), arms: [right, arm(1)], grip, slim, lean, blow, flap, stride };
}

// ---- Beasts
const GAIT = ['tall', 'flap', 'gait', 'go', 'rear', 'tip', 'open'] as const;
/**
 * flap: beats a round; gait: how far the legs swing; tall: stretched; go: ahead; rear: head up; tip: over on the side; open: jaws and claws.
 */
export type Gait = Record<(typeof GAIT)[number], number> & { t: number };
type Move = Timing & { [K in (typeof GAIT)[number]]?: Row };
const ATTACK: Move = {
  frames: 8,
  time: 65,
  tall: [1, 0.86, 0.82, 1.14, 1.04, 0.96, 1, 1],
  flap: 2,
  gait: 0.3,
  go: [0, -9, -13, 16, 26, 18, 6, 0],
  rear: [0, -6, -12, 14, 4, 0, 0, 0],
  open: [0, 0.4, 1, 1, 0, 0, 0, 0],
};
export const MOVES: Record<Action, Move> = {
  stand: { frames: 6, time: 180, loop: true, tall: swing(1, 0.03), flap: 1 },
  walk: { frames: 8, time: 90, loop: true, tall: swing(1, 0.04), flap: 2, gait: 1 },
  attack: ATTACK,
  cast: ATTACK,
  hit: { frames: 4, time: 70, tall: [1, 0.88, 1.05, 1], flap: 1, go: [0, -10, -5, 0], rear: [0, 12, 5, 0] },
  die: {
    frames: 8,
    time: 90,
    tall: [1, 1.1, 0.95, 1, 0.92, 1, 1, 1],
    go: [0, -8, -10, -10, -10, -10, -10, -10],
    tip: [0, 0, 14, 60, 90, 84, 88, 88],
  },
};
export function gait(action: Action, t: number): Gait {
  const move = MOVES[action];
  return { t, ...(Object.fromEntries(GAIT.map((name) => [name, at(move[name], t, move.loop === true)])) as Omit<Gait, 't'>) };
}
