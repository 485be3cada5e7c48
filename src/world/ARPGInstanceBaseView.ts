// What the map shows: turns scene messages into entities that come and go, and into how they look.

import { assign } from '../engine/assign.ts';
import {
  aiManager,
  alertDlgManager,
  arpgBuffManager,
  audioManager,
  cm,
  emIns,
  gameSceneManager,
  gd,
  net,
  sceneEffectManager,
} from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { escapeMarkup } from '../utils/markup.ts';
import { AI } from './AIManager.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import type { Entity } from './Entity.ts';
import { EntityDeadFsm, EntityFreeFsm } from './EntityFSM.ts';
import type { DropObject, FighterObject, GameObject, MonsterObject, NpcObject, PlayerObject } from './GameObject.ts';
import { GameObjectCreator } from './GameObjectCreator.ts';
import type { Hero } from './Hero.ts';
import { InstanceBase } from './InstanceBase.ts';
import { Layer } from './layers.ts';
import type { Player } from './Player.ts';
import { type EntityId, EntityType } from './types.ts';

export type Who = { lid: EntityId };
export type Place = Who & { x: number; y: number };
/** 1 the player, any other value the hero. */
type Role = Who & { objType: number };
type Dressed = Player | Hero;

const PLAYER = 1;
/** How somebody appears and vanishes. */
export const Flash = { arrival: 451, heroLeaves: 10450 } as const;
export const ARRIVAL_SOUND = 10;
const CART = 6;
/** Kinds of fashions. */
const Fashion = { cloth: 0, weapon: 1, footprint: 2, title: 3, emblem: 4, wing: 5, mount: 9, title1: 101, title2: 102 } as const;

export const middleOf = (x: number, y: number) => ({
  x: x * GameDefine.MAP_GRID_WIDTH + GameDefine.MAP_GRID_WIDTH / 2,
  y: y * GameDefine.MAP_GRID_HEIGHT + GameDefine.MAP_GRID_HEIGHT / 2,
});

export abstract class ARPGInstanceBaseView extends InstanceBase {
  /** Tell once when too many are in view. */
  autoHide = true;
  /** The player was on this map already, and appears elsewhere on it. */
  returns = false;
  /** Whom the player had chosen, who talked to her, and what she gathered or was on the way to, when the connection was lost. */
  before: { chosen: string | null; talker: string | undefined; work: string } | undefined;
  protected _entityCount = 0;
  protected _otherAI: number = AI.others;

  /** The controlled player is there. */
  protected abstract changeControlPlayer(id: EntityId): void;

  updateView(view: Payload<typeof MapModule, 67002>): void {
    const { uid } = gd.player;
    const players = view.addPlayers.filter((one) => one !== undefined);
    const own = players.find(({ lid }) => lid.equals(uid));
    if (own) this.addPlayer(GameObjectCreator.createRoleByBean(own));
    for (const id of view.exitIdList) this.exitView(id);
    for (const one of view.addItems) if (one) this.addDrop(GameObjectCreator.createDrop(one));
    for (const one of view.addNpcs) if (one) this.addNpc(GameObjectCreator.createNpcByBean(one), one.x, one.y);
    for (const one of players) if (!one.lid.equals(uid)) this.addPlayer(GameObjectCreator.createRoleByBean(one));
    for (const one of view.addSlaves) if (one) this.addMinion(GameObjectCreator.createHuanShouByBean(one));
    this.checkMonster(view.addMonsters);
    for (const one of view.addheros) if (one) this.addHero(GameObjectCreator.createHero(one));
    for (const one of view.addPets) if (one) this.addMinion(GameObjectCreator.createPetByBean(one));
    for (const one of view.addEvents) if (one) this.addEvent(one);
    for (const one of view.addBuffers) if (one) this.addScenceBuff(one);
    if (own) this.goOn();
    // Whoever arrives beside somebody can talk at once.
    if (own) emIns.firstPlayer?._entityAI?.checkPanel2();
  }

  /** After a lost connection the same people stand before her. */
  private goOn(): void {
    if (!this.before) return;
    const { chosen, talker, work } = this.before;
    this.before = undefined;
    if (chosen && emIns.getEntity(chosen)) emIns.selectEntity(chosen);
    if (work) gd.arpgInst.resumeMining(work);
    if (!talker) return;
    gd.arpgInst.mDialogNPC = emIns.getEntity(talker);
    if (!gd.arpgInst.mDialogNPC) gd.arpgInst.endTalk();
  }

  exitView(id: EntityId): void {
    const uid = id.toString();
    if (id.equals(gd.player.uid)) {
      emIns.selectEntity();
      return;
    }
    const entity = emIns.getEntity(uid);
    if (entity) {
      if (emIns.lastSelect === uid) emIns.selectEntity();
      if (gd.hero.isCallHero && gd.hero.uid.equals(id)) {
        gd.hero.isCallHero = 0;
        sceneEffectManager.addEffect(Flash.heroLeaves, { x: entity.x, y: entity.y, layer: Layer.figures, loop: 1 });
      }
      this._entityCount--;
      emIns.destoryEntity(uid);
      if (gd.hero.uid.equals(id)) gd.arpgInst.sendNotif('heroLife');
      return;
    }
    const event = emIns.eventDic[uid];
    if (event !== undefined) {
      delete emIns.eventDic[uid];
      sceneEffectManager.getEffect(event)?.die();
      return;
    }
    this.removeGroundBuff(uid);
  }
  private removeGroundBuff(uid: string): void {
    const { buffEffects, buffEffectsByxy } = sceneEffectManager;
    const effect = buffEffects[uid];
    if (!effect) return;
    const cell = `${effect.gridX}_${effect.gridY}`;
    const there = buffEffectsByxy[cell];
    delete there?.[uid];
    if (there && !Object.keys(there).length) delete buffEffectsByxy[cell];
    delete buffEffects[uid];
    effect.die();
  }

  /** Somebody new stands in the middle of a cell. */
  private place(type: EntityType, record: GameObject, x: number, y: number): Entity | undefined {
    const entity = emIns.createEntity(type, record.id, record);
    if (!entity) return undefined;
    emIns.enterToMapLayer(entity, Layer.figures);
    assign(entity, middleOf(x, y));
    entity.setPosition(x, y);
    this._entityCount++;
    return entity;
  }
  private placeFighter(type: EntityType, record: FighterObject): Entity | undefined {
    if (emIns.getEntity(record.uid)) {
      if (gameVars.debug) alertDlgManager.showAlert(`!!!!重复进入视野   【${escapeMarkup(record.name)}】`);
      this.exitView(record.id);
    }
    const entity = this.place(type, record, record.bornX, record.bornY);
    if (!entity) return undefined;
    entity._entityAI = aiManager.getAI(this._otherAI);
    entity.changeFSMState(record.isDead ? EntityDeadFsm.Instance : EntityFreeFsm.Instance);
    arpgBuffManager.beginAll(entity as AnimalEntity);
    return entity;
  }
  addPlayer(record: PlayerObject): Entity | undefined {
    const own = emIns.firstPlayer;
    const again = own?.uid === record.uid;
    const player = again ? own : this.placeFighter(EntityType.PLAYER, record);
    if (!player) return undefined;
    if (again) {
      assign(player, middleOf(record.bornX, record.bornY));
      player.setPosition(record.bornX, record.bornY);
      audioManager.playSound(ARRIVAL_SOUND);
      player.fighterObject.arpgBuffList ??= {};
    } else if (emIns.controlPlayerID?.equals(record.id)) this.changeControlPlayer(record.id);
    if (emIns.controlPlayerID?.equals(record.id)) {
      gameSceneManager.enter();
      if (again || this.returns) sceneEffectManager.addEntityEffect(player, Flash.arrival, -40, 130, 1, 1);
    }
    this.checkCrowd();
    if (emIns.controlPlayerID?.equals(record.id)) this.checkFirstTask();
    return player;
  }
  private checkCrowd(): void {
    if (!this.autoHide || this._entityCount < Capability.MaxPeople) return;
    gd.inst.sendNotif('mapFull');
    this.autoHide = false;
  }
  private checkFirstTask(): void {
    if (!gd.task.firstautoGoTask || gd.task.ingTaskid) return;
    gd.task.sendNotif('taskWalksOn');
    gd.task.firstautoGoTask = false;
  }
  addHero(record: PlayerObject): Entity | undefined {
    const hero = this.placeFighter(EntityType.HERO, record) as Hero | undefined;
    hero?.addBornEff();
    // The panel of the own one shows the life that it came with.
    hero?._entityAI?.hpChanged(hero);
    return hero;
  }
  addMinion(record: MonsterObject): Entity | undefined {
    const minion = this.placeFighter(record.type, record);
    minion?.changeFSMState(EntityFreeFsm.Instance);
    return minion;
  }
  checkMonster(monsters: Payload<typeof MapModule, 67002>['addMonsters']): void {
    for (const one of monsters) if (one) this.addMonster(GameObjectCreator.createMonster(one));
  }
  addMonster(record: MonsterObject): Entity | undefined {
    const monster = this.placeFighter(EntityType.MONSTER, record);
    if (record.config?.type === CART && gd.yabiao.lid?.equals(record.id)) gd.arpgInst.sendNotif('encouragement');
    return monster;
  }
  /** One that the server has not put there. */
  addOwnNpc(npc: Omit<Parameters<typeof GameObjectCreator.createNpcByBean>[0], 'npcName'>): void {
    this.addNpc(GameObjectCreator.createNpcByBean({ ...npc, npcName: '' }), npc.x, npc.y);
  }
  addNpc(npc: NpcObject, x: number, y: number): Entity | undefined {
    if (emIns.getEntity(npc.id.toString())) this.exitView(npc.id);
    const entity = this.place(EntityType.NPC, npc, x, y);
    gd.task.markNpcs();
    return entity;
  }
  addDrop(drop: DropObject): Entity | undefined {
    if (emIns.getEntity(drop.id.toString())) this.exitView(drop.id);
    return this.place(EntityType.DROP, drop, drop.gridX, drop.gridY);
  }
  addEvent({ eventId, lid, x, y }: Place & { eventId: number }): void {
    const row = cm.event[cm.sysevents[eventId]?.eventids ?? 0];
    if (!row) return;
    const at = middleOf(x, y);
    const uid = lid.toString();
    sceneEffectManager.getEffect(emIns.eventDic[uid] ?? 0)?.die();
    const effect = sceneEffectManager.addEffect(row.effectid, { ...at, layer: Layer.below });
    if (effect) emIns.eventDic[uid] = effect.id;
  }
  addScenceBuff({ lid, bufferId, x, y }: Place & { bufferId: number }): void {
    sceneEffectManager.addBuffEffect(lid.toString(), bufferId, x, y, Layer.figures, -1);
  }

  // How they look

  private role({ objType, lid }: Role): Dressed | undefined {
    return (objType === PLAYER ? emIns.getAllPlayer() : emIns.getAllHero())[lid.toString()] as Dressed | undefined;
  }
  private either({ lid }: Who): Dressed | undefined {
    return this.role({ lid, objType: PLAYER }) ?? this.role({ lid, objType: 0 });
  }
  updateWorn(record: Payload<typeof MapModule, 67021>): void {
    const entity = this.role(record);
    if (!entity) return;
    GameObjectCreator.wear(entity.fighterObject, record.equips);
    entity.updateWorn();
  }
  updateFashion(record: Role & { fashionType: number; fashionId: number }): void {
    const entity = this.role(record);
    if (!entity) return;
    const { fighterObject: worn } = entity;
    const { fashionType, fashionId: id } = record;
    if (fashionType === Fashion.title) entity.updateTitle(id, -1, -1);
    else if (fashionType === Fashion.title1) entity.updateTitle(-1, id, -1);
    else if (fashionType === Fashion.title2) entity.updateTitle(-1, -1, id);
    else if (fashionType === Fashion.footprint) worn.fashionFootId = id;
    else if (fashionType === Fashion.emblem) {
      worn.fashionHuiJiId = id;
      entity.updateHuiJi(id);
      gd.player.sendNotif('emblemOverHead');
    } else if (fashionType === Fashion.wing) {
      worn.fashionWingId = id;
      entity.updateSex();
    } else {
      if (fashionType === Fashion.cloth) worn.fashionClothId = id;
      else if (fashionType === Fashion.weapon) worn.fashionWeaponId = id;
      else if (fashionType === Fashion.mount) worn.fashionZuoQiId = id;
      entity.updateSex();
    }
  }
  updateLight(record: Role & { wing: number }): void {
    const entity = this.role(record);
    if (!entity) return;
    assign(entity.fighterObject, { lightRingId: record.wing, wingCfgId: record.wing });
    if (entity === emIns.firstPlayer) gd.wing.roleWing.illusionId = record.wing;
    if (gd.hero.uid.equals(record.lid)) gd.wing.heroWing.illusionId = record.wing;
    // The wings come with their light.
    entity.updateSex();
    entity.updateLightRing();
  }
  updateZhanJiang({ lid, campType }: Who & { campType: number }): void {
    (emIns.getAllPlayer()[lid.toString()] as Player | undefined)?.updateZhanJiang(campType);
  }
  updateJianzhen({ lid, sevenStarBeans }: Payload<typeof MapModule, 67009>): void {
    this.either({ lid })?.updateJianzhen(sevenStarBeans);
  }
  updatePlayerSex({ rId, sex }: { canRole: number; rId: EntityId; sex: number }): void {
    const entity = this.either({ lid: rId });
    if (!entity) return;
    entity.fighterObject.sex = sex;
    entity.updateSex();
  }
  updateJunXian({ lid, roleType, junxianLevel }: Who & { roleType: number; junxianLevel: number }): void {
    const row = cm.junxian[junxianLevel];
    const entity = this.role({ lid, objType: roleType });
    if (row) entity?.updateJunX(entity.fighterObject.career, row);
  }
  updateMonsterPickState({ lid, canSearchCorpse }: Who & { canSearchCorpse: boolean }): void {
    const monster = emIns.getAllMonster()[lid.toString()];
    if (monster) monster.fighterObject.canSearchCorpse = canSearchCorpse;
  }
  updateRecovery({ lid, nextRecoverHpTime }: Payload<typeof MapModule, 67083>): void {
    const monster = emIns.getAllMonster()[lid.toString()];
    if (monster) (monster.gameObject as MonsterObject).nextRecoverHpTime = nextRecoverHpTime;
  }

  /** Who helps whom against a boss: one mark for my helpers and those who help the same, another for oneself when it has ended. */
  updatePlayerAssistInfo({ lid, state, assistTargetId }: Payload<typeof MapModule, 67014>): void {
    const players = Object.values(emIns.getAllPlayer());
    const entity = emIns.getAllPlayer()[lid.toString()];
    if (!entity) return;
    const { player } = gd;
    const own = lid.equals(player.uid);
    assign(entity.fighterObject, { assistState: state, assistTargetId });
    let icon: string | undefined;
    const markAll = (helps: (record: FighterObject) => boolean | undefined) => {
      for (const one of players) one._entityInfo?.setNameRightIcon(helps(one.fighterObject) ? 'assist_icon' : undefined);
    };
    if (state === 1 && own) {
      player.iAssistPlayer = assistTargetId;
      player.playerAssistMe = [];
      markAll((one) => one.assistTargetId?.equals(assistTargetId));
      icon = 'assist_icon';
    } else if (state === 1) {
      if ([player.iAssistPlayer, player.uid].some((id) => id?.equals(assistTargetId))) icon = 'assist_icon';
    } else {
      if (own) {
        player.iAssistPlayer = Long.Zero;
        if (state === 0) player.playerAssistMe = [];
        else icon = 'assist_icon1';
      }
      markAll((one) => one.assistState === 2 && one.assistTargetId?.equals(player.uid));
    }
    entity._entityInfo?.setNameRightIcon(icon);
  }
  updatePlayerPunishment({ rid, hid, curNum, isGray }: { rid: EntityId; hid: EntityId; curNum: number; isGray: boolean }): void {
    for (const entity of [emIns.getAllPlayer()[rid.toString()], emIns.getAllHero()[hid.toString()]] as (Dressed | undefined)[]) {
      if (!entity) continue;
      assign(entity.fighterObject, { punishmentNum: curNum, criminal: isGray });
      entity.updateNameColor();
      if (entity === emIns.firstPlayer) gd.player.punishmentNum = curNum;
    }
  }

  /** The pet gathers what belongs to the player. */
  checkPetAttract(): void {
    if (!gd.player.autoPet()) return;
    const now = DateUtil.serverNow() / 1000;
    const wanted = Object.values(emIns.getAllDrop())
      .map(({ gameObject }) => gameObject as DropObject)
      .filter((drop) => !drop.isThrownAway)
      .filter(({ dropdata, ownerId, dropTime }) => gd.player.checkPinkuUp(dropdata[0]) && ownerId.equals(gd.player.uid) && dropTime < now);
    const fitting = wanted.filter(({ dropdata }) => gd.bag.fits(dropdata[0]));
    if (fitting.length) net.MapModel.ins().letPetPickUp(fitting.map(({ id }) => id));
    if (fitting.length < wanted.length) gd.bag.tellFull();
  }
}
