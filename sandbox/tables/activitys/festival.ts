import { LORDS_CHEST } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';
import { activityRow as row, SHARES_TAB } from '../activityRow.ts';
import { equipmentId } from '../tiers.ts';

/** Weapon and cloth of the best tier. */
const lord = (career: number, sex: number): string => [sex, equipmentId(career, 3, 1), equipmentId(career, 3, 5)].join('#');

const all = [
  row(2301, 1, 'serverNaming', '服务器冠名', 'flying-flag', '', { activityType: 18, param: '2301#100#1000#60' }),
  row(2302, 1, 'firstKills', '首领首杀', 'crowned-skull', '谁先放倒它，谁的名字就留在这里。\n首批击杀首领的侠士可获得首杀奖励。'),
  row(419, 1, 'singleRecycling', '装备回收', 'anvil', '旧兵器也有好去处。\n将指定装备交回铁匠铺，即可换得奖励。', {
    index: 2303,
    conditions: '10020',
  }),
  row(420, 1, 'suitRecycling', '神兵回收', 'crossed-swords', '名剑易主，不问出处。\n交回指定神兵，换取灵符与材料。', {
    index: 2304,
  }),
  row(2311, 4, 'mysteryShop', '神秘商店', 'hooded-figure', '掌柜从不说货从哪来。\n每件商品限购一次，刷新后更换全部商品。', {
    param: '3044#1&3032#1&3031#1&3045#1&3042#1',
  }),
  row(2312, 4, 'trolley', '购物车', 'basket', '装得越满，算得越便宜。\n满200灵符九折，满500灵符八折，满1000灵符七五折。'),
  row(2313, 4, 'lighterBurden', '一键减负', 'feather', '今日且歇歇脚，活儿有人替你干。\n每种玩法每日可直接领取一次当前档位的奖励。'),
  row(2314, 4, 'shopGifts', '特惠礼包', 'nested-boxes', '买下一份，才看得见下一份。\n每位掌柜手里都藏着更好的货。', {
    param: '9711#9712#9713&9714#9715&9716#9717&9718',
  }),
  row(2315, 4, 'weekendMaster', '周末寻宝', 'treasure-map', '一铲一铲，挖出个校尉来。\n活动期间寻宝次数达标即可领取奖励。', {
    activityType: 9999,
    param: '3032#5&3044#20&3045#50',
    link: '536#83#2104',
  }),
  row(2321, 5, 'tailoredGifts', '私人订制', 'sewing-needle', '料子你挑，针脚我来。\n先挑选商品，再购买礼包。'),
  row(2322, 5, 'privilegeGifts', '特权礼包', 'queen-crown', '位高一级，礼厚三分。\n每级特权均可限量购买一份礼包。', {
    param: '972',
    showOverTime: 999,
  }),
  row(2323, 5, 'subsidyGift', '补贴好礼', 'coins-pile', '朝廷拨的银子，不花白不花。'),
  row(2324, 5, 'rechargeBonus', '充值加赠', 'gold-stack', '添一分，再送一分。\n每日累计充值达到目标即可领取加赠奖励。', {
    ...SHARES_TAB,
  }),
  row(2331, 23, 'investment', '灵符投资', 'coin-jar', '今日种下一张符，来日收回一叠。\n投资后每日可领取返利。', {
    param: '0#500',
  }),
  row(2332, 23, 'investment', '豪华投资', 'cash', '本钱厚的人，睡得也香。\n投资后每日可领取更丰厚的返利。', { param: '0#2000' }),
  row(2341, 140, 'payInvestment', '聚宝盆', 'cauldron', '放进一枚铜钱，捞出一盆月光。&激活后每日可领取一份奖励', {
    param: '23411#1&3032#1&3044#1&3031#1&3045#1',
    startTime: 28,
  }),
  row(2342, 140, 'payInvestment', '摇钱树', 'tree-branch', '轻轻一摇，叶子叮当响。&激活后每日可领取一份奖励', {
    param: '23421#1&3044#1&3032#1&3042#1&3041#1',
    startTime: 28,
  }),
  row(2351, 83, 'castleSiege', '主城争霸', 'castle', '城门只认得赢家。\n攻下主城的行会，将成为这座城的主人。', {
    param: `${[lord(2, 2), lord(1, 1), lord(3, 1)].join('&')}|${LORDS_CHEST}`,
    link: '2#55',
  }),
  row(2352, 83, 'monthlyNaming', '本月冠名', 'flag-objective', '', { activityType: 19, param: '2301#100#1000#28' }),
  row(418, 83, 'ownRecycling', '个人神兵回收', 'broadsword', '趁手的留下，压箱底的拿来。\n交回指定神兵，换取灵符与材料。', {
    index: 2353,
  }),
  row(421, 83, 'suitRecycling', '套装回收', 'chest-armor', '成套而来，满载而归。\n集齐一套交回，奖励加倍。', { index: 2354 }),
];
export const rows: Rows<'activitys'> = Object.fromEntries(all.map((one) => [one.id, one]));
