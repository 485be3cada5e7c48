// A line of text over a head.
import { Sprite, Texture } from 'pixi.js';
import type { TextBoard, Written } from './TextBoard.ts';

export class InfoLine {
  readonly view = new Sprite({ texture: Texture.EMPTY, anchor: 0.5 });
  text = '';
  color: number;
  private readonly board: TextBoard;
  private readonly size: number | undefined;
  private written: Written | undefined;

  constructor(board: TextBoard, color: number, size?: number) {
    this.board = board;
    this.size = size;
    this.color = color;
  }
  /** Drawn as it stands: names come from others. */
  set(text: string, color = this.color): void {
    if (text === this.text && color === this.color) return;
    this.free();
    this.text = text;
    this.color = color;
    if (text) this.written = this.board.take(text, color, this.show, this.size);
    this.show();
  }
  private readonly show = (): void => {
    this.view.texture = this.written?.texture ?? Texture.EMPTY;
  };
  get width(): number {
    return this.written?.width ?? 0;
  }
  private free(): void {
    if (this.written) this.board.give(this.written, this.show);
    this.written = undefined;
  }
  dispose(): void {
    this.free();
    this.view.destroy();
  }
}
