// One picture that holds many, cut at run time: the frames of whatever moves.
import { Rectangle, Texture, type TextureSource } from 'pixi.js';

/**
 * Where the frames lie. Each is trimmed: `left` and `top` say where it stands in the whole picture of `width` by `height`, whose point
 * `ox`, `oy` is its origin. With several directions, frame n of direction d is `frames[d * count + n]`.
 */
export type Frames = {
  /** The name of their picture, when it is not the sheet's own. */
  image?: string;
  width: number;
  height: number;
  ox: number;
  oy: number;
  /** Frames of one direction. */
  count: number;
  /** Milliseconds a frame. */
  time: number;
  frames: { x: number; y: number; w: number; h: number; left: number; top: number }[];
};

export class Sheet {
  readonly source: TextureSource;
  readonly about: Frames;
  readonly frames: readonly Texture[];

  constructor(source: TextureSource, about: Frames) {
    this.source = source;
    this.about = about;
    // As an option the renderer ignores this; without it a sheet unseen for a minute comes back empty.
    source.autoGarbageCollect = false;
    const orig = new Rectangle(0, 0, about.width, about.height);
    this.frames = about.frames.map(
      ({ x, y, w, h, left, top }) => new Texture({ source, frame: new Rectangle(x, y, w, h), orig, trim: new Rectangle(left, top, w, h) }),
    );
  }
  /** What it takes in the graphics memory. */
  get bytes(): number {
    return this.source.pixelWidth * this.source.pixelHeight * 4;
  }
  /** Nothing may show its frames any more. */
  free(): void {
    for (const frame of this.frames) frame.destroy();
    this.source.destroy();
  }
}
