// The rules of the game, on pages like those of the handbook.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { GuidePanel } from './GuidePanel.ts';

const RULES = 4;

export class GuideGzPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '规则', page: GuidePanel } };

  protected override onRadioSelected(tab: number): void {
    this.opd.data = RULES;
    super.onRadioSelected(tab);
  }
}
