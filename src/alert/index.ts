import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
import { AlertReliveDialog } from './AlertReliveDialog.ts';
import { BatchItemCompoundAlert, BatchItemExchangeAlert, BatchItemResolveAlert, BatchItemUseAlert } from './batches.ts';
import { FirstChargeDialog } from './FirstChargeDialog.ts';
import { GuwuAlert } from './GuwuAlert.ts';
import { HeroDialog } from './HeroDialog.ts';
import { NoticeUseItemView, NoticeWearEquipView } from './itemPrompts.ts';
import { ErweiPayAlert, ErweiPayAlert2, RechargeAlert } from './paying.ts';
import { RewardPop } from './RewardPop.ts';
import { RulesPop } from './RulesPop.ts';
import { StoreBuyItemAlert } from './StoreBuyItemAlert.ts';
import { TianfuBatchAlert } from './TianfuBatchAlert.ts';
import { TurnJobCardDialog } from './TurnJobCardDialog.ts';
import { UnionCreateDialog } from './UnionCreateDialog.ts';
import { ZWayGetDialog } from './ZWayGetDialog.ts';

export const feature: Feature = {
  windows: {
    550: FirstChargeDialog,
    634: BatchItemCompoundAlert,
    672: TurnJobCardDialog,
    700: RewardPop,
    705: UnionCreateDialog,
    711: StoreBuyItemAlert,
    731: RechargeAlert,
    738: TianfuBatchAlert,
    739: BatchItemExchangeAlert,
    749: RulesPop,
    792: ZWayGetDialog,
    903: HeroDialog,
    992: AlertReliveDialog,
    1000: ErweiPayAlert,
    10001: ErweiPayAlert2,
    8030: NoticeUseItemView,
    8031: NoticeWearEquipView,
    [UIType.encouragement]: GuwuAlert,
    [UIType.batchUse]: BatchItemUseAlert,
    [UIType.batchResolve]: BatchItemResolveAlert,
  },
};
