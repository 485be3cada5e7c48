// The talents of the player or of the hero. Opened with the role as its data, or with tab and role like other windows.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { TianFu } from './TianFu.ts';

const rises = (role: number) => byRole(role, gd.angler.skill_tf, gd.angler.skill_tf_hero) === 1;

export class TianFuPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '天赋', page: TianFu, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
  protected override refr(): void {
    if (this.opd.data === 1 || this.opd.data === 2) this.opd.args[1] = this.opd.data;
    super.refr();
  }
}
