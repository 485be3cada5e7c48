// What the player's keys do: skills, items and the combined skill with the hero; and the buffs that keep an item from being used up.
import { clock, cm, emIns, gameSceneManager, gd, mousePiont, ncm, net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Fight } from '../net/modules/fight.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { ItemCol } from '../tables/items.ts';
import { SkillKind } from '../tables/skills.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { isPlaced, isTooEarly, isVain, reachOf } from '../world/ai/skills.ts';
import { cellsBetween, checkContinue } from '../world/ai/targets.ts';
import { DirectionUtil, STEP } from '../world/Direction.ts';
import type { Entity } from '../world/Entity.ts';
import { type Cell, EntityType } from '../world/types.ts';
import { PlayerEquipment } from './PlayerEquipment.ts';
import { SettingId } from './settings.ts';

/** `type` 1 a skill, 2 an item; `param` is its id, 0 for a free key. */
export type HandKey = { index: number; type: number; param: number };
/** `endTime` −1: ready; 0: cooling down until `cdEndTime`. Server seconds. */
export type NoLossBuff = { buffId: number; endTime: number; cdEndTime: number };

/** Settings that hold the keys: touch by hand index, desktop by position. */
const TOUCH_KEYS = 3000;
const DESKTOP_KEYS = 3100;
/** Combined skills that need no aim. */
const CHARGE = 11051;
const UNAIMED = [CHARGE, 21051];
const PAGE = 9;
const settingOf = (index: number, touch: boolean): number => (touch ? TOUCH_KEYS : DESKTOP_KEYS) + index;
const emptyKeys = (count: number): HandKey[] => Array.from({ length: count }, (_, index) => ({ index, type: 1, param: 0 }));

const mouseCell = (): Cell => {
  const { x, y } = gameSceneManager.mapPoint(mousePiont.x, mousePiont.y);
  return [Math.floor(x / GameDefine.MAP_GRID_WIDTH), Math.floor(y / GameDefine.MAP_GRID_HEIGHT)];
};

export abstract class PlayerActions extends PlayerEquipment {
  /** Keys of the desktop by position. */
  handyKeys = emptyKeys(16);
  /** Keys of the touch layout: two pages, of which the sixth key of the first is the combined skill's. */
  readonly mSkillHandKeyStartIndex = 0;
  readonly mSkillHandCount = PAGE;
  mSkillHandKeysArr = emptyKeys(2 * PAGE);
  /** Settings of keys that the server was asked to fill: nothing else is laid there before it answers. */
  private readonly askedKeys = new Set<number>();
  /** The keys on the screen are still to be built. */
  isfirstHandyKey = true;

  angerTop = 0;
  recoverAngerFullTime?: Long;
  nuqiInfo?: Payload<typeof Fight, 69016>;
  /** The player tapped the setting of the combined skill: its echo makes that skill the active one. */
  clickSetHeJiBtn = false;

  /** By the item that is not used up while the buff runs. */
  lwBuffStaticByItemid: { [itemId: number]: NoLossBuff } = {};
  minBuffTime = 0;
  lwBuffTimeId = 0;

  get mSkillHandDic(): { [index: number]: HandKey } {
    return this.mSkillHandKeysArr;
  }
  getHjHandKeyIndex(): number {
    return this.mSkillHandKeyStartIndex + 5;
  }

  /** Puts a skill (1) or an item (2) on a key, of the current layout unless told; the server keeps it and tells it back. */
  setHandKey(index: number, type: number, param: number, touch = Capability.mobileUI): void {
    const id = settingOf(index, touch);
    if (param) this.askedKeys.add(id);
    net.RoleModel.ins().keepSetting(id, undefined, undefined, param, type);
  }
  isFreeKey({ index, param }: HandKey, touch: boolean): boolean {
    return !param && !this.askedKeys.has(settingOf(index, touch));
  }
  protected freeKeys(): void {
    this.askedKeys.clear();
    this.handyKeys = emptyKeys(16);
    this.mSkillHandKeysArr = emptyKeys(2 * PAGE);
  }
  /** A setting that holds a key: true when it was one. */
  protected storeKey(id: number, { value, value2 }: { value: number; value2: number }): boolean {
    const key = id < DESKTOP_KEYS ? this.mSkillHandKeysArr[id - TOUCH_KEYS] : this.handyKeys[id - DESKTOP_KEYS];
    if (!key) return false;
    this.askedKeys.delete(id);
    key.param = value;
    key.type = value2;
    return true;
  }
  usehandyKey(index: number): void {
    const key = (Capability.mobileUI ? this.mSkillHandKeysArr : this.handyKeys)[index];
    if (!key?.param) return;
    if (key.type === 1) this.useSkill(key.param);
    else if ((gd.bag.itemCDs[key.param] ?? 0) <= clock.now) gd.bag.sendReqUseItem(1, key.param);
  }
  useSkill(skillId: number): void {
    if (this.aim(skillId, !gd.skill.isCd(skillId))) this.cast(skillId);
  }
  /** Chooses a target when there is none that can be struck. False when nothing can be cast yet: the touch layout still waits for a place on the map. */
  private aim(skillId: number, ready: boolean): boolean {
    const player = emIns.firstPlayer;
    if (!player?._entityAI) return false;
    if (player.fighterObject.isDead) {
      ncm.err('倒下时无法施放技能');
      return false;
    }
    const kind = cm.skill[skillId]?.kind;
    const placed = isPlaced(skillId);
    const chosen = () => emIns.getEntity(player._entityTargetId ?? '');
    const isSpared = (one: Entity) => kind !== SkillKind.help && checkContinue(one);
    if (!Capability.mobileUI) {
      const before = chosen();
      if (ready && emIns.mouseRole && (!before || isSpared(before))) emIns.selectEntity(emIns.mouseRole.uid);
      // The pointer shows the place.
      if (!ready || placed) return true;
    }
    if (UNAIMED.includes(skillId)) return true;
    const target = chosen();
    const spared = target && isSpared(target);
    if (!target || spared) {
      if (isVain(skillId, player)) return false;
      const enemy = player._entityAI.findAttEnemy(player);
      if (enemy) emIns.selectEntity(enemy.uid);
      else if (spared && !placed) {
        if (!isTooEarly(skillId, target)) ncm.err('附近没有可攻击的目标');
        return false;
      }
    }
    if (!placed) return true;
    if (isVain(skillId, player)) return false;
    const foe = kind !== SkillKind.help && chosen();
    if (foe && !checkContinue(foe) && cellsBetween(player, foe) <= reachOf(skillId)) return true;
    if (!ready) return false;
    gd.skill.usingSkillid = skillId;
    ncm.mention('点击地面施放');
    return false;
  }
  /** On the touch layout, if the player wants that: the charge listens to where the finger goes. */
  isSmartCharge(skillId: number): boolean {
    return skillId === CHARGE && Capability.mobileUI && gd.player.getSetState(SettingId.smartCharge) > 0;
  }
  /** At once, or first into line with the target. */
  charge(inLine = false): void {
    const player = emIns.firstPlayer;
    if (!player?._entityAI) return;
    const chosen = emIns.getEntity(player._entityTargetId ?? '');
    const target = chosen ?? (inLine ? player._entityAI.findAttEnemy(player) : undefined);
    if (target && !chosen) emIns.selectEntity(target.uid);
    const { gridX: x, gridY: y } = player.gameObject;
    const to = target?.gameObject;
    const [dx, dy] = STEP[to ? DirectionUtil.getForwardByGridXY(x, y, to.gridX, to.gridY) : player.dir] ?? [0, 0];
    if (inLine && target) player._entityAI.WaiuseSkill(CHARGE, undefined, undefined, true);
    else player._entityAI.WaiuseSkill(CHARGE, x + dx, y + dy);
  }
  private cast(skillId: number): void {
    if (this.isSmartCharge(skillId)) {
      this.charge();
      return;
    }
    emIns.firstPlayer?._entityAI?.WaiuseSkill(skillId, ...(Capability.mobileUI ? [] : mouseCell()));
  }

  updateNuQi(msg: Payload<typeof Fight, 69016>): void {
    this.nuqiInfo = msg;
    this.angerTop = msg.angerTop;
    this.recoverAngerFullTime = msg.recoverAngerFullTime;
    this.sendNotif('rage', msg);
  }
  /** The combined skill cannot be used: the rage is not full. */
  isNqCd(): boolean {
    const rage = this.nuqiInfo;
    if (!rage?.angerTop || rage.angerTop !== rage.curRoundAngerTop) return true;
    return rage.recoverAngerFullTime.toNumber() > DateUtil.serverNow();
  }
  checkUseNuQiSkill(): void {
    const id = gd.skill.hejiskillID;
    if (!cm.skill[id] || !gd.skill.roleSkillObject.skillDic[id]?.level) return;
    if (!gd.hero.fightstate) ncm.err('英雄未出战，无法释放');
    else if (this.isNqCd()) ncm.err('怒气值未满无法释放合击技能');
    else this.useNuQiSkill();
  }
  useNuQiSkill(): void {
    const id = gd.skill.hejiskillID;
    if (!cm.skill[id] || !emIns.firstHero || !this.aim(id, !this.isNqCd())) return;
    const player = emIns.firstPlayer;
    const chosen = emIns.getEntity(player?._entityTargetId ?? '');
    const target = chosen && !checkContinue(chosen) ? chosen : player?._entityAI?.findAttEnemy(player);
    if (!target) {
      ncm.err('附近没有可攻击的目标');
      return;
    }
    if (target !== chosen) emIns.selectEntity(target.uid);
    if (target.entityType === EntityType.MONSTER || target.entityType === EntityType.PLAYER)
      net.HeroModel.ins().setTarget(target.gameObject.id as Long);
    // Both go for him, however far he is, wherever the mouse points.
    player?._entityAI?.WaiuseSkill(id);
  }
  /** After the player switched the combined skill: makes the combined skill the active one. */
  changeHeJiBySet(): void {
    if (!this.clickSetHeJiBtn) return;
    this.clickSetHeJiBtn = false;
    const skill = gd.skill.combined();
    if (skill) net.SkillModel.ins().activate(1, skill.skillId);
  }

  /** Rebuilds the table from the dragon patterns that are worn; a new piece starts on its cool-down. */
  checkNotCostBuff(): void {
    const now = DateUtil.serverNow() / 1000;
    const table: typeof this.lwBuffStaticByItemid = {};
    for (let slot = 301; slot <= 306; slot++) {
      const row = cm.buff[this.equipInfo[slot]?.config?.[ItemCol.buff] ?? 0];
      const item = Number.parseInt(row?.parameter ?? '', 10);
      if (row && item) table[item] = this.lwBuffStaticByItemid[item] ?? { buffId: row.id, endTime: 0, cdEndTime: now + row.cdTime / 1000 };
    }
    this.lwBuffStaticByItemid = table;
    this.sendNotif('buffTimes');
    this.checkMinBuffTime();
  }
  checkMinBuffTime(): void {
    const now = DateUtil.serverNow() / 1000;
    let changed = false;
    const pending: number[] = [];
    for (const buff of Object.values(this.lwBuffStaticByItemid)) {
      if (buff.endTime > now) pending.push(buff.endTime);
      else if (buff.endTime > 0) {
        buff.endTime = 0;
        changed = true;
      }
      if (buff.cdEndTime > now) pending.push(buff.cdEndTime);
      else if (buff.cdEndTime) {
        buff.endTime = -1;
        buff.cdEndTime = 0;
        changed = true;
      }
    }
    this.minBuffTime = pending.length ? Math.min(...pending) : 0;
    if (this.minBuffTime) this.updateLwBuffTime();
    if (changed) this.sendNotif('buffTimes');
  }
  /** Looks twice a second whether the earliest time has passed. */
  updateLwBuffTime(): void {
    this.lwBuffTimeId ||= clock.every(500, () => this.updateLwBuffTime());
    if (Math.floor(DateUtil.serverNow() / 1000) <= this.minBuffTime) return;
    clock.clear(this.lwBuffTimeId);
    this.lwBuffTimeId = 0;
    this.checkMinBuffTime();
  }
}
