// What the server told about an entity. The entity and its behaviour read it, scene and fight messages overwrite it.
import type { ItemRow } from '../tables/items.ts';
import type { MonsterRow } from '../tables/monsters.ts';
import type { EntityId, EntityType } from './types.ts';

export class GameObject {
  /** Map pixels. */
  x = 0;
  y = 0;
  /** The cell. */
  gridX = 0;
  gridY = 0;
  name = '';
  declare id: EntityId;
  /** The id as decimal text, the key of every dictionary. */
  uid = '';
  declare type: EntityType;
  /** 1 own side, 3 another player's hero, 2 a monster made for a test. */
  group = 0;
}

export class FighterObject extends GameObject {
  truehp = 0;
  delayhp = 0;
  maxHp = 0;
  trueMp = 0;
  delayMp = 0;
  maxMp = 0;
  trueInner = 0;
  delayInner = 0;
  maxInner = 0;
  trueHushen = 0;
  hudun = 0;
  hudunMax = 0;
  dir = 0;
  isDead = false;
  league = 0;
  sex = 0;
  career = 0;
  level = 0;
  bornX = 0;
  bornY = 0;
  declare masterId?: EntityId;
}
export class PlayerObject extends FighterObject {}
export class HeroObject extends FighterObject {}
export class MonsterObject extends FighterObject {
  declare config?: MonsterRow;
}
export class NpcObject extends GameObject {}
export class DropObject extends GameObject {
  declare ownerId: EntityId;
  /** Server seconds. */
  dropTime = 0;
  /** Milliseconds in which only the owner may pick it up. */
  protectedTime = 0;
  declare dropdata: ItemRow;
}
