// What the bars of all targets share: face, name, level, life in per cent, and what works on them.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import type { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';
import type { List } from '../../kit/list.ts';
import type { ProgressBar } from '../../kit/progress.ts';
import { button, image, label, list, progressBar } from '../../kit/skin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import type { Entity } from '../../world/Entity.ts';
import { BuffInfoItem } from '../buffs/BuffInfoItem.ts';
import { type Buff, buffsOf } from '../buffs/ownBuffs.ts';

const REDRAW = 200;
/** A target's effects have changed. */
const BUFFS = new Set<Note>(['buffCame', 'buffWent']);

export const targetParts = {
  img_bg: image('glass', { width: 252, height: 56, grid: 8, touchEnabled: true }),
  img_head: image('', { x: 8, y: 6, width: 44, height: 44 }),
  img_frame: image('head-frame', { x: 4, y: 2, width: 52, height: 52 }),
  txt_name: label('', { x: 62, y: 4, size: 14, bold: true }),
  txt_lv: label('', { x: 172, y: 5, width: 70, align: 'right', size: 13, color: 'heading' }),
  img_blood0: progressBar({ x: 62, y: 25, width: 180, height: 14, back: 'hud-bar', fill: 'boss-fill' }),
  btn_close: button('', { x: 256, y: 12, width: 32, height: 32, up: 'btn-close' }),
};
/** As many as stand below the bar. */
export const MOST_BUFFS = 8;
export const buffList = () => list(BuffInfoItem, { y: 62, columns: MOST_BUFFS, gap: 4, virtual: false });

export abstract class TargetBar extends UIBase {
  declare readonly img_head: Image;
  declare readonly txt_name: Label;
  declare readonly txt_lv: Label;
  declare readonly img_blood0: ProgressBar;
  declare readonly btn_close: Button;
  declare readonly blists: List<Buff>;
  protected entity: Entity | undefined;

  protected override myCreated(): void {
    this.btn_close.on(TP, () => emIns.selectEntity());
    this.every(REDRAW, () => this.setHeadiInfo());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.setselect(this.opd.data as Entity);
  }
  override update(id: Note, payload?: unknown): void {
    if (BUFFS.has(id) && (payload as { entity?: Entity }).entity === this.entity) this.initBuff();
  }
  setselect(entity: Entity): void {
    this.entity = entity;
    this.setHeadiInfo();
    this.initBuff();
  }
  abstract setHeadiInfo(): void;

  /** How many there is room for. */
  protected get room(): number {
    return MOST_BUFFS;
  }
  protected initBuff(): void {
    this.blists.items = buffsOf(this.entity?.fighterObject).slice(0, this.room);
  }
  /** Rounded up: nobody is at 0 % and alive. */
  protected showLife(hp: number, most: number, shown = true): void {
    const label = shown && most > 0 ? `${Math.ceil((Math.max(0, hp) / most) * 100)}%` : '';
    const { img_blood0: bar } = this;
    if (bar.label !== label || bar.value !== hp) assign(bar, { maximum: most, value: hp, label });
  }
  protected write(part: Label, text: string): void {
    if (part.text !== text) part.text = text;
  }
}
