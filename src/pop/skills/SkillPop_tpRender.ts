// A skill in a list: its icon, how far it is, and what can be done with it.
import type { SkillInfo } from '../../data/SkillData.ts';
import { assign } from '../../engine/assign.ts';
import type { Colour } from '../../engine/inks.ts';
import { TP } from '../../engine/touch.ts';
import { cm, dragManager, tipsManager } from '../../globals.ts';
import { FROM_SKILLS } from '../../homeui/skills/H5SkillShortCutRender.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { onDrag } from '../../ui/finger.ts';
import { updateHint } from '../../ui/marks.ts';
import { byRole } from '../../utils/byRole.ts';

const ICON = 9;
const TIP = 6;
export const ROW = { width: 400, height: 78 };

export type SkillLine = { info: SkillInfo; heroType: number; state: string; color: Colour; ready: boolean; act: () => void };

const SkillPop_tpRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_skill: image('', { x: 12, y: 11, width: 56, height: 56, touchEnabled: true }),
  txt_name: label('', { x: 84, y: 14, size: 18 }),
  txt_level: label('', { x: 84, y: 44, color: 'quiet' }),
  txt_state: label('', { x: 210, width: 174, height: ROW.height, align: 'right', valign: 'middle', touchEnabled: true }),
});
export class SkillPop_tpRender extends skinned(Renderer<SkillLine>, SkillPop_tpRenderSkin) {
  private tipEnds = () => {};

  protected override createChildren(): void {
    super.createChildren();
    this.txt_state.on(TP, (event) => {
      if (!this.data.ready) return;
      event.stopPropagation();
      this.data.act();
    });
    if (Capability.mobileUI) this.on(TP, ({ global }) => this.rollover(global.x, global.y));
    else {
      this.img_skill.on('pointerover', ({ global }) => this.rollover(global.x, global.y)).on('pointerout', () => this.tipEnds());
      onDrag(this.img_skill, () => this.drag());
    }
  }
  protected override dataChanged(): void {
    const { info, state, color, ready } = this.data;
    const row = cm.skill[info.skillId];
    this.img_skill.source = row ? ResUrl.url(row.icon, ICON) : '';
    this.txt_name.text = row?.name;
    this.txt_level.text = info.level ? `${info.level}级${row?.passive ? '　被动' : ''}` : '未学习';
    assign(this.txt_state, { text: state, color });
    updateHint(this.img_skill, ready, 4);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
  private rollover(x: number, y: number): void {
    const { info, heroType } = this.data;
    tipsManager.showTips(TIP, { id: info.skillId, info }, byRole(heroType, 2, 3), x + 30, y + 10);
    this.tipEnds = this.owns(() => tipsManager.closeTip());
  }
  /** Onto a key of the desktop. */
  private drag(): void {
    const { info, heroType } = this.data;
    if (heroType === 1 && info.level > 0 && !cm.skill[info.skillId]?.passive)
      dragManager.on(this, { type: 1, id: info.skillId }, FROM_SKILLS, this.img_skill.source);
  }
}
