// The divine treasure by itself; the window of military ranks has it as a tab.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { ShenbaoPanel } from './ShenbaoPanel.ts';

const rises = (role: number): boolean => byRole(role, gd.angler.shenbaoHint, gd.angler.shenbaoHeroHint);
export const treasureTab: Tab = { name: '神宝', page: ShenbaoPanel, hero: true, hint: () => rises(1) || rises(2), roleHint: rises };
export class ShenbaoPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: treasureTab };
}
