// One picture that holds many, cut at run time: frames by name, each with an origin of its own.
import { Rectangle, Texture, type TextureSource } from 'pixi.js';

/** Where a frame lies in the sheet; `offX` and `offY` are its place within the whole picture of `fullW` × `fullH`. */
export type Frame = { x: number; y: number; w: number; h: number; offX?: number; offY?: number; fullW?: number; fullH?: number };

export class Sheet {
  readonly source: TextureSource;
  private readonly textures = new Map<string, Texture>();

  constructor(source: TextureSource, frames: Record<string, Frame> = {}) {
    this.source = source;
    // As an option the renderer ignores this; without it a sheet unseen for a minute comes back empty.
    source.autoGarbageCollect = false;
    for (const [name, frame] of Object.entries(frames)) this.add(name, frame);
  }
  /** What it takes in the graphics memory. */
  get bytes(): number {
    return this.source.pixelWidth * this.source.pixelHeight * 4;
  }
  get names(): string[] {
    return [...this.textures.keys()];
  }
  add(name: string, { x, y, w, h, offX = 0, offY = 0, fullW = w, fullH = h }: Frame): Texture {
    const texture = new Texture({
      source: this.source,
      frame: new Rectangle(x, y, w, h),
      orig: new Rectangle(0, 0, fullW, fullH),
      trim: new Rectangle(offX, offY, w, h),
    });
    this.textures.set(name, texture);
    return texture;
  }
  get(name: string): Texture {
    return this.textures.get(name) ?? Texture.EMPTY;
  }
  /** Nothing may show its frames any more. */
  free(): void {
    for (const texture of this.textures.values()) texture.destroy();
    this.textures.clear();
    this.source.destroy();
  }
}
