// Special equipment: each slot has one piece, of each family a set.
import { ItemKind } from '../../../src/tables/items.ts';
import { RING_GIFTS } from '../../roles/rings.ts';
import { KEEPS_POTIONS } from '../buff/patterns.ts';
import { itemRows } from '../itemRow.ts';

type Look = {
  /** As tooltips call it. */
  type: string;
  quality: number;
  power: number;
  attributes: string;
  description: string;
};
type Family = Look & {
  /** By slot, its name and icon. */
  pieces: Readonly<Record<number, readonly [name: string, icon: string]>>;
  /** A model is drawn on its wearer. */
  more?: { model?: string; useParam?: string; link?: string };
  /** The mark in the corner of its cells. */
  subKind?: number;
};
const Mark = { divine: 5, ring: 11, beast: 15, dragon: 26, holy: 27, soul: 110 } as const;
/** The best there is: its cells sparkle. */
const SPARKLES = 22;
/** Icons have no finer colours than those of this quality. */
const FINEST = 6;
/** The page of the character window where rings and mounts are seen. */
const RING_PAGE = '1#501#0#4';

const FAMILIES: readonly Family[] = [
  {
    type: '炼魂',
    subKind: Mark.soul,
    quality: 5,
    power: 90,
    attributes: '1#160|4#8|5#18&1#160|92#8|93#18&1#160|94#8|95#18',
    description: '在魂火里走过一遭的甲，夜里会自己翻身。',
    pieces: {
      11: ['炼魂·刃', 'relic-blade'],
      12: ['炼魂·左镯', 'silver-bangle'],
      13: ['炼魂·左戒', 'fire-ring'],
      14: ['炼魂·盔', 'crested-helmet'],
      15: ['炼魂·甲', 'spiked-armor'],
      16: ['炼魂·带', 'belt-armor'],
      17: ['炼魂·靴', 'boots'],
      18: ['炼魂·链', 'heart-necklace'],
      19: ['炼魂·右镯', 'bracer'],
      20: ['炼魂·右戒', 'skull-ring'],
    },
  },
  {
    type: '伏羲',
    quality: 5,
    power: 220,
    attributes: '1#420|6#18|7#40',
    description: '画卦人留下的旧物，每一件都算准了自己会落到谁手里。',
    pieces: {
      21: ['伏羲琴', 'guqin'],
      22: ['伏羲尺', 'ruler'],
      23: ['伏羲龟甲', 'turtle-shell'],
      24: ['伏羲八角灯', 'paper-lantern'],
    },
  },
  {
    type: '主宰',
    quality: 6,
    power: 260,
    attributes: '1#480|50#20',
    description: '自称主宰的人都已不在，他们的东西倒还结实。',
    pieces: { 25: ['主宰之冠', 'queen-crown'], 26: ['主宰之印', 'seal'], 27: ['主宰之杖', 'crystal-wand'], 28: ['主宰之袍', 'robe'] },
  },
  {
    type: '灵宝',
    quality: 5,
    power: 110,
    attributes: '1#180|63#2|64#2',
    description: '灵气久聚成宝，握久了会觉得它也在握你。',
    pieces: {
      31: ['灵宝·珠', 'dragon-orb'],
      32: ['灵宝·镜', 'mirror-mirror'],
      33: ['灵宝·铃', 'ringing-bell'],
      34: ['灵宝·扇', 'feather'],
      35: ['灵宝·壶', 'gourd'],
      36: ['灵宝·莲', 'lotus'],
      37: ['灵宝·符', 'talisman-敕'],
      38: ['灵宝·环', 'globe-ring'],
      39: ['灵宝·鼎', 'cauldron'],
      40: ['灵宝·幡', 'vertical-banner'],
    },
  },
  {
    type: '特戒',
    subKind: Mark.ring,
    quality: 5,
    power: 260,
    attributes: '1#400|6#20|7#45',
    description: '一枚只认一个主人，摘下时指间会留下淡淡的光。',
    pieces: {
      41: ['麻痹神戒', 'swirl-ring'],
      42: ['护身神戒', 'globe-ring'],
      43: ['复活神戒', 'power-ring'],
      44: ['破隐神戒', 'skull-ring'],
    },
    more: { link: RING_PAGE },
  },
  {
    type: '生肖',
    subKind: Mark.beast,
    quality: 4,
    power: 120,
    attributes: '1#200|4#10|5#22&1#200|92#10|93#22&1#200|94#10|95#22',
    description: '守岁的灵兽印，把它贴近耳边，能听见年年岁岁的脚步。',
    pieces: {
      49: ['灵鼠印', 'rat'],
      50: ['金牛印', 'bull'],
      51: ['猛虎印', 'tiger-head'],
      52: ['玉兔印', 'rabbit'],
      53: ['神龙印', 'dragon-head'],
      54: ['灵蛇印', 'snake'],
    },
  },
  {
    type: '圣灵',
    subKind: Mark.holy,
    quality: 5,
    power: 150,
    attributes: '1#300|50#12|63#4|64#4|65#4|66#4',
    description: '天地初分时的一缕灵气，凝成了可以握住的形状。',
    pieces: {
      101: ['圣灵·日', 'sunbeams'],
      102: ['圣灵·月', 'eclipse'],
      103: ['圣灵·星', 'star-formation'],
      104: ['圣灵·风', 'wind-slap'],
      105: ['圣灵·雷', 'lightning-tree'],
      106: ['圣灵·水', 'water-drop'],
      107: ['圣灵·火', 'fire-ray'],
      108: ['圣灵·山', 'mountains'],
      109: ['圣灵·心', 'crowned-heart'],
    },
    more: { useParam: '1#2#3' },
  },
  {
    type: '神器',
    subKind: Mark.divine,
    quality: 5,
    power: 200,
    attributes: '4#12|5#28|6#12|7#28&92#12|93#28|6#12|7#28&94#12|95#28|6#12|7#28',
    description: '上古遗物。它见过的故事，比说书先生会讲的还多。',
    pieces: {
      159: ['斩岳剑', 'rune-sword'],
      160: ['百草鼎', 'cauldron'],
      161: ['镇海印', 'seal'],
      162: ['照影镜', 'mirror-mirror'],
      163: ['补天石', 'crystal-ball'],
      164: ['松风琴', 'guqin'],
      165: ['晨暮钟', 'ringing-bell'],
      166: ['开山斧', 'battle-axe'],
      167: ['不灭灯', 'bronze-lamp'],
      168: ['九层塔', 'pagoda'],
      169: ['流沙漏', 'hourglass'],
      170: ['两仪盘', 'yin-yang'],
    },
  },
  {
    type: '龙纹',
    subKind: Mark.dragon,
    quality: 4,
    power: 140,
    attributes: '1#260|20#14|21#30',
    description: '龙鳞上拓下的纹路，六枚相遇时会彼此点亮。',
    pieces: {
      301: ['金龙纹', 'double-dragon'],
      302: ['木龙纹', 'dragon-spiral'],
      303: ['水龙纹', 'sea-dragon'],
      304: ['火龙纹', 'dragon-breath'],
      305: ['土龙纹', 'spiked-dragon-head'],
      306: ['风龙纹', 'drakkar-dragon'],
    },
  },
  {
    type: '战装',
    quality: 4,
    power: 160,
    attributes: '1#240|6#14|7#30',
    description: '老兵们说，真正的战装，是替你挡过一次的那件。',
    pieces: {
      405: ['先锋勋章', 'medal'],
      430: ['会员金令', 'gold-tablet'],
    },
  },
  {
    type: '战装',
    quality: 4,
    power: 160,
    attributes: '1#240|6#14|7#30',
    description: '一顶遮雨，一方遮脸。夜里赶路的人都认得它们。',
    pieces: { 401: ['青竹斗笠', 'green-bamboo-hat'], 406: ['夜行面巾', 'face-cloth'] },
    more: { useParam: '1' },
  },
  {
    type: '战装',
    quality: 4,
    power: 160,
    attributes: '1#240|6#14|7#30',
    description: '盾给战友，佩留给自己，这是边军的老规矩。',
    pieces: { 402: ['玄铁护盾', 'shield'], 403: ['同心玉佩', 'gem-pendant'] },
    more: { useParam: '2' },
  },
  {
    type: '战装',
    quality: 4,
    power: 160,
    attributes: '1#240',
    description: '壶虽小，装得下三场大战的怒气。',
    pieces: { 404: ['聚灵玉壶', 'jade-gourd'] },
    more: { useParam: '100000' },
  },
  {
    type: '弑神',
    quality: SPARKLES,
    power: 220,
    attributes: '4#16|5#36&92#16|93#36&94#16|95#36',
    description: '刃上无光。据说光也怕它。',
    pieces: {
      408: ['弑神·戟', 'spear-hook'],
      409: ['弑神·钺', 'war-pick'],
      410: ['弑神·镰', 'scythe'],
      411: ['弑神·刃', 'curvy-knife'],
      412: ['弑神·锁', 'kusarigama'],
      413: ['弑神·翼', 'evil-wings'],
    },
  },
  {
    type: '破魔',
    quality: 4,
    power: 130,
    attributes: '1#220|20#10|21#24',
    description: '庙里的老和尚开过光，顺便念叨了一句早点睡。',
    pieces: {
      441: ['破魔·莲', 'lotus'],
      442: ['破魔·目', 'painted-eye'],
      443: ['破魔·羽', 'angel-wings'],
      444: ['破魔·烛', 'candle-flame'],
      445: ['破魔·珠', 'dragon-orb'],
      446: ['破魔·叶', 'three-leaves'],
      447: ['破魔·符', 'talisman-敕'],
      448: ['破魔·盾', 'cross-shield'],
    },
  },
  {
    type: '法阵',
    quality: 5,
    power: 240,
    attributes: '1#400|4#10|5#25&1#400|92#10|93#25&1#400|94#10|95#25',
    description: '踏出一步，脚下便亮起一圈古老的文字。',
    pieces: { 421: ['北斗法阵', 'star-formation'] },
    more: { model: '10021' },
  },
  {
    type: '时装',
    quality: 4,
    power: 100,
    attributes: '1#150',
    description: '裁缝说只此一件，隔壁摊子上挂着三件。',
    pieces: { 62: ['云裳', 'wing-cloak'] },
    more: { model: '9341/9342' },
  },
  {
    type: '时装',
    quality: 4,
    power: 100,
    attributes: '1#150',
    description: '不为打架，只为好看。当然，也能打架。',
    pieces: { 61: ['流霜', 'winged-sword'] },
    more: { model: '8920' },
  },
  {
    type: '坐骑',
    quality: 4,
    power: 240,
    attributes: '1#400|11#20',
    description: '日行千里，夜行也是千里。只是夜里爱打喷嚏。',
    pieces: { 407: ['追云白虎', 'tiger-head'] },
    more: { model: '20000', link: RING_PAGE },
  },
];
export const familyPieceId = (slot: number): number => 2_800_000 + slot;
/** All pieces that tooltips call so. */
export const piecesOf = (type: string): number[] =>
  FAMILIES.filter((family) => family.type === type).flatMap(({ pieces }) => Object.keys(pieces).map((slot) => familyPieceId(Number(slot))));
/** Whoever wears it composes for less gold. */
export const CAULDRON = familyPieceId(160);

const RANKS = ['一', '二', '三', '四', '五'];
const TRIGRAMS = [
  ['乾', 'sunbeams'],
  ['坤', 'mountains'],
  ['震', 'lightning-tree'],
  ['巽', 'wind-slap'],
  ['坎', 'water-drop'],
  ['离', 'fire-ray'],
  ['艮', 'peaks'],
  ['兑', 'lotus-flower'],
] as const;
/** Of ranks 1 to 5; the first trigram is 0. */
export const trigramId = (rank: number, trigram: number): number => 2_810_000 + rank * 1000 + 145 + trigram;
export const trigramIds: readonly number[] = RANKS.flatMap((_, at) => TRIGRAMS.map((_, trigram) => trigramId(at + 1, trigram)));

/** Soul-refined and ancient pieces and trigrams: the hero can't wear them. */
export const playersOwn = (slot: number): boolean => (slot > 10 && slot < 29) || (slot > 144 && slot < 153);
const piece = (id: number, slot: number, name: string, icon: string, { type, quality, power, attributes, description }: Look) => ({
  id,
  kind: ItemKind.equipment,
  name,
  typeText: type,
  quality,
  icon: `${icon}.${Math.min(quality, FINEST)}`,
  groundIcon: `${icon}.${Math.min(quality, FINEST)}`,
  stack: 1,
  slot,
  ...(playersOwn(slot) && { user: 1 }),
  insurable: 1,
  needLevel: 60,
  power,
  attributes,
  description,
});
export const rows = itemRows([
  ...FAMILIES.flatMap(({ pieces, more, subKind = 0, ...look }) =>
    Object.entries(pieces).map(([slot, [name, icon]]) => ({
      ...(slot === '305' && { buff: KEEPS_POTIONS }),
      ...piece(familyPieceId(Number(slot)), Number(slot), name, icon, look),
      ...more,
      ...(subKind && { subKind }),
      ...(RING_GIFTS[Number(slot)] && { description: `${look.description}\n${RING_GIFTS[Number(slot)]?.says}。` }),
      ...(slot === '160' && { description: '熬过百草的老鼎，什么都舍得少放一点。\n穿戴后合成所需金币减少两成。' }),
    })),
  ),
  ...RANKS.flatMap((grade, at) =>
    TRIGRAMS.map(([name, icon], trigram) => {
      const rank = at + 1;
      const look = { type: '八卦', quality: rank, power: rank * 60, attributes: `1#${rank * 80}|50#${rank * 2}` };
      const description = '八卦之一。三枚同阶的卦石，可以换一枚更高的。';
      return { ...piece(trigramId(rank, trigram), 145 + trigram, `${grade}阶·${name}`, icon, { ...look, description }), rank };
    }),
  ),
]);
