// A bar that fills from left to right, with a text on it.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { ratio } from '../utils/ratio.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';

export class ProgressBar extends Box {
  back = 'bar';
  fill = 'bar-fill';
  private readonly parts = { back: new Image(), fill: new Image(), text: new Label() };
  private now = 0;
  private most = 100;

  get value(): number {
    return this.now;
  }
  set value(value: number) {
    this.now = value;
    this.resized();
  }
  get maximum(): number {
    return this.most;
  }
  set maximum(maximum: number) {
    this.most = maximum;
    this.resized();
  }
  /** What stands on the bar; nothing unless it is set. */
  override get label(): string {
    return this.parts.text.text;
  }
  override set label(text: string) {
    this.parts.text.text = text;
  }
  protected override createChildren(): void {
    const { back, fill, text } = this.parts;
    back.grid = fill.grid = 6;
    back.source = this.back;
    fill.source = this.fill;
    assign(text, { align: 'center', valign: 'middle', color: 0xffffff, stroke: 3 });
    this.addChild(back, fill, text);
    this.resized();
  }
  protected override resized(): void {
    const { back, fill, text } = this.parts;
    for (const part of [back, text]) assign(part, { width: this.width, height: this.height });
    // A thin bar has small letters.
    text.size = Math.max(12, Math.min(16, Math.round(this.height * 0.64)));
    const full = ratio(this.now, this.most);
    fill.visible = full > 0;
    assign(fill, { width: Math.max(12, Math.round(this.width * full)), height: this.height });
  }
}
