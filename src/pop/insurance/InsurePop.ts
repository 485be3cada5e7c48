// Insurance against losing pieces by death, a tab for each group of slots.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { InsureArtifacts, InsureEquipment, InsureRings } from './InsurePanel.ts';

export class InsurePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '装备', page: InsureEquipment, hero: true },
    1: { name: '神器', page: InsureArtifacts, hero: true },
    2: { name: '特戒', page: InsureRings, hero: true },
  };
  override setLabelTitle(text: string): void {
    super.setLabelTitle(`${text}投保`);
  }
}
