// A round button of the main screen: its picture, its name below, and below that what it counts down to.
import type { PointData } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { Button } from '../../kit/button.ts';
import { Label } from '../../kit/label.ts';
import { updateHint } from '../../ui/marks.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { enlarge } from '../letters.ts';

/** The height of a line of text. */
export const LINE = 17;
/** Between two names. */
const AIR = 2;
const DAY = 86_400;
const PRESSED = 0.9;
/** Their dark edge holds also over blossoms and snow. */
const below = { align: 'center', size: 13, lineHeight: LINE, stroke: 4, measurable: false } as const;

/** Days and hours as long as there are days, then the clock. */
export const shortTime = (seconds: number): string =>
  seconds >= DAY ? `${Math.floor(seconds / DAY)}天${Math.floor((seconds % DAY) / 3600)}时` : DateUtil.getTimeStrHMS(seconds);

export class RoundButton extends Button {
  /** Something waits behind it. */
  hinted = false;
  /** From the middle of one button of its line to that of the next. */
  private pitch = 64;
  override grid = 0;
  private readonly title = assign(new Label(), below);
  private sign: Label | null = null;
  private readonly note = assign(new Label(), { ...below, color: 0x7be07f });

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(this.title, this.note);
  }
  /** Its own size is the picture's; what is written below takes touches too, as far as it reaches. */
  override containsPoint({ x, y }: PointData): boolean {
    const { width, height, title, note } = this;
    const lines = [title, note].map(({ textWidth }) => textWidth);
    if (!this.touchEnabled || y < 0 || y >= height + LINE * (lines[1] ? 2 : 1)) return false;
    const wide = y < height ? width : Math.max(width, ...lines);
    return Math.abs(x - width / 2) < wide / 2;
  }
  get text(): string {
    return this.title.text;
  }
  set text(text: string) {
    if (text === this.title.text) return;
    this.title.text = text;
    this.fitName();
  }
  set room(pitch: number) {
    if (pitch === this.pitch) return;
    this.pitch = pitch;
    this.fitName();
  }
  private fitName(): void {
    enlarge([this.title], 12, 14, () => this.title.textWidth <= this.pitch - AIR);
  }
  /** Its name is a warning. */
  set warns(on: boolean) {
    this.title.color = on ? 'bad' : 'plain';
  }
  /** A few letters on the picture's lower edge. */
  set badge(text: string) {
    if (!this.sign && !text) return;
    this.sign ??= this.addChild(assign(new Label(), { align: 'right', size: 11, color: 'heading', measurable: false }));
    if (text !== this.sign.text) this.sign.text = text;
    this.resized();
  }
  /** In the game's markup. */
  get told(): string {
    return this.note.markup;
  }
  set told(markup: string) {
    this.note.markup = markup;
  }
  hint(on: boolean): void {
    this.hinted = on;
    updateHint(this, on);
  }
  protected override restate(): void {
    super.restate();
    const scale = this.lit ? PRESSED : 1;
    this.face.scale.set(scale);
    this.face.position.set((this.width * (1 - scale)) / 2);
  }
  protected override resized(): void {
    super.resized();
    const { width, height } = this;
    if (this.hinted) updateHint(this, true);
    // Names may be wider than the picture.
    for (const [i, label] of [this.title, this.note].entries())
      assign(label, { x: -width / 2, y: height - 1 + LINE * i, width: 2 * width });
    if (this.sign) assign(this.sign, { y: height - LINE, width });
  }
}
