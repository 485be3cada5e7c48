import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { H5NestCtrl } from './H5NestCtrl.ts';
import { NestTeamDialog, NewNestPopC } from './NestPop.ts';

const { shouchao, unionboss } = HomeRightActiveType;
export const feature: Feature = {
  windows: { 798: NestTeamDialog, [UIType.nests]: NewNestPopC },
  scenePanels: { [shouchao]: () => new H5NestCtrl(), [unionboss]: () => new H5NestCtrl() },
};
