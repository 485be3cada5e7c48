import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const head = (text: string) => `<font color='#f7d187' size='18'>${text}</font>`;
export const rows: Rows<'lang'> = {
  [TextId.retrieving]: { text: '昨天没来得及做的事，今天花点钱也能补上。' },
  [TextId.offlineGains]: {
    text: `${head('离线挂机')}<br>1. 离线超过5分钟开始累计收益，最多累计12小时，贵族更久。<br>2. 等级越高，可击败的怪物越强，收益越多。<br>3. 收益需手动领取，请留好背包空位。`,
  },
  [TextId.vipPackages]: { text: `${head('特权礼包')}<br>1. 达到对应VIP等级的前一级即可购买。<br>2. 每个礼包限购一次，购买后请手动领取。` },
  [TextId.noOfflineCard]: { text: '未拥有特权卡' },
  [TextId.offlineBonuses]: {
    text: `${head('收益加成')}<br>月度会员：离线收益提升20%<br>霸主会员：离线收益提升50%<br>多张特权卡取最高一项，与贵族加成相加。`,
  },
  [TextId.mine]: {
    text: `${head('挖矿')}<br>1. 每日挖矿和刷新矿点的次数有限，不足可购买。<br>2. 矿点越珍稀，奖励越好，幸运值也涨得越多。<br>3. 幸运值达到指定数值，可额外获得宝箱奖励，每日重置。`,
  },
  [TextId.careerChange]: { text: '换一条路走走。武学、装备和铭文都会跟着换成新职业的。' },
  [TextId.careerChangePause]: { text: '每次转职后需等待10分钟才能再次转职。' },
  /** What the game's makers announce. */
  [TextId.announcements]: {
    text: [
      head('翠谷镇近日要闻'),
      '各位少侠：',
      '1. 荒原上的沉睡者又翻了个身，周边野兽受惊，数量有所增加，请结伴而行。',
      "2. <font color='#01f801'>矿坑重新开放</font>，每日可挖五次。矿工老周说，锄头自备，运气也自备。",
      '3. 行商钱多多的驴子到了，货也到了，只是清单被驴吃了，一切以柜台实物为准。',
      '',
      head('温馨提示'),
      '夜深了就歇一歇。江湖很大，明天它还在。',
    ].join('<br>'),
  },
};
