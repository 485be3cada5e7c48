// A place for a skill in the skill panel, as large as the key that it stands for.
import type { HandKey } from '../../data/PlayerActions.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { cm, dragManager, gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { onDrag } from '../../ui/finger.ts';

/** Where dragged skills come from. */
export const FROM_SKILLS = 6;
const SKILL = 1;
const Folder = { item: 8, skill: 9 } as const;

export class H5SkillShortCutRender extends Renderer<HandKey | undefined> {
  /** The hand index of the key. */
  index = 0;
  ground = 'y_h5h_img20';
  protected readonly icon = new Image();

  protected override createChildren(): void {
    const { width, height, icon } = this;
    const inner = Math.round(width * 0.64);
    this.pivot.set(width / 2, height / 2);
    this.touchEnabled = true;
    this.addChild(assign(new Image(), { source: this.ground, width, height }));
    this.addChild(assign(icon, { width: inner, height: inner, x: (width - inner) / 2, y: (height - inner) / 2 }));
    this.listen();
    this.dataChanged();
  }
  protected listen(): void {
    onDrag(this, () => {
      const { param: id = 0, type } = this.data ?? {};
      if (id) dragManager.on(this, { type: type === SKILL ? 1 : 2, id }, FROM_SKILLS, this.icon.source);
    });
  }
  protected override dataChanged(): void {
    const { type, param = 0 } = this.data ?? {};
    const icon = type === SKILL ? cm.skill[param]?.icon : cm.item[param]?.[ItemCol.icon];
    this.icon.source = icon ? ResUrl.url(icon, type === SKILL ? Folder.skill : Folder.item) : '';
  }
}

/** The combined skill has its own place and stays there. */
export class H5HjSkillShortCutRender extends H5SkillShortCutRender {
  override ground = 'sk_hjd_bg';
  protected override listen(): void {}
  protected override dataChanged(): void {
    const skill = cm.skill[gd.skill.hejiskillID];
    this.icon.source = skill ? ResUrl.url(skill.icon, Folder.skill) : '';
    this.icon.filters = gd.player.nuqiInfo ? null : [grey()];
  }
}
