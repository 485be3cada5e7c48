// A thing in the scene: its record, its place, its picture, its state and the way it walks.
import type { Container } from 'pixi.js';
import type { EntityInfo } from './EntityInfo.ts';
import type { FighterObject, GameObject } from './GameObject.ts';
import type { Cell, EntityAI, EntityId, EntityState, EntityType, GameClock, IAnimationPlayer, SceneEffect } from './types.ts';

export class Entity {
  readonly id: EntityId;
  readonly uid: string;
  readonly entityType: EntityType;
  /** Map pixels; a cell's middle lies at (column × 48 + 24, row × 32 + 16). */
  x = 0;
  y = 0;
  declare gameObject: GameObject;
  display: Container | null = null;
  animal: IAnimationPlayer | null = null;
  curFsm: EntityState | null = null;
  pathArr: Cell[] | null = null;
  inView = false;
  isMove = false;
  isBusy = false;
  /** Paralysed. */
  mabi = false;
  /** Held in place. */
  dingshen = false;
  conntRun = false;
  _entityAI: EntityAI | null = null;
  /** Absent once it is dead. */
  _entityInfo: EntityInfo | null = null;
  _entityTargetId: string | null = null;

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
  /** Places it on a cell. */
  setPosition(x: number, y: number): void {
    this.gameObject.gridX = x;
    this.gameObject.gridY = y;
  }
  prepareToMove(_x: number, _y: number, _speed: number, _flag = false, _mode = 1): void {}
  changeFSMState(state: EntityState, argument?: number): void {
    this.curFsm?.exit(this);
    this.curFsm = state;
    state.enter(this, argument);
  }
  onIdleEnter(): void {}
  /** Of the name over its head. */
  setNameColor(_color: number): void {}
  addEffect(_effect: SceneEffect): void {}
  removeEffect(_effect: SceneEffect): void {}
  initDisplay(): void {}
  removeFromView(): void {}
  checkHide(): void {}
  update(time: GameClock): void {
    this.curFsm?.execute(this, time);
  }
  updateLogic(time: GameClock): void {
    this.curFsm?.executeLogic(this, time);
  }
  dispose(): void {
    this.removeFromView();
  }
}
