// The trade with another player: it opens its window, and closes it.
import { gd, ncm, uim } from '../globals.ts';
import { Bag } from '../net/modules/bag.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

const TRADE = 543;

export const tradeControl = control(Bag, {
  10009: (who) => void uim.show(UIType.tradeInvitation, new UIData(who)),
  10019(deal) {
    gd.trade.setDeal(deal);
    if (!uim.getUI(TRADE)) uim.show(TRADE);
  },
  10044(done) {
    gd.trade.setDeal(undefined);
    ncm.err(done ? '交易完成' : '交易已取消');
    uim.hide(TRADE);
    uim.hide(UIType.tradeMoney);
  },
});
