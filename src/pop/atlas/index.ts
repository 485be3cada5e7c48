import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { TuJianRankDialog } from './TuJianRankDialog.ts';
import { TujianPop } from './TujianPop.ts';
import { TujianSuitPop } from './TujianSuitPop.ts';

export const feature: Feature = {
  windows: { [UIType.atlas]: TujianPop, [UIType.atlasSuits]: TujianSuitPop, [UIType.atlasRanking]: TuJianRankDialog },
};
