// Numbers and short texts in picture letters: each letter is a picture of its own, named by the font and the letter.
import { Sprite, Texture } from 'pixi.js';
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
    this.owns(() => {
      while (this.children.length) this.removeLast();
    });
  }
  /** What stands before the letter in its picture's name. */
  get font(): string {
    return this.prefix;
  }
  set font(font: string) {
    if (font === this.prefix) return;
    this.prefix = font;
    this.draw('');
  }
  get text(): string {
    return this.value;
  }
  set text(text: string) {
    const before = this.value;
    this.value = String(text);
    if (before !== this.value) this.draw(before);
  }
  /** Letters that stay keep their pictures: a number that counts down changes one at a time. */
  private draw(before: string): void {
    const letters = [...this.value];
    const old = [...before];
    while (this.children.length > letters.length) this.removeLast();
    for (const [i, letter] of letters.entries()) if (letter !== old[i]) this.put(i, letter);
    this.place();
  }
  private put(i: number, letter: string): void {
    const sprite = (this.children[i] as Sprite | undefined) ?? this.addChild(new Sprite());
    this.give[i]?.();
    sprite.texture = Texture.EMPTY;
    const arrived = (texture: Texture) => {
      sprite.texture = texture;
      this.place();
    };
    this.give[i] = letter === ' ' ? () => {} : resources.take(this.prefix + letter, arrived);
  }
  private removeLast(): void {
    this.children.at(-1)?.destroy();
    this.give.pop()?.();
  }
  /** Where the last letter ends. */
  get textWidth(): number {
    return this.place();
  }
  override get contentWidth(): number {
    return this.textWidth;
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
