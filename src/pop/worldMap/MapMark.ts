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
/** Between a text and the map's edge. */
const AIR = 2;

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
  /** At the edge of a map of that width its text stands a little aside. */
  stand({ x, y }: PointData, width: number): void {
    const half = this.nameLabel.textWidth / 2 + AIR;
    this.position.set(x, y);
    this.nameLabel.x = Math.min(Math.max(x, half), width - half) - x - TEXT / 2;
  }
  /** Who taps on its picture or its text means it. */
  isMeant({ x, y }: PointData): boolean {
    const [aside, down] = [x - this.x, y - this.y + SIZE / 2];
    const fromText = aside - this.nameLabel.x - TEXT / 2;
    const isBeside = Math.abs(aside) <= SIZE / 2 || Math.abs(fromText) <= this.nameLabel.textWidth / 2;
    return isBeside && down >= 0 && down <= SIZE + LINE;
  }
}
