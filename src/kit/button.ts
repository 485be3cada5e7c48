// A button: pictures for its states, a caption, an icon.
import { FederatedPointerEvent, type PointData } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { grey } from '../engine/filters.ts';
import type { Colour } from '../engine/inks.ts';
import { TextInput } from '../engine/input.ts';
import { TP } from '../engine/touch.ts';
import { mStage } from '../globals.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';

const GOLDEN_INK = 0x3b1c06;
/** A cross is small and alone in its corner: a thumb may miss it by so much. */
const CROSS = { picture: 'btn-close', air: 10 };

export class Button extends Box {
  /** Pictures while pressed or chosen, and while disabled; without the last one it is drained of colour. */
  down = 'btn-on';
  disabled = 'btn-off';
  grid = 8;
  /** Enter presses it whatever money is shown around it: it costs nothing, or one has opened its window to pay. */
  free = false;
  protected readonly caption = new Label();
  protected readonly face = new Image();
  private picture: Image | null = null;
  private face0 = 'btn';
  private ink: Colour = 0xfff1dd;
  private golden = false;
  private glowing = false;
  private pressed = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.cursor = 'pointer';
    assign(this.caption, { align: 'center', valign: 'middle' });
  }
  get up(): string {
    return this.face0;
  }
  /** Its picture; give those of the other states after it. */
  set up(name: string) {
    this.face0 = name;
    this.down = this.disabled = '';
    this.restate();
  }
  /** The one button that a page is for is golden. */
  get main(): boolean {
    return this.golden;
  }
  set main(on: boolean) {
    this.golden = on;
    this.restate();
  }
  /** So is one that glows, because it can be pressed with profit. */
  get glows(): boolean {
    return this.glowing;
  }
  set glows(on: boolean) {
    if (on === this.glowing) return;
    this.glowing = on;
    this.restate();
  }
  /** Buttons with a picture of their own keep it. */
  get isGolden(): boolean {
    return this.enabled && (this.golden || this.glowing) && this.up === 'btn';
  }
  override get label(): string {
    return this.caption.text;
  }
  override set label(text: string) {
    this.caption.text = text;
  }
  get size(): number {
    return this.caption.size;
  }
  set size(size: number) {
    this.caption.size = size;
  }
  get lineHeight(): number {
    return this.caption.lineHeight;
  }
  set lineHeight(lineHeight: number) {
    this.caption.lineHeight = lineHeight;
  }
  get color(): Colour {
    return this.ink;
  }
  set color(color: Colour) {
    this.ink = color;
    this.restate();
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
    if (on === this.touchEnabled) return;
    this.touchEnabled = on;
    this.restate();
  }

  override containsPoint({ x, y }: PointData): boolean {
    const air = this.up === CROSS.picture ? CROSS.air : 0;
    return this.touchEnabled && x >= -air && y >= -air && x < this.width + air && y < this.height + air;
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
  /** Does what a tap does. */
  press(): void {
    if (!this.enabled) return;
    TextInput.active?.blur();
    const tap = new FederatedPointerEvent(mStage.boundary);
    tap.target = this;
    // The row that it stands in hears it, too.
    mStage.boundary.dispatchEvent(tap, TP);
  }
  protected get lit(): boolean {
    return this.pressed;
  }
  protected restate(): void {
    if (!this.face.parent) return;
    const { enabled, disabled, isGolden: golden } = this;
    const up = golden ? 'btn-main' : this.up;
    const down = golden ? 'btn-main-on' : this.down;
    assign(this.caption, { bold: golden, stroke: golden || !enabled ? 0 : 2 });
    this.face.source = (!enabled && disabled) || (this.lit && down) || up;
    this.caption.color = golden ? GOLDEN_INK : enabled ? this.ink : 0xb5afa3;
    if (!disabled) this.filters = enabled ? null : [grey()];
  }
  protected override resized(): void {
    const { width, height, picture } = this;
    for (const part of [this.face, this.caption]) assign(part, { width, height });
    if (picture) picture.position.set((width - picture.width) >> 1, (height - picture.height) >> 1);
  }
}
