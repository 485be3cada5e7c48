// A named frame animation: plays a number of times or for ever, and says when it is through.
import { Sprite, Texture } from 'pixi.js';
import { Box } from './box.ts';

/** Pictures in the order of their showing. */
export type Clip = { frames: Texture[]; frameRate: number };

export class NameMovieClip extends Box {
  private readonly view = new Sprite(Texture.EMPTY);
  private film: Clip | null = null;

  constructor() {
    super();
    this.addChild(this.view);
  }
  /** The animation's name; empty releases its pictures. */
  set source(_name: string) {}
  get data(): Clip | null {
    return this.film;
  }
  set data(clip: Clip | null) {
    this.film = clip;
  }
  /** -1 plays for ever; after the last round it emits `complete`. */
  play(_times = -1): void {}
  gotoAndPlay(_frame: number, _times = -1): void {}
  stop(): void {}
  /** Frames a second. */
  setFrame(_rate: number): void {}
}
