import type { Rows } from '../../tables.ts';
import { activityRow as row } from '../activityRow.ts';
import { rows as prizes } from '../guozhanRwd/war.ts';

const rows5 = [
  row(2202, 5, 'singleRecharge', '单笔充值', 'coins', '一次给足，省得跑腿。\n单笔充值达到指定额度即可领取对应奖励，每档可领取多次。'),
  row(2203, 5, 'rechargeTiers', '初级累充', 'gold-stack', '每日累计充值达到目标，即可领取丰厚奖励。', { param: '1' }),
  row(2204, 5, 'rechargeTiers', '中级累充', 'gold-stack', '每日累计充值达到目标，即可领取丰厚奖励。', { param: '2' }),
  row(2205, 5, 'rechargeTiers', '高级累充', 'gold-stack', '每日累计充值达到目标，即可领取丰厚奖励。', { param: '10' }),
  row(2206, 5, 'doubleRecharge', '双倍充值', 'two-coins', '好事成双。\n活动期间每充值一次，即可领取一次双倍奖励。', { param: '1#5' }),
  row(
    2207,
    5,
    'rechargeGoals',
    '充值豪礼',
    'open-treasure-chest',
    '箱子已经装好了，只差一个开箱的人。\n每日累计充值达到目标，即可领取豪礼。',
  ),
  row(2208, 5, 'purchases', '直购特惠', 'price-tag', '明码标价，童叟无欺。\n每份礼包限购次数有限，购买后立即送达。'),
  row(2209, 5, 'secretOrder', '秘令', 'scroll-unfurled', '一枚令牌，七日供奉。\n激活后每日可领取一份奖励，连领七日。', { param: '2209' }),
  row(2210, 5, 'discountGift', '特惠礼包', 'cut-diamond', '难得打一次折。\n累计充值达到额度后，可以特惠价购买一次。'),
  row(2211, 5, 'freeGift', '免费礼包', 'locked-chest', '掌柜的说，这一份不收钱。\n累计充值达到额度后，可免费领取一次。'),
  row(2212, 5, 'cards', '周卡月卡', 'id-card', ''),
  row(2213, 5, 'dailyOffers', '每日特惠', 'bundle', '三样好货，一天一换。\n购买礼包可累计份数，领取额外奖励。'),
  row(2214, 5, 'rebate', '充值返利', 'cycle', '日日有充，日日有返。\n累计充值天数达到目标，即可领取奖励。', { activityType: 34 }),
];
const rows4 = [
  row(2221, 4, 'goldenEggs', '砸金蛋', 'egg-clutch', '蛋壳里藏着什么，砸开才知道。\n每颗金蛋必得一件奖池中的奖励，奖励不重复。', {
    label: 2,
  }),
  row(2222, 4, 'dial', '幸运转盘', 'cartwheel', '轻轻一转，好运自来。\n累计充值可获得抽奖次数。第一次不花灵符，此后每次多花10灵符。', {
    link: '520#1',
  }),
  row(2223, 4, 'luckyDial', '鸿运大转盘', 'spinning-wheel', '转得慢些，好东西都在后头。\n累计充值可获得抽奖次数。'),
  row(2224, 4, 'sharedHelp', '全服助力', 'three-friends', '一个人走得快，一群人走得远。\n购买助力礼盒提升全服助力值，达到目标人人有奖。', {
    param: '9611#20&9612#60&9613#150&9614#400',
  }),
  row(2225, 4, 'helpGifts', '助力礼盒', 'open-chest', '一盒在手，江湖好走。\n打开即可获得盒中全部物品。', { param: '9621' }),
  row(2226, 4, 'festivalShop', '庆典商店', 'shop', '摊子支起来了，逢年过节才有的价。\n活动期间限量出售，先到先得。', { param: '963' }),
  row(416012, 4, 'luxuryExchange', '奢华兑换', 'trade', '你出料，我出货，谁也不亏。\n收集材料兑换稀有奖励。', { index: 2227 }),
  row(2228, 4, 'gratitude', '感恩回馈', 'heart-inside', '一份心意，一份回礼。\n上交材料即可获得回礼。', {
    param: '3041#10&3032#1',
    picBtnName: '上交心意',
  }),
  row(2229, 4, 'midAutumn', '月满中秋', 'moon', '月亮圆的时候，酒也该满上。\n完成任务获得积分，积分达到目标即可开启宝箱。', {
    param: '成长任务#1&登录任务#2&充值任务#3',
    pageIcon: '2229',
  }),
  row(2230, 4, 'crown', '国战', 'queen-crown', '七国争一城，城在天下在。\n每晚20:00开战，21:00分出胜负。', {
    param: `${prizes[2]?.[1]?.reward.split('|')[0]}|${prizes[1]?.[7]?.reward}`,
  }),
  row(2231, 4, 'beastContract', '灵兽契约', 'beast-eye', '它不认主人，只认朋友。\n依次缔结三重契约，获得灵兽的馈赠。'),
];
const rows1 = [
  row(2241, 1, 'race', '等级竞技', 'mountain-road', '比一比谁的脚程快。\n活动期间等级达到目标即可领取奖励。', {
    activityType: 430,
    index: 4,
  }),
  row(2242, 1, 'longRace', '战力竞技', 'muscle-up', '拳头不会骗人。\n活动期间战力达到目标即可领取奖励。', { activityType: 42, index: 5 }),
  row(2243, 1, 'expRefining', '经验炼制', 'cauldron', '一炉好火，胜过十日苦练。\n每日可炼制五次经验，越往后越多。', {
    activityType: 20,
    index: 6,
    conditions: '10050',
  }),
  row(2244, 1, 'loginRewards', '登录有礼', 'wooden-door', '门开着，茶热着，人来就好。\n活动期间每日登录均可领取奖励。', { index: 7 }),
  row(2245, 1, 'loginGifts', '登录豪礼', 'castle', '来都来了，再带点什么走吧。\n每日登录可领取奖励，还可低价购买当日豪礼。', { index: 8 }),
  row(2201, 1, 'dailyGifts', '每日礼包', 'present', '每天一点心意，攒着攒着就厚了。\n每日累计充值达到额度即可领取礼包，次日重置。', {
    index: 9,
  }),
  // Shown on the page of the daily gifts.
  row(2246, 1, 'dailyRebate', '每日返利', 'cycle', '', { index: 9 }),
];
export const rows: Rows<'activitys'> = Object.fromEntries([...rows5, ...rows4, ...rows1].map((one) => [one.id, one]));
