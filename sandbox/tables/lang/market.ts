import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.auction]: {
    text: '一、每件商品先有一段准备时间，之后开始竞拍。<br>二、出价即扣除，被超过后立刻返还。<br>三、倒计时结束时，出价最高者获得商品。<br>四、背包没有空位时，商品会等您腾出位置。',
  },
  [TextId.cloudTrader]: {
    text: '一、游商只收勾选类别的装备，类别在设置中选择。<br>二、点选物品后出售，所得立刻到账。<br>三、拥有霸主会员可开启自动出售。',
  },
  [TextId.wishHunt]: {
    text: '一、每次寻宝消耗许愿灵羽，必得一件宝物。<br>二、宝物先放入寻宝仓库，随时可取。<br>三、已有的宝物可能转化为其他材料。<br>四、一次寻宝50次更划算。',
  },
  [TextId.auctionHeading]: { text: '东西不多，买家很多。每次加价，天下都听得见。' },
};
