// One part of a figure: shows the frames of a model's action, and keeps those it had until the next ones are there.
import type { Sprite } from 'pixi.js';
import { actionLoader, cacheManager } from '../../globals.ts';
import { ActionLoader, type ActionWaiter } from '../cache/ActionLoader.ts';
import type { AnimationPlayerData } from '../cache/AnimationPlayerData.ts';

export class ActionPart implements ActionWaiter {
  readonly model: number;
  /** Shown now. */
  data: AnimationPlayerData | undefined;
  /** What has come for the next action; absent while it is on the way, null when there is none. */
  private next: AnimationPlayerData | null | undefined;
  private action = -1;
  private readonly lazy: boolean;
  private readonly arrived: () => void;

  constructor(model: number, lazy: boolean, arrived: () => void) {
    this.model = model;
    this.lazy = lazy;
    this.arrived = arrived;
  }
  want(action: number): void {
    if (action === this.action) return;
    this.forget();
    this.action = action;
    actionLoader.load(this.model, action, this, this.lazy);
  }
  loadComplete(sourceId: string, data: AnimationPlayerData | undefined): void {
    if (sourceId !== ActionLoader.sourceId(this.model, this.action)) return;
    // There and back before anything else came: what is shown is counted already.
    if (data && data !== this.data) cacheManager.addReference(sourceId);
    this.next = data ?? null;
    this.arrived();
  }
  get failed(): boolean {
    return this.next === null;
  }
  get ready(): boolean {
    return this.next !== undefined || this.lazy;
  }
  /** From now on what was asked for last is shown. */
  turn(): void {
    const { next } = this;
    if (next === this.data) return;
    // Wings come when they come; until then they must not flap beside another action.
    this.release(this.data);
    this.data = next ?? undefined;
  }
  /** `data` stands in where this part has nothing to show. */
  show(view: Sprite, column: number, frame: number, mirrored: boolean, data = this.data): void {
    const sheet = data?.sheet;
    const texture = sheet?.frames[column * sheet.about.count + (frame % sheet.about.count)];
    if (!sheet || !texture) {
      view.visible = false;
      return;
    }
    if (view.texture !== texture) {
      view.texture = texture;
      const { ox, oy, width, height } = sheet.about;
      if (view.anchor.x !== ox / width || view.anchor.y !== oy / height) view.anchor.set(ox / width, oy / height);
    }
    const side = mirrored ? -1 : 1;
    if (view.scale.x !== side) view.scale.x = side;
    if (!view.visible) view.visible = true;
  }
  private forget(): void {
    if (this.action < 0) return;
    actionLoader.cancel(this.model, this.action, this);
    if (this.next && this.next !== this.data) this.release(this.next);
    this.next = undefined;
  }
  private release(data: AnimationPlayerData | undefined): void {
    if (data) cacheManager.removeReference(data.sourceid, data.model);
  }
  dispose(): void {
    this.forget();
    this.release(this.data);
    this.data = undefined;
  }
}
