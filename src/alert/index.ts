import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
import { AlertReliveDialog } from './AlertReliveDialog.ts';
import { BindMobileAlert } from './BindMobileAlert.ts';
import { BatchItemCompoundAlert, BatchItemExchangeAlert, BatchItemResolveAlert, BatchItemUseAlert } from './batches.ts';
import { BossPromptDialog, KuafuBxgdBossDialog, TongYongBossDialog } from './bosses.ts';
import { ClientPop } from './ClientPop.ts';
import { FirstChargeDialog } from './FirstChargeDialog.ts';
import { GmPop } from './GmPop.ts';
import { GuwuAlert } from './GuwuAlert.ts';
import { HeroDialog } from './HeroDialog.ts';
import { GameStartDialog, LimitTimeAlert, SpecialActivityAlert } from './invitations.ts';
import { NoticeUseItemView, NoticeWearEquipView } from './itemPrompts.ts';
import { KillRoleListAlert } from './KillRoleListAlert.ts';
import { KuafuChatAlert } from './KuafuChatAlert.ts';
import { ErweiPayAlert, ErweiPayAlert2, RechargeAlert } from './paying.ts';
import { RewardPop } from './RewardPop.ts';
import { RewardShow } from './RewardShow.ts';
import { RulesPop } from './RulesPop.ts';
import { StoreBuyItemAlert } from './StoreBuyItemAlert.ts';
import {
  AssistRewardDialog,
  GangFightingWNFCRankDialog,
  GangFightingWNFCRewardDialog,
  ShenMoOverDialog,
  TuJianRankDialog,
  XianDaoProgress,
  XianDaoStrongholdAlert,
} from './standings.ts';
import { TianfuBatchAlert } from './TianfuBatchAlert.ts';
import { TurnJobCardDialog } from './TurnJobCardDialog.ts';
import { UnionCreateDialog } from './UnionCreateDialog.ts';
import { ZWayGetDialog } from './ZWayGetDialog.ts';

export const feature: Feature = {
  windows: {
    525: LimitTimeAlert,
    550: FirstChargeDialog,
    631: ShenMoOverDialog,
    634: BatchItemCompoundAlert,
    672: TurnJobCardDialog,
    700: RewardPop,
    705: UnionCreateDialog,
    711: StoreBuyItemAlert,
    731: RechargeAlert,
    738: TianfuBatchAlert,
    739: BatchItemExchangeAlert,
    748: RewardShow,
    749: RulesPop,
    757: TuJianRankDialog,
    792: ZWayGetDialog,
    815: ClientPop,
    820: TongYongBossDialog,
    841: KuafuChatAlert,
    844: GangFightingWNFCRankDialog,
    845: GangFightingWNFCRewardDialog,
    854: BossPromptDialog,
    903: HeroDialog,
    992: AlertReliveDialog,
    1000: ErweiPayAlert,
    10001: ErweiPayAlert2,
    8030: NoticeUseItemView,
    8031: NoticeWearEquipView,
    [UIType.encouragement]: GuwuAlert,
    [UIType.assistRewards]: AssistRewardDialog,
    [UIType.captureProgress]: XianDaoProgress,
    [UIType.crossBosses]: KuafuBxgdBossDialog,
    [UIType.strongholds]: XianDaoStrongholdAlert,
    [UIType.targets]: KillRoleListAlert,
    [UIType.mobileBinding]: BindMobileAlert,
    [UIType.gameStart]: GameStartDialog,
    [UIType.specialBoss]: SpecialActivityAlert,
    [UIType.console]: GmPop,
    [UIType.batchUse]: BatchItemUseAlert,
    [UIType.batchResolve]: BatchItemResolveAlert,
  },
};
