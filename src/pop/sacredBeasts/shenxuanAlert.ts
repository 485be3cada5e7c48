// Strengthens the slots of a sacred beast for one role, whatever lies in them.
import { itemCell } from '../../controls/cells.ts';
import { nowAndNext } from '../../controls/nowAndNext.ts';
import { beastSlots } from '../../data/angler/beasts.ts';
import type { Note } from '../../data/notifications.ts';
import { extremeIsOpen, extremeSlot } from '../../data/sacredBeasts.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, image, label, list } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Logic } from '../../utils/Logic.ts';
import { type BeastPiece, beastPiece, ShenXuanqhRender } from './cells.ts';

const [WIDTH, HEIGHT] = [640, 448];
const heading = { y: 214, size: 17, color: 'heading' } as const;
const column = { y: 242, width: 200, lineHeight: 26 } as const;
const words = { y: 326, width: 200, size: 14, color: 'quiet' } as const;
const shenxuanAlertSkin = popSkin(
  { title: '神兽装备强化', width: WIDTH, height: HEIGHT },
  {
    lists: list(ShenXuanqhRender, { x: 24, y: 58, columns: 5, gap: 12, virtual: false }),
    extremelist: list(ShenXuanqhRender, { x: 396, y: 94 }),
    bg_item: image('cell', { x: 480, y: 58, width: 136, height: 132, grid: 8 }),
    item_base: itemCell({ x: 518, y: 94 }),
    bg: image('cell', { x: 24, y: 204, width: WIDTH - 48, height: 152, grid: 8 }),
    txt_now: label('当前', { x: 60, ...heading }),
    txt_attr0: label('', { x: 60, ...column }),
    img_arrow: image('img_arrow', { x: 290, y: 266, width: 28, height: 28 }),
    txt_next: label('下一级', { x: 370, ...heading }),
    txt_attr1: label('', { x: 370, ...column }),
    txt_say0: label('', { x: 60, ...words }),
    txt_say1: label('', { x: 370, ...words }),
    upBtn: button('强 化', { x: (WIDTH - 150) / 2, y: 394, width: 150, height: 40 }),
  },
);
export class shenxuanAlert extends skinned(PopUpBase, shenxuanAlertSkin) {
  private selgroup = 1;
  /** The chosen slot. */
  private index = 171;

  protected override myCreated(): void {
    super.myCreated();
    for (const slots of [this.lists, this.extremelist]) slots.choice.on((piece) => this.choose(piece as BeastPiece));
    this.upBtn.on(TP, () => net.ShenxuanEquipModel.ins().strengthen(this.heroType, this.selgroup, this.index));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.shenxuan, gd.bag);
    const { type = 1, selgroup = 1 } = (this.opd.data ?? {}) as { type?: number; selgroup?: number };
    Object.assign(this, { heroType: type, selgroup, index: beastSlots(selgroup)[0] });
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'beastStrengthened') this.updateInfo();
    if (id === 'bag') {
      this.checkHint();
      this.updaCost();
    }
  }
  private updateInfo(): void {
    const { selgroup, heroType } = this;
    const pieces = (slots: number[]) => slots.map((slot) => beastPiece(selgroup, slot, heroType));
    this.lists.items = pieces(beastSlots(selgroup));
    this.extremelist.items = pieces(extremeIsOpen(selgroup) ? [extremeSlot(selgroup)] : []);
    const chosen = [...this.lists.items.source, ...this.extremelist.items.source].find((piece) => piece?.index === this.index);
    if (chosen) this.choose(chosen as BeastPiece);
    this.checkHint();
  }
  private choose(piece: BeastPiece): void {
    this.index = piece.index ?? 0;
    for (const slots of [this.lists, this.extremelist])
      slots.selectedIndex = slots.items.source.findIndex((one) => one?.index === this.index);
    this.item_base.data = piece;
    this.updaAttr();
    this.updaCost();
  }
  private get step() {
    return gd.shenxuan.stepOf(this.selgroup, this.index, this.heroType);
  }
  private updaAttr(): void {
    const { now, next } = this.step;
    nowAndNext([this.txt_attr0, this.txt_attr1], this.heroType, now, next);
    this.txt_say0.markup = now?.txt ?? '';
    this.txt_say1.markup = next?.txt ?? '';
    this.img_arrow.visible = !!next;
  }
  private updaCost(): void {
    const { next } = this.step;
    this.addUseConsumption(next && { cost: next.cost, row: false }, 220, 366);
    this.updateUIEff(this.upBtn, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private checkHint(): void {
    for (const slots of [this.lists, this.extremelist])
      for (const [at, piece] of slots.items.source.entries())
        (slots.row(at) as ShenXuanqhRender | undefined)?.showHint(
          gd.shenxuan.checkSXPosHint(this.selgroup, piece?.index ?? 0, this.heroType),
        );
  }
}
