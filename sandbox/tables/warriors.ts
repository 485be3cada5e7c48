// Warrior cards, what they do together, and their equipment.
import { byCareer } from '../roles/lines.ts';

/** `quality` 60 to 62; the card looks like a `person` of the town, and whoever leads with it may wear its `robe`. */
export const warriors = [
  {
    id: 5001,
    name: '武圣',
    icon: 'spartan',
    quality: 62,
    words: '横刀立马，义字当头。',
    person: 6001,
    robe: { model: '9521/9522', effect: '50002' },
    gains: { hp: 1600, attack: 90, defence: 40 },
  },
  {
    id: 5002,
    name: '木兰',
    icon: 'swordwoman',
    quality: 61,
    words: '脱我战时袍，著我旧时裳。',
    person: 6004,
    robe: { model: '9531/9532' },
    gains: { hp: 1200, attack: 70, defence: 40 },
  },
  {
    id: 5003,
    name: '飞将',
    icon: 'archer',
    quality: 62,
    words: '弓开如满月，箭去似流星。',
    person: 6003,
    robe: { model: '9541/9542', effect: '50001' },
    gains: { hp: 1100, attack: 110, defence: 20 },
  },
  {
    id: 5004,
    name: '卧龙',
    icon: 'wizard-staff',
    quality: 62,
    words: '羽扇一摇，东风就来。',
    person: 6002,
    robe: { model: '9551/9552' },
    gains: { hp: 1000, attack: 100, defence: 30 },
  },
  {
    id: 5005,
    name: '黑旋风',
    icon: 'battle-axe',
    quality: 60,
    words: '两把板斧，一腔热血。',
    person: 6005,
    robe: { model: '9561/9562' },
    gains: { hp: 1000, attack: 50, defence: 20 },
  },
  {
    id: 5006,
    name: '铁扇',
    icon: 'woman-elf-face',
    quality: 60,
    words: '扇子一挥，火都绕着走。',
    person: 6006,
    robe: { model: '9571/9572' },
    gains: { hp: 800, attack: 40, defence: 30 },
  },
] as const;
export const figureOf = (id: number): number => 30_500 + (id - 5000);
/** The robe in the wardrobe. */
export const clothOf = (id: number): number => 1160 + (id - 5000);
export const MOST_LEVEL = 30;
/** Ten points a star. */
export const STEPS = 50;
export const [SOUL, STARDUST] = [48, 5099] as const;

const PARTS = ['头盔', '战甲', '护腕', '护腿', '战靴', '披风', '虎符', '令旗', '战鼓', '兵书'];
const ICONS = [
  'crested-helmet',
  'armor-vest',
  'gauntlet',
  'greaves',
  'leg-armor',
  'cape',
  'tiger-head',
  'flying-flag',
  'drum',
  'black-book',
];
export const cardPiece = (tier: number, part: number): number => 5100 + tier * 10 + part;
export const pieces = ['青铜', '玄铁'].flatMap((metal, tier) =>
  PARTS.map((name, part) => ({
    ...{ id: cardPiece(tier, part), slot: 501 + part, tier, name: `${metal}${name}`, icon: ICONS[part] ?? 'armor-vest' },
    attributes: byCareer({ hp: 120 * (tier + 1), attack: 6 * (tier + 1), defence: 5 * (tier + 1) }),
  })),
);
