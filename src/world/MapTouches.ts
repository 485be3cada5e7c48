// What touches and clicks on the map mean: steps, strikes, walks to somebody or something, and aimed skills.

import type { Container, FederatedPointerEvent } from 'pixi.js';
import { E_LookOtherPlayer_From } from '../data/viewedRole.ts';
import { assign } from '../engine/assign.ts';
import { isWithin } from '../engine/touch.ts';
import { aiManager, clock, dragManager, emIns, gameSceneManager, gd, mousePiont, mStage, ncm, sceneEffectManager } from '../globals.ts';
import { ClientKind, gameVars } from '../host/gameVars.ts';
import { Capability } from '../shell/Capability.ts';
import { MonsterKind } from '../tables/monsters.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Lang } from '../utils/Lang.ts';
import { AI } from './AIManager.ts';
import { cellOf, cellsBetween, isDead } from './ai/targets.ts';
import { DirectionUtil } from './Direction.ts';
import type { Entity } from './Entity.ts';
import { EntityPickupFsm } from './EntityFSM.ts';
import type { DropObject, MonsterObject, NpcObject } from './GameObject.ts';
import { Layer } from './layers.ts';
import { type Cell, EntityType, OWN_SIDE } from './types.ts';

/** A touch is a tap or a hold only after so long; when it ends sooner, it acts at once. */
const TOUCH = 100;
/** How often a held touch looks where the finger is. */
const HOLD = 120;
const RIGHT = 2;
const THRUST = 11031;
const PICKING = 7;
const [WALK, RUN] = [1, 2];
/** The mark on the ground under a tap. */
const TAPPED = 460;

/** Neither one's own companions nor corpses stand between the finger and the ground. */
function canTouch({ entityType, gameObject, fighterObject: { isDead: fallen, canSearchCorpse } }: Entity): boolean {
  return entityType !== EntityType.DROP && gameObject.group !== OWN_SIDE && (!fallen || canSearchCorpse);
}
const lootAt = (x: number, y: number): Entity | undefined => Object.values(emIns.getAllDrop()).find((one) => one.hits(x, y));
const isSeen = (part: Container): boolean => part.visible && (part === mStage.root || (!!part.parent && isSeen(part.parent)));
const canWalk = (player: Entity): boolean => !player.dingshen && !player.mabi && !isDead(player);
/** Whoever cannot set out is told. */
export function setsOut(player: Entity | null | undefined): player is Entity {
  const can = !!player && canWalk(player);
  if (!can) ncm.err(Lang.get('当前状态无法移动！！'));
  return can;
}

export class MapTouches {
  /** A touch is down on the scene. */
  private leftDown = false;
  /** Walking on while a touch is held; 0 none. */
  private moveTimeId = 0;
  /** The last touch in map pixels: skills are aimed there. */
  private skillMovePoint: { x: number; y: number } | null = null;
  private startTouchTimeID = 0;
  /** The one that touches the ground; -1 none. */
  private finger = -1;

  /** The answer ends it. */
  watch(): () => void {
    const { root } = gameSceneManager;
    const down = (event: FederatedPointerEvent) => this.touchBeginHandler(event);
    const move = (event: FederatedPointerEvent) => this.mStageTouchMove(event);
    root.on('pointerdown', down).on('pointermove', move);
    const deaf = mStage.on('pointerup', (event) => this.touchEndHandler(event));
    const adopting = clock.every(HOLD, () => this.adopt());
    return () => {
      clock.clear(adopting);
      root.off('pointerdown', down).off('pointermove', move);
      deaf();
      clock.clear(this.startTouchTimeID);
      this.letGo();
    };
  }

  private cellAt({ x, y }: { x: number; y: number }): Cell {
    return gd.map.getBlockCellXY(x, y);
  }
  /** A finger that was down before the map could take it, or on what has gone since, now touches the ground. */
  private adopt(): void {
    const { held, boundary, pointer } = mStage;
    const { root } = gameSceneManager;
    if (!held || held.pointerId === this.finger || (isSeen(held.target) && !isWithin(held.target, root))) return;
    if (isWithin(boundary.hitTest(pointer.x, pointer.y), root)) this.touchBeginHandler({ ...held, global: pointer });
  }
  touchBeginHandler(event: Pick<FederatedPointerEvent, 'pointerId' | 'button' | 'global'>): void {
    if (gd.arpgInst.tiantiTimeOut || dragManager._touchStatus) return;
    gd.map.joyEnd = false;
    gd.arpgInst.clickType = event.button;
    // Nobody hears of a key that was let go outside the page.
    if (!Capability.mobileUI) assign(gd.arpgInst, { shiftKey: mStage.shiftKey, ctrlKey: mStage.ctrlKey });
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
    clock.clear(this.startTouchTimeID);
    this.startTouchTimeID = clock.after(TOUCH, () => this.startTouchMOving());
  }
  mStageTouchMove(event: FederatedPointerEvent): void {
    if (!Capability.mobileUI) {
      const { x, y } = gameSceneManager.mapPoint(event.global.x, event.global.y);
      this.hitTest(x, y);
    }
    if (!this.leftDown) return;
    this.skillMovePoint = gameSceneManager.mapPoint(event.global.x, event.global.y);
    const skill = gd.skill.usingSkillid;
    if (skill <= 0 || !Capability.mobileUI || gd.map.joyEnd) return;
    emIns.firstPlayer?._entityAI?.WaiuseSkill(skill, ...this.cellAt(this.skillMovePoint));
    this.settle();
  }
  /** A quick tap acts now, within the frame of its end. */
  touchEndHandler({ pointerId }: FederatedPointerEvent): void {
    // Another finger: on the stick, on a key.
    if (pointerId !== this.finger) return;
    this.finger = -1;
    if (this.startTouchTimeID) this.startTouchMOving();
    this.letGo();
  }
  /** The finger leads on no more. */
  letGo(): void {
    this.leftDown = false;
    clock.clear(this.moveTimeId);
    this.moveTimeId = 0;
  }
  /** It is known what the touch means. */
  private settle(): void {
    clock.clear(this.startTouchTimeID);
    this.startTouchTimeID = 0;
  }
  /** What was touched gets its answer; a finger held on the ground leads on. */
  private startTouchMOving(): void {
    this.settle();
    const { x, y } = gameSceneManager.mapPoint(mousePiont.x, mousePiont.y);
    const aims = gd.skill.usingSkillid > 0 && Capability.mobileUI;
    if (!aims && this.hitTestDown(x, y, true)) return;
    this.clickSpace();
    // The finger has shown the place of a skill, not a way.
    if (aims) return;
    clock.clear(this.moveTimeId);
    this.moveTimeId = clock.every(HOLD, () => this.holdOn());
  }
  private holdOn(): void {
    const player = emIns.firstPlayer;
    if (this.leftDown && gd.skill.usingSkillid <= 0 && player && canWalk(player)) this.clickSpace();
  }

  /** The entity whose picture lies under a map point, the nearest to the viewer first; the fallen come after the living, and after their loot. */
  hitTest(x: number, y: number): void {
    const there = Object.values(emIns.getAllEntity()).filter((one) => canTouch(one) && one.hits(x, y));
    const living = there.filter((one) => !isDead(one));
    const meant = living.length || lootAt(x, y) ? living : there;
    emIns.mouseRole = meant.reduce<Entity | null>((found, one) => (found && found.y >= one.y ? found : one), null);
  }
  /** A tap on what lies over the map and waits for drags only: whoever or whatever stands there gets it, the ground doesn't. */
  reach(at: { x: number; y: number }): void {
    const { x, y } = gameSceneManager.mapPoint(at.x, at.y);
    this.hitTest(x, y);
    if (emIns.mouseRole || lootAt(x, y)) this.hitTestDown(x, y, true);
  }
  hitTestDown(x: number, y: number, attack: boolean): boolean {
    this.hitTest(x, y);
    const { mouseRole } = emIns;
    if (gd.arpgInst.ctrlKey && gd.arpgInst.clickType === RIGHT && mouseRole?.entityType === EntityType.PLAYER)
      gd.chat.sendGetPlayerInfo(mouseRole.id, E_LookOtherPlayer_From.chat_menu);
    const player = emIns.firstPlayer;
    const ai = player?._entityAI;
    const drop = lootAt(x, y);
    if (drop && player && ai) this.touchDrop(drop, player);
    if (!player || !ai || isDead(player)) {
      emIns.mouseRole = null;
      return false;
    }
    const entity = emIns.mouseRole ?? drop;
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
    if (!setsOut(player) || !ai) return;
    if (ai === aiManager.getAI(AI.escort)) {
      gd.yabiao.escort();
      return;
    }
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
    if (gameVars.client === ClientKind.desktopShell) return gd.arpgInst.clickType === RIGHT ? RUN : WALK;
    const { gridX, gridY } = player.gameObject;
    return Math.max(Math.abs(x - gridX), Math.abs(y - gridY)) > 2 ? RUN : WALK;
  }
}
