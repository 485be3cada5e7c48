// What skills leave on somebody for a while.
import type { BuffRow } from '../../src/tables/skills.ts';
import { HurtKind } from '../../src/world/HurtKind.ts';
import { GROUND_FIRE } from '../maps/fires.ts';

export type Spell = BuffRow & {
  /** Milliseconds. */
  lasts: number;
  /** Hurts of so many per cent get through. */
  lets?: number;
  /** It takes so many per cent of each hurt upon itself, until it has swallowed so many per cent of whole life. */
  swallows?: { share: number; most: number };
  /** So many per cent of one's own hurts. */
  deals?: number;
  /** Every second so many per cent of the caster's attack. */
  burns?: number;
  /** The model into which it turns who has it. */
  param?: number;
  /** Whoever has it can't walk. */
  holds?: true;
  /** Nor do anything else. */
  numbs?: true;
  /** Nor change what she wears. */
  disarms?: true;
  /** Death does not end it. */
  stays?: boolean;
  /** Nor does a journey. */
  travels?: boolean;
};
const spell = (id: number, name: string, buffeffect: number, lasts: number, more: Partial<Spell>): Spell => ({
  id,
  name,
  buffeffect,
  bufferType: 1,
  cdTime: 0,
  lasts,
  ...more,
});
/** What takes life every second, by what takes it away. */
export const [POISON, FIRE] = [1010, 3005];
const NUMB = 1011;
const HELD = 1012;
const DISARMED = 1088;
/** The effect over the feet of whoever is caught in a web. */
export const CAUGHT = 31_910;
const DAY = 86_400_000;
/** Also what the client knows it by. */
const LUCK = 1045;
export const Buffs = {
  /** The form of a soul pet or a guardian. */
  form: spell(40, '化形', 1019, DAY, { stays: true, travels: true }),
  shield: spell(1, '魔法盾', 1001, 30_000, {
    effect: 10016,
    swallows: { share: 40, most: 25 },
    icon: 'energy-shield',
    txt: '挡下40%的伤害',
  }),
  ghosts: spell(2, '幽灵盾', 1002, 30_000, { effect: 12016, lets: 80, icon: 'shield-echoes', txt: '受到的伤害减少20%' }),
  armour: spell(3, '神圣战甲术', 1003, 30_000, { effect: 16016, lets: 75, icon: 'armor-vest', txt: '受到的伤害减少25%' }),
  poison: spell(4, '中毒', POISON, 8_000, {
    effect: 10015,
    burns: 25,
    piaozi: HurtKind.poisoned,
    icon: 'poison-bottle',
    txt: '每秒损失生命',
  }),
  wound: spell(8, '流血', POISON, 4_000, { burns: 10, piaozi: HurtKind.bleeding, icon: 'bleeding-wound', txt: '每秒损失生命' }),
  web: spell(9, '蛛网', HELD, 2_000, { effect: CAUGHT, holds: true, piaozi: HurtKind.held, icon: 'spider-web', txt: '无法移动' }),
  numb: spell(16, '麻痹', NUMB, 1_200, {
    effect: 10017,
    holds: true,
    numbs: true,
    piaozi: HurtKind.numb,
    icon: 'knocked-out-stars',
    txt: '无法行动',
  }),
  quake: spell(10, '缴械', DISARMED, 4_000, {
    bufferType: DISARMED,
    disarms: true,
    piaozi: HurtKind.disarmed,
    icon: 'drop-weapon',
    txt: '无法更换装备',
  }),
  blaze: spell(12, '灼烧', FIRE, 3_000, { effect: GROUND_FIRE, burns: 15, piaozi: HurtKind.burning, icon: 'flame', txt: '每秒损失生命' }),
  thunder: spell(13, '落雷', FIRE, 1_000, {
    effect: 10003,
    burns: 80,
    piaozi: HurtKind.thunder,
    icon: 'lightning-trio',
    txt: '天雷落在身上',
  }),
  swords: spell(14, '剑气', FIRE, 7_000, {
    effect: 15001,
    burns: 60,
    piaozi: HurtKind.swords,
    icon: 'sword-spin',
    txt: '七道剑气接连落下',
  }),
  breath: spell(5, '无极真气', 1004, 20_000, { effect: 10019, lets: 85, icon: 'wind-slap', txt: '受到的伤害减少15%' }),
  shadow: spell(15, '鬼影迷踪', 1007, 4_000, { lets: 50, icon: 'two-shadows', txt: '受到的伤害减少一半' }),
  luck: spell(45, '福星高照', LUCK, 1_800_000, { stays: true, icon: 'clover', txt: '首领留下的东西多出两成' }),
  cheer: spell(6, '鼓舞', 1005, 1_800_000, {
    stays: true,
    deals: 110,
    icon: 'flying-flag',
    txt: '士气高涨，造成的伤害提高',
  }),
  /** Told to who would have moved or numbed somebody that can't be. */
  rooted: spell(11, '稳如磐石', 0, 0, { piaozi: HurtKind.immune }),
  primalSpirit: spell(7, '鸿蒙灵气', 1006, 300_000, { icon: 'sparkles', txt: '每持有30秒，属性提升30%，最多三次' }),
} as const;

/** A little of it. */
export const venom: Spell = { ...Buffs.poison, lasts: 4000, burns: 10 };

const [LEAST, WHOLE] = [20, 100];
/** The same spell of a skill that is so much stronger. */
export const stronger = (spell: Spell, times: number): Spell => ({
  ...spell,
  ...(spell.lets && { lets: Math.max(LEAST, WHOLE - (WHOLE - spell.lets) * times) }),
  ...(spell.swallows && { swallows: { ...spell.swallows, most: spell.swallows.most * times } }),
  ...(spell.burns && { burns: spell.burns * times }),
});
