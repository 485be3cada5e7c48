// One loaded animation of a model: the pictures of an action in all its directions.
import { resources } from '../../engine/resources.ts';
import type { Sheet } from '../../engine/sheet.ts';

export class AnimationPlayerData {
  readonly sourceid: string;
  readonly model: number;
  readonly action: number;
  readonly sheet: Sheet;
  /** There is nothing to see: some things belong to others' pictures. */
  readonly blank: boolean;
  /** How far it reaches above its feet. */
  readonly tall: number;
  private readonly url: string;

  constructor(sourceid: string, model: number, action: number, sheet: Sheet, url: string) {
    this.sourceid = sourceid;
    this.model = model;
    this.action = action;
    this.sheet = sheet;
    this.url = url;
    const { frames, oy } = sheet.about;
    this.blank = frames.every(({ w }) => w <= 1);
    this.tall = oy - Math.min(...frames.map(({ top, h }) => (h > 1 ? top : oy)));
  }
  get cacheSize(): number {
    return this.sheet.bytes;
  }
  dispose(): void {
    resources.release(this.url);
  }
}
