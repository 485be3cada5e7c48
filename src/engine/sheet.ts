// One picture that holds many, cut at run time: the frames of whatever moves.
import { Rectangle, Texture } from 'pixi.js';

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
  readonly about: Frames;
  readonly frames: readonly Texture[];
  /** What it takes in the graphics memory. */
  readonly bytes: number;
  private readonly picture: Texture;

  /** The picture may be a part of a larger one. */
  constructor(picture: Texture, about: Frames) {
    this.picture = picture;
    this.about = about;
    this.bytes = sizeOf(picture);
    const { source, frame: place } = picture;
    // As an option the renderer ignores this; without it a sheet unseen for a minute comes back empty.
    source.autoGarbageCollect = false;
    const orig = new Rectangle(0, 0, about.width, about.height);
    this.frames = about.frames.map(({ x, y, w, h, left, top }) => {
      const frame = new Rectangle(place.x + x, place.y + y, w, h);
      return new Texture({ source, frame, orig, trim: new Rectangle(left, top, w, h) });
    });
  }
  /** Nothing may show its frames any more. */
  free(): void {
    for (const frame of this.frames) frame.destroy();
    this.picture.destroy(true);
  }
}

/** Bytes in the graphics memory. */
export const sizeOf = ({ frame, source }: Texture): number => Math.round(frame.width * frame.height * source.resolution ** 2) * 4;
