import { takeOff } from '../../controls/wearing.ts';
import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BAG_ACTIONS } from './actions.ts';
import { BagItemHandldeDialog } from './BagItemHandldeDialog.ts';
import { BagLuckyWheelDialogPop } from './BagLuckyWheelDialogPop.ts';
import { BagPop } from './BagPop.ts';
import { BagRandomBoxDialogPop } from './BagRandomBoxDialogPop.ts';
import { CangBaoTuCtrl } from './CangBaoTuCtrl.ts';
import { GiftBagPop } from './GiftBagPop.ts';
import { RecyclePop } from './RecyclePop.ts';
import { RecycleTipsDialog } from './RecycleTipsDialog.ts';
import { StoragePop, takeOut } from './StoragePop.ts';
import { specificBoxPop } from './specificBoxPop.ts';
import { TradeMoneyAlert, TradeYaoqingDialog } from './TradeDialogs.ts';
import { TradePop } from './TradePop.ts';

const TAKE_OFF = [{ label: '卸 下', fits: () => true, run: takeOff }];

export const feature: Feature = {
  windows: {
    [UIType.bag]: BagPop,
    [UIType.storage]: StoragePop,
    [UIType.trade]: TradePop,
    [UIType.boxPreview]: specificBoxPop,
    [UIType.recycling]: RecyclePop,
    [UIType.luckyWheel]: BagLuckyWheelDialogPop,
    [UIType.treasureMap]: CangBaoTuCtrl,
    [UIType.giftBag]: GiftBagPop,
    [UIType.randomBox]: BagRandomBoxDialogPop,
    [UIType.itemQuantity]: BagItemHandldeDialog,
    [UIType.recycleTips]: RecycleTipsDialog,
    [UIType.tradeMoney]: TradeMoneyAlert,
    [UIType.tradeInvitation]: TradeYaoqingDialog,
  },
  tipActions: { 2: BAG_ACTIONS, 3: [{ label: '取 出', fits: () => true, run: takeOut }], 8: TAKE_OFF, 9: TAKE_OFF },
};
