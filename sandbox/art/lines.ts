// Pictures of dragon-emperor and thunder-god equipment and of legends: parts, balls of elements, and who stands in the middle.
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Timing } from './effectSheets.ts';
import type { Tones } from './icons.ts';
import type { Color } from './numbers.ts';
import { badge, disc, glow, type Recipe } from './plates.ts';
import { write } from './words.ts';

const PARTS = [
  'bull-horns',
  'beast-eye',
  'fangs',
  'curled-tentacle',
  'dorsal-scales',
  'bird-claw',
  'rope-coil',
  'dinosaur-bones',
  'heart-organ',
  'dragon-orb',
];
const SCALES: Tones = ['#fff6d8', '#e0a04a'];
export const dragonPart = (part: number): Recipe => [56, 56, badge(PARTS[part - 1] ?? 'dragon-head', SCALES, 0.94)];

const legends = ['神', '仙', '圣'];
const seal =
  (sign: string, tones: Tones) =>
  (g: SKRSContext2D, w: number, h: number): void => {
    disc(true)(g, w, h);
    write(g, sign, w / 2, h / 2, { size: w * 0.46, shades: [tones[0], tones[1]], edge: '#2a1a0c', width: 4 });
  };
export const LINES: Record<string, Recipe> = {
  ...Object.fromEntries(PARTS.map((_, i) => [`longhuang_type${i + 1}`, dragonPart(i + 1)])),
  dragon_mask: [
    68,
    68,
    (g, w, h) => {
      g.fillStyle = 'rgba(12,9,7,.78)';
      g.fillRect(0, 0, w, h);
    },
  ],
  'skill/60001': [48, 48, badge('dragon-breath', ['#ffe9a8', '#ff7a3a'], 0.94)],
  dragon_ball: [90, 90, disc()],
  dragon_ball_on: [102, 102, glow('247,209,135')],
  ...Object.fromEntries(legends.map((sign, i) => [`lianhun_icon${i + 1}`, [96, 96, seal(sign, ['#fffbe0', '#ffb83a'])]])),
};

const ELEMENTS: readonly (readonly [Color, Color])[] = [
  ['#ff9c5a', '#a8281c'],
  ['#7cc8ff', '#1f4a9c'],
  ['#9af0a0', '#1f7a4a'],
];
const sphere: Timing = { frames: 8, time: 120, loop: true, w: 90, h: 90, foot: 45 };
const surface: Timing = { ...sphere, h: 160, foot: 80 };
/** Where the liquid's surface lies in its picture. */
const SURFACE = 132;
export const standing: Timing = { frames: 12, time: 100, loop: true, w: 360, h: 360, foot: 180 };
const DRAGONS = [
  'dragon-head',
  'sea-dragon',
  'spiked-dragon-head',
  'dragon-spiral',
  'wyvern',
  'double-dragon',
  'drakkar-dragon',
  'dragon-breath',
];
type Beast = readonly [icon: string, tones: Tones, light: string];
const GODS = ['crossed-swords', 'angel-wings', 'flaming-trident', 'swords-emblem', 'lightning-storm'];

export const BEASTS: readonly [Beast, ...Beast[]] = [
  ['dragon-head', ['#f0ffe8', '#3fb06a'], '90,220,130'],
  ['eagle-head', ['#fff0dc', '#e8542a'], '255,110,60'],
  ['turtle', ['#eef6ff', '#4a7ac8'], '90,150,255'],
  ['tiger-head', ['#ffffff', '#c8c0b0'], '230,225,210'],
];

export const floating =
  (icon: string, tones: Tones, light: string, size = standing.w) =>
  (g: SKRSContext2D, t: number): void => {
    const wave = Math.sin(t * 2 * Math.PI);
    const middle = size / 2;
    const aura = g.createRadialGradient(middle, middle, size / 18, middle, middle, middle);
    aura.addColorStop(0, `rgba(${light},${0.42 + 0.1 * wave})`);
    aura.addColorStop(1, `rgba(${light},0)`);
    g.fillStyle = aura;
    g.fillRect(0, 0, size, size);
    g.translate(0, (wave * size) / 72);
    badge(icon, tones, 0.62)(g, size, size);
  };
/** Prizes that float over a window, by the name of their animation. */
const PRIZES: Record<string, readonly [icon: string, tones: Tones, light: string, size: number]> = {
  mh1_eff: ['winged-sword', ['#fff6d8', '#e0a04a'], '255,190,90', 180],
  mh2_eff: ['angel-outfit', ['#f4f0ff', '#8a7aff'], '140,130,255', 170],
  // The way up from a floor of caskets.
  MysticalRewardEff: ['stairs', ['#fff6d8', '#e0a04a'], '255,190,90', 66],
};
/** How an animation of these lines is drawn, when the name is one of theirs. */
export function lineFilm(name: string): [Timing, (g: SKRSContext2D, t: number) => void] | undefined {
  const prize = Object.hasOwn(PRIZES, name) && PRIZES[name];
  if (prize) return [{ ...standing, w: prize[3], h: prize[3], foot: prize[3] / 2 }, floating(...prize)];
  const [, kind = '', n = ''] =
    /^(?:longHuangEquip\/|lh_eff\/|shenxuan\/)?(longHuangEquip|tianshenEff|shenxuanEff|lh_Ball|lh_Line)(\d+)$/.exec(name) ?? [];
  const at = Number(n);
  if (kind === 'longHuangEquip') return [standing, floating(DRAGONS[at - 1] ?? 'dragon-head', ['#fff0c0', '#d8803a'], '255,150,70')];
  if (kind === 'tianshenEff') return [standing, floating(GODS[at - 1] ?? 'lightning-storm', ['#f4f0ff', '#8a7aff'], '140,130,255')];
  if (kind === 'shenxuanEff') return [standing, floating(...(BEASTS[at - 1] ?? BEASTS[0]))];
  const [light, deep] = ELEMENTS[at] ?? ['#ffffff', '#444444'];
  if (kind === 'lh_Ball')
    return [
      sphere,
      (g, t) => {
        const shade = g.createRadialGradient(45 + 10 * Math.cos(t * 2 * Math.PI), 30, 4, 45, 45, 44);
        shade.addColorStop(0, light);
        shade.addColorStop(1, deep);
        g.fillStyle = shade;
        g.arc(45, 45, 42, 0, 7);
        g.fill();
      },
    ];
  if (kind === 'lh_Line')
    return [
      surface,
      (g, t) => {
        g.strokeStyle = light;
        g.lineWidth = 3;
        for (let x = 0; x <= 90; x += 3) g.lineTo(x, SURFACE + 2.5 * Math.sin((x / 45 + t) * 2 * Math.PI));
        g.stroke();
      },
    ];
  return undefined;
}
export const lineIcons = (): string[] => [
  ...PARTS,
  ...DRAGONS,
  ...GODS,
  ...BEASTS.map(([icon]) => icon),
  ...Object.values(PRIZES).map(([icon]) => icon),
];
