// The shapes that the world's classes share: kinds, ids, cells, the contracts of states, behaviours and effects, and scene records.
import type { Container } from 'pixi.js';
import type { Long } from '../net/Long.ts';
import type { Entity } from './Entity.ts';

export const EntityType = { DROP: 3, MONSTER: 4, NPC: 5, PLAYER: 6, PET: 7, HERO: 8, MINION: 9 } as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];

/** Of `gameObject.group`: the own player, and whoever belongs to it. */
export const OWN_SIDE = 1;

/** Every dictionary is keyed by its decimal text. */
export type EntityId = Long;
export type EntityDic<E extends Entity = Entity> = { [uid: string]: E };
/** [column, row] */
export type Cell = [column: number, row: number];
/** One of the two clocks: milliseconds since the start. */
export type GameClock = { readonly totalGameTime: number };
/** A frame, with its length in milliseconds. */
export type FrameClock = GameClock & { readonly ms: number };

/** A state of the entities' state machine. One shared object a state: all that belongs to one entity lives on the entity. */
export interface EntityState {
  getState(): number;
  enter(entity: Entity, argument?: number): void;
  /** True when the state took the request. */
  stateChange(entity: Entity, requested: EntityState): boolean;
  execute(entity: Entity, time: FrameClock): void;
  executeLogic(entity: Entity, time: GameClock): void;
  exit(entity: Entity): void;
}

/** What decides for an entity; one object a kind, shared by all entities that it drives. */
export interface EntityAI {
  guajipoint: Cell | null;
  attacking: boolean;
  start(): void;
  stop(): void;
  /** One decision: 1 when it acted. */
  check(entity: Entity): 0 | 1;
  checkNormal(entity: Entity): void;
  hpChanged(entity: Entity): void;
  moveComplete(entity: Entity, result: boolean): void;
  preMovePoint(x: number, y: number, forDrop?: boolean): void;
  doMovePoint(entity: Entity): void;
  /** Goes there, and gathers or searches it; once more breaks off. */
  workAt(target: Entity): void;
  attack(uid: string, adjacent: boolean, sameCell?: boolean, thrust?: boolean): void;
  /** `inLine`: steps into line with the target first. */
  WaiuseSkill(skillId: number, x?: number, y?: number, inLine?: boolean): void;
  shiftAttack(x: number, y: number, target?: Entity): void;
  checkPick(drop: Entity): boolean;
  findAttEnemy(entity: Entity): Entity | undefined;
  tabSelectPlayer(): Entity | undefined;
  tabSelectHero(): Entity | undefined;
  tabSelectMonster(): Entity | undefined;
  closeNPCDialog(flag: boolean): void;
  /** Tells whether somebody to talk to is near. */
  checkPanel2(): void;
}

/** A running animated effect of the scene. */
export interface SceneEffect {
  readonly id: number;
  x: number;
  y: number;
  rotation: number;
  readonly animation: Container;
  gridX?: number;
  gridY?: number;
  setTarget(entity: Entity): void;
  start(): void;
  die(): void;
}
