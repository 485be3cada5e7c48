// Pictures that stand in the folder of their kind: things, skills and marks as icons, heads of beasts.
import { quality, type Tones } from './icons.ts';
import { badge, CREAM, type Recipe } from './plates.ts';
import { head } from './portraits.ts';
import { fitting } from './topics.ts';

/** What a skill's icon speaks of gives its colours. */
const ELEMENTS: [RegExp, Tones][] = [
  [/fire|flam|meteor|sun|burn|comet|dragon/, ['#ffe9a8', '#ff7a3a']],
  [/\bice|frozen|snow|water|spear|crystal/, ['#ffffff', '#6ac4ff']],
  [/lightning|bolt|thunder|teleport|helix/, ['#fdfcff', '#a48cff']],
  [/heal|breath|potion|tornado|wind|leaf|yin-yang/, ['#f4ffe4', '#6ae08a']],
  [/poison|ghost|skull|eye|spirit|fox|cloud/, ['#f3e2ff', '#a86ae0']],
  [/shield|plate|mirror|armou?r/, ['#ffffff', '#8fb4dc']],
];
const element = (name: string): Tones => ELEMENTS.find(([words]) => words.test(name))?.[1] ?? ['#fff6df', '#f0b45a'];

/** An icon without a ground: it lies in a cell or on a key, which bring their own. */
const loose = (name: string, tones: Tones): Recipe => [48, 48, badge(fitting(name), tones, 0.94)];

/** Beside prices: what each currency looks like among the items, with its quality. */
const MONEY = {
  bag_7: ['two-coins', 6],
  c_zuanshi1: ['cut-diamond', 2],
  img_bossjifen_png: ['medal-skull', 3],
  img_banggong_png: ['vertical-banner', 2],
  ryzc_zhi: ['laurels', 4],
  ryzc_jf: ['star-medal', 4],
  c_mifashi1: ['floating-crystal', 3],
  c_chuanqibi1: ['crystal-shine', 1],
  img_xbj_png: ['magnifying-glass', 4],
  equipicon_png: ['anvil', 3],
  icon_xyzx: ['round-star', 6],
} as const;
export const COINS: Record<string, Recipe> = Object.fromEntries(
  Object.entries(MONEY).map(([name, [icon, q]]) => [name, [28, 28, badge(icon, ['#fff6df', quality(q)[1]], 1)]]),
);

const FOLDERS: Record<string, (name: string) => Recipe> = {
  /** `NAME.Q`: in the colours of quality Q. */
  item(name) {
    const [, icon = '', q = ''] = /^(.*?)(?:\.(\d+))?$/.exec(name) ?? [];
    return loose(icon, ['#fff6df', quality(Number(q))[1]]);
  },
  skill: (name) => loose(name, element(name)),
  mark: (name) => [20, 20, badge(fitting(name), CREAM, 1)],
  head: (name) => [64, 64, head(Number.parseInt(name, 10) || 4001)],
};

export function inFolder(name: string): Recipe | undefined {
  const [, folder = '', rest = ''] = /^(\w+)\/(.+)$/.exec(name) ?? [];
  return Object.hasOwn(FOLDERS, folder) ? FOLDERS[folder]?.(rest) : undefined;
}
