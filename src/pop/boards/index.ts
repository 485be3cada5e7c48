import type { Feature } from '../../features.ts';
import { BossTaskPop } from './BossTaskPop.ts';
import { ChuMoNewTaskView } from './ChuMoNewTaskView.ts';
import { CrystalTaskPop } from './CrystalTaskPop.ts';

export const feature: Feature = { windows: { 531: CrystalTaskPop, 532: BossTaskPop, 678: ChuMoNewTaskView } };
