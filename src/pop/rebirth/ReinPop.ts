// Rebirth: what it gives, and the trial that leads to the next one.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { ReinTask } from './ReinTask.ts';
import { RolePop_zs } from './RolePop_zs.ts';

export const ReinPopRadio = { zs: 0, zscl: 1 } as const;
const rises = (role: number) => byRole(role, gd.angler.role_rein_levelup, gd.angler.hero_rein_levelup) === 1;

export class ReinPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [ReinPopRadio.zs]: { name: '转生', page: RolePop_zs, hero: true, hint: () => gd.angler.role_rein_lianzhi === 1, roleHint: rises },
    [ReinPopRadio.zscl]: { name: '试炼', page: ReinTask, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
  private opened = false;

  /** At first it shows the one who has something to do, unless it was opened for one of them. */
  protected override refr(): void {
    if (!this.opened && !this.opd.num(1)) this.opd.args[1] = !rises(1) && rises(2) && Logic.haveHero() ? 2 : 1;
    this.opened = true;
    super.refr();
  }
}
