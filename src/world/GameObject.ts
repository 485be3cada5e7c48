// What the server told about an entity. The entity and its behaviour read it, scene and fight messages overwrite it.
import { assign } from '../engine/assign.ts';
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import type { ItemRow } from '../tables/items.ts';
import type { JunxianRow } from '../tables/looks.ts';
import type { MonsterRow } from '../tables/monsters.ts';
import type { NpcRow } from '../tables/tasks.ts';
import type { ILimitedPoolItem } from '../utils/LimitedPool.ts';
import type { Membership } from '../utils/rules/membership.ts';
import type { ARpgBuffVO } from './ARpgBuffManager.ts';
import type { EntityId, EntityType } from './types.ts';

/** The swords of the seven-star array. */
export type Swords = Payload<typeof MapModule, 67009>['sevenStarBeans'];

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

/** Models, items, titles and clothes of the wardrobe are 0 where there is none. */
export class FighterObject extends GameObject implements ILimitedPoolItem {
  truehp = 0;
  /** What the bar shows: it may trail. */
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
  /** The camp in battles of camps. */
  league = 0;
  level = 0;
  /** 1 male, 2 female. */
  sex = 0;
  /** 1 warrior, 2 mage, 3 monk. */
  career = 0;
  /** 1 assists somebody, 2 is being assisted. */
  assistState = 0;
  assistTargetId?: EntityId | undefined;
  punishmentNum = 0;
  /** Can be hit without punishment. */
  criminal = false;

  weaponItemId = 0;
  clothItemId = 0;
  hatItemid = 0;
  fuweaponItemId = 0;
  legendWeaponId = 0;
  legendClothId = 0;
  /** The cloth of the mount slot. */
  zqClothId = 0;
  /** On a mount, be it a worn piece or the wardrobe's. */
  rides = false;
  weaponModel = 0;
  weaponEffectModel = 0;
  clothModel = 0;
  hatModel = 0;
  fuweaponModel = 0;
  wingModel = 0;
  fashionClothId = 0;
  fashionWeaponId = 0;
  fashionFootId = 0;
  fashionWingId = 0;
  fashionHuiJiId = 0;
  fashionZuoQiId = 0;
  wingCfgId = 0;
  titleId = 0;
  titleId1 = 0;
  titleId2 = 0;
  lightRingId = 0;
  zhenfaId = 0;
  jianzhenInfo?: Swords | undefined;
  junXCfg?: JunxianRow | undefined;
  yihuoRank = 0;

  /** By the id of each buff; absent until the first. */
  arpgBuffList?: { [bid: string]: ARpgBuffVO } | undefined;
  killer?: EntityId | undefined;
  bianshenModel = 0;
  /** The cell where it came into view. */
  bornX = 0;
  bornY = 0;
  unionName = '';
  unionId?: EntityId | undefined;
  asuramId?: EntityId | undefined;
  canSearchCorpse = false;
  /** The owner of a hero or minion. */
  masterId?: EntityId | undefined;
  invisible = false;

  /** As new: nobody gets anything of whoever had the record before. */
  clear(): void {
    assign(this, new (this.constructor as new () => this)());
  }
  returnToPool(): void {
    this.clear();
  }
  disposePermanent(): void {}
}
/** A player or a hero. */
export class PlayerObject extends FighterObject {
  userId?: EntityId | undefined;
  camp = 0;
  /** The camp whose sign a general bears in the war of nations. */
  general = 0;
  /** Memberships of the platform. */
  blueBean?: Membership | undefined;
  yellowBean?: Membership | undefined;
  /** Level of the game hall's membership. */
  ferro = 0;
}
export class HeroObject extends PlayerObject {}

/** Monsters, pets and summoned minions. */
export class MonsterObject extends FighterObject {
  config?: MonsterRow | undefined;
  /** Then it is well again, in server seconds; 0 for never. */
  nextRecoverHpTime = 0;
  /** Drawn as a player's character. */
  playerModel = false;
}
export class NpcObject extends GameObject {
  config?: NpcRow | undefined;
  model = 0;
  dir = 0;
  npcid = 0;
  mapnpcid = 0;
  npcName = '';
}
export class DropObject extends GameObject {
  declare ownerId: EntityId;
  /** Server seconds. */
  dropTime = 0;
  /** Milliseconds in which only the owner may pick it up. */
  protectedTime = 0;
  pickcount = 1;
  declare dropdata: ItemRow;
  /** The star arm. */
  extraType?: readonly number[];
  extraValue?: readonly number[];
  /** The cell it flies in from. */
  fromX?: number | undefined;
  fromY?: number | undefined;
  /** What somebody gave up is protected from nobody; it is fetched by hand only, or it would be back at once. */
  get isThrownAway(): boolean {
    return !this.ownerId.isZero() && !this.protectedTime;
  }
}
