// A wheel of prizes with an arrow that turns to the one that was drawn.
import { BagEquipRender50 } from '../../controls/cells.ts';
import { assign } from '../../engine/assign.ts';
import { Box } from '../../engine/box.ts';
import { clock, ncm } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { partOf } from '../../kit/skin.ts';
import type { WheelRow } from '../../tables/activities.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

const SIZE = 330;
const RADIUS = 128;
const ROUNDS = 4;
const TIME = 2600;

export class LuckDialItem extends BagEquipRender50 {}

export class PrizeWheel extends Box {
  readonly img_arrow = assign(new Image(), { source: 'wheel-arrow', x: SIZE / 2, y: SIZE / 2, width: 96, height: 96 });
  private readonly slots: LuckDialItem[] = [];
  private rows: readonly WheelRow[] = [];
  turning = false;

  protected override createChildren(): void {
    this.width = this.height = SIZE;
    this.addChild(assign(new Image(), { source: 'wheel-ground', width: SIZE, height: SIZE }));
    this.img_arrow.pivot.set(48, 48);
    this.addChild(this.img_arrow);
  }
  private angleOf(place: number): number {
    return (360 * place) / Math.max(1, this.rows.length);
  }
  show(rows: readonly WheelRow[]): void {
    this.rows = rows;
    for (const slot of this.slots.splice(0)) slot.dispose();
    for (const [place, { item }] of rows.entries()) {
      const slot = this.addChild(new LuckDialItem());
      const angle = (this.angleOf(place) * Math.PI) / 180;
      slot.position.set(SIZE / 2 + RADIUS * Math.sin(angle) - 25, SIZE / 2 - RADIUS * Math.cos(angle) - 25);
      slot.data = BoxUtil.getItemOrBox(item)[0];
      this.slots.push(slot);
    }
  }
  spin(index: number, stopped: () => void): void {
    const place = Math.max(
      0,
      this.rows.findIndex((row) => row.index === index),
    );
    const ease = (k: number) => 1 - (1 - k) ** 3;
    this.turning = true;
    const tell = this.owns(ncm.keepBack());
    this.img_arrow.rotation %= 360;
    clock
      .tween(this.img_arrow)
      .to({ rotation: 360 * ROUNDS + this.angleOf(place) }, TIME, ease)
      .call(() => {
        this.turning = false;
        tell();
        stopped();
      });
  }
}
export const prizeWheel = partOf(PrizeWheel);
