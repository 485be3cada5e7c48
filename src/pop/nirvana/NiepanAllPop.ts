// Nirvana of one kind of slots, which the window is opened with.
import { NIRVANA } from '../../data/angler/crafts.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { NiepanPop2, nirvanaHint } from './NiepanPop2.ts';

export class NiepanAllPop extends PopCommon {
  protected override tabs: Record<number, Tab> = Object.fromEntries(
    Object.keys(NIRVANA).map((kind) => [
      kind,
      { name: '炼魂', page: NiepanPop2, hero: true, roleHint: (role: number) => nirvanaHint(Number(kind), role) },
    ]),
  );
  /** Whoever opens it chooses the kind: there are no buttons for that. */
  override get tabNumbers(): number[] {
    return [];
  }
  protected override refr(): void {
    this.opd.args[0] ||= 1;
    super.refr();
  }
}
