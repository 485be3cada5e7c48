import type { Feature } from '../../features.ts';
import { LongHuangEquip } from './LongHuangEquip.ts';
import { LongHuangFuLing } from './LongHuangFuLing.ts';
import { LongHuangPuPop } from './LongHuangPuPop.ts';
import { LonghuangJfPop } from './LonghuangJfPop.ts';

export const feature: Feature = { windows: { 755: LongHuangEquip, 759: LongHuangPuPop, 775: LongHuangFuLing, 783: LonghuangJfPop } };
