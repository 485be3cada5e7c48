// Pictures of divine treasures, divine weapons, sacred beasts and soul pets, and of pills that shine.
import type { Canvas } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { filmed } from './effectSheets.ts';
import type { Tones } from './icons.ts';
import { BEASTS, floating, standing } from './lines.ts';
import { badge, type Recipe } from './plates.ts';

const star = (tones: Tones): Recipe => [28, 28, badge('round-star', tones, 0.96)];
export const DIVINE: Record<string, Recipe> = {
  shenb_s: star(['#fffbe0', '#ffb83a']),
  shenb_sd: star(['#6b6256', '#3a332b']),
  ...Object.fromEntries(BEASTS.map(([icon, tones], i) => [`shenxuan_beast${i + 1}`, [64, 64, badge(icon, tones, 0.94)]])),
};

type Thing = readonly [icon: string, tones: Tones, light: string];
/** Models 10101 and more: things that float in the light of their rank, and behind them the weapon as its stars grow. */
const THINGS: readonly Thing[] = [
  ['cauldron', ['#f0ffe8', '#5ac07a'], '110,220,140'],
  ['crystal-ball', ['#eef8ff', '#5a9ae0'], '110,180,255'],
  ['bronze-lamp', ['#fbf0ff', '#a86ae0'], '200,130,255'],
  ['pagoda', ['#fff4dc', '#e89a3a'], '255,170,80'],
  ['sun-priest', ['#fff0ea', '#e05a4a'], '255,110,90'],
  ['broadsword', ['#f4f8ff', '#8aa0b8'], '190,210,235'],
  ['energy-sword', ['#eef8ff', '#5a9ae0'], '110,180,255'],
  ['relic-blade', ['#fbf0ff', '#a86ae0'], '200,130,255'],
  ['winged-sword', ['#fff4dc', '#e89a3a'], '255,170,80'],
  ['rune-sword', ['#fff0ea', '#e05a4a'], '255,110,90'],
];
/** The models after them: what can be bought or drawn, which stands where it is put. */
const OFFERS: readonly Thing[] = [
  ['open-treasure-chest', ['#f0ffe8', '#5ac07a'], '110,220,140'],
  ['open-treasure-chest', ['#eef8ff', '#5a9ae0'], '110,180,255'],
  ['open-treasure-chest', ['#fff4dc', '#e89a3a'], '255,170,80'],
  ['winged-sword', ['#fff4dc', '#e89a3a'], '255,170,80'],
];
/** The models of pills that shine, by kind; they fill a cell. */
const PILLS: readonly Thing[] = [
  ['heart-bottle', ['#fff0ea', '#e05a4a'], '255,110,90'],
  ['fire-bottle', ['#fff4dc', '#e89a3a'], '255,170,80'],
  ['round-bottom-flask', ['#eef8ff', '#5a9ae0'], '110,180,255'],
  ['magic-potion', ['#fbf0ff', '#a86ae0'], '200,130,255'],
];
const PILL = 50;
const FOOT = 300;
const FIRST_THING = 10101;
const FIRST_PILL = FIRST_THING + 50;
export const isThing = (model: number): boolean => model >= FIRST_THING && model < FIRST_THING + 99;
export function thingFilm(model: number): { canvas: Canvas; frames: Frames } {
  const pill = PILLS[model - FIRST_PILL];
  if (pill) return filmed({ ...standing, w: PILL, h: PILL, foot: PILL / 2 }, floating(...pill, PILL));
  const offer = OFFERS[model - FIRST_THING - THINGS.length];
  if (offer) return filmed({ ...standing, foot: FOOT }, floating(...offer));
  return filmed(standing, floating(...(THINGS[(model - FIRST_THING) % THINGS.length] as Thing)));
}
export const divineIcons = (): string[] => [...THINGS, ...OFFERS, ...PILLS].map(([icon]) => icon);
