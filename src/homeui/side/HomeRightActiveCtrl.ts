// The side panel of the desktop layout: the tracker at the right edge, only as high as what it lists.
import { image, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { MobileNewTaskAlert } from '../tasks/MobileNewTaskAlert.ts';

const TOP = 128;
const AIR = 4;
const HIGHEST = 280;

const HomeRightActiveSkin = skin(
  { width: 196 + 2 * AIR, height: HIGHEST },
  { img_bg: image('glass', { width: 196 + 2 * AIR, height: HIGHEST, grid: 8 }), tasks: partOf(MobileNewTaskAlert)({ x: AIR, y: AIR }) },
);
export class HomeRightActiveCtrl extends skinned(UIBase, HomeRightActiveSkin) {
  protected override myCreated(): void {
    this.tasks.show();
    this.owns(this.tasks.listed.on(() => this.fit()));
  }
  private fit(): void {
    const height = Math.min(HIGHEST, this.tasks.rows.contentHeight + 2 * AIR);
    this.img_bg.height = this.height = height;
    this.tasks.scro.height = height - 2 * AIR;
  }
  override onResize(width: number, height: number): void {
    this.position.set(width - this.width, height < TOP + HIGHEST ? height - HIGHEST : TOP);
  }
}
