// The large paintings: the valley at evening, seen from a ledge above it, and the terrace where heroes are chosen.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Kind } from '../maps/types.ts';
import { air, FAR, fade, glow, H, HAZE, type Pen, peaks, sky, W } from './evening.ts';
import { Film } from './film.ts';
import { BOTH, dice, mix, tint } from './numbers.ts';
import { nearness, plain, river, scaleAt } from './plain.ts';
import type { Paint } from './plates.ts';
import { hero } from './portraits.ts';
import { trim } from './sheets.ts';
import { Place } from './space.ts';
import { JADE, lantern, roof, THINGS } from './things.ts';
import { write } from './words.ts';

const { abs, exp, floor, max, sin } = Math;

type Draw = (f: Film) => void;
/** Five roofs on a hill. */
const pagoda: Draw = (f) => {
  const o = new Place();
  for (let i = 0; i < 5; i++) {
    const w = 30 - i * 4.4;
    const y = i * 34;
    f.block(o.at(0, y + 12), w, 14, w, '#d8c4a0', { paint: (x) => abs(abs(x) - 0.62) < 0.1 && '#7a2f24' });
    f.block(o.at(0, y + 14, w), w * 0.3, 9, 1, '#ffd98a', { glow: 1 });
    roof(f, o.at(0, y + 26), w + 12, 12, w + 12, JADE);
  }
  f.rod(o.at(0, 188), 2.4, 16, 2.4, '#e8c979', { top: 0.2 });
};
const post: Draw = (f) => {
  const o = new Place();
  f.block(o.at(0, 5), 9, 5, 9, '#8d877c');
  f.rod(o.at(0, 50), 3, 46, 3, '#7a231f');
  f.block(o.at(0, 96), 26, 2.4, 2.4, '#7a231f');
  for (const s of BOTH) lantern(f, o.at(s * 20, 82));
};
const OWN = { pagoda, post };
type Thing = Kind | keyof typeof OWN;
const films = new Map<string, ReturnType<typeof trim>>();
/** Drawn large enough for its place, once for all that look alike. */
function picture(kind: Thing, yaw: number, variant: number, size: number): { cut: ReturnType<typeof trim>; size: number } {
  const step = max(0.35, Math.ceil(size * 4) / 4);
  const key = `${kind} ${yaw} ${variant} ${step}`;
  let cut = films.get(key);
  if (!cut) {
    const film = new Film({ w: floor(360 * step), h: floor(330 * step), foot: floor(80 * step), size: step, yaw, pitch: 17 });
    if (kind === 'pagoda' || kind === 'post') OWN[kind](film);
    else THINGS[kind](film, new Place(), dice(`${kind}${variant}`));
    cut = trim(film.develop());
    films.set(key, cut);
  }
  return { cut, size: size / step };
}
/** Evening on a cut-out: warm from above, cool below, and the haze of its distance. */
function lit({ canvas, left, top, w, h }: ReturnType<typeof trim>, haze: number, dusk = 1): Canvas {
  const made = createCanvas(w, h);
  const g = made.getContext('2d');
  g.drawImage(canvas, -left, -top);
  g.globalCompositeOperation = 'source-atop';
  g.fillStyle = fade(g, 0, 0, 0, h, [
    [0, '#ff9a4a', 0.26 * dusk],
    [0.45, '#a0506a', 0.16 * dusk],
    [1, '#1c1a44', 0.42 * dusk],
  ]);
  g.fillRect(0, 0, w, h);
  g.fillStyle = tint(HAZE, haze);
  g.fillRect(0, 0, w, h);
  return made;
}
/** How far out and how high its lamps hang. */
const LIGHTS: Partial<Record<Thing, readonly [number, number]>> = { slate: [34, 40], clay: [34, 40], post: [20, 78] };
function stand(g: Pen, kind: Thing, x: number, y: number, more = 1, yaw = 0): void {
  const size = scaleAt(y) * more;
  const { cut, size: scale } = picture(kind, yaw, floor(x) % 3, size);
  const foot = 80 * (size / scale);
  const high = floor(330 * (size / scale));
  const t = nearness(y);
  g.save();
  g.translate(x, y);
  // Its shadow falls towards us.
  g.save();
  g.scale(1, 0.34);
  glow(g, 0, 60 * size, 90 * size, '#120c20', 0.55);
  g.restore();
  g.scale(scale, scale);
  g.imageSmoothingQuality = 'high';
  g.drawImage(lit(cut, exp(-t * 6) * 0.75), cut.left - floor(360 * (size / scale)) / 2, cut.top - high + foot);
  g.restore();
  const light = LIGHTS[kind];
  if (light) {
    g.globalCompositeOperation = 'lighter';
    for (const s of BOTH) glow(g, x + s * light[0] * size, y - light[1] * size, 46 * size, '#ffa850', 0.42);
    g.globalCompositeOperation = 'source-over';
  }
}

/** From far to near; the middle below the gate stays free. */
const TOWN: readonly [kind: Thing, x: number, y: number, size?: number, yaw?: number][] = [
  ['pagoda', 330, 306, 2.6],
  ['slate', 556, 318, 1.5, 20],
  ['clay', 742, 320, 1.5, -24],
  ['clay', 470, 336, 1.4, 16],
  ['slate', 398, 356, 1.4, 26],
  ['slate', 852, 344, 1.4, -20],
  ['gate', 640, 426, 1.36],
  ['clay', 300, 398, 1.25, 22],
  ['slate', 1130, 396, 1.25, -26],
  ['blossom', 512, 408, 1.1],
  ['blossom', 776, 402, 1.1],
  ['slate', 150, 448, 1.15, 24],
];

/** Grass in the lower corner on one side; what grows `before` somebody's feet comes last. */
function ledge(g: Pen, side: number, before = false): void {
  const roll = dice(`ledge${side}${before}`);
  const edge = (x: number) => 628 + 92 * (x / 400) ** 2.2 + 5 * sin(x / 23) + 3 * sin(x / 7);
  g.save();
  if (side > 0) {
    g.translate(W, 0);
    g.scale(-1, 1);
  }
  g.beginPath();
  g.moveTo(0, H);
  for (let x = 0; x <= 440; x += 4) g.lineTo(x, edge(x));
  g.lineTo(440, H);
  g.fillStyle = fade(g, 0, 620, 0, H, [
    [0, '#5d7a3a'],
    [0.35, '#3d5631'],
    [1, '#22301f'],
  ]);
  if (!before) g.fill();
  for (let i = 0; i < (before ? 260 : 700); i++) {
    const x = roll() * 430;
    const y = before ? max(edge(x), 692 + roll() * 30) : mix(edge(x), H, roll() ** 1.6);
    const high = 6 + roll() * 10;
    g.strokeStyle = tint((['#8fae56', '#6d8a46', '#e0b070', '#2c4026'] as const)[floor(roll() * 4)] ?? '#6d8a46', 0.75);
    g.lineWidth = 1.6;
    g.beginPath();
    g.moveTo(x, y + 2);
    g.quadraticCurveTo(x, y - high / 2, x + (roll() - 0.4) * 10, y - high);
    g.stroke();
  }
  g.restore();
}
/** Both at the left and both at the right of the buttons, where a narrow page still shows them. */
const HEROES: readonly { who: Parameters<typeof hero>; x: number; y: number; middle: number }[] = [
  { who: ['monk', 'f', 3, { size: 2.1, yaw: 24, pitch: 10 }], x: 346, y: 676, middle: 0.55 },
  { who: ['warrior', 'm', 3, { size: 2.4, yaw: 30, pitch: 10 }], x: 228, y: 690, middle: 0.5 },
  { who: ['warrior', 'f', 4, { size: 2.3, yaw: -40, pitch: 10, mount: 'tiger' }], x: 1042, y: 690, middle: 0.5 },
  { who: ['mage', 'f', 3, { size: 2.25, yaw: -34, pitch: 10 }], x: 930, y: 694, middle: 0.6 },
];

export const vista: Paint = (g, w, h) => {
  g.scale(w / W, h / H);
  sky(g);
  peaks(g);
  plain(g);
  const roll = dice('woods');
  const woods = Array.from({ length: 150 }, (): (typeof TOWN)[number] => {
    const y = FAR + 12 + roll() ** 1.7 * 240;
    const t = nearness(y);
    const side = roll() < 0.5 ? -1 : 1;
    const x = W / 2 + side * (110 + 170 * t + roll() * 620);
    const kind = (['oak', 'pine', 'pine', 'bush', 'blossom', 'maple'] as const)[floor(roll() * 6)] ?? 'oak';
    return [kind, x, y, 1.05 + roll() * 0.4];
  }).filter(([, x, y]) => {
    const r = river(nearness(y));
    return abs(x - r.x) > r.half + 20 && !TOWN.some(([, tx, ty]) => abs(tx - x) < 90 * scaleAt(ty) + 14 && abs(ty - y) < 22);
  });
  for (const at of [...TOWN, ...woods].sort((a, b) => a[2] - b[2])) stand(g, ...at);
  write(g, '翠谷', 640, 354, { size: 17, shades: ['#ffe9a8', '#f7c860'] });
  air(g);
  g.fillStyle = fade(g, 0, 0, W, 0, [
    [0, '#0c0a1c', 0.45],
    [0.2, '#0c0a1c', 0],
    [0.8, '#0c0a1c', 0],
    [1, '#0c0a1c', 0.45],
  ]);
  g.fillRect(0, 0, W, H);
  for (const side of BOTH) ledge(g, side);
  for (const one of HEROES) {
    const cut = hero(...one.who);
    const picture = lit(cut, 0, 0.45);
    g.save();
    g.translate(one.x, one.y);
    g.scale(1, 0.3);
    glow(g, 0, 0, 120, '#0c0a18', 0.8);
    g.restore();
    g.drawImage(picture, one.x - cut.w * one.middle, one.y + 12 - cut.h);
  }
  for (const side of BOTH) ledge(g, side, true);
};

/** An avenue of blossoms and lanterns towards the sun; whoever is chosen stands in its middle. */
export const terrace: Paint = (g, w, h) => {
  g.scale(w / W, h / H);
  sky(g);
  peaks(g);
  plain(g, true);
  air(g);
  for (const y of [284, 292, 302, 316, 336, 364, 404, 464, 556]) {
    const edge = 30 + 560 * nearness(y);
    for (const side of BOTH) {
      stand(g, 'blossom', W / 2 + side * (edge + 150 * scaleAt(y)), y - 4, 1.5);
      stand(g, 'post', W / 2 + side * edge * 0.9, y + 6, 1.2);
    }
  }
  const roll = dice('petals');
  for (let i = 0; i < 130; i++) {
    const size = 1.5 + roll() ** 2 * 5;
    g.fillStyle = tint(roll() < 0.5 ? '#ffd0e0' : '#f09ab8', 0.55 + roll() * 0.4);
    g.beginPath();
    g.ellipse(roll() * W, 120 + roll() * (H - 120), size, size * 0.55, roll() * 3, 0, 7);
    g.fill();
  }
};
