// Text, plain or in runs.
import { CanvasTextMetrics, Text, TextStyle, type TextStyleOptions } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { type Run, runsOf, tagged } from '../engine/text.ts';

const BASE: TextStyleOptions = {
  fontFamily: 'Noto Sans CJK SC, sans-serif',
  fontSize: 16,
  fill: 0xe1dac0,
  lineHeight: 22,
  breakWords: true,
};

const styles = new Map<string, TextStyle>();
/** One style object a look: the renderer shares a text's picture only among texts with the same style object. */
function styleOf(look: TextStyleOptions): TextStyle {
  const key = JSON.stringify(look);
  const style = styles.get(key) ?? new TextStyle(look);
  styles.set(key, style);
  return style;
}

export class Label extends Box {
  private view: Text;
  private runs: Run[] = [];
  private look: TextStyleOptions = BASE;
  constructor() {
    super();
    this.view = new Text({ text: '', style: styleOf(BASE) });
    this.addChild(this.view);
  }
  get text(): string {
    return this.runs.map((run) => run.text).join('');
  }
  set text(text: string) {
    this.textFlow = text ? [{ text }] : [];
  }
  set markup(markup: string) {
    this.textFlow = runsOf(markup);
  }
  get textFlow(): Run[] {
    return this.runs;
  }
  set textFlow(runs: Run[]) {
    this.runs = runs;
    this.draw();
  }
  set style(style: TextStyleOptions) {
    this.look = { ...BASE, ...style };
    this.draw();
  }
  get textWidth(): number {
    return this.view.width;
  }
  get textHeight(): number {
    return this.view.height;
  }
  override get contentWidth(): number {
    return this.view.width;
  }
  protected override resized(): void {
    this.draw();
  }
  private draw(): void {
    const { text, tagStyles } = tagged(this.runs);
    const wrap = Number.isNaN(this.ownWidth) ? {} : { wordWrap: true, wordWrapWidth: this.width };
    this.view.style = styleOf({ ...this.look, ...wrap, ...(Object.keys(tagStyles).length && { tagStyles }) });
    this.view.text = text;
  }
  get metrics(): CanvasTextMetrics {
    return CanvasTextMetrics.measureText(this.view.text, this.view.style);
  }
}
