import { inBattle } from '../data/battlefields.ts';
import type { Note } from '../data/notifications.ts';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import type { Key } from '../engine/stage.ts';
import {
  aiManager,
  arpgBuffManager,
  audioManager,
  clock,
  cm,
  emIns,
  gameEventCenter,
  gameSceneManager,
  gd,
  mStage,
  ncm,
  sceneEffectManager,
} from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { gcm } from '../host/platform.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { Logic } from '../utils/Logic.ts';
import { AI } from './AIManager.ts';
import { ARPGInstanceBaseFight } from './ARPGInstanceBaseFight.ts';
import { ARRIVAL_SOUND, Flash, middleOf, type Place } from './ARPGInstanceBaseView.ts';
import { cellOf } from './ai/targets.ts';
import type { Entity } from './Entity.ts';
import { EntityFreeFsm, EntityMoveFsm } from './EntityFSM.ts';
import { GameObjectCreator } from './GameObjectCreator.ts';
import { IDProvider } from './IDProvider.ts';
import { Layer } from './layers.ts';
import { MapTouches, setsOut } from './MapTouches.ts';
import { type Cell, type EntityId, EntityType, OWN_SIDE } from './types.ts';

const RECONNECTED = 5;
const RESUME = 500;
const ATTEMPTS = 5;
const MOVING = 1;
const WALK = 1;
const RUN = 2;
const PULLED_BACK = 1;
/** Beyond so many cells it jumps. */
const JUMP = 2;
/** Others stand on the own side from now on, or no longer. */
const SIDES = new Set<Note>(['fightMode', 'team', 'teamGone', 'guildJoined', 'alliances']);

export class ARPGInstanceBase extends ARPGInstanceBaseFight {
  /** The auto mode that the map starts with. */
  autoType = 3;
  /** Where the stick points: one of the eight directions, −1 at rest. */
  heading = -1;
  /** To which of the directions beside it the thumb leans: the next or the one before. */
  lean: 1 | -1 = 1;
  readonly touches = new MapTouches();
  protected _autofightAI: number = AI.fighting;
  private findPathTaskID = 0;
  /** Where the server has last led back to, and from which way. */
  private brokenOff = { way: '', times: 0 };
  private release: (() => void)[] = [];

  // Life

  override init(): void {
    emIns.controlPlayerID = gd.player.uid;
    const observed = [gd.arpgInst, gd.player, gd.wing, gd.group, gd.union];
    for (const data of observed) data.addObserver(this);
    gameEventCenter.addListener(RECONNECTED, this);
    this.release = [
      this.touches.watch(),
      ...this.watchKeys(),
      () => {
        for (const data of observed) data.removeObserver(this);
        gameEventCenter.removeListener(RECONNECTED, this);
      },
    ];
    if (!this.fightsOn) gd.arpgInst.setAutoFight(gd.arpgInst.foughtBefore ? 1 : this.autoType);
    this.every(1000, () => this.checkPetAttract());
    this.initstageEffect();
  }
  /** After a lost connection the player goes on as before; whoever fights by herself does so in a battle, too. */
  private get fightsOn(): boolean {
    const { resumes, autoFightType } = gd.arpgInst;
    return resumes || (autoFightType === 1 && gd.map.isInstance(gd.map.curMapId));
  }
  /** On the desktop: Shift strikes on the spot, Ctrl with the right button looks somebody up. */
  private watchKeys(): (() => void)[] {
    if (Capability.mobileUI) return [];
    const held = ({ shiftKey, ctrlKey }: Key) => void assign(gd.arpgInst, { shiftKey, ctrlKey });
    return [mStage.on('keydown', held), mStage.on('keyup', held)];
  }
  override dispose(): void {
    super.dispose();
    ncm.hideTrainRoomTime();
    for (const end of this.release.splice(0)) end();
    audioManager.stopAllSound();
    emIns.selectEntity();
    emIns.controlPlayerID = null;
    if (!gd.arpgInst.resumes) gd.arpgInst.clear();
    gd.cangbaotu.clear();
    arpgBuffManager.clear();
    this.heading = -1;
    gcm.triggerGC();
  }
  override update(id: Note, payload?: unknown): void {
    if (SIDES.has(id)) this.tellSides();
    if (id !== 'setting') return;
    const { key } = payload as { key: number };
    for (const entity of Object.values(emIns.getAllEntity())) entity.checkSystemSet(key);
    if (key === SettingId.simpleMonsters) gd.arpgInst.changeMonsterSModel();
  }
  /** Whoever is hidden as a friend may be a foe by now. Battles give names colours of their own. */
  private tellSides(): void {
    const coloured = !inBattle() && !gd.map.isInstance(gd.map.curMapId);
    for (const one of [...Object.values(emIns.getAllPlayer()), ...Object.values(emIns.getAllHero())]) {
      one.checkHide();
      if (coloured) one.updateNameColor();
    }
  }
  override centerEventHandler(id: number): void {
    if (id !== RECONNECTED) return;
    gd.arpgInst.resumes = true;
    gd.map.keepWay();
    this.setsetAutoFight(gd.arpgInst.autoFightType);
  }
  protected changeControlPlayer(id: EntityId): void {
    const player = emIns.getEntity(id.toString());
    if (!player) return;
    emIns.firstPlayer = player;
    gd.player.mp = player.fighterObject.trueMp;
    this.setsetAutoFight(gd.arpgInst.autoFightType);
    gd.arpgInst.sendNotif('life');
  }

  // Auto modes

  setsetAutoFight(mode = 3): void {
    const player = emIns.firstPlayer;
    if (!player) return;
    const index = { 1: this._autofightAI, 2: AI.task, 3: AI.byHand, 4: AI.free, 5: AI.escort, 50: AI.waiting }[mode];
    // Whoever only waits goes on afterwards with what she was doing.
    if (index !== AI.waiting) player._entityAI?.stop();
    if (index !== undefined) player._entityAI = aiManager.getAI(index);
    if (mode === 1) this.settle();
    player._entityAI?.start();
  }
  /** Automatic fighting clears the place where the player stands now, and comes back to it. */
  settle(): void {
    const player = emIns.firstPlayer;
    if (player?._entityAI && gd.setting.guajitype === 0) player._entityAI.guajipoint = cellOf(player);
  }

  /** The stick: walks on in that direction until it gets another, or −1. */
  moveByVirtual(direction: number, lean: 1 | -1 = 1): void {
    assign(this as ARPGInstanceBase, { heading: direction, lean });
    const player = emIns.firstPlayer;
    if (direction >= 0 && player && setsOut(player) && !player.isMove && !player.isBusy) player._entityAI?.check(player);
  }

  // Where they stand

  moveTo({ lid, x, y }: Place, mode = WALK): void {
    const entity = emIns.getEntity(lid.toString());
    if (!entity) return;
    if (entity === emIns.firstPlayer) {
      entity.setPosition(x, y);
      return;
    }
    const [fromX, fromY] = entity.lastCell;
    if (Math.max(Math.abs(fromX - x), Math.abs(fromY - y)) > JUMP) {
      this.jump(entity, x, y);
      if (entity.curFsm?.getState() === MOVING) entity.changeFSMState(EntityFreeFsm.Instance);
      return;
    }
    entity.prepareToMove(x, y, this.speedOf(entity, mode));
    entity.setPosition(x, y);
    if (entity.curFsm !== EntityMoveFsm.Instance) entity.changeFSMState(EntityMoveFsm.Instance);
  }
  private speedOf({ entityType }: Entity, mode: number): number {
    if (entityType === EntityType.MONSTER) return GameDefine.MWalk_SPEED * mode;
    if (entityType === EntityType.PET || entityType === EntityType.MINION) return GameDefine.Minion_SPEED;
    return mode === RUN ? GameDefine.RUN_SPEED : GameDefine.Walk_SPEED;
  }
  private jump(entity: Entity, x: number, y: number): void {
    assign(entity, middleOf(x, y));
    entity.setPosition(x, y);
  }
  changePosition({ lid, x, y, moveBack }: Place & { moveBack: number }): void {
    const entity = emIns.getEntity(lid.toString());
    if (!entity) return;
    const believed = cellOf(entity);
    this.jump(entity, x, y);
    entity.isMove = false;
    if (entity === emIns.firstPlayer && moveBack === PULLED_BACK) this.pulledBack(entity, believed);
    else if (entity.gameObject.group === OWN_SIDE && [EntityType.PET, EntityType.MINION].includes(entity.entityType as 7))
      this.after(200, () => this.arrive(entity));
    entity.changeFSMState(EntityFreeFsm.Instance);
    if (entity === emIns.firstPlayer && moveBack !== PULLED_BACK) gd.task.checkChangePos({ x, y, moveBack });
    gd.player.sendNotif('playerMoved');
    if (entity === emIns.firstPlayer) entity._entityAI?.checkPanel2();
  }
  private pulledBack(player: Entity, believed: Cell): void {
    // On the last step of a way nothing is left of it.
    const goal = player.pathArr && (player.pathArr.at(-1) ?? believed);
    player.pathArr = null;
    // Several corrections come at once: the first knows the goal.
    if (!goal) return;
    this.stopDelayFindPath();
    const way = [...cellOf(player), ...goal].join();
    const times = way === this.brokenOff.way ? this.brokenOff.times + 1 : 1;
    // Led back to the same place again and again, it gives up; a slow line does so a few times with corrections that are out of date.
    const goesOn = times < ATTEMPTS;
    this.brokenOff = goesOn ? { way, times } : { way: '', times: 0 };
    if (goesOn && gd.arpgInst.autoFightType !== 1) this.findPathTaskID = this.after(RESUME, () => this.findPathDelay(goal));
  }
  /** On to where it was going, unless it is up to something else by now. */
  private findPathDelay(goal: Cell): void {
    const player = emIns.firstPlayer;
    if (player && !player.isMove && !player.pathArr?.length && !gd.map.lastTouchedPoint && !player._entityAI?.attacking)
      gd.map.walkOn(goal);
  }
  stopDelayFindPath(): void {
    this.stop(this.findPathTaskID);
    this.findPathTaskID = 0;
  }
  private arrive(entity: Entity): void {
    if (emIns.getEntity(entity.uid) !== entity || !entity.inView) return;
    sceneEffectManager.addEntityEffect(entity, Flash.arrival, -40, 130, 1, 1);
    audioManager.playSound(ARRIVAL_SOUND);
  }

  initstageEffect(): void {
    if (Logic.isMiniGame() && !gameVars.mGoodEquipment) return;
    for (const row of Object.values(cm.stageeffect)) {
      if (row?.stageid !== gd.map.curMapId) continue;
      const { eid, x, y, scale, offsetX: dx, offsetY: dy, rotation } = row;
      sceneEffectManager.addEffect(eid, { x: x * 48, y: y * 32, layer: Layer.below, scale, dx, dy, rotation });
    }
  }
  shake(): void {
    const { root } = gameSceneManager;
    const rest = root.y;
    const tween = clock.tween(root);
    for (const by of [-15, 15, -12, 12, -9, 9, -6, 6, -1.5, 1.5, 0]) tween.to({ y: rest + by }, 70);
  }
  /** How long the training room is still open. */
  showTrainRoomTime(end: number): void {
    gd.arpgInst.trains = true;
    ncm.showTrainRoomTime(end);
  }
  /** A monster of the client's own, to look at. */
  testMonster(x: number, y: number, monsterId: number): void {
    const record = GameObjectCreator.monsterPool.pop();
    const id = IDProvider.getEntityInsID();
    const config = cm.getMonsterConfig(monsterId);
    const hp = gd.boss.getmonsterHp(monsterId) || 0;
    assign(record, { id, uid: id.toString(), type: EntityType.MONSTER, config, name: config?.name ?? '', group: 2 });
    assign(record, { maxHp: hp, truehp: hp, delayhp: hp });
    assign(record, { bornX: x, bornY: y, gridX: x, gridY: y });
    this.addMonster(record);
  }
}
