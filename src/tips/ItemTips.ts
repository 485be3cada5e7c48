// The panel of an item's tooltip: name and icon, texts that scroll when the stage is low, and on the touch layout what can be done with the piece.

import { wearerFor } from '../controls/worn.ts';
import type { GridData } from '../data/items/GridData.ts';
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { clock, gd, tipsManager, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Button } from '../kit/button.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { TipBase } from '../ui/TipBase.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { INSET, ItemTipsSkin } from './ItemTips.skin.ts';
import { type Piece, pieceOf } from './piece.ts';
import type { Illustrated, Section } from './sections.ts';

/** Free above and below. */
const MARGIN = 30;
const LINE = 21;
/** In a text. */
const ICON = 16;

export abstract class ItemTips extends skinned(TipBase<Partial<GridData>>, ItemTipsSkin) {
  protected abstract readonly sections: Record<string, Section>;
  private readonly left = new Countdown(this, (seconds) =>
    this.write('txt_time', seconds ? `剩余时间：${DateUtil.getLeftTimeStr2(seconds)}` : '已过期'),
  );

  /** Beside the icon, as marked-up text. */
  protected abstract about(piece: Piece): string;
  protected nameOf({ row }: Piece): string {
    return row[ItemCol.name];
  }

  protected override createChildren(): void {
    super.createChildren();
    this.icon.touchEnabled = false;
  }
  protected override dataChanged(): void {
    const piece = this.data && pieceOf(this.data, this.from);
    if (piece) this.draw(piece);
  }
  protected draw(piece: Piece): void {
    const { data, row } = piece;
    this.clear();
    assign(this.txt_name, { text: this.nameOf(piece), color: Html.ofQuality(row[ItemCol.quality]) });
    this.scrollName();
    const plain = { from: wearerFor(piece.from), index: piece.place, selected: false, showRect: false, showHint: false };
    this.icon.data = { ...data, config: row, starArm: piece.star?.id ?? 0, ...plain };
    this.txt_lv.markup = this.about(piece);
    const height = this.setCosplayInfor(row);
    assign(this.mainGro, { height, visible: height > 0, measurable: height > 0 });
    if (data.time) this.left.until(data.time);
    for (const [name, section] of Object.entries(this.sections)) this.write(name, section(piece));
    this.txt_itemId.text = gameVars.debug && gd.setting.showtipitem ? row[ItemCol.id] : '';
    this.offer(data);
    this.layOut();
  }
  /** Draws how the item looks on its wearer into `mainGro`; the answer is how much room that takes. */
  protected setCosplayInfor(_row: ItemRow): number {
    return 0;
  }
  /** A text of the body; without one it takes no room. All are made at once, in their order. */
  protected write(name: string, written: string | Illustrated = ''): void {
    const { markup, icon = '', line = 0 } = typeof written === 'string' ? { markup: written } : written;
    const { preGro } = this;
    const known = preGro.children.find((child) => (child as Label).name === name) as Label | undefined;
    const text = known ?? preGro.addChild(assign(new Label(), { name, width: this.s1.width, size: 14, lineHeight: LINE }));
    text.markup = markup;
    text.visible = text.measurable = !!markup;
    const drawn = text.children.find((child) => child instanceof Image);
    if (icon || drawn) {
      const image = drawn ?? text.addChild(assign(new Image(), { width: ICON, height: ICON, measurable: false }));
      image.source = icon;
      image.y = line * LINE + (LINE - ICON) / 2;
    }
    preGro.arrange();
  }
  /** A name that is too long runs through its place. */
  private scrollName(): void {
    const { txt_name, nameGro, hasWear } = this;
    clock.stopTweens(txt_name);
    txt_name.x = 0;
    nameGro.width = this.s1.width - (hasWear.text ? hasWear.textWidth + 8 : 0);
    nameGro.crop((shape) => shape.rect(0, 0, nameGro.width, nameGro.height));
    const width = txt_name.textWidth + 5;
    if (width <= nameGro.width) return;
    clock.tween(txt_name).wait(1000).to({ x: -width }, 3000).to({ x: nameGro.width }, 0).to({ x: 0 }, 1000).loop();
  }
  private offer(data: Partial<GridData>): void {
    for (const old of [...this.btnGro.children]) (old as Box).dispose();
    const actions = (tipsManager.actions[data.from ?? -1] ?? []).filter(({ fits }) => fits(data));
    if (!Capability.mobileUI) {
      const text = actions.find(({ twice }) => twice)?.label.replace(' ', '');
      if (text) this.btnGro.addChild(assign(new Label(), { text: `双击${text}`, size: 14, color: 'good' }));
      return;
    }
    for (const { label, run } of actions) {
      const button = this.btnGro.addChild(assign(new Button(), { label, width: 128, height: 34 }));
      button.on(TP, () => run(data));
    }
    this.btnGro.arrange();
  }
  private layOut(): void {
    const { s1, preGro, btnGro, txt_itemId } = this;
    const foot = (btnGro.children.length ? btnGro.height + 12 : 0) + (txt_itemId.text ? 18 : 0) + INSET;
    const room = zorlGame.getStageHeight() - 2 * MARGIN - s1.y - foot;
    s1.height = Math.min(preGro.height, room);
    s1.scrollV = 0;
    btnGro.y = s1.y + s1.height + 12;
    txt_itemId.y = s1.y + s1.height + foot - INSET - 14;
    this.height = this.bg.height = s1.y + s1.height + foot;
  }
  override turn(by: number): boolean {
    if (this.touchChildren || !this.s1.maxV) return false;
    this.s1.scrollV += by;
    return true;
  }
  protected override clear(): void {
    this.left.stop();
    this.write('txt_time');
    clock.stopTweens(this.txt_name);
  }
}
