// Special rings, the mount and the strange fire of a role, beside its figure.
import { dressOf } from '../../controls/dress.ts';
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { roleFigure } from '../../controls/RoleFigure.ts';
import { wornLists } from '../../controls/wearing.ts';
import { wornPiece } from '../../controls/worn.ts';
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { button, checkBox, group, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Slot } from '../../tables/items.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { clipBox } from './clipBox.ts';
import { PAGE } from './RolePop_zb.skin.ts';
import { slotWindows } from './slotWindows.ts';

const RINGS = [41, 42, 43, 44];
/** Worn pieces of either role, and spirit treasures. */
const REDRAWS = new Set<Note>(['worn', 'heroWorn', 'spiritTreasureSlot']);

const FIGURE = { width: 224, height: 320 };
const RolePopFashionSkin = skin(PAGE, {
  main: group({ x: 60, ...FIGURE }, { figure: roleFigure(FIGURE) }),
  zq_equip: list(EquipItemRender, { y: 230 }),
  yh_equip: list(EquipItemRender, { x: PAGE.width - 60, y: 230 }),
  list_equip: list(EquipItemRender, { x: 40, y: 332, columns: 4, gap: 8 }),
  ckb_group: checkBox('翅膀不出框', { y: 406 }),
  btn_ss: button('弑 神', { y: 438, width: 166 }),
  btn_pm: button('破 魔', { x: 178, y: 438, width: 166 }),
});

export class RolePopFashion extends skinned(UIBase, RolePopFashionSkin) {
  /** Not another player's. */
  protected readonly own: boolean = true;
  private closeWindows = () => {};

  protected override myCreated(): void {
    wornLists(this, this.own, [this.list_equip, this.zq_equip, this.yh_equip], [this.list_equip, this.zq_equip]);
    clipBox(this.ckb_group, this.main);
    const [shishen, pomo] = this.own ? [UIType.shishen, UIType.pomo] : [UIType.otherShishen, UIType.otherPomo];
    this.closeWindows = slotWindows(this, [this.btn_ss, shishen, UIType.shishen], [this.btn_pm, pomo, UIType.pomo]);
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.hero, gd.lingbao);
    this.draw();
  }
  override btnChangeHero(): void {
    this.closeWindows();
    this.draw();
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private draw(): void {
    const piece = (slot: number) => wornPiece(this.own, slot, this.heroType);
    this.list_equip.items = RINGS.map(piece);
    this.yh_equip.items = [piece(Slot.fire)];
    // Another player's hero does not show its mount.
    const rides = this.own || this.heroType === 1;
    this.zq_equip.items = rides ? [piece(Slot.mount)] : [];
    this.figure.dress(dressOf(this.own, this.heroType));
  }
}
export class OtherRoleFashion2 extends RolePopFashion {
  protected override readonly own = false;
}
