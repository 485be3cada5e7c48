import { CALLED_SHOP } from '../../activities/announced.ts';
import type { Rows } from '../../tables.ts';
import { activityRow as row, SHARES_TAB } from '../activityRow.ts';

const all = [
  row(2361, 1, 'recyclingLog', '回收记录', 'scroll-unfurled', '头一个找到它的人，名字写在这里。\n全服首次获得可回收的装备时，记录在册。', {
    index: 2305,
  }),
  row(2362, 1, 'pathOfStrength', '强者之路', 'muscle-up', '路在拳头底下。\n战力达到目标即可领取奖励。', { index: 2306 }),
  row(2363, 83, 'deeds', '风采展示', 'feather', '人群里一眼认出来的，就是你。\n贵族等级达到目标即可领取奖励。'),
  row(2364, 83, 'bloodline', '血脉觉醒', 'drop', '祖上的本事，睡在血里。\n转生等级达到目标即可领取奖励。'),
  row(2365, 28, 'mergedBounties', '合服悬赏', 'tied-scroll', '两边的山头，一样的恶兽。\n击杀怪物达到目标即可领取赏金。'),
  row(2366, 28, 'mergedCarnival', '合服狂欢', 'party-popper', '新邻居来了，先喝三天。\n累计登录达到目标即可领取奖励。'),
  row(2367, 28, 'feast', '饕餮盛宴', 'cauldron', '好酒好菜，管够。\n累计消耗灵符达到目标即可入席领奖。'),
  row(2368, 5, 'rechargeGifts', '累充豪礼', 'open-treasure-chest', '箱子一个比一个沉。\n累计充值达到目标即可领取豪礼。', SHARES_TAB),
  row(2369, 4, 'valleyBattle', '山谷之战', 'mountains', '谷里的风，带着血腥气。\n击杀怪物达到目标即可领取奖励。'),
  row(2375, 999, 'deeds', '贵族恩典', 'crown', '坐得越高，赏得越多。\n贵族等级达到目标即可领取奖励。', { extand: '546#1#1' }),
  row(CALLED_SHOP, 83, 'helpGifts', '整点集市', 'shop', '锣响三声，开张一刻。\n每逢整点开市二十分钟，过时不候。', {
    ...{ param: '9641', timeType: 5, startTime: 0, overTime: undefined, index: 1 },
  }),
  row(2371, 28, 'race', '消费竞技', 'rune-stone', '花得痛快，赚得更多。\n活动期间消耗灵符达到目标即可领取奖励。', {
    activityType: 29,
  }),
  row(2372, 28, 'race', '玉佩竞技', 'gem-pendant', '玉养人，人也养玉。\n玉佩精炼等级达到目标即可领取奖励。', { activityType: 117 }),
  row(2373, 28, 'longRace', '神兵竞技', 'winged-sword', '好兵器自己会说话。\n神兵总战力达到目标即可领取奖励。', {
    activityType: 267,
  }),
  row(2374, 28, 'race', '套装竞技', 'chest-armor', '凑齐一套，才算讲究。\n套装总战力达到目标即可领取奖励。', { activityType: 438 }),
  row(2376, 28, 'race', '军衔竞技', 'rank-3', '名号是别人喊出来的。\n军衔达到目标即可领取奖励。', { activityType: 122 }),
  row(2377, 28, 'race', '切割竞技', 'quick-slash', '一刀比一刀深。\n切割达到目标即可领取奖励。', { activityType: 431 }),
  row(2378, 28, 'race', '精炼竞技', 'anvil-impact', '千锤之后，还有一锤。\n精炼总等级达到目标即可领取奖励。', { activityType: 432 }),
  row(2379, 28, 'race', '转生竞技', 'infinity', '走过的路，再走一遍更快。\n转生达到目标即可领取奖励。', { activityType: 435 }),
  row(2380, 28, 'race', '守护竞技', 'guards', '有它们在，背后不用看。\n守护总等级达到目标即可领取奖励。', { activityType: 436 }),
  row(2382, 28, 'race', '阵法竞技', 'star-formation', '脚下多一阶，眼前宽一片。\n阵法达到目标即可领取奖励。', { activityType: 9 }),
];
export const rows: Rows<'activitys'> = Object.fromEntries(all.map((one) => [one.id, one]));
