// A learned skill in the skill panel, from where it is dragged onto a key.
import type { SkillInfo } from '../../data/SkillData.ts';
import { cm, dragManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { onDrag } from '../../ui/finger.ts';
import { FROM_SKILLS } from './H5SkillShortCutRender.ts';

const SKILL_ICON = 9;
const H5SkillBtnSkin = skin(
  { width: 86, height: 96 },
  {
    img_ground: image('y_h5h_img20', { x: 9, width: 68, height: 68 }),
    img_skill: image('', { x: 21, y: 12, width: 44, height: 44 }),
    txt_lv: label('', { x: 9, y: 50, width: 68, align: 'center', size: 12, color: 'heading' }),
    txt_name: label('', { y: 70, width: 86, align: 'center', size: 14 }),
  },
);

export class H5SkillBtnRender extends skinned(Renderer<SkillInfo>, H5SkillBtnSkin) {
  protected override createChildren(): void {
    super.createChildren();
    onDrag(this, () => dragManager.on(this, { type: 1, id: this.data.skillId }, FROM_SKILLS, this.img_skill.source));
  }
  protected override dataChanged(): void {
    const skill = cm.skill[this.data.skillId];
    this.img_skill.source = skill ? ResUrl.url(skill.icon, SKILL_ICON) : '';
    this.txt_name.text = skill?.name;
    this.txt_lv.text = `${this.data.level}级`;
  }
}
