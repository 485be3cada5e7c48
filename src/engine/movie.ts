// A named frame animation: plays a number of times or for ever, and tells when it is through.
import { Sprite, Texture } from 'pixi.js';
import { clock } from '../globals.ts';
import { Box } from './box.ts';
import { resources } from './resources.ts';
import type { Sheet } from './sheet.ts';
import { Signal } from './signal.ts';

/** So long somebody who waits for the end waits for pictures that don't come. */
const PATIENCE = 3000;

export class NameMovieClip extends Box {
  /** Its pictures have come. */
  readonly ready = new Signal();
  /** The last round is over, or its pictures are still missing after a while. */
  readonly complete = new Signal();
  private readonly view = new Sprite(Texture.EMPTY);
  private wanted = '';
  private sheet: Sheet | null = null;
  private give = () => {};
  /** Milliseconds a frame; 0 keeps the animation's own. */
  private pace = 0;
  private rounds = 0;
  private at = 0;
  private waited = 0;

  constructor() {
    super();
    this.addChild(this.view);
    this.owns(() => this.free());
  }
  /** The animation's name. None releases its pictures. */
  get source(): string {
    return this.wanted;
  }
  set source(name: string) {
    if (name === this.wanted) return;
    this.wanted = name;
    this.data = null;
    const arrived = (sheet: Sheet) => {
      this.data = sheet;
    };
    if (name) this.give = resources.take(name, arrived, 'sheet');
  }
  get data(): Sheet | null {
    return this.sheet;
  }
  set data(sheet: Sheet | null) {
    this.sheet = sheet;
    this.show();
    if (sheet) this.ready.emit();
    else this.give();
  }
  private free(): void {
    this.stop();
    this.source = '';
    this.data = null;
  }
  override removeSelf(): void {
    this.free();
    super.removeSelf();
  }
  get playing(): boolean {
    return clock.frame.has(this.tick);
  }
  /** -1 plays for ever. Asked for before the pictures are there, it begins when they come. */
  play(times = -1): void {
    this.gotoAndPlay(0, times);
  }
  gotoAndPlay(frame: number, times = -1): void {
    this.at = frame;
    this.waited = 0;
    this.rounds = times < 0 ? Number.POSITIVE_INFINITY : times;
    this.show();
    clock.frame.add(this.tick);
  }
  stop(): void {
    clock.frame.delete(this.tick);
  }
  /** Frames a second. */
  setFrame(rate: number): void {
    this.pace = 1000 / rate;
  }
  private readonly tick = (ms: number): void => {
    if (this.sheet) this.turn(ms, this.sheet);
    else {
      this.waited += ms;
      if (this.waited >= PATIENCE && Number.isFinite(this.rounds)) this.stop();
    }
    if (!this.playing) this.complete.emit();
  };
  private turn(ms: number, { about: { count, time } }: Sheet): void {
    this.at += ms / (this.pace || time);
    if (this.at >= count) {
      this.rounds -= Math.floor(this.at / count);
      if (this.rounds <= 0) {
        this.at = count - 1;
        this.stop();
      } else this.at %= count;
    }
    this.show();
  }
  private show(): void {
    this.view.texture = this.sheet?.frames[Math.floor(this.at)] ?? Texture.EMPTY;
  }
}
