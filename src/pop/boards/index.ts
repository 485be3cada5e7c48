import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BossTaskPop } from './BossTaskPop.ts';
import { ChuMoNewTaskView } from './ChuMoNewTaskView.ts';
import { CrystalTaskPop } from './CrystalTaskPop.ts';

export const feature: Feature = {
  windows: { [UIType.boards]: CrystalTaskPop, [UIType.bossBoard]: BossTaskPop, [UIType.demonTasks]: ChuMoNewTaskView },
};
