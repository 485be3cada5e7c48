// The shown map: turns scene and fight messages into entities and their changes, and touches into actions of the own player.
import type { Payload } from '../net/module.ts';
import type { Buff } from '../net/modules/buff.ts';
import type { Fight } from '../net/modules/fight.ts';
import type { MapModule } from '../net/modules/map.ts';
import type { Entity } from './Entity.ts';
import type { DropObject, MonsterObject, NpcObject, PlayerObject } from './GameObject.ts';
import { InstanceBase } from './InstanceBase.ts';
import type { EntityId } from './types.ts';

type Who = { lid: EntityId };
type Place = Who & { x: number; y: number };
/** 1 the player, any other value the hero. */
type Role = Who & { objType: number };

export class ARPGInstanceBase extends InstanceBase {
  /** The auto mode that the map starts with. */
  autoType = 3;
  autoHide = true;
  /** A touch is down on the scene. */
  leftDown = false;
  /** Walking on while a touch is held; 0 none. */
  moveTimeId = 0;

  // Who comes and goes
  updateView(_view: Payload<typeof MapModule, 67002>): void {}
  exitView(_id: EntityId): void {}
  addPlayer(_record: PlayerObject): Entity | undefined {
    return undefined;
  }
  addHero(_record: PlayerObject): Entity | undefined {
    return undefined;
  }
  addMonster(_record: MonsterObject): Entity | undefined {
    return undefined;
  }
  addMinion(_record: MonsterObject): Entity | undefined {
    return undefined;
  }
  addNpc(_npc: NpcObject, _x: number, _y: number): Entity | undefined {
    return undefined;
  }
  addDrop(_drop: DropObject): Entity | undefined {
    return undefined;
  }
  addEvent(_record: Place & { eventId: number }): void {}
  addScenceBuff(_record: Place & { bufferId: number }): void {}

  // Where they stand
  moveTo(_record: Place, _mode = 1): void {}
  changePosition(_record: Place & { moveBack: number }): void {}

  // How they look
  updateWorn(_record: Payload<typeof MapModule, 67021>): void {}
  updateFashion(_record: Role & { fashionType: number; fashionId: number }): void {}
  updateLight(_record: Role & { wing: number }): void {}
  updateZhanJiang(_record: Who & { campType: number }): void {}
  updateJianzhen(_record: Who & { sevenStarBeans: unknown }): void {}
  updatePlayerSex(_record: { canRole: number; rId: EntityId; sex: number }): void {}
  updateJunXian(_record: Who & { roleType: number; junxianLevel: number }): void {}
  updatePlayerAssistInfo(_record: Who & { state: number; assistTargetId: EntityId }): void {}
  updatePlayerPunishment(_record: { rid: EntityId; hid: EntityId; curNum: number; isGray: boolean }): void {}
  updateMonsterPickState(_record: Who & { canSearchCorpse: boolean }): void {}

  // Fights
  skill(_record: Payload<typeof Fight, 69002>): void {}
  /** A charge: the attacker and whoever stands in the way end on other cells. */
  ymcz(_record: Payload<typeof Fight, 69003>): void {}
  updateHpMp(_record: Payload<typeof Fight, 69004>): void {}
  /** A cool-down begins. */
  setskilDc(_record: Payload<typeof Fight, 69005>): void {}
  die(_record: Payload<typeof Fight, 69006>): void {}
  /** Everybody around is thrown back. */
  kangJu(_record: Payload<typeof Fight, 69007>): void {}
  updateInner(_record: Payload<typeof Fight, 69009>): void {}
  /** Somebody is drawn to another cell. */
  pingyi(_record: Payload<typeof Fight, 69013>): void {}
  updateHuDun(_record: Payload<typeof Fight, 69017>): void {}
  updateAttr(_record: Who & { updateList: readonly ({ updateType: number; value: EntityId } | undefined)[] }): void {}
  addBuff(_record: Payload<typeof Buff, 70002>): void {}
  addOnceBuff(_record: Payload<typeof Buff, 70007>): void {}
  removeBuff(_record: Payload<typeof Buff, 70001>): void {}

  // What the own player does
  setsetAutoFight(_mode = 3): void {}
  clickSpace(_flag = false): void {}
  /** The stick: walks on in that direction until it gets another, or −1. */
  moveByVirtual(_direction: number): void {}
  hitTestDown(_x: number, _y: number, _attack: boolean): boolean {
    return false;
  }

  relive(_record: Payload<typeof MapModule, 67019>): void {}
  initstageEffect(): void {}
  showTrainRoomTime(): void {}
  shake(): void {}
}
