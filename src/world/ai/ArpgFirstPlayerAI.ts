// The own player as it is played: it carries out, one step or strike at a time, what touches, stick, keys and tasks ask for.
import { SettingId } from '../../data/settings.ts';
import { clock, cm, emIns, gameSceneManager, gd, ncm, net, uim } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import type { AnimalEntity } from '../AnimalEntity.ts';
import { Action } from '../animation/actions.ts';
import { DirectionUtil, STEP } from '../Direction.ts';
import type { Entity } from '../Entity.ts';
import { EntityMoveFsm } from '../EntityFSM.ts';
import type { DropObject } from '../GameObject.ts';
import { strikeAction } from '../strikes.ts';
import type { Cell } from '../types.ts';
import { ArpgAI } from './ArpgAI.ts';
import {
  awaitsSpell,
  getAttackSkill,
  helpsOneself,
  islearnAndCDMP,
  isPlaced,
  isTooEarly,
  isVain,
  reachOf,
  Skills,
  useGroupSkill,
  whomToHelp,
} from './skills.ts';
import { cellOf, cellsBetween, isDead } from './targets.ts';

/** A skill that was asked for and waits until the player is ready and near enough; `goes` once it has set out for its target. */
type Order = { skillId: number; cell?: Cell; inLine?: boolean; goes?: true };
/** Cells around a touched piece from which the others are collected, too. */
const AROUND = 4;
/** Ask again for a drop that the server has not given after so many milliseconds. */
const PATIENCE = 2000;
const [WALK, RUN] = [1, 2];
/** Where those who fight from afar wait for their skills. */
export const AFAR = 6;
/** Cells from which one can talk to somebody, on the way to him and from where it has ended: others may stand before him. */
const [EARSHOT, CALL] = [2, 4];

export class ArpgFirstPlayerAI extends ArpgAI {
  _attackCd = 0;
  private order: Order | undefined;
  /** The skill that is used on, when the player wants that. */
  private last = 0;
  private busyUntil = 0;
  /** The cell from which the player wants whatever lies there, and then what lies around it. */
  private fetches: Cell | undefined;
  private readonly asked = new Map<string, number>();

  override stop(): void {
    gd.arpgInst.workplace = '';
    this.order = undefined;
    this.attacking = false;
    this.last = 0;
  }

  override check(player: Entity): 0 | 1 {
    if (player.isBusy && clock.now >= this.busyUntil) player.isBusy = false;
    if (gd.arpgInst.tiantiTimeOut) return 0;
    if (isDead(player) || player.isMove || player.isBusy || player.mabi) return 0;
    this.pickHere(player);
    return this.decide(player) ? 1 : 0;
  }
  override checkNormal(player: Entity): void {
    this.check(player);
  }
  /** What the hands ask for goes first. */
  protected decide(player: Entity): boolean {
    return (
      this.obey(player) || this.steer(player) || this.beginWork(player) || this.follow(player) || this.collect(player) || this.fight(player)
    );
  }
  override moveComplete(player: Entity, _result: boolean): void {
    this.checkPanel2();
    gd.task.arrived();
    this.greet(player);
    this.check(player);
  }

  // Walking

  protected steer(player: Entity): boolean {
    const { heading = -1, lean = 1 } = gameSceneManager.curInstance ?? {};
    if (heading < 0) return false;
    this.rest(player);
    const cell = gd.map.wayPast(cellOf(player), heading, lean);
    if (cell) this.step(player, cell, gd.map.rockerMoveStep);
    return true;
  }
  /** Forgets where it was going. */
  protected rest(player: Entity): void {
    player.pathArr = null;
    this.fetches = undefined;
    gd.arpgInst.workplace = '';
    gd.map.lastTouchedPoint = null;
    gd.arpgInst.findNPCid = 0;
  }
  protected follow(player: Entity): boolean {
    const touched = gd.map.lastTouchedPoint;
    if (touched) {
      gd.map.lastTouchedPoint = null;
      gd.arpgInst.findNPCid = 0;
      this.fetches = undefined;
      const [x, y] = cellOf(player);
      const far = Math.max(Math.abs(touched[0] - x), Math.abs(touched[1] - y));
      const forward = DirectionUtil.getForwardByGridXY(x, y, ...touched);
      const ahead = far <= RUN ? gd.map.caluOnePath(x, y, forward, far) : undefined;
      if (ahead?.[0] === touched[0] && ahead[1] === touched[1]) return this.step(player, touched, far === RUN ? RUN : WALK);
      this.preMovePoint(...touched);
    }
    const next = player.pathArr?.shift();
    if (!next) return this.greet(player);
    if (cellOf(player).some((at, i) => Math.abs(at - (next[i] as number)) > 1)) {
      // Something has moved it off its way: the rest is planned anew.
      const goal = player.pathArr?.at(-1) ?? next;
      player.pathArr = gd.map.findPath(...cellOf(player), ...goal);
      return this.follow(player);
    }
    return this.step(player, next, RUN);
  }
  /** Tells the server and walks at once; only a correction brings it back. */
  protected step(player: Entity, [x, y]: Cell, mode: number): boolean {
    if (player.dingshen) return false;
    net.MapModel.ins().step(x, y, mode);
    player.isMove = true;
    player.prepareToMove(x, y, mode === RUN ? GameDefine.RUN_SPEED : GameDefine.Walk_SPEED);
    player.setPosition(x, y);
    player.changeFSMState(EntityMoveFsm.Instance);
    return true;
  }
  /** Beside the NPC that it was sent to, it stops and talks, unless the player has turned to a window meanwhile: then when she leaves it. */
  greet(player: Entity): boolean {
    const { findNPCid } = gd.arpgInst;
    const npc = findNPCid && Object.values(emIns.getAllNpc()).find((one) => one.npcObject.mapnpcid === findNPCid);
    if (!npc || uim.isBusy || cellsBetween(player, npc) > (player.pathArr?.length ? EARSHOT : CALL)) return false;
    this.rest(player);
    gd.arpgInst.openNPCDialog(npc);
    return true;
  }
  override preMovePoint(x: number, y: number, forDrop = false): void {
    const player = emIns.firstPlayer;
    if (!player) return;
    this.stop();
    this.fetches = forDrop ? [x, y] : undefined;
    const from = cellOf(player);
    const goal = gd.map.nearestCell(...from, x, y);
    player.pathArr = goal ? gd.map.findPath(...from, ...goal) : null;
  }
  override doMovePoint(player: Entity): void {
    this.greet(player);
    this.check(player);
  }

  // Gathering

  override workAt(target: Entity): void {
    const player = emIns.firstPlayer;
    const again = gd.arpgInst.miningTargetUid === target.uid;
    gd.arpgInst.stopMinig();
    if (again) net.MapModel.ins().gather(Long.Zero);
    if (again || !player) return;
    this.preMovePoint(...cellOf(target));
    gd.arpgInst.workplace = target.uid;
    this.check(player);
  }
  private beginWork(player: Entity): boolean {
    // The ground was touched since.
    if (gd.map.lastTouchedPoint) gd.arpgInst.workplace = '';
    const target = emIns.getEntity(gd.arpgInst.workplace);
    if (!target || cellsBetween(player, target) > 1) return false;
    this.rest(player);
    const { gridX, gridY } = target.gameObject;
    (player as AnimalEntity).setAction(Action.stand, DirectionUtil.getForwardByGridXY(...cellOf(player), gridX, gridY));
    gd.arpgInst.startMining(player, target);
    return true;
  }

  // Fighting

  override attack(uid: string, _adjacent: boolean, _sameCell = false, _thrust = false): void {
    const player = emIns.firstPlayer;
    if (!player) return;
    this.rest(player);
    player._entityTargetId = uid;
    const target = this.targetOf(player);
    if (target) isTooEarly(Skills.plain, target);
    this.attacking = true;
    this.check(player);
  }
  override WaiuseSkill(skillId: number, x?: number, y?: number, inLine = false): void {
    const player = emIns.firstPlayer;
    // Cast or refused, it waits for no place any more.
    gd.skill.usingSkillid = -1;
    if (!player || isDead(player) || gd.arpgInst.tiantiTimeOut) return;
    if (gd.skill.isCd(skillId)) return;
    if (gd.skill.checkMP(skillId)) {
      ncm.err('法力不足');
      return;
    }
    this.order = x === undefined || y === undefined ? { skillId, inLine } : { skillId, cell: [x, y] };
    if (gd.player.getSetState(SettingId.keepSkill)) this.last = skillId;
    // Automatic fighting goes on with what the player has chosen.
    const { arpgInst } = gd;
    if (arpgInst.autoFightType === 1 && arpgInst.freeAutoSkills.includes(skillId)) arpgInst.freeAutoSkllID = skillId;
    this.check(player);
  }
  override shiftAttack(x: number, y: number, target?: Entity): void {
    const player = emIns.firstPlayer;
    if (!player || isDead(player) || player.isMove || player.isBusy || this.cooling) return;
    this.rest(player);
    this.strike(player, Skills.plain, target, gd.map.getBlockCellXY(x, y));
  }
  protected get cooling(): boolean {
    return DateUtil.serverNow() < this._attackCd;
  }
  normalCdStart(): void {
    this._attackCd = gd.player.attIntval + DateUtil.serverNow();
  }

  /** The skill of a key, or the one that the server wants next. */
  protected obey(player: Entity): boolean {
    if (!this.order && gd.skill.arpgNextSkill) {
      const [x, y] = gd.skill.arpgNextSkillPoint;
      this.order = { skillId: gd.skill.arpgNextSkill, ...(x !== undefined && y !== undefined && { cell: [x, y] as Cell }) };
      gd.skill.clearNextSkill();
    }
    const { order } = this;
    if (!order) return false;
    const aimed = this.targetOf(player);
    // Nobody is left to go to, or a tap on the ground has called it off.
    if (order.goes && !(aimed && this.attacking)) {
      this.order = undefined;
      return false;
    }
    // One thumb steers while the other waits for its skill.
    if (this.cooling) return this.steer(player) || true;
    const target = helpsOneself(order.skillId) ? whomToHelp(order.skillId, player, aimed) : aimed;
    const cell = this.aimOf(player, order, target);
    const reach = reachOf(order.skillId);
    if (target && reach && !(order.cell && isPlaced(order.skillId)) && this.isOutOfReach(player, target, reach)) {
      order.goes = this.attacking = true;
      return this.steer(player) || this.approach(player, target);
    }
    if (target && order.inLine && this.lineUp(player, target, reach)) return true;
    this.order = undefined;
    if (isVain(order.skillId, player)) return false;
    if (target && target !== player) isTooEarly(order.skillId, target);
    this.strike(player, order.skillId, target, cell);
    if (target && !this.checkContinue(target)) this.attacking = true;
    return true;
  }
  /** A step to the nearest cell from which the way to the target runs straight; false when it stands on one, or there is none. */
  private lineUp(player: Entity, target: Entity, reach: number): boolean {
    const from = cellOf(player);
    const goal = cellOf(target);
    const places = STEP.flatMap(([dx, dy], back) =>
      Array.from({ length: reach }, (_, i): Cell => [goal[0] + dx * (i + 1), goal[1] + dy * (i + 1)]).filter((cell, i) => {
        const end = gd.map.caluOnePath(...cell, (back + 4) & 7, i + 1);
        return end?.[0] === goal[0] && end[1] === goal[1];
      }),
    );
    const far = ([x, y]: Cell) => Math.max(Math.abs(x - from[0]), Math.abs(y - from[1]));
    const [next] = places.sort((a, b) => far(a) - far(b));
    const [first] = next && far(next) ? gd.map.findPath(...from, ...next) : [];
    return !!first && this.step(player, first, RUN);
  }
  protected targetOf(player: Entity): Entity | undefined {
    const target = emIns.getEntity(player._entityTargetId ?? '');
    return target && !isDead(target) ? target : undefined;
  }
  /** Where the player has pointed, else the target, else straight ahead. */
  private aimOf(player: Entity, { skillId, cell }: Order, target: Entity | undefined): Cell {
    const placed = isPlaced(skillId);
    if (cell && (placed || !target)) return cell;
    if (target) return cellOf(target);
    const [x, y] = cellOf(player);
    const [dx, dy] = STEP[player.dir] ?? [0, 0];
    const far = placed ? reachOf(skillId) : 1;
    return [x + dx * far, y + dy * far];
  }
  private fight(player: Entity): boolean {
    if (!this.attacking) return false;
    const target = this.targetOf(player);
    if (!target || this.checkContinue(target)) {
      this.attacking = false;
      return false;
    }
    return this.fightOn(player, target);
  }
  /** The next blow against whom it fights. */
  protected fightOn(player: Entity, target: Entity): boolean {
    const skill = (islearnAndCDMP(this.last) && this.last) || getAttackSkill(useGroupSkill(target));
    return !skill && awaitsSpell() ? this.waitAfar(player, target) : this.hit(player, target, skill || Skills.plain);
  }
  /** Until the next spell: no nearer than that needs. */
  protected waitAfar(player: Entity, target: Entity): true {
    if (cellsBetween(player, target) > AFAR) this.approach(player, target);
    return true;
  }
  /** Goes as near as the skill needs, and strikes when it can. */
  protected hit(player: Entity, target: Entity, skillId: number): boolean {
    if (helpsOneself(skillId)) {
      if (!this.cooling) this.strike(player, skillId, player, cellOf(player));
      return true;
    }
    if (this.isOutOfReach(player, target, reachOf(skillId))) return this.approach(player, target);
    if (
      this.isAttackPos(...cellOf(player), ...cellOf(target), target) === 0 &&
      gd.player.getSetState(SettingId.thrustPlace) &&
      skillId === Skills.thrust
    )
      return this.approach(player, target);
    if (!this.cooling) this.strike(player, skillId, target, cellOf(target));
    return true;
  }
  /** From where it is safe nobody can be hurt, however near. */
  private isOutOfReach(player: Entity, target: Entity, reach: number): boolean {
    return cellsBetween(player, target) > reach || (target !== player && gd.map.isSafe(...cellOf(player)));
  }
  protected approach(player: Entity, target: Entity): boolean {
    const [next] = gd.map.findPath(...cellOf(player), ...cellOf(target));
    if (next) return this.step(player, next, RUN);
    this.attacking = false;
    this.order = undefined;
    return false;
  }
  /** 0 no, 1 yes, 2 any place will do. */
  isAttackPos(x1: number, y1: number, x2: number, y2: number, target: Entity): 0 | 1 | 2 {
    if (getAttackSkill(useGroupSkill(target), true) !== Skills.thrust) return 2;
    return gd.map.isCSPos(x1, y1, x2, y2) ? 1 : 0;
  }
  /** The swing is seen at once; what it has done comes from the server. */
  protected strike(player: Entity, skillId: number, target: Entity | undefined, [x, y]: Cell): void {
    gd.arpgInst.stopMinig();
    const { gridX, gridY } = player.gameObject;
    (player as AnimalEntity).setAction(strikeAction(player, skillId), DirectionUtil.getForwardByGridXY(gridX, gridY, x, y), true);
    player.isBusy = true;
    this.busyUntil = clock.now + GameDefine.AttackDelay;
    this.normalCdStart();
    const cd = cm.skills_condition[skillId]?.[gd.skill.roleSkillObject.skillDic[skillId]?.level ?? 1]?.cd ?? 0;
    if (cd) gd.skill.startCd(skillId, cd);
    net.FightModel.ins().cast(skillId, target?.gameObject.id, x, y);
  }

  // Picking up

  /** Whoever stands on it has it, unless the filter leaves it lying. */
  private pickHere(player: Entity): void {
    const [x, y] = cellOf(player);
    const wanted = this.fetches?.join() === `${x},${y}`;
    for (const drop of Object.values(emIns.getAllDrop())) {
      const { gridX, gridY, dropdata } = drop.gameObject as DropObject;
      if (gridX !== x || gridY !== y || !(wanted || gd.player.checkPinkuUp(dropdata?.[0]))) continue;
      if (!(wanted ? this.checkPick2(drop) : this.checkPick(drop))) continue;
      if (gd.bag.fits(dropdata?.[0])) this.take(drop);
      else gd.bag.tellFull();
    }
  }
  /** What lies around the piece that was touched, one after the other. */
  private collect(player: Entity): boolean {
    const { fetches } = this;
    if (!fetches) return false;
    const near = ({ gameObject: { gridX, gridY } }: Entity) =>
      Math.max(Math.abs(gridX - fetches[0]), Math.abs(gridY - fetches[1])) <= AROUND;
    const [next] = Object.values(emIns.getAllDrop())
      .filter((drop) => near(drop) && cellsBetween(player, drop) && !this.wasAsked(drop) && this.isWelcome(drop))
      .sort((a, b) => cellsBetween(player, a) - cellsBetween(player, b));
    if (next && this.approach(player, next)) return true;
    this.fetches = undefined;
    return false;
  }
  private isWelcome(drop: Entity): boolean {
    const { dropdata, gridX, gridY } = drop.gameObject as DropObject;
    if (!gd.map.grid?.isFree(gridX, gridY)) return false;
    return gd.player.checkPinkuUp(dropdata[0]) && this.checkPick2(drop) && gd.bag.fits(dropdata[0]);
  }
  protected take(drop: Entity): void {
    if (clock.now < (this.asked.get(drop.uid) ?? 0)) return;
    if (this.asked.size > 100) this.asked.clear();
    this.asked.set(drop.uid, clock.now + PATIENCE);
    net.MapModel.ins().pickUp(drop.gameObject.id);
  }
  protected wasAsked(drop: Entity): boolean {
    return clock.now < (this.asked.get(drop.uid) ?? 0);
  }
  override checkPick(drop: Entity): boolean {
    return this.checkPick2(drop);
  }
  checkPick2(drop: Entity): boolean {
    const { ownerId, dropdata, dropTime, protectedTime } = drop.gameObject as DropObject;
    if (ownerId.equals(gd.player.uid) || ownerId.isZero()) return true;
    if (!gd.player.checkPinkuUp(dropdata[0])) return false;
    return Math.floor(DateUtil.serverNow() / 1000) - dropTime > protectedTime / 1000;
  }
}
