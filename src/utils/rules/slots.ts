// Families of equipment by server slot.
import { gd } from '../../globals.ts';

const within =
  (...ranges: readonly (readonly [from: number, to: number])[]) =>
  (slot: number | undefined): boolean =>
    ranges.some(([from, to]) => slot !== undefined && slot >= from && slot <= to);

/** What is worn on the body: main and special equipment. */
export const isZhanZhuang = within([1, 10], [401, 406]);
/** Pieces that the model shows. */
export const isSpecialZhanZhuang = (slot: number | undefined): boolean => [1, 4, 5, 401, 402, 406].includes(slot ?? 0);
export const isZhizun = within([1, 10]);
export const isLianHun = within([11, 20]);
export const isLingBao = within([31, 40]);
/** The zodiac. */
export const isWangzi = within([49, 54]);
/** Divine weapons. */
export const isShenBing = within([81, 90]);
export const isAwakeEquip = within([101, 109]);
/** Magic seals. */
export const isMhSystem = within([121, 132]);
export const isTrigram = within([145, 152]);
/** Sacred beasts. */
export const isShenXuan = within([141, 144], [171, 210]);
export const isShenQi159_170 = within([159, 170]);
export const isShenQi301_306 = within([301, 306]);
export const isShiShenEquip = within([408, 413]);
export const isType430 = within([430, 430]);
/** The strange fire stays where it is. */
export const isType511 = within([511, 511]);

const MAIN = ['武器', '手镯', '戒指', '头盔', '衣服', '腰带', '靴子', '项链', '手镯', '戒指'];
/** A sign for each piece of a family, from its first slot on. */
const SIGNS = {
  31: '珠镜铃扇壶莲符环鼎幡',
  49: '鼠牛虎兔龙蛇',
  159: '剑鼎印镜石琴钟斧灯塔漏盘',
  408: '戟钺镰刃锁翼',
  441: '莲目羽烛珠叶符盾',
};
/** What is worn there. Sacred beasts have ten slots each, and one for the best. */
const NAMES: Readonly<Record<number, string>> = {
  ...Object.fromEntries([0, 10, 170, 180, 190, 200].flatMap((base) => MAIN.map((name, i) => [base + i + 1, name]))),
  ...Object.fromEntries(Object.entries(SIGNS).flatMap(([first, signs]) => [...signs].map((name, i) => [Number(first) + i, name]))),
  ...{ 141: '极品', 142: '极品', 143: '极品', 144: '极品' },
  ...{ 45: '天枢', 46: '天璇', 47: '天玑', 48: '天权', 69: '玉衡', 70: '开阳' },
  ...{ 41: '特戒', 42: '特戒', 43: '特戒', 44: '特戒', 61: '时装\n武器', 62: '时装\n衣服' },
  ...{ 401: '斗笠', 402: '盾牌', 403: '玉佩', 404: '聚灵', 405: '勋章', 406: '面巾', 407: '坐骑', 421: '法阵', 430: '会员', 511: '异火' },
};
export const getPosName = (slot: number): string => NAMES[slot] ?? '';

/** Why nothing may be worn in that slot now. */
export function conditionShenEquip(slot: number): string | undefined {
  if (isShenXuan(slot) && !gd.equiptask.checkEquipClear(slot)) return '完成神兽任务后才能穿戴';
  if (isMhSystem(slot) && !gd.player.mhIsAct) return '该系统尚未激活';
  return undefined;
}
