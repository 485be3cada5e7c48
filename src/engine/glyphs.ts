// Numbers and short texts in picture letters: each letter is a picture of its own, named by the font and the letter.
import { Sprite, type Texture } from 'pixi.js';
import { Box } from './box.ts';
import { resources } from './resources.ts';

export class GlyphText extends Box {
  /** Space between letters. */
  gap = 0;
  /** Widths of letters that differ from their pictures'; a space needs one. */
  widths: Readonly<Record<string, number>> = { ' ': 8 };
  private prefix = '';
  private value = '';
  private give: (() => void)[] = [];

  constructor() {
    super();
    this.owns(() => this.clear());
  }
  /** What stands before the letter in its picture's name. */
  get font(): string {
    return this.prefix;
  }
  set font(font: string) {
    if (font === this.prefix) return;
    this.prefix = font;
    this.draw();
  }
  get text(): string {
    return this.value;
  }
  set text(text: string) {
    if (String(text) === this.value) return;
    this.value = String(text);
    this.draw();
  }
  private draw(): void {
    this.clear();
    for (const letter of this.value) {
      const sprite = this.addChild(new Sprite());
      if (letter === ' ') continue;
      const arrived = (texture: Texture) => {
        sprite.texture = texture;
        this.place();
      };
      this.give.push(resources.take(this.prefix + letter, arrived));
    }
    this.place();
  }
  /** Where the last letter ends. */
  get textWidth(): number {
    return this.place();
  }
  override get contentWidth(): number {
    return this.textWidth;
  }
  private clear(): void {
    for (const sprite of this.removeChildren()) sprite.destroy();
    for (const give of this.give.splice(0)) give();
  }
  private place(): number {
    let x = 0;
    [...this.value].forEach((letter, i) => {
      const sprite = this.children[i] as Sprite | undefined;
      if (!sprite) return;
      sprite.x = x;
      x += (this.widths[letter] ?? sprite.texture.width) + this.gap;
    });
    return Math.max(0, x - this.gap);
  }
}
