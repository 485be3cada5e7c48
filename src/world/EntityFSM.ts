// The states that entities are in. Each is one shared object, reached through its class.
import type { Entity } from './Entity.ts';
import type { EntityState, GameClock } from './types.ts';

export abstract class EntityFSM implements EntityState {
  abstract getState(): number;
  enter(_entity: Entity, _argument?: number): void {}
  stateChange(_entity: Entity, _requested: EntityState): boolean {
    return false;
  }
  execute(_entity: Entity, _time: GameClock): void {}
  executeLogic(_entity: Entity, _time: GameClock): void {}
  exit(_entity: Entity): void {}
}

/** Ready for whatever its behaviour starts next. */
export class EntityFreeFsm extends EntityFSM {
  static readonly Instance = new EntityFreeFsm();
  getState(): number {
    return 0;
  }
}
export class EntityMoveFsm extends EntityFSM {
  static readonly Instance = new EntityMoveFsm();
  getState(): number {
    return 1;
  }
}
export class EntityDeadFsm extends EntityFSM {
  static readonly Instance = new EntityDeadFsm();
  getState(): number {
    return 2;
  }
}
export class EntityForceMoveFsm extends EntityFSM {
  static readonly Instance = new EntityForceMoveFsm();
  getState(): number {
    return 3;
  }
}
export class EntityYeManFsm extends EntityFSM {
  static readonly Instance = new EntityYeManFsm();
  getState(): number {
    return 4;
  }
}
export class EntityIdleFsm extends EntityFSM {
  static readonly Instance = new EntityIdleFsm();
  getState(): number {
    return 6;
  }
}
export class EntityPickupFsm extends EntityFSM {
  static readonly Instance = new EntityPickupFsm();
  getState(): number {
    return 7;
  }
}
