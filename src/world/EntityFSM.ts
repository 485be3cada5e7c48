// The states that entities are in. Each is one shared object, reached through its class.
import { clock, emIns, gd, net } from '../globals.ts';
import type { Entity } from './Entity.ts';
import type { EntityState, FrameClock, GameClock } from './types.ts';

export abstract class EntityFSM implements EntityState {
  abstract getState(): number;
  enter(_entity: Entity, _argument?: number): void {}
  stateChange(_entity: Entity, _requested: EntityState): boolean {
    return false;
  }
  execute(_entity: Entity, _time: FrameClock): void {}
  executeLogic(_entity: Entity, _time: GameClock): void {}
  exit(_entity: Entity): void {}
}

/** Ready for whatever its behaviour starts next. */
export class EntityFreeFsm extends EntityFSM {
  static readonly Instance = new EntityFreeFsm();
  getState(): number {
    return 0;
  }
  override enter(entity: Entity): void {
    entity.clearSteps();
  }
  override executeLogic(entity: Entity): void {
    entity._entityAI?.check(entity);
  }
}
/** On its way: takes one step after the other, and is free again after the last. */
export class EntityMoveFsm extends EntityFSM {
  static readonly Instance: EntityMoveFsm = new EntityMoveFsm();
  getState(): number {
    return 1;
  }
  override execute(entity: Entity, { ms }: FrameClock): void {
    entity.walk(ms);
  }
  /** Asked by the steps' end, or by whoever has put the entity elsewhere. */
  override stateChange(entity: Entity, _requested: EntityState): boolean {
    entity.changeFSMState(EntityFreeFsm.Instance);
    entity.onMoveComplete(entity, true);
    return true;
  }
}
/** Pushed to a cell: whatever way it was on is forgotten. */
export class EntityForceMoveFsm extends EntityMoveFsm {
  static override readonly Instance = new EntityForceMoveFsm();
  override getState(): number {
    return 3;
  }
  override enter(entity: Entity): void {
    entity.clearSteps(1);
  }
}
/** Charges at somebody. */
export class EntityYeManFsm extends EntityForceMoveFsm {
  static override readonly Instance = new EntityYeManFsm();
  override getState(): number {
    return 4;
  }
  override exit(entity: Entity): void {
    entity.yeman = false;
  }
}
export class EntityDeadFsm extends EntityFSM {
  static readonly Instance = new EntityDeadFsm();
  getState(): number {
    return 2;
  }
  override enter(entity: Entity): void {
    entity.clearSteps();
    entity.isMove = false;
    entity.pathArr = null;
    entity.die();
  }
}
/** Waits for so many milliseconds, but not longer than until it has a living target. */
export class EntityIdleFsm extends EntityFSM {
  static readonly Instance = new EntityIdleFsm();
  getState(): number {
    return 6;
  }
  override enter(entity: Entity, delay = 0): void {
    entity.onIdleEnter();
    entity.strategyTick = clock.now + delay;
  }
  override executeLogic(entity: Entity, { totalGameTime }: GameClock): void {
    const ai = entity._entityAI;
    if (!ai) return;
    if (entity.pathArr?.length) entity.pathArr = null;
    const target = emIns.getEntity(entity._entityTargetId ?? '');
    const record = target?.fighterObject;
    if (record && !(record.isDead || record.truehp === 0)) {
      entity.changeFSMState(EntityFreeFsm.Instance);
      return;
    }
    ai.checkNormal(entity);
    if (entity.strategyTick <= totalGameTime && entity.curFsm === this) entity.changeFSMState(EntityFreeFsm.Instance);
  }
}
/** Busy for so many milliseconds, then free. */
abstract class EntityBusyFsm extends EntityFSM {
  override enter(entity: Entity, ms = 0): void {
    entity.strategyTick = clock.now + ms;
  }
  override executeLogic(entity: Entity, { totalGameTime }: GameClock): void {
    if (entity.strategyTick <= totalGameTime) entity.changeFSMState(EntityFreeFsm.Instance);
  }
}
export class EntityPickupFsm extends EntityBusyFsm {
  static readonly Instance = new EntityPickupFsm();
  getState(): number {
    return 7;
  }
  override enter(entity: Entity, ms = 0): void {
    super.enter(entity, ms);
    const { gridX, gridY } = entity.gameObject;
    for (const { gameObject: drop } of Object.values(emIns.getAllDrop()))
      if (drop.gridX === gridX && drop.gridY === gridY) net.MapModel.ins().pickUp(drop.id);
  }
}
/** Works at something until that is done, or until it does anything else. */
abstract class EntityWorkFsm extends EntityFSM {
  override enter(entity: Entity): void {
    entity.clearSteps();
  }
  override exit(): void {
    gd.arpgInst.stopMinig();
  }
}
export class EntityCollectFsm extends EntityWorkFsm {
  static readonly Instance = new EntityCollectFsm();
  getState(): number {
    return 8;
  }
}
export class EntityDigFsm extends EntityWorkFsm {
  static readonly Instance = new EntityDigFsm();
  getState(): number {
    return 11;
  }
}
export class EntityDigCorpseFsm extends EntityWorkFsm {
  static readonly Instance = new EntityDigCorpseFsm();
  getState(): number {
    return 12;
  }
}
