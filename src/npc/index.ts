import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
import { NpcCallBossDialog } from './NpcCallBossDialog.ts';
import { NpcCommonDialog } from './NpcCommonDialog.ts';
import { NpcDeliver } from './NpcDeliver.ts';
import { NpcDeliverAndWaygetDialog } from './NpcDeliverAndWaygetDialog.ts';
import { NpcDialog2 } from './NpcDialog2.ts';
import { NpcDuplicateDialog1, NpcDuplicateDialog2 } from './NpcDuplicateDialogs.ts';
import { NpcELeWaygetDialog } from './NpcELeWaygetDialog.ts';
import { NpcMemberDialog } from './NpcMemberDialog.ts';
import { NpcMingWenDialog } from './NpcMingWenDialog.ts';
import { NpcNewFunction } from './NpcNewFunction.ts';
import { NpcRankDialog } from './NpcRankDialog.ts';
import { NpcTrainRoomDialog } from './NpcTrainRoomDialog.ts';
import { NpcWeeklyBoss } from './NpcWeeklyBoss.ts';

/** Kinds that have nothing of their own to say: what their row holds is told as by the fourth. */
const PLAIN = [3, 4, 5, 6, 7, 9, 10, 12, 13, 14, 15, 27];

export const feature: Feature = {
  windows: { [UIType.npcFunction]: NpcNewFunction, [UIType.npcDeliver]: NpcDeliver },
  npcDialogs: {
    ...Object.fromEntries(PLAIN.map((kind) => [kind, NpcDeliverAndWaygetDialog])),
    1: NpcDuplicateDialog1,
    2: NpcDialog2,
    11: NpcRankDialog,
    16: NpcMemberDialog,
    17: NpcMingWenDialog,
    18: NpcCommonDialog,
    19: NpcTrainRoomDialog,
    20: NpcCallBossDialog,
    21: NpcELeWaygetDialog,
    25: NpcWeeklyBoss,
    26: NpcDuplicateDialog2,
  },
};
