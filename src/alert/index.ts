import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
import { AlertReliveDialog } from './AlertReliveDialog.ts';
import { BindMobileAlert } from './BindMobileAlert.ts';
import { BatchItemCompoundAlert, BatchItemExchangeAlert, BatchItemResolveAlert, BatchItemUseAlert } from './batches.ts';
import { ClientPop } from './ClientPop.ts';
import { FirstChargeDialog } from './FirstChargeDialog.ts';
import { GmPop } from './GmPop.ts';
import { GuwuAlert } from './GuwuAlert.ts';
import { GameStartDialog, LimitTimeAlert, SpecialActivityAlert } from './invitations.ts';
import { NoticeUseItemView, NoticeWearEquipView } from './itemPrompts.ts';
import { KillRoleListAlert } from './KillRoleListAlert.ts';
import { KuafuChatAlert } from './KuafuChatAlert.ts';
import { ErweiPayAlert, ErweiPayAlert2, RechargeAlert } from './paying.ts';
import { RewardPop } from './RewardPop.ts';
import { RewardShow } from './RewardShow.ts';
import { RulesPop } from './RulesPop.ts';
import { StoreBuyItemAlert } from './StoreBuyItemAlert.ts';
import { TianfuBatchAlert } from './TianfuBatchAlert.ts';
import { TurnJobCardDialog } from './TurnJobCardDialog.ts';
import { ZWayGetDialog } from './ZWayGetDialog.ts';

export const feature: Feature = {
  windows: {
    [UIType.stageAlert]: LimitTimeAlert,
    [UIType.firstCharge]: FirstChargeDialog,
    [UIType.batchCompound]: BatchItemCompoundAlert,
    [UIType.careerCard]: TurnJobCardDialog,
    [UIType.rewards]: RewardPop,
    [UIType.buyItem]: StoreBuyItemAlert,
    [UIType.rechargeByItem]: RechargeAlert,
    [UIType.batchTalents]: TianfuBatchAlert,
    [UIType.batchExchange]: BatchItemExchangeAlert,
    [UIType.rewardList]: RewardShow,
    [UIType.rules]: RulesPop,
    [UIType.itemSources]: ZWayGetDialog,
    [UIType.desktopClient]: ClientPop,
    [UIType.horn]: KuafuChatAlert,
    [UIType.relive]: AlertReliveDialog,
    [UIType.payByCode]: ErweiPayAlert,
    [UIType.payByCodeDetails]: ErweiPayAlert2,
    [UIType.useItem]: NoticeUseItemView,
    [UIType.wearEquipment]: NoticeWearEquipView,
    [UIType.encouragement]: GuwuAlert,
    [UIType.targets]: KillRoleListAlert,
    [UIType.mobileBinding]: BindMobileAlert,
    [UIType.gameStart]: GameStartDialog,
    [UIType.specialBoss]: SpecialActivityAlert,
    [UIType.console]: GmPop,
    [UIType.batchUse]: BatchItemUseAlert,
    [UIType.batchResolve]: BatchItemResolveAlert,
  },
};
