// A button with a face and a caption.
import { Box } from '../engine/box.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';

export class Button extends Box {
  protected face = new Image();
  protected caption = new Label();
  up = 'btn';
  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.cursor = 'pointer';
    this.face.grid = 8;
    this.addChild(this.face, this.caption);
    this.width = 120;
    this.height = 36;
  }
  override get label(): string {
    return this.caption.text;
  }
  override set label(text: string) {
    this.caption.text = text;
    this.resized();
  }
  get enabled(): boolean {
    return this.touchEnabled;
  }
  set enabled(on: boolean) {
    this.touchEnabled = on;
    this.alpha = on ? 1 : 0.5;
  }
  set image(name: string) {
    this.face.source = name;
  }
  protected override resized(): void {
    this.face.width = this.width;
    this.face.height = this.height;
    if (!this.face.source) this.face.source = this.up;
    this.caption.x = (this.width - this.caption.textWidth) >> 1;
    this.caption.y = (this.height - this.caption.textHeight) >> 1;
  }
}
