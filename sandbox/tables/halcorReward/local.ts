// The gifts of the platform that publishes the local world, by page of its privileges.
import type { Rows } from '../../tables.ts';

type Gift = NonNullable<Rows<'halcorReward'>[number]>;
const COINS = '499#20000';
const page = (group: number, gifts: readonly (Pick<Gift, 'name' | 'reward'> & Partial<Gift>)[]): Gift[] =>
  gifts.map((gift, i) => ({ id: group * 100 + i + 1, group, channel: '0', ...gift }));
const levels = (name: string, amount: number) =>
  ['一', '二', '三', '四'].map((n, i) => ({ name: `${n}级${name}`, level: i + 1, reward: `6#${amount * (i + 1)}&3044#${i + 1}` }));

/** What the tiers give, and below that what they lead to. */
const tier = (group: number, worth: number): Gift[] =>
  page(group, [
    { name: '每周礼包', reward: `6#${worth}&3044#2`, goal: 139000 + group },
    { name: '绝版专属', reward: `6#${worth * 2}&39051#1`, goal: 139000 + group },
    ...['充值加赠', '游劵礼包', '专属服务', '充值共享', '生日专属', '高阶会员'].map((name) => ({ name, reward: '' })),
  ]);

const all = [
  ...page(1, [{ name: '新手礼包', reward: `${COINS}&3044#2` }]),
  ...page(3, levels('成长礼包', 50)),
  ...page(
    57,
    [5, 15, 30, 60].map((minutes) => ({ name: `在线${minutes}分钟`, reward: `499#${minutes * 1000}&3044#1` })),
  ),
  ...page(7, [
    { name: '徽章每日礼包', level: 1, reward: `${COINS}&6#10` },
    { name: '年费每日礼包', level: 3, reward: '6#30&3044#1' },
  ]),
  ...page(8, levels('VIP礼包', 100)),
  ...page(10, levels('每日礼包', 10)),
  ...page(25, [{ name: '登录礼包', reward: COINS }]),
  ...page(28, [{ name: '贵族礼包', level: 3, reward: '6#200&39051#1' }]),
  ...page(11, [
    { name: '平台贵宾称号', level: 1, reward: COINS },
    { name: '平台护佑增益', level: 1, reward: '3044#1' },
  ]),
  ...page(17, [{ name: '分享礼包', reward: '6#50&3044#2' }]),
  ...page(21, [{ name: '每日礼包', reward: `${COINS}&6#5` }]),
  ...page(32, [{ name: '盒子新手礼包', reward: '6#100&3044#3' }]),
  ...page(48, [{ name: '盒子礼包', register: 1, reward: '6#100&39051#1' }]),
  ...page(55, [{ name: '盒子登录礼包', register: 1, reward: '6#60&3044#2' }]),
  ...tier(43, 100),
  ...tier(44, 200),
  ...tier(45, 30),
  ...tier(46, 60),
];
export const rows: Rows<'halcorReward'> = Object.fromEntries(all.map((row) => [row.id, row]));
