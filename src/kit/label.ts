// Text, plain or in runs, placed within its size.
import { type ColorSource, type Container, Text, TextStyle, type TextStyleOptions } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { leadingOf, marksOf, type Run, runsOf, tagged } from '../engine/text.ts';
import { cm } from '../globals.ts';
import { tellHost } from './layout.ts';

export type Look = {
  size: number;
  color: ColorSource;
  bold: boolean;
  align: 'left' | 'center' | 'right';
  /** Distance from line to line. */
  lineHeight: number;
  /** The dark line around the letters; 0 leaves it out. */
  stroke: number;
  font: string;
};
const LOOK: Look = {
  size: 16,
  color: 0xe1dac0,
  bold: false,
  align: 'left',
  lineHeight: 0,
  stroke: 2,
  font: 'Noto Sans CJK SC, sans-serif',
};

const styles = new Map<string, TextStyle>();
/** One style object a look: the renderer shares a text's picture only among texts with the same style object. */
function styleOf(look: TextStyleOptions): TextStyle {
  const key = JSON.stringify(look);
  const style = styles.get(key) ?? new TextStyle(look);
  styles.set(key, style);
  return style;
}

/** Tells `link` with the name of a tapped link. */
export class Label extends Box {
  private view: Text | null = null;
  private marks: Container | null = null;
  private runs: Run[] = [];
  private look: Look = LOOK;
  valign: 'top' | 'middle' | 'bottom' = 'top';

  get text(): string {
    return this.runs.map((run) => run.text).join('');
  }
  set text(text: string) {
    this.textFlow = text === '' ? [] : [{ text: String(text) }];
  }
  get textFlow(): Run[] {
    return this.runs;
  }
  set textFlow(runs: Run[]) {
    this.runs = runs;
    this.changed();
  }
  /** Text with font tags of the game's own; what players wrote goes into `text`. */
  set markup(markup: string) {
    this.textFlow = runsOf(markup);
  }
  /** A row of the text styles table. */
  set style(id: number) {
    this.color = `#${cm.textstyle[id]?.textColor.replace(/^(#|0x)/, '') ?? 'e1dac0'}`;
  }
  get color(): ColorSource {
    return this.look.color;
  }
  set color(color: ColorSource) {
    this.restyle({ color });
  }
  set size(size: number) {
    this.restyle({ size });
  }
  set bold(bold: boolean) {
    this.restyle({ bold });
  }
  set align(align: Look['align']) {
    this.restyle({ align });
  }
  set lineHeight(lineHeight: number) {
    this.restyle({ lineHeight });
  }
  set stroke(stroke: number) {
    this.restyle({ stroke });
  }
  set font(font: string) {
    this.restyle({ font });
  }
  get textWidth(): number {
    return this.drawn().width;
  }
  get textHeight(): number {
    return this.drawn().height;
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
    if (this.view) return this.view;
    this.view = this.addChild(new Text({ style: styleOf({}) }));
    this.draw(this.view);
    return this.view;
  }
  private draw(view: Text): void {
    const { text, tagStyles } = tagged(this.runs);
    const { size, color, bold, align, lineHeight, stroke, font } = this.look;
    const width = this.ownWidth;
    const tall = lineHeight || Math.round(size * 1.4);
    const base = {
      fontFamily: font,
      fontSize: size,
      fill: color,
      align,
      ...(bold && { fontWeight: 'bold' }),
      ...(stroke && { stroke: { color: 0x0a0603, width: stroke, join: 'round' } }),
      ...(!Number.isNaN(width) && { wordWrap: true, wordWrapWidth: width, breakWords: true }),
    } satisfies TextStyleOptions;
    const isTagged = Object.keys(tagStyles).length > 0;
    const leading = isTagged ? leadingOf(styleOf(base), tall) : 0;
    view.style = styleOf(isTagged ? { ...base, tagStyles, leading } : { ...base, lineHeight: tall });
    view.text = text;
    view.x = Number.isNaN(width) ? 0 : Math.round((width - view.width) * { left: 0, center: 0.5, right: 1 }[align]);
    const slack = Number.isNaN(this.ownHeight) ? 0 : (this.ownHeight - view.height) * { top: 0, middle: 0.5, bottom: 1 }[this.valign];
    view.y = Math.round(slack + leading / 2);
    this.marks?.destroy({ children: true });
    this.marks = marksOf(view, this.runs, (name) => this.emit('link', name));
    if (this.marks) this.addChild(this.marks).position.copyFrom(view.position);
  }
}
