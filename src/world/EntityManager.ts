// Every entity of the scene by id and by kind; it also drives them.
import type { Container } from 'pixi.js';
import { gameSceneManager, gd, mStage, sceneEffectManager, uim, zorlGame } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol } from '../tables/items.ts';
import type { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { LimitedPool } from '../utils/LimitedPool.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import { checkContinue } from './ai/targets.ts';
import { DefaultBody } from './animation/DefaultBody.ts';
import { DropEntity } from './DropEntity.ts';
import type { Entity } from './Entity.ts';
import { EntityInfo, NpcInfo } from './EntityInfo.ts';
import type { GameObject, MonsterObject } from './GameObject.ts';
import { Hero } from './Hero.ts';
import { meet, type Room } from './info/rooms.ts';
import { Minion } from './Minion.ts';
import { Monster } from './Monster.ts';
import { Npc } from './Npc.ts';
import { Player } from './Player.ts';
import { type EntityDic, type EntityId, EntityType, type GameClock, OWN_SIDE } from './types.ts';

/** Nobody can be chosen there without losing whoever was chosen before from view. */
const SHOWS_ALL = 4401;
/** What sparkles on drops, by quality. */
const SPARKLES: Record<number, number> = { 5: 335, 4: 334 };
/** Pictures are made this far outside of the screen already. */
const MARGIN = { x: 100, above: 60, below: 180 };
/** Between two looks at whose names have room. */
const LOOK = 250;
/** The main screen has hundreds of parts, which hardly move: they are measured less often. */
const MEASURE = 1000;
/** So much of the stage belongs to the buttons at its upper edge. */
const BUTTONS = 100;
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
  private measures = 0;
  /** What the main screen shows, on the stage. */
  private pieces: readonly Room[] = [];
  /** What bars, names and the main screen took at the last look. */
  taken: readonly Room[] = [];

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
    if (entity instanceof DropEntity) sparkle(entity);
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
    this.nameSome();
    const { left, right, top, bottom } = this.screen;
    for (const monster of Object.values(this._monsterDic))
      if (monster.inView && monster.x > left && monster.x < right && monster.y > top && monster.y < bottom) monster.sight();
  }
  /** Under the buttons at the top: names and numbers rise no higher on the map. */
  get ceiling(): number {
    return gameSceneManager.mapPoint(0, mStage.safeTop + BUTTONS).y;
  }
  /**
   * In a fight names belong to foes, to friends of the own team, to whoever is chosen, and to loot worth stopping for.
   * They lie neither over each other and the bars nor under anything of the main screen: those that show already stay, lest they flicker.
   */
  private nameSome(): void {
    const { firstPlayer, firstHero, lastSelect, ceiling: top } = this;
    const { x = 0, y = 0 } = firstPlayer ?? {};
    const { fights, hunts } = gd.arpgInst;
    const isFriend = (one: Entity) => one !== firstPlayer && gd.group.isTeamMenber(one.uid);
    const isBare = (one: Entity) => (one instanceof DropEntity ? fights && !isRare(one) : hunts && hasOnlyBar(one) && !isFriend(one));
    const turn = (one: Entity) => {
      if (one.uid === lastSelect) return 0;
      if (isRare(one)) return 1;
      // The own two stand at the upper left of the screen as well.
      if (one === firstPlayer || one === firstHero) return 4;
      return one._entityInfo?.named ? 2 : 3;
    };
    const above = roomsOf(upperParts());
    const isBeside = (line: Room) =>
      line.top >= this.screen.top && above.every(({ left, right }) => line.right < left || line.left > right);
    if (this.looks >= this.measures) {
      this.measures = this.looks + MEASURE;
      this.pieces = drawnIn(zorlGame.baseLayer.hud).map((part) => part.getBounds());
    }
    const screen = this.pieces.map(roomOf).filter(isPiece);
    const isOnPiece = (line: Room) => screen.some((piece) => meet(line, piece));
    const isClear = (line: Room) => (line.top >= top || isBeside(line)) && !isOnPiece(line);
    const taken: Room[] = [];
    for (const { _entityInfo: info } of Object.values(this._npcDic)) {
      if (!info) continue;
      info.named = info.room.every(isClear);
      if (info.named) taken.push(...info.room);
    }
    const said = notices();
    const others = [this._playerDic, this._heroDic, this._monsterDic, this._minionDic, this._dropDic]
      .flatMap((dic) => Object.values<Entity>(dic))
      .filter(({ inView }) => inView);
    taken.push(...others.flatMap((one) => one._entityInfo?.barRoom ?? []));
    const isCovered = (line: Room) => [said, taken].some((rooms) => rooms.some((other) => meet(line, other)));
    const named: EntityInfo[] = [];
    others
      .map((one) => ({ one, turn: turn(one), far: (one.x - x) ** 2 + (one.y - y) ** 2 }))
      .sort((a, b) => a.turn - b.turn || a.far - b.far)
      .forEach(({ one }) => {
        const info = one._entityInfo;
        if (!info) return;
        info.sink(top);
        // Whoever is chosen keeps the name, whatever stands there.
        info.slip(one.uid === lastSelect ? taken : []);
        const { room } = info;
        const isFree = !isBare(one) && !room.some(isCovered);
        info.named = room.every(isClear) && (isFree || one.uid === lastSelect);
        if (!info.named) return;
        named.push(info);
        taken.push(...room);
      });
    // In the middle of a small screen they reach up to the buttons.
    for (const info of named) taken.push(...info.trim((title) => title.top >= this.screen.top && !isOnPiece(title) && !isCovered(title)));
    this.taken = [...taken, ...screen];
  }
}
/** What stands at the upper edge of the main screen. */
function upperParts(): Container[] {
  const pieces = [UIType.activityButtons, UIType.smallMap, UIType.targetBar].map((uiType) => uim.getUI(uiType));
  const head = uim.getUI<UIBase & { up?: Container }>(UIType.mainScreen)?.up;
  return [head, ...pieces].filter((part) => part !== undefined);
}
/** Every single picture and text; a list that is scrolled is as large as what shows of it. */
const drawnIn = (at: Container): Container[] =>
  at.visible ? (at.mask || !at.children.length ? [at] : at.children.flatMap((child) => drawnIn(child as Container))) : [];
/** A shine over half the screen hides nothing. */
const isPiece = ({ left, right, top, bottom }: Room): boolean =>
  right > left && bottom > top && (right - left < mStage.stageWidth / 2 || bottom - top < mStage.stageHeight / 2);
/** Where lines stand over the map for a moment, as "获得 …" does. */
const notices = () => roomsOf(zorlGame.baseLayer.notices.children.flatMap(({ children }) => children));
const roomsOf = (parts: readonly Container[]): Room[] => parts.map((part) => roomOf(part.getBounds()));
/** From the stage to the map. */
function roomOf(bounds: Room): Room {
  const { x: left, y: top } = gameSceneManager.mapPoint(bounds.left, bounds.top);
  const { x: right, y: bottom } = gameSceneManager.mapPoint(bounds.right, bounds.bottom);
  return { left, right, top, bottom };
}
/** In a fight the bar is enough for whoever is no foe, and creatures that follow somebody have one only while they are hurt. */
const hasOnlyBar = (one: Entity): boolean =>
  (one instanceof Minion || !!one._entityInfo?.barRoom.length) && checkContinue(one) && gd.arpgInst.struckBy?.uid !== one.uid;

/** What sparkles is worth stopping for. */
const isRare = (one: Entity): boolean => one instanceof DropEntity && !!sparkleOf(one);
const sparkleOf = ({ _dropObject: { dropdata } }: DropEntity): number | undefined => SPARKLES[dropdata?.[ItemCol.quality] ?? 0];
function sparkle(drop: DropEntity): void {
  const effect = sparkleOf(drop);
  if (effect) sceneEffectManager.addEntityEffect(drop, effect, 0, 0, -1, 0, 0, 60);
}
