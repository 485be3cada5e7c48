// A figure: a stack of parts that do the same thing in the same direction.
import { Container, Sprite, Texture } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { clock } from '../../globals.ts';
import { type ILimitedPoolItem, LimitedPool } from '../../utils/LimitedPool.ts';
import type { AnimationPlayerData } from '../cache/AnimationPlayerData.ts';
import type { GameClock } from '../types.ts';
import { ActionPart } from './ActionPart.ts';
import type { ActionSound } from './ActionSound.ts';
import { Action, isLasting, isPassing } from './actions.ts';
import { DefaultBody } from './DefaultBody.ts';
import { Part, type SkinOrder, SkinSorts } from './SkinSorts.ts';

/** Whoever sits on something holds weapon and wings differently: those pictures have numbers of their own. */
const SEATED = 100;
const isRider = (body: number): boolean => body >= 20_000 && body < 50_000;
const FLASH = 90;
/** So much is seen of whoever lets another shine through, and so fast that changes with each tick. */
const VEIL = { least: 0.45, step: 0.11 };

export class AnimationPlayer extends Container implements ILimitedPoolItem {
  static readonly LOOP = -1;
  static readonly pool = new LimitedPool<AnimationPlayer>(AnimationPlayer, 100);
  static create(): AnimationPlayer {
    const player = AnimationPlayer.pool.pop();
    player._disposed = false;
    return player;
  }

  /** How often an action that ends is done; LOOP goes on for ever. */
  playMaxCount = 1;
  /** In a window: it is moved on by its owner. */
  inUI = false;
  shadowDisabled = false;
  /** The default body that stands in until the own one is there: 1 a man's, 2 a woman's, 0 none. */
  sex = 0;
  inView = true;
  _currentActionType: number = Action.stand;
  _curDir = -1;
  _disposed = false;
  private readonly parts = new Map<number, ActionPart>();
  private readonly _actionSound = new Map<number, ActionSound>();
  private order: SkinOrder | null = SkinSorts.dir_type_sort;
  private attackOrder: SkinOrder | null = SkinSorts.attack_dir_type_sort;
  /** The parts in the order of their pictures, lowest first. */
  private sorted: ActionPart[] = [];
  private sortedBy: readonly number[] | null | undefined;
  private readonly views: Sprite[] = [];
  /** What is shown: the last action whose pictures are there. */
  private shownAction = -1;
  private elapsed = 0;
  /** When the next picture is: sooner there is nothing to do. */
  private due = 0;
  private frame = 0;
  /** How far its pictures reach above its feet, before they are scaled. */
  private reach = 0;
  private paused = false;
  private flashUntil = 0;
  private last = 0;
  private ownAlpha = 1;
  private veil = 1;

  constructor() {
    super({ eventMode: 'none' });
  }
  /** Without an order the parts lie as they came. */
  setSortMethod(sorted: boolean, normal: SkinOrder = SkinSorts.dir_type_sort, attack: SkinOrder = normal): void {
    this.order = sorted ? normal : null;
    this.attackOrder = sorted ? attack : null;
    this.sortedBy = undefined;
  }

  addType(part: number, model: number, _direction?: unknown, _lazy = true): void {
    if (!model || this.parts.get(part)?.model === model) return;
    this.removeType(part);
    const made = new ActionPart(model, part === Part.wing || part === Part.weaponEffect, () => this.change());
    this.parts.set(part, made);
    this.sortedBy = undefined;
    this.want();
  }
  removeType(part: number): void {
    this.parts.get(part)?.dispose();
    this.parts.delete(part);
    this.sortedBy = undefined;
    this.due = 0;
  }
  getDataSet(part: number): { readonly model: number } | undefined {
    return this.parts.get(part);
  }
  addActionSound(action: number, sound: ActionSound): void {
    this._actionSound.set(action, sound);
  }

  setAction(action: number, dir = -1, force = false, once = false): void {
    const facing = dir >= 0 ? dir : Math.max(this._curDir, 0);
    if (!force && action === this._currentActionType && facing === this._curDir) return;
    const again = force || action !== this._currentActionType;
    this._currentActionType = action;
    if (once) this.playMaxCount = 1;
    if (facing !== this._curDir) this.due = 0;
    this._curDir = facing;
    if (!again) return;
    this.elapsed = 0;
    this.due = 0;
    this._actionSound.get(action)?.start();
    this.want();
  }
  private want(): void {
    const seated = isRider(this.parts.get(Part.body)?.model ?? 0) ? SEATED : 0;
    for (const [part, it] of this.parts) {
      const held = part === Part.weapon || part === Part.wing || part === Part.weaponEffect;
      it.want(this._currentActionType + (held ? seated : 0));
    }
    this.change();
  }
  /** All parts change together, so that no sword is swung by someone who stands. */
  private change(): void {
    for (const part of this.parts.values()) if (!part.ready) return;
    for (const part of this.parts.values()) part.turn();
    if (this.shownAction !== this._currentActionType) this.elapsed = 0;
    this.shownAction = this._currentActionType;
    this.sortedBy = undefined;
    this.due = 0;
  }
  pause(on: boolean): void {
    this.paused = on;
  }
  /** Shows that it was hit. */
  flash(color: number): void {
    this.tint = color;
    this.flashUntil = clock.now + FLASH;
  }

  /** How much of it is seen by itself. */
  get opacity(): number {
    return this.ownAlpha;
  }
  set opacity(share: number) {
    this.ownAlpha = share;
    this.alpha = share * this.veil;
  }
  /** Whoever stands in front of somebody lets her shine through, softly. */
  letThrough(on: boolean): void {
    const veil = on ? Math.max(VEIL.least, this.veil - VEIL.step) : Math.min(1, this.veil + VEIL.step);
    if (veil === this.veil) return;
    this.veil = veil;
    this.alpha = this.ownAlpha * veil;
  }

  /** What gives the beat: the body, or whoever stands in for it. */
  private get lead(): AnimationPlayerData | undefined {
    return this.parts.get(Part.body)?.data ?? (this.sex ? DefaultBody.get(this.sex, this._currentActionType) : undefined);
  }
  render({ totalGameTime }: GameClock): void {
    this.advance(totalGameTime - this.last);
    this.last = totalGameTime;
  }
  advance(ms: number): void {
    if (this.flashUntil && clock.now >= this.flashUntil) {
      this.tint = 0xffffff;
      this.flashUntil = 0;
    }
    if (this.paused) return;
    this.elapsed += ms;
    if (this.elapsed < this.due) return;
    const { lead } = this;
    if (!lead) return;
    const { count, time } = lead.sheet.about;
    this.due = this.elapsed - (this.elapsed % time) + time;
    const action = this._currentActionType;
    let frame = Math.floor(this.elapsed / time);
    if (isLasting(action) || this.playMaxCount < 0) frame %= count;
    else if (frame >= count * this.playMaxCount) {
      frame = count - 1;
      if (isPassing(action)) {
        this.setAction(Action.stand);
        return;
      }
    } else frame %= count;
    this.frame = frame;
    this.reach = lead.tall;
    this.show(lead);
  }
  private show(lead: AnimationPlayerData): void {
    const dir = Math.max(this._curDir, 0);
    const mirrored = dir > 4;
    const column = mirrored ? 8 - dir : dir;
    this.sort(dir);
    const body = this.parts.get(Part.body);
    this.sorted.forEach((part, i) => {
      const data = part === body && !part.data ? lead : part.data;
      part.show(this.views[i] as Sprite, column, this.frame, mirrored, data);
    });
  }
  /** The pictures stay where they are and show other parts: to lay them anew would have the whole scene drawn up again. */
  private sort(dir: number): void {
    const table = this._currentActionType === Action.attack ? this.attackOrder : this.order;
    const order = table?.[dir] ?? null;
    if (order === this.sortedBy) return;
    this.sortedBy = order;
    this.sorted = (order ?? [...this.parts.keys()])
      .map((part) => this.parts.get(part))
      .filter((part) => part && !part.data?.blank) as ActionPart[];
    while (this.views.length < this.sorted.length) this.views.push(this.addChild(new Sprite()));
    for (const view of this.views.slice(this.sorted.length)) view.visible = false;
  }
  /** It shows its own pictures, and nobody else's. */
  get complete(): boolean {
    return this.shownAction === this._currentActionType && [...this.parts.values()].every(({ data, failed }) => data || failed);
  }
  /** How far the figure reaches above its feet. */
  get tall(): number {
    return this.reach * this.scale.y;
  }
  /** What a part shows now, for pictures that stay behind. */
  still(part: number): Sprite | undefined {
    const view = this.views[this.sorted.indexOf(this.parts.get(part) as ActionPart)];
    return view?.visible ? view : undefined;
  }

  /** Whether the body lies under a point beside the feet. */
  covers(x: number, y: number): boolean {
    const view = this.still(Part.body);
    if (!view) return false;
    const { minX, maxX, minY, maxY } = view.visualBounds;
    const across = x / this.scale.x / view.scale.x - (minX + maxX) / 2;
    const down = y / this.scale.y - (minY + maxY) / 2;
    return Math.hypot(across / (maxX - minX), down / (maxY - minY)) < 0.5;
  }

  override destroy(): void {
    this.dispose();
  }
  dispose(): void {
    if (this._disposed) return;
    this._disposed = true;
    clock.stopTweens(this);
    this.removeFromParent();
    AnimationPlayer.pool.push(this);
  }
  returnToPool(): void {
    for (const part of [...this.parts.keys()]) this.removeType(part);
    this._actionSound.clear();
    // The next one must not look like this one, whose pictures may soon be gone.
    for (const view of this.views) assign(view, { visible: false, texture: Texture.EMPTY });
    this.position.set(0);
    this.rotation = 0;
    this.scale.set(1);
    this.alpha = this.ownAlpha = this.veil = 1;
    this.tint = 0xffffff;
    this.filters = null;
    this.visible = true;
    this.shadowDisabled = false;
    this.setSortMethod(true);
    this._currentActionType = Action.stand;
    this._curDir = this.shownAction = -1;
    this.playMaxCount = 1;
    this.elapsed = this.due = this.reach = this.flashUntil = this.sex = 0;
    this.inUI = this.paused = false;
  }
  disposePermanent(): void {
    super.destroy();
  }
}
