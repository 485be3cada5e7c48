// The buttons of the activity bar. One shows as soon as its window is there.
import { UIType } from '../../../src/ui/uiTypes.ts';
import { BEGINS } from '../../activities/stages.ts';
import type { Rows } from '../../tables.ts';

type Button = Rows<'activebuttons'>[number];
/** From a level on, so that few begin to call at once; those of group 0 come first, from the right. */
const button = (id: number, level: number, name: string, data: string, icon: string, group = 0, more: Partial<Button> = {}): Button => ({
  id,
  name,
  data,
  icon,
  group,
  index: id,
  tips: name,
  showCondition: String(10_000 + level),
  ...more,
});

const buttons = [
  button(1, 22, '开服活动', '536#1', 'party-popper'),
  button(2, 5, '福利大厅', '604#1', 'present'),
  button(3, 15, 'BOSS挑战', '549', 'daemon-skull'),
  button(4, 35, '贵族特权', '546', 'queen-crown'),
  button(5, 39, '每日充值', '536#5', 'money-stack'),
  button(7, 43, '盛世狂欢', '536#83', 'firework-rocket'),
  button(8, 41, '周末狂欢', '536#4', 'balloons'),
  button(9, 1, '实名认证', `${UIType.realName}`, 'id-card', 2),
  button(10, 18, '活动日历', '549#9', 'calendar'),
  button(11, 2, '签到福利', `${UIType.welfare}#108`, 'check-mark'),
  button(17, 8, '首充大礼', '550', 'cut-diamond', 0, { index: 1001, effect: 1, text: '连领三天' }),
  button(20, BEGINS, '限时任务', '511', 'sands-of-time', 0, { index: 9 }),
  button(63, 40, '主城争霸', '536#83#2351', 'castle', 1),
  button(81, 10, '绑定手机', `${UIType.mobileBinding}`, 'smartphone', 1),
  button(94, 36, '名人堂', '536#94', 'laurel-crown', 1, { timer: 1 }),
  button(95, 40, '合服活动', '536#28', 'knot', 1),
  button(96, 40, '投资理财', '536#23', 'coin-jar', 1),
  button(97, 44, '聚宝盆', '536#140', 'cauldron', 1),
  button(98, 48, '跨服战场', '318', 'crossed-swords', 1),
  button(99, 24, '悬赏', '595', 'tied-scroll', 1),
  button(100, 10, '七日豪礼', '614', 'gift-trap', 1),
  button(120, 45, '一元礼包', '654', 'present', 1),
  button(101, 26, '试炼', '512', 'target-dummy', 1),
  button(102, 34, '奇遇', '577', 'rolling-dices', 1, { effect: 2 }),
  button(103, 38, '神匣', '707', 'locked-chest', 1),
  button(104, 42, '迷失之地', '583', 'island', 1),
  button(10020, 28, '平台特权', '580#0', 'star-medal', 1, { index: 121 }),
  button(10021, 37, '会员大厅', '552#1', 'queen-crown', 1, { index: 122 }),
  button(10022, 32, '专属福利', '580#2', 'gift-of-knowledge', 1, { index: 123 }),
  button(10023, 37, '会员等级', '553', 'rank-3', 1, { index: 124 }),
  button(1025, 8, '首购特惠', '510', 'price-tag', 0, { index: 1000, effect: 1 }),
];
export const rows: Rows<'activebuttons'> = Object.fromEntries(buttons.map((row) => [row.id, row]));
