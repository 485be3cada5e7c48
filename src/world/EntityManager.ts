// Every entity of the scene by id and by kind; it also drives them.
import { gameSceneManager, gd, sceneEffectManager } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { LimitedPool } from '../utils/LimitedPool.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import { DefaultBody } from './animation/DefaultBody.ts';
import { DropEntity } from './DropEntity.ts';
import type { Entity } from './Entity.ts';
import { EntityInfo, NpcInfo } from './EntityInfo.ts';
import type { GameObject, MonsterObject } from './GameObject.ts';
import { Hero } from './Hero.ts';
import { Names } from './info/Names.ts';
import type { Room } from './info/rooms.ts';
import { Minion } from './Minion.ts';
import { Monster } from './Monster.ts';
import { Npc } from './Npc.ts';
import { Player } from './Player.ts';
import { type EntityDic, type EntityId, EntityType, type GameClock, OWN_SIDE } from './types.ts';

/** Nobody can be chosen there without losing whoever was chosen before from view. */
const SHOWS_ALL = 4401;
/** Pictures are made this far outside of the screen already. */
const MARGIN = { x: 100, above: 60, below: 180 };
/** Between two looks at whose names have room. */
const LOOK = 250;
/** Figures that appear in a frame: when a crowd comes, it comes over a few of them. */
const DRESSED = 10;
const TARGETS: readonly number[] = [EntityType.MONSTER, EntityType.PLAYER, EntityType.HERO];

export class EntityManager {
  enabled = true;
  PLAYERCLASS = Player;
  firstPlayer: Entity | null = null;
  firstHero: Entity | null = null;
  private pet: Entity | null = null;
  controlPlayerID: EntityId | null = null;
  private pointed: Entity | null = null;
  /** The id text of the selected entity. */
  lastSelect: string | null = null;
  /** Ground events: id text to the id of their effect. */
  readonly eventDic: { [uid: string]: number } = {};
  private readonly _entityDic: EntityDic = {};
  private readonly _playerDic: EntityDic<Player> = {};
  private readonly _monsterDic: EntityDic<Monster> = {};
  private readonly _npcDic: EntityDic<Npc> = {};
  private readonly _dropDic: EntityDic<DropEntity> = {};
  private readonly _minionDic: EntityDic<Minion> = {};
  private readonly _heroDic: EntityDic<Hero> = {};
  private readonly drops = new LimitedPool(DropEntity, 50);
  private last = 0;
  private looks = 0;
  readonly names = new Names();

  /** Once, when the connection to the pictures stands. */
  init(): void {
    DefaultBody.load();
  }

  createEntity(type: EntityType, id: EntityId, data: GameObject): Entity | undefined {
    const entity = this.make(type, id);
    if (!entity) return undefined;
    entity.gameObject = data;
    entity._entityInfo = this.createEntityInfo(entity);
    this._entityDic[entity.uid] = entity;
    this.dicOf(type)[entity.uid] = entity;
    entity.createComponents(data);
    entity.checkHide();
    if (entity instanceof Hero && data.group === OWN_SIDE) this.firstHero = entity;
    if (type === EntityType.PET && data.group === OWN_SIDE) this.takePet(entity as Minion);
    if (entity instanceof DropEntity && entity.sparkle) sceneEffectManager.addEntityEffect(entity, entity.sparkle, 0, 0, -1, 0, 0, 60);
    return entity;
  }
  private make(type: EntityType, id: EntityId): Entity | undefined {
    if (type === EntityType.PLAYER) return new this.PLAYERCLASS(id, type);
    if (type === EntityType.MONSTER) return new Monster(id, type);
    if (type === EntityType.NPC) return new Npc(id, type);
    if (type === EntityType.HERO) return new Hero(id, type);
    if (type === EntityType.PET || type === EntityType.MINION) return new Minion(id, type);
    if (type !== EntityType.DROP) return undefined;
    const drop = this.drops.pop();
    drop.reset(id);
    return drop;
  }
  /** The entity under the pointer. With a mouse it is seen what a click will hit. */
  get mouseRole(): Entity | null {
    return this.pointed;
  }
  set mouseRole(entity: Entity | null) {
    if (entity === this.pointed) return;
    this.pointed?.shine(false);
    this.pointed = entity;
    if (!Capability.mobileUI) entity?.shine(true);
  }
  /** What a spell has called and the own player commands. */
  get firstPet(): Entity | null {
    return this.pet;
  }
  set firstPet(pet: Entity | null) {
    if (pet === this.pet) return;
    this.pet = pet;
    gd.player.sendNotif('minions');
  }
  private takePet(pet: Minion): void {
    const { masterId } = pet.monsterObject as MonsterObject;
    if (masterId?.equals(gd.player.uid)) this.firstPet = pet;
  }
  private otherPet(): Entity | undefined {
    return Object.values(this._minionDic).find((one) => one.entityType === EntityType.PET && one.gameObject.group === OWN_SIDE);
  }
  createEntityInfo(entity: Entity): EntityInfo {
    return entity.entityType === EntityType.NPC ? new NpcInfo(entity) : new EntityInfo(entity);
  }
  private dicOf(type: EntityType): EntityDic {
    const dics: Record<EntityType, EntityDic> = {
      [EntityType.PLAYER]: this._playerDic,
      [EntityType.MONSTER]: this._monsterDic,
      [EntityType.NPC]: this._npcDic,
      [EntityType.DROP]: this._dropDic,
      [EntityType.HERO]: this._heroDic,
      [EntityType.PET]: this._minionDic,
      [EntityType.MINION]: this._minionDic,
    };
    return dics[type];
  }

  getEntity(uid: string): Entity | undefined {
    return this._entityDic[uid];
  }
  getAllEntity(): EntityDic {
    return this._entityDic;
  }
  getAllPlayer(): EntityDic<Player> {
    return this._playerDic;
  }
  getAllMonster(): EntityDic<Monster> {
    return this._monsterDic;
  }
  getAllNpc(): EntityDic<Npc> {
    return this._npcDic;
  }
  getAllDrop(): EntityDic<DropEntity> {
    return this._dropDic;
  }
  getAllHero(): EntityDic<Hero> {
    return this._heroDic;
  }
  getAllMinion(): EntityDic<Minion> {
    return this._minionDic;
  }

  enterToMapLayer(entity: Entity, layerId: number): void {
    entity.layerId = layerId;
  }

  /** Whose life the upper edge shows. */
  get target(): Entity | undefined {
    const entity = this._entityDic[this.lastSelect ?? ''];
    return entity && TARGETS.includes(entity.entityType) ? entity : undefined;
  }
  /** Nothing clears the target. */
  selectEntity(uid?: string): void {
    if (uid && gd.yabiao.lid?.toString() === uid) return;
    if (this.firstPlayer) this.firstPlayer._entityTargetId = uid ?? null;
    const entity = this._entityDic[uid ?? ''] as AnimalEntity | undefined;
    if ((uid ?? null) !== this.lastSelect) {
      const before = this._entityDic[this.lastSelect ?? ''];
      const { selectEffect } = sceneEffectManager;
      if (before && selectEffect) before.removeEffect(selectEffect);
      if (gd.map.curMapId !== SHOWS_ALL) before?.noCore(true);
      if (entity) {
        sceneEffectManager.addEntitySelect(entity);
        entity.noCore(false);
      } else sceneEffectManager.clearEntitySelect();
      this.lastSelect = uid ?? null;
      if (this.target) gd.arpgInst.sendNotif('target', this.target);
      else gd.arpgInst.sendNotif('targetGone');
    }
    if (!entity) return;
    const gathered = entity instanceof Monster && CommonUtils.checkIsCJ(entity);
    gd.arpgInst.findCaiJiid = gathered ? (entity.monsterObject.config?.id ?? 0) : 0;
  }

  destoryEntity(uid: string): boolean {
    const entity = this._entityDic[uid];
    if (!entity) return false;
    delete this._entityDic[uid];
    delete this.dicOf(entity.entityType)[uid];
    if (this.mouseRole === entity) this.mouseRole = null;
    if (gd.arpgInst.mDialogNPC === entity) this.firstPlayer?._entityAI?.closeNPCDialog(true);
    if (this.firstPlayer === entity) this.firstPlayer = null;
    if (this.firstHero === entity) this.firstHero = null;
    if (this.firstPet === entity) this.firstPet = this.otherPet() ?? null;
    entity.dispose();
    if (entity instanceof DropEntity) this.drops.push(entity);
    return true;
  }
  destoryAllEntity(): void {
    for (const uid of Object.keys(this._entityDic)) this.destoryEntity(uid);
    this.firstPlayer = this.firstHero = this.firstPet = this.mouseRole = null;
    this.lastSelect = null;
    for (const id of Object.keys(this.eventDic)) delete this.eventDic[id];
  }

  update({ totalGameTime }: GameClock): void {
    const time = { totalGameTime, ms: totalGameTime - this.last };
    this.last = totalGameTime;
    if (!this.enabled) return;
    const { left, right, top, bottom } = this._screenRect;
    let room = DRESSED;
    for (const uid in this._entityDic) {
      const entity = this._entityDic[uid] as Entity;
      const { x, y } = entity;
      const seen = entity === this.firstPlayer || (x > left && x < right && y > top && y < bottom);
      if (seen !== entity.inView && (!seen || room-- > 0 || entity === this.firstPlayer)) {
        entity.checkDisplayInview(seen);
        // Nobody runs back to whom she has left behind.
        if (!seen && uid === this.lastSelect) this.selectEntity();
        if (!seen && entity === this.pointed) this.mouseRole = null;
      }
      entity.update(time);
    }
    gameSceneManager.txtInfoLayer.texts.writeSome();
  }
  /** What can be seen, in map pixels. */
  private get screen(): Room {
    const { scrollX, scrollY, view } = gameSceneManager;
    return { left: -scrollX, right: -scrollX + view.width, top: -scrollY, bottom: -scrollY + view.height };
  }
  /** With the margin in which pictures are made already. */
  private get _screenRect(): Room {
    const { left, right, top, bottom } = this.screen;
    return { left: left - MARGIN.x, right: right + MARGIN.x, top: top - MARGIN.above, bottom: bottom + MARGIN.below };
  }
  updateLogic(time: GameClock): void {
    if (!this.enabled) return;
    for (const uid of Object.keys(this._entityDic)) this._entityDic[uid]?.updateLogic(time);
    if (time.totalGameTime < this.looks) return;
    this.looks = time.totalGameTime + LOOK;
    const { left, right, top, bottom } = this.screen;
    this.names.look(top);
    for (const monster of Object.values(this._monsterDic))
      if (monster.inView && monster.x > left && monster.x < right && monster.y > top && monster.y < bottom) monster.sight();
  }
}
