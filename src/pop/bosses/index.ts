import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BossChallengePop } from './BossChallengePop.ts';
import { BossPromptDialog, KuafuBxgdBossDialog, TongYongBossDialog } from './dialogs.ts';
import { XuanShangPop } from './XuanShang.ts';

export const feature: Feature = {
  windows: {
    [UIType.bosses]: BossChallengePop,
    [UIType.bounties]: XuanShangPop,
    [UIType.bossDetails]: TongYongBossDialog,
    [UIType.altarBosses]: TongYongBossDialog,
    [UIType.bossPrompt]: BossPromptDialog,
    [UIType.crossBosses]: KuafuBxgdBossDialog,
  },
};
