// One line in a place that may be too narrow for it: then it runs through.
import { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import { clock } from '../globals.ts';
import { Label } from '../kit/label.ts';
import { partOf } from '../kit/skin.ts';

/** Leaving to the left, and coming back from the right. */
const OUT = 3000;
const IN = 1000;

export class RunningText extends Box {
  /** Where it has room, it stands in the middle. */
  centred = false;
  private readonly line = new Label();

  get text(): string {
    return this.line.text;
  }
  set text(text: string) {
    this.line.text = text;
    this.run();
  }
  set markup(text: string) {
    this.line.markup = text;
    this.run();
  }
  get color(): Colour {
    return this.line.color;
  }
  set color(color: Colour) {
    this.line.color = color;
  }
  get size(): number {
    return this.line.size;
  }
  set size(size: number) {
    this.line.size = size;
    this.run();
  }
  protected override createChildren(): void {
    this.addChild(this.line);
    this.height ||= 24;
    this.crop((shape) => shape.rect(0, 0, this.width, this.height));
    this.run();
  }
  private run(): void {
    const { line, width } = this;
    clock.stopTweens(line);
    line.x = 0;
    if (this.centred && line.textWidth <= width) line.x = (width - line.textWidth) / 2;
    if (!this.assembled || line.textWidth <= width) return;
    const back = () => {
      line.x = width;
    };
    clock.tween<Label>(line).wait(IN).to({ x: -line.textWidth }, OUT).call(back).to({ x: 0 }, IN).loop();
  }
}
export const runningText = partOf(RunningText);
