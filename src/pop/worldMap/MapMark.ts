// A mark on the world map: a small picture whose middle stands on a place, and a text under it.
import type { PointData } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { Box } from '../../engine/box.ts';
import { type Colour, colourOf } from '../../engine/inks.ts';
import { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';

const SIZE = 20;
const TEXT = 140;
const LINE = 16;

export class MapMark extends Box {
  /** The cell that it marks. */
  cell = { x: 0, y: 0 };
  private readonly picture = new Image();
  private readonly nameLabel = new Label();

  protected override createChildren(): void {
    assign(this.picture, { x: -SIZE / 2, y: -SIZE / 2, width: SIZE, height: SIZE });
    assign(this.nameLabel, { x: -TEXT / 2, y: SIZE / 2 - 2, width: TEXT, align: 'center', size: 13, stroke: 3 });
    this.addChild(this.picture, this.nameLabel);
  }
  showInfo(picture: string, text = '', color: Colour = 0xffffff): this {
    this.picture.source = picture;
    this.nameLabel.text = text;
    this.picture.tint = this.nameLabel.color = colourOf(color);
    return this;
  }
  /** Who taps on its picture or its text means it. */
  isMeant({ x, y }: PointData): boolean {
    const down = y - this.y + SIZE / 2;
    return Math.abs(x - this.x) <= Math.max(SIZE, this.nameLabel.textWidth) / 2 && down >= 0 && down <= SIZE + LINE;
  }
}
