// One loaded animation of a model: the pictures of an action in all its directions.
import { resources } from '../../engine/resources.ts';
import type { Sheet } from '../../engine/sheet.ts';

export class AnimationPlayerData {
  readonly sourceid: string;
  readonly model: number;
  readonly action: number;
  readonly sheet: Sheet;
  private readonly url: string;

  constructor(sourceid: string, model: number, action: number, sheet: Sheet, url: string) {
    this.sourceid = sourceid;
    this.model = model;
    this.action = action;
    this.sheet = sheet;
    this.url = url;
  }
  get cacheSize(): number {
    return this.sheet.bytes;
  }
  dispose(): void {
    resources.release(this.url);
  }
}
