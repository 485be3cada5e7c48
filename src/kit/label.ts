// Text, plain or in runs, placed within its size.
import { type Container, Text, TextStyle, type TextStyleOptions } from 'pixi.js';
import { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import { Signal } from '../engine/signal.ts';
import { breakable, FONT, inkOf, leadingOf, linesOf, marksOf, markupOf, type Run, runsOf, tagged } from '../engine/text.ts';
import { TP } from '../engine/touch.ts';
import { cm } from '../globals.ts';
import { tellHost } from './layout.ts';

type Look = {
  size: number;
  color: Colour;
  bold: boolean;
  align: 'left' | 'center' | 'right';
  /** From line to line; 0 follows the size. */
  lineHeight: number;
  /** The dark line around the letters; 0 leaves it out. */
  stroke: number;
  font: string;
};
const LOOK: Look = {
  size: 16,
  color: 'plain',
  bold: false,
  align: 'left',
  lineHeight: 0,
  stroke: 2,
  font: FONT,
};
const SLACK = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** A look never changes, so no text hears from it: its listeners would hold every text that was not destroyed, with all around it. */
class SharedStyle extends TextStyle {
  override on(): this {
    return this;
  }
}
const styles = new Map<string, SharedStyle>();
/** One style object a look: the renderer shares a text's picture only among texts with the same style object. */
function styleOf(look: TextStyleOptions): SharedStyle {
  const key = JSON.stringify(look);
  const style = styles.get(key) ?? new SharedStyle(look);
  styles.set(key, style);
  return style;
}

/** The most that a line can take without being broken. */
const longest = (runs: readonly Run[], size: number) => {
  const lines = runs
    .map((run) => run.text)
    .join('')
    .split('\n');
  return Math.max(...lines.map((line) => line.length)) * Math.max(size, ...runs.map((run) => run.size ?? 0));
};

export class Label extends Box {
  /** A link in the text was tapped. */
  readonly link = new Signal<[event: string]>();
  valign: 'top' | 'middle' | 'bottom' = 'top';
  private view: Text | null = null;
  private marks: Container | null = null;
  private runs: Run[] = [];
  private look = LOOK;
  private row = 0;

  /** Whoever listens for a tap hears it. */
  override on(...listener: Parameters<Box['on']>): this {
    if (listener[0] === TP) this.touchEnabled = true;
    return super.on(...listener);
  }

  get text(): string {
    return this.runs.map((run) => run.text).join('');
  }
  /** Shown as it is written, whoever wrote it; an absent one shows nothing. */
  set text(text: string | number | null | undefined) {
    this.textFlow = text === '' || text === null || text === undefined ? [] : [{ text: String(text) }];
  }
  /** Text with the game's own font tags. */
  get markup(): string {
    return markupOf(this.runs);
  }
  set markup(markup: string | null | undefined) {
    this.textFlow = runsOf(markup ?? '');
  }
  get textFlow(): Run[] {
    return this.runs;
  }
  set textFlow(runs: Run[]) {
    this.runs = runs;
    this.changed();
  }

  /** The row of the text styles whose colour it has, 0 for none. */
  get style(): number {
    return this.row;
  }
  set style(id: number) {
    this.row = id;
    const colour = cm.textstyle[id]?.textColor.replace(/^(#|0x)/, '');
    this.color = colour ? `#${colour}` : 'plain';
  }
  get color(): Colour {
    return this.look.color;
  }
  set color(color: Colour) {
    this.restyle({ color });
  }
  get size(): number {
    return this.look.size;
  }
  set size(size: number) {
    this.restyle({ size });
  }
  get bold(): boolean {
    return this.look.bold;
  }
  set bold(bold: boolean) {
    this.restyle({ bold });
  }
  get align(): Look['align'] {
    return this.look.align;
  }
  set align(align: Look['align']) {
    this.restyle({ align });
  }
  get lineHeight(): number {
    return this.look.lineHeight;
  }
  set lineHeight(lineHeight: number) {
    this.restyle({ lineHeight });
  }
  get stroke(): number {
    return this.look.stroke;
  }
  set stroke(stroke: number) {
    this.restyle({ stroke });
  }
  get font(): string {
    return this.look.font;
  }
  set font(font: string) {
    this.restyle({ font });
  }

  get textWidth(): number {
    return this.drawn().width;
  }
  /** Where its letters end, from its own left edge. */
  get textEnd(): number {
    const { x, width } = this.drawn();
    return this.runs.length ? x + width : 0;
  }
  /** Places a part right behind its letters, at the same height. */
  followedBy(part: Box): void {
    part.position.set(this.x + this.textEnd + 6, this.y + (this.height - part.height) / 2);
  }
  get textHeight(): number {
    return this.runs.length ? this.drawn().height : 0;
  }
  /** Each line as it is broken, and how wide it is. */
  get textLines(): { text: string; width: number }[] {
    return linesOf(this.drawn());
  }
  override get contentWidth(): number {
    return this.textWidth;
  }
  override get contentHeight(): number {
    return this.textHeight;
  }

  protected override createChildren(): void {
    this.drawn();
  }
  protected override resized(): void {
    this.changed();
  }
  private restyle(part: Partial<Look>): void {
    this.look = { ...this.look, ...part };
    this.changed();
  }
  /** Before the label is shown its skin sets one thing after the other; it is drawn once, when all are there. */
  private changed(): void {
    if (!this.view) return;
    this.draw(this.view);
    tellHost(this);
  }
  private drawn(): Text {
    if (!this.view) {
      this.view = this.addChild(new Text({ style: styleOf({}) }));
      this.draw(this.view);
    }
    return this.view;
  }
  private draw(view: Text): void {
    const { size, color, bold, align, lineHeight, stroke, font } = this.look;
    const { ownWidth, ownHeight } = this;
    // Most texts have room: they do without wrapping, and labels of all widths share their style.
    const wraps = longest(this.runs, size) > ownWidth;
    const { text, tagStyles } = tagged(wraps ? this.runs.map((run) => ({ ...run, text: breakable(run.text) })) : this.runs);
    const base = {
      fontFamily: font,
      fontSize: size,
      fill: inkOf(color),
      align,
      ...(bold && { fontWeight: 'bold' }),
      ...(stroke && { stroke: { color: 0x0a0603, width: stroke, join: 'round' } }),
      ...(wraps && { wordWrap: true, wordWrapWidth: ownWidth, breakWords: true }),
    } satisfies TextStyleOptions;
    const tall = lineHeight || Math.round(size * 1.4);
    const isTagged = Object.keys(tagStyles).length > 0;
    const leading = isTagged ? leadingOf(styleOf(base), tall) : 0;
    view.style = styleOf(isTagged ? { ...base, tagStyles, leading } : { ...base, lineHeight: tall });
    view.text = text;
    view.x = Number.isNaN(ownWidth) ? 0 : Math.round((ownWidth - view.width) * SLACK[align]);
    const slack = Number.isNaN(ownHeight) ? 0 : (ownHeight - view.height) * SLACK[this.valign];
    view.y = Math.round(slack + leading / 2);
    this.marks?.destroy({ children: true });
    this.marks = marksOf(view, this.runs, (name) => this.link.emit(name));
    if (this.marks) this.addChild(this.marks).position.copyFrom(view.position);
  }
}
