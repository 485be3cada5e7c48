// The guild window: all guilds for everybody, and the own guild's pages for its members.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UnionPopMember } from './members.ts';
import { UnionAffairs } from './UnionAffairs.ts';
import { UnionBossPop } from './UnionBossPop.ts';
import { UnionPopInfo } from './UnionPopInfo.ts';
import { UnionPopList } from './UnionPopList.ts';
import { UnionPopRedInfo } from './UnionPopRedInfo.ts';

const GUILDS = 0;

export class UnionPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = {
    [GUILDS]: { name: '列表', title: '行会列表', page: UnionPopList },
    1: { name: '信息', title: '行会信息', page: UnionPopInfo, hint: () => gd.angler.unionDonateHint },
    2: { name: '成员', title: '行会成员', page: UnionPopMember },
    3: { name: '红包', title: '行会红包', page: UnionPopRedInfo, hint: () => gd.angler.union_redpackage > 0 },
    4: { name: '神兽', title: '行会神兽', page: UnionBossPop, hint: () => gd.angler.union_active > 0 },
    5: { name: '事务', title: '行会事务', page: UnionAffairs, hint: () => gd.angler.union_apply > 0 },
  };
  /** A member sees the own guild first. */
  override get tabNumbers(): number[] {
    if (!gd.union.haveUnion) return [GUILDS];
    return [...super.tabNumbers.filter((tab) => tab !== GUILDS), GUILDS];
  }
}
