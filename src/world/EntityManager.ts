// Every entity of the scene by id and by kind; it also drives them.
import type { Entity } from './Entity.ts';
import type { GameObject } from './GameObject.ts';
import type { EntityDic, EntityId, EntityType, GameClock } from './types.ts';

export class EntityManager {
  enabled = true;
  firstPlayer: Entity | null = null;
  firstHero: Entity | null = null;
  firstPet: Entity | null = null;
  controlPlayerID: EntityId | null = null;
  /** The entity under the pointer. */
  mouseRole: Entity | null = null;
  /** The id text of the selected entity. */
  lastSelect: string | null = null;
  /** Ground events: id text to the id of their effect. */
  readonly eventDic: { [uid: string]: number } = {};
  private readonly _entityDic: EntityDic = {};

  createEntity(_type: EntityType, _id: EntityId, _data: GameObject): Entity | undefined {
    return undefined;
  }
  getEntity(uid: string): Entity | undefined {
    return this._entityDic[uid];
  }
  getAllEntity(): EntityDic {
    return this._entityDic;
  }
  getAllPlayer(): EntityDic {
    return {};
  }
  getAllMonster(): EntityDic {
    return {};
  }
  getAllNpc(): EntityDic {
    return {};
  }
  getAllDrop(): EntityDic {
    return {};
  }
  getAllHero(): EntityDic {
    return {};
  }
  getAllMinion(): EntityDic {
    return {};
  }
  enterToMapLayer(_entity: Entity, _layerId: number): void {}
  selectEntity(_uid?: string): void {}
  destoryEntity(_uid: string): boolean {
    return false;
  }
  destoryAllEntity(): void {}
  update(_time: GameClock): void {}
  updateLogic(_time: GameClock): void {}
}
