// What the protection of minors says.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const hours = (n: number, more: string) => ({ text: `您累计在线时间已满${n}小时，${more}` });
export const rows: Rows<'lang'> = {
  [TextId.oneHourOnline]: hours(1, '请注意休息。'),
  [TextId.twoHoursOnline]: hours(2, '请下线休息，做适当身体活动。'),
  [TextId.threeHoursOnline]: hours(3, '请下线休息，做适当身体活动。'),
  [TextId.fourHoursOnline]: hours(4, '请下线休息，做适当身体活动。'),
  [TextId.fiveHoursOnline]: hours(5, '您已进入不健康游戏时间，请立即下线休息。'),
  [TextId.identityForChat]: { text: '发言前请先完成实名认证。' },
  [TextId.weeklyHours]: { text: '未成年人仅可在周五、周六、周日和法定节假日每日20时至21时登录游戏。' },
};
