// The window in which the player lays skills on keys.
import { place } from '../../homeui/places.ts';
import { H5SkillPanel } from '../../homeui/skills/H5SkillPanel.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { Tab } from '../../ui/TabHost.ts';

export class SkillHotKeyPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '技能键位', page: H5SkillPanel } };
}
/** The desktop's keys lie in its bar: the window has the skills only, and stands beside that. */
export class DesktopSkillKeysPop extends skinned(SkillHotKeyPop, popSkin({ width: 424 }, {})) {
  override onResize(stageWidth: number, stageHeight: number): void {
    super.onResize(stageWidth, stageHeight);
    this.x = Math.min(this.x, place('bar').x - this.width - 8);
  }
}
