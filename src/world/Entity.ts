// A thing in the scene: its record, its place, its picture, its state and the way it walks.
import type { Container } from 'pixi.js';
import { bright } from '../engine/filters.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import type { EntityInfo } from './EntityInfo.ts';
import type { FighterObject, GameObject } from './GameObject.ts';
import { Layer } from './layers.ts';
import { Shadow } from './Shadow.ts';
import type { Cell, EntityAI, EntityId, EntityState, EntityType, FrameClock, GameClock, SceneEffect } from './types.ts';

/** A step on the way; `speed` is in pixels a sixtieth of a second. */
type Step = { cell: Cell; x: number; y: number; speed: number };
const SIXTIETH = 1000 / 60;
/** Others come a moment late so that steps that arrive unevenly still make an even walk; whoever falls behind hurries, up to this. */
const BEHIND = 300;
const HURRY = 1.6;
/** How fast the picture catches up with a figure that was put elsewhere; from further away it jumps. */
const CATCH_UP = 60;
const JUMP = 3 * 48;

export class Entity {
  readonly id: EntityId;
  readonly uid: string;
  readonly entityType: EntityType;
  /** Map pixels; a cell's middle lies at (column × 48 + 24, row × 32 + 16). */
  x = 0;
  y = 0;
  /** 0 to 7, where it faces. */
  dir = 0;
  declare gameObject: GameObject;
  /** Absent while it is out of view. */
  display: Container | null = null;
  /** The layer of its picture. */
  layerId: number = Layer.figures;
  curFsm: EntityState | null = null;
  pathArr: Cell[] | null = null;
  inView = false;
  isMove = false;
  isBusy = false;
  /** Paralysed. */
  mabi = false;
  /** Held in place. */
  dingshen = false;
  /** Charging at somebody. */
  yeman = false;
  /** When waiting ends, by the clock. */
  strategyTick = 0;
  _entityAI: EntityAI | null = null;
  /** Absent once it is dead. */
  _entityInfo: EntityInfo | null = null;
  _entityTargetId: string | null = null;
  protected _hideDisplay = false;
  /** Nobody sees it, nor what goes with it. */
  hidden = false;
  protected shadowSize = 1;
  private shade: Shadow | null = null;
  /** Effects that go where it goes, and end with it. */
  readonly effects = new Set<SceneEffect>();
  private readonly steps: Step[] = [];
  /** Where it was when it was last drawn, and how far its picture still lies behind. */
  private seenX = Number.NaN;
  private seenY = Number.NaN;
  private behindX = 0;
  private behindY = 0;

  constructor(id: EntityId, type: EntityType) {
    this.id = id;
    this.uid = id.toString();
    this.entityType = type;
  }
  get fighterObject(): FighterObject {
    return this.gameObject as FighterObject;
  }

  createComponents(record: GameObject): void {
    this.gameObject = record;
  }
  /** The cell that counts as its own, at once; the picture walks there. */
  setPosition(x: number, y: number): void {
    this.gameObject.gridX = x;
    this.gameObject.gridY = y;
  }

  // Walking

  /** The next step. Whoever is still on the way takes it afterwards. */
  prepareToMove(x: number, y: number, speed: number): void {
    const { MAP_GRID_WIDTH: width, MAP_GRID_HEIGHT: height } = GameDefine;
    this.steps.push({ cell: [x, y], x: (x + 0.5) * width, y: (y + 0.5) * height, speed });
  }
  /** The cell where it will have arrived after all its steps. */
  get lastCell(): Cell {
    return this.steps.at(-1)?.cell ?? [this.gameObject.gridX, this.gameObject.gridY];
  }
  /** Forgets all steps, or all but the last. */
  clearSteps(keep = 0): void {
    this.steps.splice(0, this.steps.length - keep);
  }
  get walking(): boolean {
    return this.steps.length > 0;
  }
  /** Goes on for so long; ends exactly on the middle of a cell, and what is left of the time belongs to the next step. */
  walk(ms: number): void {
    if (this.walking) this.onMoveStep(this);
    for (let left = ms; left > 0; ) {
      const [step] = this.steps;
      if (!step) return;
      const speed = (step.speed * this.hurry()) / SIXTIETH;
      const [dx, dy] = [step.x - this.x, step.y - this.y];
      const way = Math.hypot(dx, dy);
      if (way > speed * left) {
        this.x += (dx / way) * speed * left;
        this.y += (dy / way) * speed * left;
        this.face(dx, dy);
        break;
      }
      left -= way / speed;
      this.x = step.x;
      this.y = step.y;
      this.steps.shift();
      this.settle();
      if (!this.steps.length) this.curFsm?.stateChange(this, this.curFsm);
    }
    this.settle();
  }
  private hurry(): number {
    if (this.steps.length < 2) return 1;
    let [x, y, ms] = [this.x, this.y, 0];
    for (const step of this.steps) {
      ms += (Math.hypot(step.x - x, step.y - y) / step.speed) * SIXTIETH;
      [x, y] = [step.x, step.y];
    }
    return Math.min(Math.max(ms / BEHIND, 1), HURRY);
  }
  protected face(_dx: number, _dy: number): void {}
  /** It came here on its own feet. */
  private settle(): void {
    this.seenX = this.x;
    this.seenY = this.y;
  }
  /** With each frame on the way. */
  onMoveStep(_entity: Entity): void {}
  onMoveComplete(_entity: Entity, _result: boolean): void {
    this.isMove = false;
  }

  // States

  changeFSMState(state: EntityState, argument?: number): void {
    const left = this.curFsm;
    // Whoever hears that the old one ends finds the new one, and starts none itself.
    this.curFsm = state;
    left?.exit(this);
    state.enter(this, argument);
  }
  onIdleEnter(): void {}
  /** It has become the target, or is it no more. */
  noCore(_deselected: boolean): void {}
  /** Becomes a corpse. */
  die(): void {}
  update(time: FrameClock): void {
    this.place(time.ms);
    this.curFsm?.execute(this, time);
    this.draw();
  }
  updateLogic(time: GameClock): void {
    this.curFsm?.executeLogic(this, time);
  }
  /** Whoever was put elsewhere is there at once; its picture follows, so that nobody sees a small correction. */
  private place(ms: number): void {
    if (this.x !== this.seenX || this.y !== this.seenY) {
      this.behindX += this.seenX - this.x;
      this.behindY += this.seenY - this.y;
      if (!(Math.hypot(this.behindX, this.behindY) < JUMP)) this.behindX = this.behindY = 0;
      this.settle();
    }
    if (!this.behindX && !this.behindY) return;
    const left = Math.exp(-ms / CATCH_UP);
    this.behindX = Math.abs(this.behindX) < 0.5 ? 0 : this.behindX * left;
    this.behindY = Math.abs(this.behindY) < 0.5 ? 0 : this.behindY * left;
  }
  protected draw(): void {
    const [x, y] = [this.x + this.behindX, this.y + this.behindY];
    this.display?.position.set(x, y);
    this.shade?.place(x, y);
    this._entityInfo?.place(x, y);
  }

  // What is seen

  initDisplay(): void {}
  removeFromView(): void {}
  /** In or out of view: the picture is made when somebody could see it, and goes when nobody can. */
  checkDisplayInview(inView: boolean): void {
    if (inView === this.inView) return;
    this.inView = inView;
    if (inView) this.initDisplay();
    else this.removeFromView();
    this.castShadow();
  }
  private castShadow(): void {
    const on = this.inView && !this._hideDisplay;
    if (on === !!this.shade) return;
    this.shade?.dispose();
    this.shade = on ? new Shadow(this.shadowSize) : null;
  }
  /** Applies the settings that hide. */
  checkHide(): void {}
  checkSystemSet(_setting: number): void {}
  /** Its figure. */
  hideDisplay(hidden: boolean): void {
    this._hideDisplay = hidden;
    if (this.display) this.display.visible = !hidden;
    this.castShadow();
  }
  /** With all that belongs to it. */
  showOrHide(hidden: boolean): void {
    this.hidden = hidden;
    this.hideDisplay(hidden);
    this.hideInfo(hidden);
  }
  /** Under the mouse. */
  shine(on: boolean): void {
    if (this.display) this.display.filters = on ? [bright()] : null;
  }
  /** What is over its head. */
  hideInfo(hidden: boolean): void {
    this._entityInfo?.hideInfo(hidden);
  }
  /** Whether its picture lies under a point of the map. */
  hits(_x: number, _y: number): boolean {
    return false;
  }
  /** Of the name over its head. */
  setNameColor(color: number): void {
    this._entityInfo?.setNameColor(color);
  }
  addEffect(effect: SceneEffect): void {
    this.effects.add(effect);
  }
  removeEffect(effect: SceneEffect): void {
    this.effects.delete(effect);
  }
  dispose(): void {
    this.checkDisplayInview(false);
    for (const effect of [...this.effects]) effect.die();
    this._entityInfo?.dispose();
    this._entityInfo = null;
    this.clearSteps();
  }
}
