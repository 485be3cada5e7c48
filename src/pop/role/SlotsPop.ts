// Small windows with the slots of one family of special equipment: of the own role, or of one that is looked at.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { wornLists } from '../../controls/wearing.ts';
import { wornPiece } from '../../controls/worn.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { gd, uim } from '../../globals.ts';
import type { List } from '../../kit/list.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { RolenewZodiaSkin, RolePomoPopSkin, RoleShenQiPopSkin, ShiShenAlertSkin } from './SlotsPop.skin.ts';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The room that the view's tabs take. */
const TABS = 40;

export abstract class SlotsPop extends PopUpBase {
  protected abstract readonly slots: readonly number[];
  /** Notifications after which it is drawn again. */
  protected readonly redraws: readonly Note[] = [];
  /** Pieces of the bag can be dropped on its cells. */
  protected readonly takesDrops: boolean = false;
  protected readonly own: boolean = true;
  declare readonly list_equip: List<Cell>;

  protected override myCreated(): void {
    super.myCreated();
    wornLists(this, this.own, [this.list_equip], this.takesDrops ? [this.list_equip] : []);
  }
  protected override refr(): void {
    super.refr();
    this.heroType = Number(this.opd.data) || this.opd.num(1) || 1;
    this.bindSubject(gd.player, gd.hero);
    this.draw();
  }
  override update(id: Note): void {
    if (this.redraws.includes(id)) this.draw();
  }
  protected get pieces(): EquipGridData[] {
    return this.slots.map((slot) => wornPiece(this.own, slot, this.heroType));
  }
  protected draw(): void {
    this.list_equip.items = this.pieces;
  }
  /** Over the character window that opens it, so that the bag beside that stays free; but beside the view of another player. */
  override onResize(stageWidth: number, stageHeight: number): void {
    super.onResize(stageWidth, stageHeight);
    const view = this.own ? undefined : uim.getUI(UIType.otherPlayer);
    const right = view ? view.x + (view.width + TABS) * view.scaleX : 48 + (376 - this.width) / 2;
    this.x = Math.min(right, stageWidth - this.width * this.scaleX);
  }
}

/** Artifacts. */
export class RoleShenQiPop extends skinned(SlotsPop, RoleShenQiPopSkin) {
  protected readonly slots = range(159, 170);
  protected override readonly redraws: readonly Note[] = ['artifactsWorn', 'heroArtifactsWorn'];
}
export class ZodiacAlert extends skinned(SlotsPop, RolenewZodiaSkin) {
  static readonly traits = { besideScene: true } as const;
  protected readonly slots = range(49, 54);
  protected override readonly redraws: readonly Note[] = ['zodiacWorn'];
  protected override readonly takesDrops: boolean = true;
}
export class ShiShenAlert extends skinned(SlotsPop, ShiShenAlertSkin) {
  protected readonly slots = range(408, 413);
  protected override readonly redraws: readonly Note[] = ['thunderWorn'];
  protected override readonly takesDrops: boolean = true;
}
export class RolePomoPop extends skinned(SlotsPop, RolePomoPopSkin) {
  protected readonly slots = range(441, 448);
  protected override readonly redraws: readonly Note[] = ['pomoWorn', 'heroPomoWorn'];
}

// The same of another player: only to look at.
export class OtherRolePop_sq extends RoleShenQiPop {
  protected override readonly own = false;
}
export class OtherRolePop_sx extends ZodiacAlert {
  protected override readonly own = false;
}
export class OtherRolePop_ss extends ShiShenAlert {
  protected override readonly own = false;
}
export class OtherRolePomoPop extends RolePomoPop {
  static readonly traits = { besideScene: true } as const;
  protected override readonly own = false;
}
