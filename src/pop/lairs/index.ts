import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { H5NestCtrl } from './H5NestCtrl.ts';
import { NestTeamDialog, NewNestPopC } from './NestPop.ts';

const { shouchao, defendcity, yxsl, unionboss } = HomeRightActiveType;
export const feature: Feature = {
  windows: { [UIType.lairTeam]: NestTeamDialog, [UIType.nests]: NewNestPopC },
  scenePanels: Object.fromEntries([shouchao, defendcity, yxsl, unionboss].map((kind) => [kind, () => new H5NestCtrl()])),
};
