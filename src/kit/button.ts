// A button: pictures for its states, a caption, an icon.
import { Box } from '../engine/box.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';

export class Button extends Box {
  /** Pictures for up, pressed or chosen, and disabled; the first serves where another is missing. */
  up = 'btn';
  down = 'btn-on';
  disabled = 'btn-off';
  grid = 8;
  readonly caption = new Label();
  protected readonly face = new Image();
  private picture: Image | null = null;
  private pressed = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.cursor = 'pointer';
    Object.assign(this.caption, { align: 'center', valign: 'middle', color: 0xfff1dd });
  }
  override get label(): string {
    return this.caption.text;
  }
  override set label(text: string) {
    this.caption.text = text;
  }
  get icon(): string {
    return this.picture?.source ?? '';
  }
  set icon(name: string) {
    this.picture ??= this.addChild(new Image());
    this.picture.source = name;
    this.picture.whenLoaded(() => this.resized());
  }
  get enabled(): boolean {
    return this.touchEnabled;
  }
  set enabled(on: boolean) {
    this.touchEnabled = on;
    this.restate();
  }
  protected override createChildren(): void {
    this.face.grid = this.grid;
    this.addChildAt(this.face, 0);
    this.addChild(this.caption);
    const press = (on: boolean) => () => {
      this.pressed = on;
      this.restate();
    };
    this.on('pointerdown', press(true)).on('pointerup', press(false)).on('pointerupoutside', press(false));
    this.restate();
    this.resized();
  }
  protected get lit(): boolean {
    return this.pressed;
  }
  protected restate(): void {
    this.face.source = (!this.enabled && this.disabled) || (this.lit && this.down) || this.up;
    this.caption.color = this.enabled ? 0xfff1dd : 0xb5afa3;
  }
  protected override resized(): void {
    for (const part of [this.face, this.caption]) Object.assign(part, { width: this.width, height: this.height });
    const icon = this.picture;
    if (icon) icon.position.set((this.width - icon.width) >> 1, (this.height - icon.height) >> 1);
  }
}
