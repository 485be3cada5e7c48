// Raising skills, and breaking through with those that are high enough.
import { someBreaks, someRises } from '../../data/angler/skills.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { SkillPop_jn } from './SkillPop_jn.ts';
import { SkillPop_tp } from './SkillPop_tp.ts';

export const SkillPopRadio = { jn: 0, tp: 1 } as const;

export class SkillPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [SkillPopRadio.jn]: { name: '技能', page: SkillPop_jn, hero: true, hint: () => !!gd.angler.role_jn, roleHint: someRises },
    [SkillPopRadio.tp]: { name: '突破', page: SkillPop_tp, hero: true, hint: () => !!gd.angler.skill_tp, roleHint: someBreaks },
  };
}
