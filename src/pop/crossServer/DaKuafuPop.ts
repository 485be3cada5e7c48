// What is shared by several servers, and the thunder-god equipment that is won there.
import { DaKuafuyrzc, DaKuaqzjd } from '../../data/KuafuData.ts';
import { checkOneLeishenHint } from '../../data/ThorEquipData.ts';
import { cm } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIData } from '../../ui/UIData.ts';
import { ThorEquip } from '../thunderGod/ThorEquip.ts';
import { KuafuCaptureStrongholdPop } from './battles.ts';
import { KuafuPanel } from './KuafuPanel.ts';

/** The tab of group 1 follows this one. */
const BEFORE_THUNDER = 4;
const THUNDER = ['斗神', '天神', '炎神', '武圣', '雷神'];
const thunderTabs = (): Record<number, Tab> =>
  Object.fromEntries(
    THUNDER.flatMap((name, i) => {
      const group = i + 1;
      const roleHint = (role: number) => checkOneLeishenHint(role, group);
      const hint = group < 5 && { hint: () => roleHint(1) || roleHint(2) };
      return cm.leishen[group] ? [[BEFORE_THUNDER + group, { name, page: ThorEquip, hero: true, roleHint, ...hint }]] : [];
    }),
  );

export class DaKuafuPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override readonly remembers = false;
  protected override tabs: Record<number, Tab> = {
    [DaKuafuyrzc]: { name: '决战', page: KuafuPanel },
    [DaKuaqzjd]: { name: '', page: KuafuCaptureStrongholdPop },
    ...thunderTabs(),
  };

  protected override onRadioSelected(tab: number): void {
    if (tab > BEFORE_THUNDER) this.opd = new UIData(tab - BEFORE_THUNDER, ...this.opd.args);
    super.onRadioSelected(tab);
  }
}
