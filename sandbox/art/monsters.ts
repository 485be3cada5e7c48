// Monsters: four legs are rows of one table, two legs wear the joints of a person, the rest have bodies of their own.
import { STEEL } from './costumes.ts';
import type { Film, Paint } from './film.ts';
import { club, spear, WEAPONS } from './gear.ts';
import { type Action, type Gait, gait, joints, pose } from './movement.ts';
import { BOTH, type Color, dice, wave, within } from './numbers.ts';
import { BALL, boulder, GEM, Place, type Solid } from './space.ts';

const { abs, atan2, hypot, max, min, PI, sin, sqrt } = Math;

const eyes =
  (x: number, y: number, rx: number, ry: number, color: Color, shine = false): Paint =>
  (qx, qy, qz) =>
    qz > 0 &&
    within(abs(qx), qy, x, y, rx, ry) &&
    (shine && within(abs(qx), qy, x - rx * 0.25, y + ry * 0.4, rx * 0.4, ry * 0.32) ? '#ffffff' : color);

// ---- Four legs
type Beast = {
  long: number;
  high: number;
  girth: number;
  head: number;
  leg: number;
  ear?: number;
  horn?: boolean;
  /** To both sides. */
  horns?: Color;
  snout?: number;
  tail?: number;
  neck?: number;
  rough?: number;
  color: Color;
  belly: Color;
  eye: Color;
  mane?: Color;
  stripe?: Color;
  spikes?: Color;
  wings?: Color;
  scales?: Color;
  /** Under which it hides. */
  shell?: Color;
  /** On its back and its tail, from the root to the tip. */
  flames?: readonly Color[];
};
const HARE: Beast = {
  long: 9,
  high: 12,
  girth: 8.5,
  head: 9,
  leg: 3,
  ear: 13,
  horn: true,
  color: '#cdb48e',
  belly: '#f1e6cc',
  eye: '#2a1512',
};
const WOLF: Beast = {
  long: 19,
  high: 25,
  girth: 11,
  head: 11,
  leg: 3.6,
  ear: 8,
  snout: 9,
  tail: 26,
  rough: 1.6,
  color: '#7d7a7c',
  belly: '#c2b9ae',
  eye: '#ffd24a',
  mane: '#4d4a50',
};
const FLAME_WOLF: Beast = {
  long: 20,
  high: 29,
  girth: 10.5,
  head: 9.5,
  leg: 3.3,
  ear: 9,
  snout: 10,
  tail: 24,
  rough: 1.4,
  color: '#4d7f8e',
  belly: '#bfe0d8',
  eye: '#ffe45a',
  mane: '#31596c',
  flames: ['#e4fff4', '#c0ffe8', '#94f8dc', '#66ecd2', '#3fdcca', '#28c6c2', '#1eaabb', '#1b8cae'],
};
const TIGER: Beast = {
  long: 21,
  high: 27,
  girth: 13,
  head: 14,
  leg: 5,
  ear: 6,
  snout: 6,
  tail: 30,
  color: '#f2ead8',
  belly: '#ffffff',
  eye: '#2f86dc',
  stripe: '#4a4248',
};
const DRAGON: Beast = {
  long: 30,
  high: 38,
  girth: 21,
  head: 14,
  leg: 8,
  snout: 19,
  tail: 62,
  neck: 30,
  color: '#a8322c',
  belly: '#f0b45c',
  eye: '#ffe45a',
  spikes: '#f5cf7c',
  wings: '#7c1f2c',
  scales: '#862822',
};

const TURTLE: Beast = {
  long: 24,
  high: 21,
  girth: 19,
  head: 11,
  leg: 6.5,
  snout: 6,
  tail: 46,
  color: '#4a6a72',
  belly: '#c8d0a8',
  eye: '#9ff0ff',
  shell: '#24404c',
};

const PIG: Beast = {
  long: 15,
  high: 18,
  girth: 15,
  head: 12,
  leg: 4.4,
  ear: 5,
  snout: 7,
  color: '#f2a8a4',
  belly: '#ffd8cc',
  eye: '#3a1c1c',
};

const OX: Beast = {
  long: 21,
  high: 27,
  girth: 15,
  head: 11,
  leg: 5,
  ear: 5,
  snout: 8,
  tail: 24,
  horns: '#f0e6cc',
  color: '#8a5c3c',
  belly: '#d9b48c',
  eye: '#1e1210',
};

export function fourLegs(f: Film, o: Place, k: Beast, m: Gait): void {
  const { long, girth: g, head: s, leg: w, rough = 0, neck: n = 0, tail = 0, snout, ear, color } = k;
  const l = k.high * 0.52;
  const gape = m.open * 28;
  const top = o.at(0, k.high + m.gait * 2 * abs(wave(m.t)));
  const skin = {
    rough,
    paint: (x: number, y: number, z: number) =>
      k.stripe && y > -0.5 && sin(z * 11 + abs(x) * 3) > 0.5
        ? k.stripe
        : y < -0.45
          ? k.belly
          : k.scales && sin(x * 22) * sin(z * 22) > 0.55 && k.scales,
  };
  for (const [z, x, late] of [
    [1, -1, 0],
    [1, 1, 0.12],
    [-1, -1, 0.5],
    [-1, 1, 0.62],
  ] as const) {
    const ahead = m.gait * 38 * wave(m.t, late);
    const leg = top.at(x * g * 0.55, -g * 0.2, z * long * 0.8).pitch(-ahead);
    const shin = leg.at(0, -l * 0.8).pitch(z > 0 ? max(0, ahead) * 0.6 : 12 + max(0, -ahead) * 0.5);
    f.ball(leg.at(0, -l * 0.4), w * 1.3, l * 0.62, w * 1.6, color, { rough, paint: (x, y, z) => y > -0.45 && skin.paint(x, y, z) });
    f.rod(shin.at(0, -l * 0.45), w * 0.7, l * 0.55, w * 0.8, color, { top: 1.2 });
    f.ball(shin.at(0, -l * 0.92, w * 0.5), w * 1.1, w * 0.8, w * 1.5, color);
    for (let i = -1; i < 2 && n; i++) f.ball(shin.at(i * w * 0.6, -l * 0.98, w * (1.9 - abs(i) * 0.2)), 1.6, 1.6, 3, '#f6e6bc');
  }
  for (const [y, z, wide, deep] of [
    [1, 0.55, 1, 0.75],
    [0, -0.5, 0.92, 0.8],
    [0, 0, 0.88, 1],
  ] as const)
    f.ball(top.at(0, y, z * long), g * wide, g * wide * 1.06, long * deep, color, skin);
  if (k.shell)
    f.ball(top.at(0, g * 0.5), g * 1.5, g * 1.05, long * 1.25, k.shell, {
      ...{ shine: 0.25 },
      // Plates, with light between them.
      paint: (x, y, z) =>
        y < -0.1 ? k.belly : (abs(sin(x * 5)) < 0.12 || abs(sin(z * 6 + (sin(x * 5) > 0 ? 1.5 : 0))) < 0.12) && '#6ac4c8',
    });
  if (k.mane) f.ball(top.at(0, g * 0.45, long * 0.85), g * 1.02, g * 1.02, g * 0.95, k.mane, { rough: 3 });
  const throat = top.at(0, g * 0.5, long * 1.05).pitch(26 - m.open * 20);
  const h = throat.at(0, n + s * 0.55, n ? 4 : s * 0.35).pitch(n ? 4 : -22 - m.open * 10);
  f.ball(h, s, s * 0.9, s, color, { rough: rough * 0.5, paint: eyes(0.46, 0.14, 0.2, 0.19, k.eye) });
  if (k.horn)
    f.rod(
      h
        .at(0, s * 0.9, s * 0.5)
        .pitch(24)
        .at(0, 4),
      1.8,
      6,
      1.8,
      '#fff0c8',
      { top: 0.1 },
    );
  if (k.horns)
    for (const x of BOTH) {
      const root = h.at(x * s * 0.7, s * 0.7).roll(x * -70);
      f.rod(root.at(0, 4), 2.8, 5, 2.8, k.horns);
      f.rod(
        root
          .at(0, 8)
          .roll(x * 52)
          .at(0, 5),
        2.6,
        6,
        2.6,
        k.horns,
        { top: 0.2 },
      );
    }
  if (snout) {
    f.ball(
      h
        .at(0, -s * 0.5, s * 0.5)
        .pitch(gape)
        .at(0, 0, 2),
      s * 0.42,
      s * 0.22,
      snout,
      k.belly,
    );
    f.ball(h.at(0, -s * 0.2, s * 0.7).pitch(-gape * 0.3), s * 0.54, s * 0.42, snout, k.stripe ? k.belly : color, {
      paint: (_x, y, z) => z > 0.74 && y > 0 && '#1e1412',
    });
  }
  if (ear)
    for (const x of BOTH) {
      const root = h.at(x * s * 0.55, s * 0.75 + ear * 0.4, -1).roll(x * -14);
      const inside: Paint = (a, b, z) => z > 0 && abs(a) < (k.mane ? 0.3 - b * 0.2 : 0.5) && '#d59a86';
      const place = root.pitch(-10 - m.gait * 20);
      // A wolf's are pointed.
      if (k.mane) f.rod(place, s * 0.4, ear, s * 0.18, k.mane, { top: 0.12, paint: inside });
      else f.ball(place, s * 0.28, ear, s * 0.16, color, { paint: inside });
    }
  const links = max(1, tail / 5);
  const thick = (i: number) => (n ? 11 * (1 - i * 0.85) : k.mane ? 3 + 3.4 * sin(i * PI) : tail ? 3 : 5);
  let link = top.at(0, g * 0.3, -long * 1.2).pitch(n ? -100 : -70);
  for (let i = 0; i < links; i++) {
    f.ball(link, thick(i / links), 5, thick(i / links), k.stripe && i % 2 ? k.stripe : color, { rough });
    link = link
      .at(0, 5)
      .pitch(n ? 5 : 11)
      .roll(7 * wave(m.t, i * 0.1));
  }
  if (k.flames) {
    for (let i = 0; i < 6; i++) {
      const root = top.at((i % 2 ? 1 : -1) * g * 0.25, g * 0.7, long * (1.25 - i * 0.42));
      flame(f, root.pitch(-24 - i * 4), 30 - i * 2.2, m.t + i * 0.37, k.flames);
    }
    for (const x of [0, ...BOTH]) flame(f, link.roll(x * 24).pitch(10), 27 - abs(x) * 8, m.t + x * 0.3, k.flames);
  }
  if (k.wings && k.spikes) dragonParts(f, k, m, { top, throat, head: h }, k.wings, k.spikes);
}
/** A tongue of fire that licks backwards. */
function flame(f: Film, root: Place, long: number, t: number, colors: readonly Color[]): void {
  const widths = [0.2, 0.25, 0.24, 0.19, 0.13, 0.07, 0.02];
  let part = root;
  for (let i = 0; i < 6; i++) {
    const [low = 0, high = 0] = widths.slice(i);
    const paint: Paint = (_x, y) => colors[Math.floor(((i + (y + 1) / 2) / 6) * colors.length)];
    f.rod(part, low * long, long * 0.1, low * long * 0.7, colors[0] as Color, { top: high / low, glow: 1, paint });
    part = part
      .at(0, long * 0.09)
      .pitch(-5)
      .roll(9 * wave(t, i * 0.17))
      .at(0, long * 0.09);
  }
}
type Spine = { top: Place; throat: Place; head: Place };
function dragonParts(
  f: Film,
  { girth: g, neck = 0, long, color, belly, eye }: Beast,
  m: Gait,
  at: Spine,
  wing: Color,
  spikes: Color,
): void {
  const { top, throat, head } = at;
  const spike = (p: Place, w: number, l: number, d: number) => f.block(p.at(0, l * 0.3), w, l, d, spikes, { solid: GEM });
  for (let i = 0; i < neck; i += 5) {
    const r = g * (0.62 - i * 0.008);
    f.ball(throat.at(0, i), r, r, r, color, { paint: (_x, _y, z) => z > 0.3 && belly });
    spike(throat.at(0, i, -g * 0.6).pitch(-50), 2, 7, 3);
  }
  for (let i = 0; i < 7; i++) spike(top.at(0, g * (1.02 - abs(i - 2) * 0.03), long * (1 - i * 0.34)).pitch(-24), 2.4, 9, 5);
  for (const s of BOTH) {
    const horn = head
      .at(s * 7, 12, -7)
      .roll(s * -22)
      .pitch(-52);
    f.rod(horn.at(0, 10), 3.6, 16, 3.6, '#f6e6bc', { top: 0.1 });
    f.ball(head.at(s * 7, 10, 5).roll(s * 24), 4, 2.6, 7, color);
    f.ball(head.at(s * 7.6, 5, 9.6), 2.6, 2.4, 2.6, eye, { glow: 1 });
    for (let i = 0; i < 3; i++)
      spike(
        head
          .at(s * (15 - i), -2 - i * 3, -4)
          .roll(s * -100)
          .pitch(-30),
        2,
        7,
        2,
      );
    for (let i = 0; i < 4; i++) {
      const finger = top
        .at(s * 10, 15, 6)
        .yaw(s * (20 + i * 20))
        .roll(s * (-62 + 22 * wave(m.t * m.flap)));
      f.rod(finger.at(0, 38 - i * 3), 2.6, 38 - i * 3, 2.6, spikes, { top: 0.3 });
      f.ball(finger.yaw(s * 10).at(0, 32 - i * 2), 1.5, 34 - i * 3, 14, wing, { fold: 0.2 });
    }
  }
}

// ---- Two legs
type Brute = {
  size: number;
  arm: number;
  head: number;
  trunk?: [number, number, number];
  skin: Color;
  cloth?: Color;
  moss?: Color;
  eye: Color;
  weapon?: (f: Film, grip: Place) => void;
  horns?: boolean;
  /** Horns that rise, and wings: a demon's. */
  crown?: Color;
  wings?: Color;
  solid?: Solid;
};
const IMP: Brute = {
  size: 0.88,
  arm: 4.4,
  head: 15,
  trunk: [11, 12, 9],
  skin: '#74a854',
  cloth: '#7a4a2a',
  eye: '#ffe45a',
  weapon: club,
  horns: true,
};
const BONES: Brute = { size: 1.05, arm: 2.2, head: 13, skin: '#e8dfc8', cloth: '#5a3b62', eye: '#ff5a3a', weapon: WEAPONS.warrior[0] };
const GOLEM: Brute = {
  size: 1.6,
  arm: 7.5,
  head: 9,
  trunk: [16, 15, 12],
  skin: '#8d887c',
  moss: '#62803e',
  eye: '#ffc04a',
  solid: boulder(dice('golem')),
};
const DEMON: Brute = {
  size: 1.5,
  arm: 5.4,
  head: 11,
  trunk: [15, 14, 10],
  skin: '#9c2f26',
  cloth: '#2c1a1e',
  eye: '#ffe45a',
  weapon: WEAPONS.warrior[2],
  crown: '#2a1c1a',
  wings: '#5a1a22',
};
function twoLegs(f: Film, o: Place, k: Brute, action: Action, t: number): void {
  const b = joints(action === 'die' ? pose('hit', min(t, 0.4)) : pose(action, t), o.size(k.size));
  const a = k.arm;
  const fist = k.moss ? a * 1.25 : a;
  const look = eyes(0.36, 0, k.trunk ? 0.18 : 0.12, 0.13, k.eye);
  const socket = eyes(0.36, 0, 0.27, 0.27, '#2a2026');
  const mossy: Paint = (_x, y) => y > 0.62 && k.moss;
  const part = (place: Place, w: number, h: number, d: number, paint = mossy) =>
    f.add(place.size(w, h, d), k.solid ?? BALL, k.skin, { paint });
  for (const { thigh, shin, foot } of b.legs) {
    part(thigh.at(0, -6), a * 1.1, 8, a * 1.1);
    part(shin.at(0, -6), a, 8, a);
    part(foot.at(0, 0, 2), a * 1.1 + 1, 3.8, a + 4);
  }
  for (const { upper, fore, hand } of b.arms) {
    part(upper.at(0, -4), a, 7.5, a);
    part(fore.at(0, -5), fist, 8, fist);
    part(hand, a + 1, a + 1, a + 1);
  }
  if (k.trunk) part(b.chest.at(0, -4), ...k.trunk);
  else {
    f.rod(b.waist.at(0, 8), 2.4, 12, 2.4, k.skin);
    for (let i = 0; i < 4; i++) part(b.chest.at(0, 5 - i * 4.6), 10 - i * 0.8, 1.6, 7);
  }
  if (k.cloth) f.rod(b.hip.at(0, -4), 12, 8, 9.5, k.cloth, { top: 0.8, fold: 0.4, folds: 6 });
  else f.block(b.chest.at(0, -3, 11), 5, 6, 4, k.eye, { solid: GEM, glow: 1.1 });
  part(
    b.head.at(0, k.moss ? -7 : -1, k.moss ? 3 : 0),
    k.head,
    k.head * 0.92,
    k.head * 0.95,
    (x, y, z) =>
      look(x, y, z) || (!k.trunk && socket(x, y, z)) || (k.cloth !== undefined && z > 0 && within(x, y, 0, -0.46, 0.36, 0.1) && '#2c1c16'),
  );
  if (k.horns) for (const s of BOTH) f.ball(b.head.at(s * 19, 2, -2).roll(s * -70), 4.6, 10, 2, k.skin);
  for (const s of BOTH) {
    if (k.crown) {
      const root = b.head.at(s * k.head * 0.6, k.head * 0.6).roll(s * -48);
      f.rod(root.at(0, 5), 3, 6, 3, k.crown, { top: 0.8 });
      f.rod(
        root
          .at(0, 10)
          .roll(s * 62)
          .at(0, 8),
        2.4,
        9,
        2.4,
        k.crown,
        { top: 0.1 },
      );
    }
    for (let i = 0; i < 3 && k.wings; i++) {
      const finger = b.chest
        .at(s * 6, 2, -9)
        .yaw(s * -24)
        .roll(s * (-34 - i * 32 + 8 * b.flap));
      f.rod(finger.at(0, 22 - i * 3), 1.8, 22 - i * 3, 1.8, k.crown ?? k.skin, { top: 0.3 });
      f.ball(finger.roll(s * -12).at(0, 20 - i * 2), 10, 21 - i * 3, 1.2, k.wings, { fold: 0.2 });
    }
  }
  k.weapon?.(f, b.grip);
}

// ---- Bodies of their own
type Body<C> = (f: Film, o: Place, m: Gait, colors: C) => void;

const slime: Body<{ skin: Color; light: Color; dark: Color; blush: Color }> = (f, o, m, k) => {
  const look = eyes(0.34, 0.3, 0.13, 0.2, '#123020', true);
  const blush = eyes(0.6, 0.1, 0.12, 0.08, k.blush);
  const w = 20 / sqrt(m.tall);
  const h = 15 * m.tall;
  f.ball(o.at(0, h * 0.87), w, h, w, k.skin, {
    shine: 0.8,
    paint: (x, y, z) =>
      look(x, y, z) || (z > 0 && within(x, y, 0, 0.02, 0.15, 0.06 + 0.2 * m.open) && '#123020') || blush(x, y, z) || (y < -0.5 && k.dark),
  });
  f.ball(o.at(-2, 28 * m.tall, -1).roll(16), 4, 6, 4, k.light, STEEL);
};
const bat: Body<{ skin: Color; wing: Color; rib: Color; eye: Color }> = (f, o, m, k) => {
  const b = o.at(0, 42 + 4 * wave(m.t));
  const beat = 38 * wave(m.t * m.flap);
  f.ball(b, 10, 10.5, 9.5, k.skin, { rough: 1, paint: eyes(0.38, 0.15, 0.19, 0.22, k.eye) });
  for (const s of BOTH) {
    f.rod(b.at(s * 5, 12).roll(s * -16), 4, 7, 2, k.skin, { top: 0.1 });
    f.rod(b.at(s * 2.6, -7, 7), 0.3, 2.4 + 2 * m.open, 0.3, '#ffffff', { top: 4 });
    // Swept back: so they are seen from the side, too.
    const arm = b
      .at(s * 7, 3, -2)
      .yaw(s * 30)
      .roll(s * (beat - 62));
    f.rod(arm.at(0, 8), 1.8, 9, 1.8, k.rib, { top: 0.7 });
    // Skin between fingers that spread from the wrist.
    const wrist = arm.at(0, 16);
    for (let i = 0; i < 4; i++) {
      const finger = wrist.roll(s * (i * 34 - 4));
      const long = 13 - i * 1.4;
      f.rod(finger.at(0, long, 0.6), 1.1, long, 1.1, k.rib, { top: 0.3 });
      f.ball(finger.roll(s * 17).at(0, long * 0.82), 6.6, long * 0.95, 0.9, k.wing, { fold: 0.15 });
    }
  }
};
const mushroom: Body<{ hat: Color; dots: Color; stem: Color; feet: Color }> = (f, o, m, k) => {
  const look = eyes(0.36, 0.08, 0.13, 0.22, '#2a1512', true);
  const spots: [number, number, number, number][] = [
    [0, 0.1, 0.26, 0.26],
    [0.62, 0.3, 0.17, 0.2],
    [0.45, -0.55, 0.2, 0.2],
    [0, 0.82, 0.2, 0.1],
  ];
  for (const s of BOTH) f.ball(o.at(s * 6, 3 + m.gait * 4 * max(0, wave(m.t, s * 0.25)), 2), 5, 3.6, 6.5, k.feet);
  f.ball(o.at(0, 16), 12, 15 * m.tall, 11.5, k.stem, {
    paint: (x, y, z) => look(x, y, z) || (z > 0 && within(x, y, 0, -0.3, 0.2, 0.05 + 0.2 * m.open) && '#6a2a22'),
  });
  f.ball(o.at(0, 34 * m.tall, -4).pitch(-22), 21, 12, 20, k.hat, {
    paint: (x, y, z) => (y < -0.1 ? '#e7c9a0' : spots.some((spot) => within(abs(x), z, ...spot)) && k.dots),
  });
};
const spider: Body<{ body: Color; chest: Color; leg: Color; mark: Color; eye: Color }> = (f, o, m, k) => {
  const b = o.at(0, 16 * m.tall);
  const big = eyes(0.26, 0.24, 0.16, 0.18, k.eye, true);
  const small = eyes(0.6, 0.34, 0.12, 0.14, k.eye);
  for (const s of BOTH)
    for (let i = 0; i < 4; i++) {
      const up = m.gait * 14 * wave(m.t, i * 0.25 + (s > 0 ? 0.5 : 0)) + (i ? 0 : m.open * 40);
      const leg = b
        .at(s * 6, 0, 5 - i * 3.4)
        .yaw(s * (-40 + i * 30))
        .roll(s * (-52 - up));
      const knee = leg.at(0, 18).roll(s * -98);
      f.rod(leg.at(0, 9), 2.4, 10, 2.4, k.leg, { top: 0.8 });
      f.ball(knee, 2.8, 2.8, 2.8, k.mark);
      f.rod(knee.at(0, 12), 2, 13, 2, k.leg, { top: 0.2 });
    }
  f.ball(b.at(0, 5, -14), 15, 13, 16, k.body, {
    rough: 1.2,
    paint: (x, y, z) => y > 0.2 && abs(x) < 0.5 - abs(z + 0.1) * 0.7 && abs(x) > 0.12 - abs(z) * 0.3 && k.mark,
  });
  f.ball(b.at(0, 1, 5), 9, 8, 9, k.chest, { paint: (x, y, z) => big(x, y, z) || small(x, y, z) });
};

/** A bird of fire: long feathers, each with a light at its end. */
const phoenix: Body<{ skin: Color; wing: Color; light: Color; beak: Color }> = (f, o, m, k) => {
  const b = o.at(0, 40 + 3 * wave(m.t)).pitch(-18);
  const beat = 30 * wave(m.t * m.flap);
  f.ball(b, 11, 12, 17, k.skin, { paint: (_x, y) => y < -0.35 && k.light });
  for (let i = 0; i < 4; i++) f.ball(b.at(0, 5 + i * 6, 13 + i * 2), 7 - i, 6, 7 - i, k.skin);
  const head = b.at(0, 30, 20).pitch(18);
  f.ball(head, 8, 8, 8.5, k.skin, { paint: eyes(0.5, 0.15, 0.2, 0.2, '#2a0f0a', true) });
  f.rod(head.at(0, -1.5, 11).pitch(100 + m.open * 10), 3.2, 5, 3.2, k.beak, { top: 0.1 });
  for (let i = -1; i < 2; i++)
    f.ball(
      head
        .at(0, 7, -3)
        .roll(i * 24)
        .pitch(-34)
        .at(0, 8),
      1.6,
      9,
      1.6,
      k.light,
      { glow: 0.8 },
    );
  for (const s of BOTH) {
    const leg = o.at(s * 5, 0, 2);
    f.rod(leg.at(0, 14), 1.5, 14, 1.5, k.beak);
    f.ball(leg.at(0, 1.5, 3), 3.4, 1.5, 5.5, k.beak);
    for (let i = 0; i < 6; i++) {
      const feather = b
        .at(s * 8, 5, 6 - i * 2)
        .yaw(s * (8 + i * 7))
        .roll(s * (-48 - i * 9 + beat));
      const long = 32 - i * 2.6;
      f.ball(feather.at(0, long), 6, long, 1.3, i % 2 ? k.wing : k.skin, { paint: (_x, y) => y > 0.55 && k.light });
    }
  }
  for (let i = -2; i < 3; i++) {
    const feather = b
      .at(i * 2, 0, -14)
      .yaw(i * 13)
      .pitch(-112 + 5 * wave(m.t, i * 0.1));
    f.ball(feather.at(0, 27 - abs(i) * 3), 3.6, 28 - abs(i) * 3, 1.3, i % 2 ? k.wing : k.skin);
    f.ball(feather.at(0, 52 - abs(i) * 6), 5, 6, 1.8, k.light, { glow: 0.9 });
  }
};

/** An ox draws it: planks on two wheels, and what nobody shall see under a cloth. */
const wagon: Body<{ wood: Color; cloth: Color; trim: Color }> = (f, o, m, k) => {
  fourLegs(f, o.at(0, 0, 44), OX, m);
  const cart = o.at(0, 0, -34);
  for (const s of BOTH) {
    f.rod(cart.at(s * 12, 24, 46).pitch(90), 1.8, 34, 1.8, k.wood);
    f.rod(cart.at(s * 25, 16).roll(90), 16, 2.4, 16, '#5a3a22', {
      // Six spokes, which turn by one of them in a round.
      paint: (x, _y, z) => {
        const far = hypot(x, z);
        const turned = atan2(z, x) - (m.gait && (m.t * PI) / 3);
        return far < 0.22 ? k.trim : far < 0.78 && abs(sin(turned * 3)) > 0.35 && '#2a1a12';
      },
    });
    f.block(cart.at(s * 20, 30), 1.8, 6, 31, k.wood);
  }
  f.block(cart.at(0, 24), 21, 2.4, 32, k.wood);
  for (const z of BOTH) f.block(cart.at(0, 30, z * 31), 20, 6, 1.8, k.wood);
  f.ball(cart.at(0, 34), 18, 21, 28, k.cloth, { paint: (_x, _y, z) => abs(abs(z) - 0.42) < 0.06 && k.trim });
  f.rod(cart.at(0, 62, -28), 1.3, 30, 1.3, k.wood);
  f.block(cart.at(0, 82, -40 + 2 * wave(m.t)), 0.8, 8, 11, k.trim, { paint: (_x, y, z) => abs(y) < 0.7 && abs(z) < 0.8 && k.cloth });
};

// ---- All of them, from small to boss, each in its usual and in a rarer colour
type Monster = (f: Film, action: Action, t: number) => void;
const beast =
  (k: Beast): Monster =>
  (f, action, t) => {
    const m = gait(action, t);
    fourLegs(
      f,
      new Place()
        .at(0, m.tip * 0.08, m.go)
        .pitch(-m.rear)
        .roll(m.tip),
      k,
      m,
    );
  };
const brute =
  (k: Brute): Monster =>
  (f, action, t) => {
    const { tip } = gait(action, t);
    twoLegs(
      f,
      new Place()
        .at(0, tip * 0.08)
        .yaw(66)
        .pitch(-tip)
        .yaw(-66),
      k,
      action,
      t,
    );
  };
const own =
  <C>(body: Body<C>, colors: C): Monster =>
  (f, action, t) => {
    const m = gait(action, t);
    body(
      f,
      new Place()
        .at(0, m.tip * 0.08, m.go)
        .pitch(-m.rear)
        .roll(m.tip),
      m,
      colors,
    );
  };

export const MONSTERS = {
  slime: [
    own(slime, { skin: '#5cc47c', light: '#7ddb92', dark: '#36905c', blush: '#8fe6a2' }),
    own(slime, { skin: '#e0833f', light: '#ffb066', dark: '#a8502a', blush: '#ffc08a' }),
    own(slime, { skin: '#9aa2ac', light: '#bcc3cb', dark: '#666e78', blush: '#ccd2d8' }),
  ],
  hare: [
    beast(HARE),
    beast({ ...HARE, color: '#8f9ab0', belly: '#eef2f8', eye: '#b02a3a' }),
    beast({ ...HARE, color: '#c4ecd2', belly: '#fbfffa', eye: '#c8324e' }),
  ],
  bat: [
    own(bat, { skin: '#5f4870', wing: '#82507e', rib: '#9a6492', eye: '#ffdf5a' }),
    own(bat, { skin: '#7a2f2a', wing: '#a8452f', rib: '#c8653a', eye: '#b8ff7a' }),
  ],
  mushroom: [
    own(mushroom, { hat: '#c0463a', dots: '#fbead0', stem: '#ecd9b4', feet: '#b08a62' }),
    own(mushroom, { hat: '#5a4a9a', dots: '#b8f0d0', stem: '#d8d4e4', feet: '#7a7098' }),
  ],
  wolf: [
    beast(WOLF),
    beast({ ...WOLF, color: '#d8dfe8', belly: '#ffffff', mane: '#8fa8c4', eye: '#5ac8ff' }),
    beast({ ...WOLF, color: '#d09a3a', belly: '#f6e2a8', mane: '#7a4a1c', eye: '#7affc0' }),
  ],
  spider: [
    own(spider, { body: '#4a3a58', chest: '#54435f', leg: '#3b2f45', mark: '#e0553f', eye: '#ff5a48' }),
    own(spider, { body: '#3a5a3a', chest: '#48684a', leg: '#2c442f', mark: '#d8d45a', eye: '#f0ff7a' }),
    own(spider, { body: '#b8904e', chest: '#c8a464', leg: '#8a6836', mark: '#5a3418', eye: '#ff8a3a' }),
  ],
  imp: [brute(IMP), brute({ ...IMP, skin: '#c0574a', cloth: '#3a2a3a', eye: '#fff0a0' })],
  bones: [
    brute(BONES),
    brute({ ...BONES, skin: '#a8c4b8', cloth: '#2f4a3a', eye: '#7affc0', weapon: spear }),
    brute({ ...BONES, skin: '#b8dcf0', cloth: '#2f4a7a', eye: '#3aa8ff', weapon: WEAPONS.warrior[1] }),
  ],
  golem: [
    brute(GOLEM),
    brute({ ...GOLEM, skin: '#6a4a44', moss: '#e0662a', eye: '#ff5a2a' }),
    brute({ ...GOLEM, skin: '#9fcbe4', moss: '#f4fafd', eye: '#3aa8ff' }),
  ],
  dragon: [
    beast(DRAGON),
    beast({ ...DRAGON, color: '#2f5f9a', belly: '#cfe4f0', spikes: '#e8f4ff', wings: '#24407c', scales: '#264d80', eye: '#9ff0ff' }),
    beast({ ...DRAGON, color: '#4a6a5c', belly: '#c8c08a', spikes: '#d8c88a', wings: '#2f4a3c', scales: '#37544a', eye: '#ffb84a' }),
  ],
  pig: [beast(PIG), beast({ ...PIG, color: '#9a86c8', belly: '#d8ccf4', eye: '#9ff0ff' })],
  demon: [
    brute(DEMON),
    brute({ ...DEMON, skin: '#5a4a8c', wings: '#2e2458', crown: '#d8c8f4', eye: '#9ff0ff' }),
    brute({ ...DEMON, skin: '#4a3a3c', wings: '#8c2f12', crown: '#e8a23c', cloth: '#7a1f1a', eye: '#ff8a2a' }),
  ],
  tiger: [beast(TIGER), beast({ ...TIGER, color: '#e8b040', belly: '#fff0c0', stripe: '#6a3a14', eye: '#ff4a2a' })],
  phoenix: [own(phoenix, { skin: '#d8342a', wing: '#f0782a', light: '#ffe27a', beak: '#e8a23c' })],
  turtle: [beast(TURTLE)],
  flameWolf: [beast(FLAME_WOLF)],
} satisfies Record<string, Monster[]>;
/** Plain ones, and those for the best goods. */
export const WAGONS = [
  own(wagon, { wood: '#9a6c40', cloth: '#d8c8a0', trim: '#b0503a' }),
  own(wagon, { wood: '#7a4426', cloth: '#b8322e', trim: '#f2c65a' }),
];
export type Monsters = keyof typeof MONSTERS;

export const MOUNTS = {
  tiger: TIGER,
  fireTiger: {
    ...TIGER,
    color: '#d8482a',
    belly: '#ffc070',
    stripe: '#5a1a14',
    eye: '#ffe45a',
    flames: ['#fff6c0', '#ffe27a', '#ffc24a', '#ff9a3a', '#f8742c', '#e85424', '#c83c1e', '#a02a18'],
  },
  wolf: { ...WOLF, color: '#5a5f70', belly: '#a8aeb8', mane: '#2f3444', girth: 12.5, high: 28 },
} satisfies Record<string, Beast>;
export const saddle = ({ high, girth }: Beast): number => high + girth * 0.9;
