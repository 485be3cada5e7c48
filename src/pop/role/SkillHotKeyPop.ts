// The window in which the player lays skills on the keys of the touch layout.
import { H5SkillPanel } from '../../homeui/skills/H5SkillPanel.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';

export class SkillHotKeyPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '技能键位', page: H5SkillPanel } };
}
