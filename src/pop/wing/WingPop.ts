// Formations and footprints of player and hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { FashionFoot } from './FashionFoot.ts';
import { LightRingPop } from './LightRingPop.ts';
import { WingEquipPanel } from './WingEquipPanel.ts';

const wingRises = (role: number): boolean => byRole(role, gd.angler.wingLvlUp, gd.angler.wingHeroLvUp) === 1;
const eyeRises = (role: number): boolean => byRole(role, gd.angler.WingEquipUp, gd.angler.heroWingEquipUp);
const footRises = (role: number): boolean => byRole(role, gd.angler.footLvlUp, gd.angler.footHeroLvUp) === 1;
const tab = (name: string, page: NonNullable<Tab['page']>, rises: (role: number) => boolean): Tab => ({
  ...{ name, page, hero: true, roleHint: rises },
  hint: () => rises(1) || rises(2),
});

export class WingPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: tab('法阵', LightRingPop, wingRises),
    1: tab('阵眼', WingEquipPanel, eyeRises),
    2: tab('足迹', FashionFoot, footRises),
  };
}
