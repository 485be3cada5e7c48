// Automatic fighting: it clears the place where it was switched on, and picks up what the player wants.
import { inBattle, untilGodsWar } from '../../data/battlefields.ts';
import { SettingId } from '../../data/settings.ts';
import { clock, cm, emIns, gameSceneManager, gd, ncm, net, npcDialogManager, uim } from '../../globals.ts';
import { Battlefield } from '../../tables/maps.ts';
import { MonsterKind, type MonsterRow } from '../../tables/monsters.ts';
import { SkillKind } from '../../tables/skills.ts';
import { isInside } from '../../ui/wayBack.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { areInWay } from '../../utils/rules/hiding.ts';
import { STEP } from '../Direction.ts';
import type { Entity } from '../Entity.ts';
import type { DropObject, MonsterObject } from '../GameObject.ts';
import { type Cell, EntityType } from '../types.ts';
import { AFAR, ArpgFirstPlayerAI } from './ArpgFirstPlayerAI.ts';
import { getCareerSkill, helpsOneself, islearnAndCDMP, MAGE, reachOf, Skills, useGroupSkill } from './skills.ts';
import { cellOf, cellsBetween, foes, isDead, striker } from './targets.ts';

const WALK = 1;
/** So many levels make a common beast deadly: she leaves it alone long before it is a terror of which she is warned (`links.ts`). */
const DEADLY = 5;
/** So far above her a beast is still an even match. */
const EVEN = 2;
/** Cells round the place where it began, and those in its middle: only who lives there calls her back. */
const [FIELD, HEART] = [14, 8];
/** So near a drop is worth a walk before the next fight. */
const DROPS = 10;
const WARRIOR = 1;
/** Whoever cannot be reached is left alone for so long. */
const SULK = 5000;
/** After so long without anybody to fight she looks further, and at last the player is told. */
const [EMPTY, PATIENCE] = [3000, 10_000];
/** She hunts elsewhere for so long at least, unless a leader is back: by then her place is full again. */
const OUTING = 20_000;
/** So many seconds before a leader returns she sets out to be there first. */
const SOON = 15;

/** The ring of a stronghold that one holds or takes, or the palace behind its gate, which the castle's map marks. */
function holdAt(cell: Cell): unknown {
  const { config, curMapId } = gd.map;
  const [gate] = config?.cls === Battlefield.castle ? Object.values(cm.monzdxl[curMapId] ?? {}) : [];
  return gate ? cell[1] < gate.y && gate : gd.xdRace.ringAt(cell);
}
/** What has been won is left to nobody: whoever holds it stays there. */
function keepsHold(player: Entity, cell: Cell): boolean {
  const hold = holdAt(cellOf(player));
  return !hold || hold === holdAt(cell);
}
const isDeadly = (row: MonsterRow | undefined): boolean => (row?.showLevel ?? 0) >= gd.player.level + DEADLY;
/** In the open weak and strong live side by side: who is far above her is left alone until they fight. */
const isFarAbove = ({ uid, gameObject }: Entity): boolean =>
  !isInside() && isDeadly((gameObject as MonsterObject).config) && !gd.arpgInst.isFoe(uid);

/** How many levels a beast is above an even match. In a lair or a battle all are fought alike. */
function oddsOf({ gameObject }: Entity): number {
  const { showLevel = 0 } = (gameObject as MonsterObject).config ?? {};
  return isInside() || inBattle() ? 0 : Math.max(0, showLevel - gd.player.level - EVEN);
}

const leads = (monsterId: number): boolean => cm.getMonsterConfig(monsterId)?.type === MonsterKind.boss;
const isLeader = ({ gameObject }: Entity): boolean => (gameObject as MonsterObject).config?.type === MonsterKind.boss;
const apart = ([x, y]: Cell, [a, b]: Cell): number => Math.max(Math.abs(x - a), Math.abs(y - b));
/** A leader whom she would fight is about to return there. */
function isLeaderDue(place: Cell): boolean {
  const { findMonsterid, mapComMonsterTime: times = {} } = gd.arpgInst;
  return Object.entries((!isInside() && cm.monzdxl[gd.map.curMapId]) || {}).some(([key, at]) => {
    const id = Number(key);
    const left = (times[id] ?? 0) - DateUtil.serverNow() / 1000;
    if (!at || left <= 0 || left > SOON || apart([at.x, at.y], place) > FIELD) return false;
    return id === findMonsterid || !isDeadly(cm.getMonsterConfig(id));
  });
}

export class GuajiAINew extends ArpgFirstPlayerAI {
  /** When there was last something to do. */
  private worked = 0;
  /** When the player last heard that there is nothing. */
  private told = Number.NEGATIVE_INFINITY;
  /** Whom the player looks for, and nobody else. A leader who has fallen, or isn't back yet, keeps her from nobody. */
  private sought = 0;
  /** Nobody lived at `home`, so she hunts at another `place` for now; it holds as long as `guajipoint` is that very cell. */
  private outing: { home: Cell; place: Cell; since: number } | undefined;
  private readonly unreached = new Map<string, number>();

  override start(): void {
    this.worked = clock.now;
  }
  override stop(): void {
    super.stop();
    this.unreached.clear();
    gd.arpgInst.setPicksUp(false);
  }
  /** Its orders are the same as by hand; between them it goes on by itself. */
  protected override decide(player: Entity): boolean {
    if (super.decide(player) || this.work(player) || this.moveOn(player)) {
      this.worked = clock.now;
      return true;
    }
    // Whoever reads a window, such as how the fight has ended, isn't told there.
    if (clock.now - this.worked > PATIENCE && this.told < this.worked && uim.isBare) {
      this.told = clock.now;
      ncm.err('附近没有可攻击的目标');
    }
    return this.goBack(player);
  }
  /** Wherever the player leads her is her place from then on. */
  protected override steer(player: Entity): boolean {
    return super.steer(player) && this.settles();
  }
  protected override follow(player: Entity): boolean {
    return super.follow(player) && this.settles();
  }
  private settles(): true {
    gameSceneManager.curInstance?.settle();
    return true;
  }
  private work(player: Entity): boolean {
    if (npcDialogManager.isOpen) return true;
    const gathers = this.gather(player);
    gd.arpgInst.setPicksUp(gathers);
    return gathers || this.hunt(player);
  }

  private gather(player: Entity): boolean {
    let found: Entity | undefined;
    for (const drop of Object.values(emIns.getAllDrop())) {
      if (cellsBetween(player, drop) > (found ? cellsBetween(player, found) - 1 : DROPS)) continue;
      if (!this.checkPick(drop) || this.wasAsked(drop) || this.isUnreached(drop)) continue;
      if (gd.bag.fits((drop.gameObject as DropObject).dropdata[0])) found = drop;
      else gd.bag.tellFull();
    }
    if (!found) return false;
    if (!cellsBetween(player, found)) {
      this.take(found);
      return false;
    }
    // Whoever is held in place for a moment reaches it later.
    return this.approach(player, found) || (!player.dingshen && this.leave(found));
  }

  private hunt(player: Entity): boolean {
    const target = this.choose(player);
    if (!target) return false;
    if (player._entityTargetId !== target.uid) emIns.selectEntity(target.uid);
    return this.fightOn(player, target);
  }
  /** In the open a place may stay empty, as a leader's does once he has fallen: meanwhile she hunts where the next beasts live. */
  private moveOn(player: Entity): boolean {
    const { home, since } = this.away ?? { home: this.guajipoint, since: clock.now };
    if (!home || clock.now - this.worked < EMPTY || isInside() || holdAt(cellOf(player)) || isLeaderDue(home)) return false;
    const far = (one: Entity) => apart(cellOf(one), home);
    const others = this.choices(null).sort((a, b) => oddsOf(a) - oddsOf(b) || far(a) - far(b));
    // Who lives on the other side of a river is further away than it looks, or can't be reached at all.
    const isNear = (one: Entity, steps = gd.map.findPath(...home, ...cellOf(one)).length) => steps > 0 && steps < 2 * far(one);
    const next = others.find((one) => isNear(one)) ?? others[0];
    this.guajipoint = home;
    if (!next) return false;
    if (far(next) > FIELD) {
      this.guajipoint = cellOf(next);
      this.outing = { home, place: this.guajipoint, since };
      net.MapModel.ins().askBossTimes(gd.map.curMapId);
    }
    return this.hunt(player);
  }
  private get away() {
    return this.outing?.place === this.guajipoint ? this.outing : undefined;
  }
  /** Between two fights she sees whether hers live again. */
  private comeHome(): void {
    if (!this.away) return;
    const { home, since } = this.away;
    const hers = this.choices(home, HEART);
    const isTime = clock.now - since > OUTING || hers.some(isLeader);
    if ((hers.length && isTime) || isLeaderDue(home)) this.guajipoint = home;
  }
  protected override fightOn(player: Entity, target: Entity): boolean {
    if (gd.player.getSetState(SettingId.combined) && gd.hero.fightstate && !gd.player.isNqCd()) gd.player.useNuQiSkill();
    const skill = this.getSkill(player, target);
    if (!skill) return this.giveWay(player, target) || this.makeRoom(player, target, AFAR) || this.waitAfar(player, target);
    if (this.cooling && cellsBetween(player, target) <= 2 && this.giveWay(player, target)) return true;
    return this.hit(player, target, skill) || this.leave(target);
  }
  protected override hit(player: Entity, target: Entity, skillId: number): boolean {
    return (
      (this.cooling && !helpsOneself(skillId) && this.makeRoom(player, target, reachOf(skillId))) || super.hit(player, target, skillId)
    );
  }
  /** A step between two blows, when she and her foe hide each other. */
  private makeRoom(player: Entity, target: Entity, reach: number): boolean {
    const [x, y] = cellOf(player);
    const [tx, ty] = cellOf(target);
    if (cellsBetween(player, target) > reach || !areInWay(y - ty, x - tx)) return false;
    const taken = new Set(Object.values(emIns.getAllEntity()).map((one) => cellOf(one).join()));
    const places = STEP.flatMap((_, way) => {
      const cell = gd.map.caluOnePath(x, y, way, 1);
      return cell ? [cell] : [];
    }).filter(([cx, cy]) => {
      const isNear = Math.max(Math.abs(cx - tx), Math.abs(cy - ty)) <= reach;
      return isNear && !areInWay(cy - ty, cx - tx) && !gd.map.isSafe(cx, cy) && !taken.has(`${cx},${cy}`) && keepsHold(player, [cx, cy]);
    });
    // Beside him rather than above: there nobody's bars lie on the other.
    const [best] = places.sort(([, a], [, b]) => Math.abs(a - ty) - Math.abs(b - ty));
    return !!best && this.step(player, best, WALK);
  }
  private choose(player: Entity): Entity | undefined {
    const { findMonsterid } = gd.arpgInst;
    const isThere = () => foes().some((one) => (one.gameObject as MonsterObject).config?.id === findMonsterid && !isDead(one));
    this.sought = leads(findMonsterid) && !isThere() ? 0 : findMonsterid;
    const current = this.targetOf(player);
    if (current && !this.checkContinue(current) && this.wanted(current) && !this.isUnreached(current)) return current;
    const foe = this.goal(player) ?? striker();
    if (foe && foes().includes(foe) && !this.isUnreached(foe)) return foe;
    this.comeHome();
    const place = this.guajipoint;
    // Before a leader of hers is back nobody draws her away from where he will stand.
    const choice = this.choices(place, place && !this.away && isLeaderDue(place) ? HEART : FIELD);
    const { quarry } = gd.task;
    const hunted = choice.filter((one) => (one.gameObject as MonsterObject).config?.id === quarry);
    return (hunted.length ? hunted : choice).sort((a, b) => oddsOf(a) - oddsOf(b) || cellsBetween(player, a) - cellsBetween(player, b))[0];
  }
  private choices(place: Cell | null, cells = FIELD): Entity[] {
    return foes().filter((one) => this.wanted(one, place, cells) && !this.checkContinue(one) && !this.isUnreached(one));
  }
  /** The leader to whom the player was sent, once he is near: whoever strikes on the way doesn't keep her from him. */
  private goal(player: Entity): Entity | undefined {
    if (!leads(this.sought)) return undefined;
    return foes().find(
      (one) => this.wanted(one) && cellsBetween(player, one) <= FIELD && !this.checkContinue(one) && !this.isUnreached(one),
    );
  }
  /** What the player looks for, else whatever lives round the place and isn't far above her; enemies in a battle however far. */
  private wanted(one: Entity, place = this.guajipoint, cells = FIELD): boolean {
    // Before the war of gods and demons nobody can be hurt: skills would be wasted.
    if (one.entityType === EntityType.PLAYER) return !untilGodsWar();
    if (this.sought) return (one.gameObject as MonsterObject).config?.id === this.sought;
    const [cell, home] = [cellOf(one), this.away?.home ?? this.guajipoint];
    // A long fight elsewhere would keep her from her own place.
    if (isFarAbove(one) || (isLeader(one) && home && apart(cell, home) > FIELD)) return false;
    return !place || apart(cell, place) <= cells;
  }
  private isUnreached({ uid }: Entity): boolean {
    return clock.now < (this.unreached.get(uid) ?? 0);
  }
  private leave({ uid }: Entity): boolean {
    this.unreached.set(uid, clock.now + SULK);
    return false;
  }
  /** Those who fight from afar step back while they wait, if the player wants that. */
  private giveWay(player: Entity, target: Entity): boolean {
    if (player.fighterObject.career === WARRIOR || !gd.player.getSetState(SettingId.keepMoving) || cellsBetween(player, target) > 2)
      return false;
    const [x, y] = cellOf(player);
    const [tx, ty] = cellOf(target);
    const away = gd.map.grid && ([x + Math.sign(x - tx), y + Math.sign(y - ty)] as [number, number]);
    return !!away && (away[0] !== x || away[1] !== y) && gd.map.findPath(x, y, ...away).length === 1 && this.step(player, away, 1);
  }
  protected override approach(player: Entity, target: Entity): boolean {
    return keepsHold(player, cellOf(target)) && super.approach(player, target);
  }
  private goBack(player: Entity): boolean {
    const home = this.guajipoint;
    if (!home || this.sought || holdAt(cellOf(player))) return false;
    const from = cellOf(player);
    const [next] = apart(from, home) > 3 ? gd.map.findPath(...from, ...home) : [];
    return !!next && this.step(player, next, 2);
  }

  getSkill(self: Entity, target: Entity | undefined): number {
    if (!target) return 0;
    if (gd.skill.useGYMZ && islearnAndCDMP(Skills.ghostStep)) {
      gd.skill.useGYMZ = false;
      return Skills.ghostStep;
    }
    const { career } = self.fighterObject;
    const { freeAutoSkllID } = gd.arpgInst;
    const skill =
      this.checkYYSJ() ||
      (islearnAndCDMP(freeAutoSkllID) && freeAutoSkllID) ||
      getCareerSkill(career, SkillKind.help, target) ||
      (useGroupSkill(target) && getCareerSkill(career, SkillKind.group, target)) ||
      getCareerSkill(career, SkillKind.single, target);
    if (skill) return skill;
    return career !== MAGE && gd.player.settingDic[SettingId.plainBetween]?.state !== 0 ? Skills.plain : 0;
  }
  override checkPick(drop: Entity): boolean {
    const { ownerId, dropdata, dropTime, protectedTime, isThrownAway } = drop.gameObject as DropObject;
    if (isThrownAway || !gd.player.checkPinkuUp(dropdata[0])) return false;
    if (ownerId.equals(gd.player.uid)) return !gd.player.autoPet() || (!!gd.group.myTeam && !gd.group.myTeam.groupId.isZero());
    if (ownerId.isZero()) return !gd.player.getSetState(SettingId.leaveFreeGoods);
    return Math.floor(DateUtil.serverNow() / 1000) - dropTime > protectedTime / 1000;
  }
}
