// Offers to hand on what the piece that was just taken off has gained.
import { itemCell } from '../../controls/cells.ts';
import { gainsOf } from '../../data/items/improved.ts';
import { TP } from '../../engine/touch.ts';
import { gd, guim, net } from '../../globals.ts';
import { place } from '../../homeui/places.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';

export type Inheritance = { oldlid: Long; newlid: Long; selindex: number; heroType: number };
const SIZE = { width: 320, height: 160 };
/** Seconds. */
const STAYS = 30;

const NoticeInheritViewSkin = skin(SIZE, {
  bg: image('card', { ...SIZE, grid: 16, touchEnabled: true }),
  txt_title: label('', { x: 20, y: 14, color: 'heading' }),
  btn_close: button('', { x: SIZE.width - 42, y: 6, width: 34, height: 34, up: 'btn-close' }),
  cell0: itemCell({ x: 20, y: 44 }),
  img_arrow: image('img_arrow', { x: 88, y: 62, width: 24, height: 24 }),
  cell1: itemCell({ x: 120, y: 44 }),
  txt_gains: label('', { x: 192, y: 46, width: 116, size: 14, color: 'good', lineHeight: 20 }),
  btn_sure: button('一键传承', { main: true, x: 20, y: 114, width: 160, height: 32 }),
  txt_later: label('以后可在\n强星 - 传承', { x: 192, y: 112, width: 116, size: 13, color: 'quiet', lineHeight: 18 }),
});
export class NoticeInheritView extends skinned(UIBase, NoticeInheritViewSkin) {
  private left = STAYS;
  private get offer(): Inheritance {
    return this.opd.data as Inheritance;
  }
  protected override myCreated(): void {
    this.btn_close.on(TP, () => this.closeUI());
    this.btn_sure.on(TP, () => {
      const { oldlid, newlid, selindex, heroType } = this.offer;
      net.EquipModel.ins().inherit(oldlid, newlid, 1, 0, undefined, selindex, heroType);
      this.closeUI();
    });
    this.every(1000, () => {
      this.waitForGuide();
      if (this.visible) this.left--;
      if (this.left > 0) this.showLeft();
      else this.closeUI();
    });
  }
  /** Whoever follows a hand elsewhere neither reads nor answers. */
  private waitForGuide(): void {
    this.visible = !guim.teaches;
  }
  private showLeft(): void {
    this.txt_title.text = `装备传承 (${this.left})`;
  }
  protected override refr(): void {
    this.waitForGuide();
    this.left = STAYS;
    this.showLeft();
    const { oldlid, newlid, selindex, heroType } = this.offer;
    const old = gd.bag.bagDic[oldlid.toString()];
    const worn = Object.values(byRole(heroType, gd.player, gd.hero).equipInfo).find(({ lid }) => lid?.equals(newlid));
    this.cell0.data = old ? gd.forge.cloneEquip(old) : { isNull: true };
    this.cell1.data = worn ?? { isNull: true };
    this.txt_gains.text = gainsOf(old, selindex).join('\n');
  }
  protected override closed(): void {
    super.closed();
    gd.bag.inheritPrompts.done();
  }
  /** In the middle, or beside the card that offers the next piece. */
  override onResize(stageWidth: number, stageHeight: number): void {
    this.position.set(Math.min(stageWidth / 2 - SIZE.width / 2, place('prompts').x - SIZE.width), stageHeight - SIZE.height - 150);
  }
}
