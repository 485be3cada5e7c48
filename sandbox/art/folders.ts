// Pictures that stand in the folder of their kind: things, skills and marks as icons, heads of beasts.
import { encode } from 'uqr';
import { FAMES } from '../tables/fame/levels.ts';
import { rows as tower } from '../tables/title/diceTower.ts';
import { rows as festival } from '../tables/title/festival.ts';
import { rows as nobility } from '../tables/title/nobility.ts';
import { rows as wardrobe } from '../tables/title/wardrobe.ts';
import { guardianName, stageName } from './growth.ts';
import { banner, heading } from './guess.ts';
import { QUALITY, type Tones, thing } from './icons.ts';
import { KIT } from './kit.ts';
import { dragonPart } from './lines.ts';
import { choose } from './numbers.ts';
import { all, badge, CREAM, disc, face, INK, LIT, line, mirrored, type Recipe, ramp, sheen } from './plates.ts';
import { head, whole } from './portraits.ts';
import { fitting } from './topics.ts';
import { text } from './words.ts';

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

/** Beside prices: what each currency looks like among the items. */
const MONEY = {
  bag_7: 'two-coins',
  c_zuanshi1: 'rune-stone',
  img_bossjifen_png: 'medal-skull',
  img_banggong_png: 'vertical-banner',
  ryzc_zhi: 'laurels',
  ryzc_jf: 'star-medal',
  c_mifashi1: 'gold-bar',
  c_chuanqibi1: 'gold-bar',
  img_xbj_png: 'magnifying-glass',
  equipicon_png: 'anvil',
  icon_xyzx: 'round-star',
} as const;
export const COINS: Record<string, Recipe> = Object.fromEntries(
  Object.entries(MONEY).map(([name, icon]) => [name, [28, 28, badge(icon, thing(icon), 1)]]),
);

/** A model stands there in person; what has no number is a sign. */
const figure = (name: string): Recipe => {
  const id = Number.parseInt(name, 10);
  if (id >= 1000) return [160, 200, whole(id)];
  return WORDS.test(name) ? named(name) : honour(name);
};
const WORDS = /^[\u4e00-\u9fff][\u4e00-\u9fff\d]*$/;
/** An honour that is read, not seen. */
const named = (name: string): Recipe => [
  132,
  44,
  all(
    sheen('216,178,106', 0.4),
    text(name, { size: name.length > 4 ? 22 : 26, shades: ['#fff6df', choose(name, QUALITY.slice(2))[1], '#8a5a2c'], edge: '#2a160a' }),
  ),
];
const titles = { ...tower, ...festival, ...nobility, ...wardrobe };
/** Over heads and in windows a title is known by its number. */
const titleOf = (id: string): Recipe => {
  const name = titles[Number(id)]?.name ?? '';
  return WORDS.test(name) ? named(name) : honour(id);
};
/** Laurels round a jewel, in the colours of a quality. */
const honour = (name: string): Recipe => {
  const tones: Tones = ['#fff6df', choose(name, QUALITY)[1]];
  return [
    132,
    44,
    all(
      sheen('216,178,106', 0.4),
      badge('feathered-wing', tones, 0.8, 0.2),
      badge(fitting(name), tones, 0.95),
      mirrored(badge('feathered-wing', tones, 0.8, 0.2)),
    ),
  ];
};
/** A pattern that telephones read; it holds its own name. */
const code = (name: string): Recipe => [
  160,
  160,
  (g, w) => {
    const { data, size } = encode(name, { border: 2 });
    const dot = w / size;
    g.fillStyle = '#ffffff';
    g.fillRect(0, 0, w, w);
    g.fillStyle = '#14100c';
    for (const [y, row] of data.entries())
      for (const [x, dark] of row.entries()) if (dark) g.fillRect(x * dot, y * dot, dot + 0.3, dot + 0.3);
  },
];

/** A round flask of what glows in it. */
const vessel =
  (share: number): Recipe[2] =>
  (g, w, h) => {
    const [x, y, r] = [w / 2, h * 0.56, h * 0.38];
    g.save();
    g.beginPath();
    g.arc(x, y, r, 0, 7);
    g.fillStyle = '#17110c';
    g.fill();
    g.clip();
    const top = y + r - 2 * r * share;
    g.fillStyle = ramp(g, ['#fff0b0', '#f0a92a', '#a8541c'], y + r, 0, top);
    g.fillRect(0, top, w, h);
    g.fillStyle = 'rgba(255,255,255,.35)';
    g.fillRect(0, top, w, 2);
    g.restore();
    g.beginPath();
    g.arc(x, y, r, 0, 7);
    line(g, '#8a6130', 7);
    g.beginPath();
    g.arc(x, y, r, 0, 7);
    line(g, '#f0cf8a', 2);
    g.fillStyle = ramp(g, ['#f0cf8a', '#8a6130'], h * 0.2);
    g.fillRect(x - w * 0.12, h * 0.04, w * 0.24, h * 0.15);
    g.beginPath();
    g.ellipse(x - r * 0.42, y - r * 0.42, r * 0.2, r * 0.32, 0.7, 0, 7);
    g.fillStyle = 'rgba(255,255,255,.28)';
    g.fill();
  };

const CELL = KIT.cell as Recipe;
/** By the folder that a picture's kind has; the longest that fits counts. */
const FOLDERS: Record<string, (name: string) => Recipe> = {
  /** `NAME.Q`: its quality is seen in the cell. */
  item(name) {
    const icon = name.replace(/\.\d+$/, '');
    return loose(icon, thing(fitting(icon)));
  },
  /** The same shown large. */
  large: (name) => [160, 160, badge(fitting(name), thing(fitting(name)), 0.96)],
  /** `8x6`: so many empty cells, as wide apart as bags have them. */
  cells(name) {
    const [columns = 1, rows = 1] = name.split('x').map(Number);
    const [size, pitch] = [60, 68];
    return [
      columns * pitch - 8,
      rows * pitch - 8,
      (g) => {
        for (let i = 0; i < columns * rows; i++) {
          g.save();
          g.translate((i % columns) * pitch, Math.floor(i / columns) * pitch);
          CELL[2](g, size, size);
          g.restore();
        }
      },
    ];
  },
  /** Filled to so many twentieths. */
  vessel: (name) => [180, 180, vessel(Number(name) / 20)],
  /** Combined skills have a Y in front. */
  skill(name) {
    const icon = name.replace(/^Y(?=[a-z])/, '');
    return loose(icon, element(icon));
  },
  mark: (name) => [44, 44, badge(fitting(name), CREAM, 1)],
  head: (name) => [64, 64, head(Number.parseInt(name, 10) || 4001)],
  model: figure,
  mount: figure,
  fashion: figure,
  title: titleOf,
  fame: (level) => named(FAMES[Number(level) - 1] ?? ''),
  cut: stageName,
  dragon: (part) => dragonPart(Number(part)),
  guardian: (type) => guardianName(Number(type)),
  contact: code,
  'member/code': code,
  member: (name) => [672, 150, banner(name)],
  activity: (name) => [60, 60, all(disc(), badge(fitting(name)))],
  /** Words stand on its left. */
  'activity/picture': (name) => [720, 104, banner(name, 0.9)],
  'activity/title': (name) => [260, 44, heading(name)],
  'activity/page': (name) => [
    36,
    76,
    all(face(name.endsWith('1') ? LIT : INK, '#d8b26a', 6), badge(fitting(name.replace(/^jbp_|_\d$/g, '')), CREAM, 0.8)),
  ],
};
const BY_LENGTH = Object.keys(FOLDERS).sort((a, b) => b.length - a.length);

export function inFolder(name: string): Recipe | undefined {
  const folder = BY_LENGTH.find((folder) => name.startsWith(`${folder}/`));
  return folder ? FOLDERS[folder]?.(name.slice(folder.length + 1)) : undefined;
}
