// What the protection of minors says.
import type { Rows } from '../../tables.ts';

const hours = (n: number, more: string) => ({ text: `您累计在线时间已满${n}小时，${more}` });
export const rows: Rows<'lang'> = {
  41: hours(1, '请注意休息。'),
  42: hours(2, '游戏收益将降为正常值的50%，请下线休息，做适当身体活动。'),
  43: hours(3, '游戏收益将降为正常值的50%，请下线休息，做适当身体活动。'),
  44: hours(4, '游戏收益将降为正常值的50%，请下线休息，做适当身体活动。'),
  45: hours(5, '您已进入不健康游戏时间，游戏收益为零，请立即下线休息。'),
  47: { text: '发言前请先完成实名认证。' },
  48: { text: '未成年人仅可在周五、周六、周日和法定节假日每日20时至21时登录游戏。' },
};
