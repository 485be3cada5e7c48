// The shown map as the player handles it: touches become steps, strikes and walks, and the auto modes drive the own player.
import type { FederatedPointerEvent } from 'pixi.js';
import { CommonInsTimeOut } from '../controls/CommonInsTimeOut.ts';
import type { Note } from '../data/notifications.ts';
import { E_LookOtherPlayer_From } from '../data/viewedRole.ts';
import type { Key } from '../engine/stage.ts';
import {
  aiManager,
  arpgBuffManager,
  audioManager,
  clock,
  cm,
  dragManager,
  emIns,
  gameEventCenter,
  gameSceneManager,
  gd,
  mousePiont,
  mStage,
  ncm,
  sceneEffectManager,
  zorlGame,
} from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { gcm } from '../host/platform.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { Vars } from '../shell/Vars.ts';
import { MonsterKind } from '../tables/monsters.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { AI } from './AIManager.ts';
import { ARPGInstanceBaseFight } from './ARPGInstanceBaseFight.ts';
import { ARRIVAL_SOUND, Flash, middleOf, type Place } from './ARPGInstanceBaseView.ts';
import { cellOf, cellsBetween, isDead } from './ai/targets.ts';
import { DirectionUtil } from './Direction.ts';
import type { Entity } from './Entity.ts';
import { EntityFreeFsm, EntityMoveFsm, EntityPickupFsm } from './EntityFSM.ts';
import type { DropObject, MonsterObject, NpcObject } from './GameObject.ts';
import { GameObjectCreator } from './GameObjectCreator.ts';
import { IDProvider } from './IDProvider.ts';
import { Layer } from './layers.ts';
import { type Cell, type EntityId, EntityType, OWN_SIDE } from './types.ts';

const RECONNECTED = 5;
/** A touch is a tap or a hold only after so long; when it ends sooner, it acts at once. */
const TOUCH = 100;
/** How often a held touch looks where the finger is. */
const HOLD = 120;
const RESUME = 500;
const RIGHT = 2;
const THRUST = 11031;
const PICKING = 7;
const MOVING = 1;
const WALK = 1;
const RUN = 2;
const PULLED_BACK = 1;
/** Beyond so many cells it jumps. */
const JUMP = 2;
/** The mark on the ground under a tap. */
const TAPPED = 460;

/** Neither one's own companions nor corpses stand between the finger and the ground. */
function canTouch({ entityType, gameObject, fighterObject: { isDead: fallen, canSearchCorpse } }: Entity): boolean {
  return entityType !== EntityType.DROP && gameObject.group !== OWN_SIDE && (!fallen || canSearchCorpse);
}
const canWalk = (player: Entity): boolean => !player.dingshen && !player.mabi && !isDead(player);

export class ARPGInstanceBase extends ARPGInstanceBaseFight {
  /** The auto mode that the map starts with. */
  autoType = 3;
  /** A touch is down on the scene. */
  leftDown = false;
  /** Walking on while a touch is held; 0 none. */
  moveTimeId = 0;
  /** The last touch in map pixels: skills are aimed there. */
  skillMovePoint: { x: number; y: number } | null = null;
  /** Where the stick points: one of the eight directions, −1 at rest. */
  heading = -1;
  protected _autofightAI: number = AI.fighting;
  private _startTouchTimeID = 0;
  private findPathTaskID = 0;
  /** The one that touches the ground. */
  private finger = 0;
  private release: (() => void)[] = [];
  private timeOutTip: CommonInsTimeOut | null = null;
  private timeOutTime = 0;

  // Life

  override init(): void {
    emIns.controlPlayerID = gd.player.uid;
    const observed = [gd.arpgInst, gd.player, gd.wing];
    for (const data of observed) data.addObserver(this);
    gameEventCenter.addListener(RECONNECTED, this);
    const { root } = gameSceneManager;
    const down = (event: FederatedPointerEvent) => this.touchBeginHandler(event);
    const move = (event: FederatedPointerEvent) => this.mStageTouchMove(event);
    root.on('pointerdown', down);
    root.on('pointermove', move);
    this.release = [
      mStage.on('pointerup', (event) => this.touchEndHandler(event)),
      ...this.watchKeys(),
      () => {
        root.off('pointerdown', down);
        root.off('pointermove', move);
        for (const data of observed) data.removeObserver(this);
        gameEventCenter.removeListener(RECONNECTED, this);
      },
    ];
    // After a lost connection the player goes on as before.
    if (gd.arpgInst.resumes) gd.arpgInst.resumes = false;
    else gd.arpgInst.setAutoFight(this.autoType);
    this.every(1000, () => this.checkPetAttract());
    this.initstageEffect();
  }
  /** On the desktop: Shift strikes on the spot, Ctrl with the right button looks somebody up. */
  private watchKeys(): (() => void)[] {
    if (Capability.mobileUI) return [];
    const held = ({ shiftKey, ctrlKey }: Key) => void Object.assign(gd.arpgInst, { shiftKey, ctrlKey });
    return [mStage.on('keydown', held), mStage.on('keyup', held)];
  }
  override dispose(): void {
    super.dispose();
    this.timeOutTip?.dispose();
    this.timeOutTip = null;
    for (const end of this.release.splice(0)) end();
    audioManager.stopAllSound();
    emIns.selectEntity();
    emIns.controlPlayerID = null;
    gd.arpgInst.clear();
    gd.cangbaotu.clear();
    arpgBuffManager.clear();
    this.leftDown = false;
    this.heading = -1;
    this.skillMovePoint = null;
    gcm.triggerGC();
  }
  override update(id: Note, payload?: unknown): void {
    if (id !== 'setting') return;
    const { key } = payload as { key: number };
    for (const entity of Object.values(emIns.getAllEntity())) entity.checkSystemSet(key);
  }
  override centerEventHandler(id: number): void {
    if (id !== RECONNECTED) return;
    gd.arpgInst.resumes = true;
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
    player._entityAI?.stop();
    if (index !== undefined) player._entityAI = aiManager.getAI(index);
    if (mode === 1 && player._entityAI && gd.setting.guajitype === 0) player._entityAI.guajipoint = cellOf(player);
    player._entityAI?.start();
  }

  // Touches

  private cellAt({ x, y }: { x: number; y: number }): Cell {
    return gd.map.getBlockCellXY(x, y);
  }
  touchBeginHandler(event: FederatedPointerEvent): void {
    if (gd.arpgInst.tiantiTimeOut || dragManager._touchStatus) return;
    gd.map.joyEnd = false;
    gd.arpgInst.clickType = event.button;
    this.finger = event.pointerId;
    this.leftDown = true;
    const point = gameSceneManager.mapPoint(event.global.x, event.global.y);
    this.skillMovePoint = point;
    if (gd.arpgInst.getShiftKey()) {
      emIns.firstPlayer?._entityAI?.shiftAttack(point.x, point.y);
      return;
    }
    // The ground answers before it is known whether the finger stays.
    this.hitTest(point.x, point.y);
    if (!emIns.mouseRole && emIns.firstPlayer && canWalk(emIns.firstPlayer))
      sceneEffectManager.addEffect(TAPPED, { ...point, layer: Layer.below, loop: 1 });
    this.stop(this._startTouchTimeID);
    this._startTouchTimeID = this.after(TOUCH, () => this.startTouchMOving());
  }
  mStageTouchMove(event: FederatedPointerEvent): void {
    if (!Capability.mobileUI) {
      const { x, y } = gameSceneManager.mapPoint(event.global.x, event.global.y);
      this.hitTest(x, y);
    }
    if (!this.leftDown) return;
    this.skillMovePoint = gameSceneManager.mapPoint(event.global.x, event.global.y);
    const skill = gd.skill.usingSkillid;
    if (skill > 0 && Capability.mobileUI && !gd.map.joyEnd)
      emIns.firstPlayer?._entityAI?.WaiuseSkill(skill, ...this.cellAt(this.skillMovePoint));
  }
  /** A quick tap acts now, within the frame of its end. */
  touchEndHandler({ pointerId }: FederatedPointerEvent): void {
    // Another finger: on the stick, on a key.
    if (pointerId !== this.finger) return;
    if (this._startTouchTimeID) this.startTouchMOving();
    this.leftDown = false;
    this.stop(this.moveTimeId);
    this.moveTimeId = 0;
  }
  /** What was touched gets its answer; a finger held on the ground leads on. */
  private startTouchMOving(): void {
    this.stop(this._startTouchTimeID);
    this._startTouchTimeID = 0;
    const { x, y } = gameSceneManager.mapPoint(mousePiont.x, mousePiont.y);
    if (this.hitTestDown(x, y, true)) return;
    this.clickSpace();
    this.stop(this.moveTimeId);
    this.moveTimeId = this.every(HOLD, () => this.holdOn());
  }
  private holdOn(): void {
    const player = emIns.firstPlayer;
    if (this.leftDown && gd.skill.usingSkillid <= 0 && player && canWalk(player)) this.clickSpace();
  }

  /** The entity whose picture lies under a map point, the nearest to the viewer first. */
  hitTest(x: number, y: number): void {
    let found: Entity | null = null;
    for (const entity of Object.values(emIns.getAllEntity()))
      if ((!found || entity.y > found.y) && canTouch(entity) && entity.hits(x, y)) found = entity;
    emIns.mouseRole = found;
  }
  hitTestDown(x: number, y: number, attack: boolean): boolean {
    this.hitTest(x, y);
    const { mouseRole } = emIns;
    if (gd.arpgInst.ctrlKey && gd.arpgInst.clickType === RIGHT && mouseRole?.entityType === EntityType.PLAYER)
      gd.chat.sendGetPlayerInfo(mouseRole.id, E_LookOtherPlayer_From.chat_menu);
    const player = emIns.firstPlayer;
    const ai = player?._entityAI;
    const drop = Object.values(emIns.getAllDrop()).find((one) => one.hits(x, y));
    if (drop && player && ai) this.touchDrop(drop, player);
    if (!player || !ai || isDead(player)) {
      emIns.mouseRole = null;
      return false;
    }
    const entity = emIns.mouseRole ?? (drop && cellsBetween(drop, player) ? drop : null);
    if (!entity) {
      if (attack || player.fighterObject.career === 1) ai.attacking = false;
      return false;
    }
    const { gridX, gridY } = entity.gameObject;
    if (entity.entityType === EntityType.DROP) {
      gd.task.stopAutoTask = false;
      ai.preMovePoint(gridX, gridY, true);
      ai.doMovePoint(player);
      return true;
    }
    if (entity.entityType === EntityType.NPC) {
      gd.arpgInst.findNPCid = (entity.gameObject as NpcObject).mapnpcid;
      gd.task.stopAutoTask = false;
      ai.preMovePoint(gridX, gridY, false);
      emIns.selectEntity(entity.uid);
      ai.doMovePoint(player);
      return true;
    }
    emIns.selectEntity(entity.uid);
    if (CommonUtils.checkIsCJ(entity) || isDead(entity)) {
      if (!isDead(entity) || gd.arpgInst.checkCJCorpse()) ai.workAt(entity);
      return true;
    }
    this.attackTouched(entity, player, attack);
    return true;
  }
  private touchDrop(drop: Entity, player: Entity): void {
    const record = drop.gameObject as DropObject;
    const here = !cellsBetween(drop, player);
    const byHand = record.pickcount === 1 && !gd.player.checkPinkuUp(record.dropdata[0]);
    record.pickcount = 0;
    if (!gd.bag.fits(record.dropdata[0])) gd.bag.tellFull(true);
    else if (here && byHand && player._entityAI?.checkPick(drop) && player.curFsm?.getState() !== PICKING)
      player.changeFSMState(EntityPickupFsm.Instance, 50);
  }
  private attackTouched(entity: Entity, player: Entity, attack: boolean): void {
    const always = (entity.gameObject as MonsterObject).config?.type === MonsterKind.target;
    if (!attack && !always) return;
    const [x, y] = gd.map.getBlockCellXY(entity.x, entity.y);
    const [px, py] = cellOf(player);
    const far = Math.max(Math.abs(x - px), Math.abs(y - py));
    const ai = player._entityAI;
    if (!far) ai?.attack(entity.uid, false, true);
    else if (far === 1) ai?.attack(entity.uid, true);
    else if (always) ai?.attack(entity.uid, false);
    else ai?.attack(entity.uid, false, false, (gd.skill.roleSkillObject.skillDic[THRUST]?.level ?? 0) > 0);
  }

  clickSpace(flag = false): void {
    const player = emIns.firstPlayer;
    const ai = player?._entityAI;
    if (gd.arpgInst.getShiftKey()) return;
    if (gd.skill.usingSkillid > 0 && Capability.mobileUI && this.skillMovePoint) {
      if (!gd.map.joyEnd) ai?.WaiuseSkill(gd.skill.usingSkillid, ...this.cellAt(this.skillMovePoint));
      return;
    }
    if (!player || !canWalk(player)) {
      ncm.err(Lang.get('当前状态无法移动！！'));
      return;
    }
    if (!ai || ai === aiManager.getAI(AI.escort)) return;
    const [x, y] = cellOf(player);
    const touched = this.cellAt(gameSceneManager.mapPoint(mousePiont.x, mousePiont.y));
    if (touched[0] === x && touched[1] === y) return;
    player.pathArr = null;
    const direction = DirectionUtil.getForwardByGridXY(x, y, ...touched);
    gd.map.lastTouchedPoint = gd.map.caluOnePath(x, y, direction, this.stride(player, touched)) ?? touched;
    if (flag && gd.skill.arpgNextSkill > 0 && player.isMove) gd.skill.clearNextSkill();
    if (!player.isMove && !player.isBusy) ai.check(player);
  }
  /** Cells of one step. A held finger turns at every cell. */
  private stride(player: Entity, [x, y]: Cell): number {
    if (this.moveTimeId) return WALK;
    if (Vars.weiduan) return gd.arpgInst.clickType === RIGHT ? RUN : WALK;
    const { gridX, gridY } = player.gameObject;
    return Math.max(Math.abs(x - gridX), Math.abs(y - gridY)) > 2 ? RUN : WALK;
  }
  /** The stick: walks on in that direction until it gets another, or −1. */
  moveByVirtual(direction: number): void {
    this.heading = direction;
    const player = emIns.firstPlayer;
    if (direction >= 0 && player && !player.isMove && !player.isBusy) player._entityAI?.check(player);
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
    Object.assign(entity, middleOf(x, y));
    entity.setPosition(x, y);
  }
  changePosition({ lid, x, y, moveBack }: Place & { moveBack: number }): void {
    const entity = emIns.getEntity(lid.toString());
    if (!entity) return;
    this.jump(entity, x, y);
    if (entity === emIns.firstPlayer && moveBack === PULLED_BACK) this.pulledBack(entity);
    else if (entity.gameObject.group === OWN_SIDE && [EntityType.PET, EntityType.MINION].includes(entity.entityType as 7))
      this.after(200, () => this.arrive(entity));
    entity.changeFSMState(EntityFreeFsm.Instance);
    if (entity === emIns.firstPlayer && moveBack !== PULLED_BACK) gd.task.checkChangePos({ x, y, moveBack });
    gd.player.sendNotif('playerMoved');
  }
  private pulledBack(player: Entity): void {
    player.isMove = false;
    const goal = player.pathArr?.at(-1);
    player.pathArr = null;
    this.stopDelayFindPath();
    if (goal && gd.arpgInst.autoFightType !== 1) this.findPathTaskID = this.after(RESUME, () => this.findPathDelay(goal));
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
    gd.player.timeStamp = end;
    if (!this.timeOutTip) {
      this.timeOutTip = new CommonInsTimeOut();
      this.timeOutTip.touchEnabled = false;
      this.timeOutTip.position.set(Math.floor((mStage.stageWidth - 600) / 2), Math.floor(mStage.stageHeight / 5));
      zorlGame.baseLayer.getLayerByUIType(UIType.newTask).addChild(this.timeOutTip);
    }
    this.stop(this.timeOutTime);
    const draw = () => {
      const left = Math.max(0, gd.player.timeStamp - Math.floor(DateUtil.serverNow() / 1000));
      if (this.timeOutTip) this.timeOutTip.data = `${Lang.get('结束倒计时： ')}${DateUtil.getTimeStrHMS(left)}`;
      if (!left) this.stop(this.timeOutTime);
    };
    this.timeOutTime = this.every(1000, draw);
    draw();
  }
  /** A monster of the client's own, to look at. */
  testMonster(x: number, y: number, monsterId: number): void {
    const record = GameObjectCreator.monsterPool.pop();
    const id = IDProvider.getEntityInsID();
    const config = cm.getMonsterConfig(monsterId);
    const hp = gd.boss.getmonsterHp(monsterId) || 0;
    Object.assign(record, { id, uid: id.toString(), type: EntityType.MONSTER, config, name: config?.name ?? '', group: 2 });
    Object.assign(record, { maxHp: hp, truehp: hp, delayhp: hp });
    Object.assign(record, { bornX: x, bornY: y, gridX: x, gridY: y });
    this.addMonster(record);
  }
}
