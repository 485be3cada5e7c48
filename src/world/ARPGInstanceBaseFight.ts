// What happens in fights: strikes, hit points, shields, buffs, deaths and revivals, as the server tells them.
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import {
  arpgBuffManager,
  audioManager,
  clock,
  cm,
  emIns,
  gameSceneManager,
  gd,
  ncm,
  sceneEffectManager,
  skillManager,
} from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Buff } from '../net/modules/buff.ts';
import type { Fight } from '../net/modules/fight.ts';
import type { MapModule } from '../net/modules/map.ts';
import type { BuffRow } from '../tables/skills.ts';
import { Logic } from '../utils/Logic.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import { ARPGInstanceBaseView, middleOf } from './ARPGInstanceBaseView.ts';
import { Action } from './animation/actions.ts';
import { DirectionUtil } from './Direction.ts';
import { EntityDeadFsm, EntityForceMoveFsm, EntityFreeFsm, EntityYeManFsm } from './EntityFSM.ts';
import { Layer } from './layers.ts';
import { strikeAction } from './strikes.ts';
import { type EntityId, OWN_SIDE } from './types.ts';

/** The light around whoever rises. */
export const NEW_LEVEL = 384;
const CHARGE_SPEED = 10;
const CHARGE_SOUND = 10501;
const NO_LOSS = 3154;
/** With such a share of her life somebody is as good as unhurt. */
const WELL = 0.8;
/** Classes of skills beyond it take player and hero together. */
const COMBINED = 100;
/** The setting that tells of a skill, by the one that lets it be cast by itself. */
const HINTS: Record<number, number> = {
  [SettingId.fireSword]: SettingId.fireSwordHint,
  [SettingId.sunSword]: SettingId.sunSwordHint,
};
type Hurt = NonNullable<Payload<typeof Fight, 69002>['hurtList'][number]>;
type Change = { updateType: number; value: EntityId };

const find = (id: EntityId) => emIns.getEntity(id.toString()) as AnimalEntity | undefined;
const isOwnHero = ({ uid }: AnimalEntity): boolean => !gd.hero.uid.isZero() && uid === gd.hero.uid.toString();

export abstract class ARPGInstanceBaseFight extends ARPGInstanceBaseView {
  /** How many blows are still on their way to somebody. */
  private readonly aimed = new Map<string, number>();

  /** A skill was cast: its effects fly, and whoever it meets is hurt. */
  skill(cast: Payload<typeof Fight, 69002>): void {
    const caster = find(cast.attackerId);
    const target = find(cast.targetId);
    gd.skill.checkUseGYMZ(cast);
    // The own swing was shown when it was sent.
    if (caster && caster !== emIns.firstPlayer && !caster.fighterObject.isDead) this.swing(caster, cast, target);
    const at = target ?? middleOf(cast.x, cast.y);
    const hurts = cast.hurtList.filter((hurt) => hurt !== undefined);
    const own = emIns.firstPlayer;
    if (caster && caster !== own && hurts.some(({ targetId }) => own?.id.equals(targetId))) {
      gd.arpgInst.struckBy = { uid: caster.uid, at: clock.now };
      const { truehp = 0, maxHp = 0 } = own?.fighterObject ?? {};
      if (truehp >= maxHp * WELL) gd.arpgInst.wellAt = clock.now;
    }
    for (const { targetId, hp } of hurts) this.aimAt(targetId, hp.toNumber());
    for (const { targetId } of hurts) {
      const [foe, ...more] = [caster, find(targetId)].filter((one) => one?.gameObject.group !== OWN_SIDE);
      if (foe && !more.length) gd.arpgInst.exchangeBlows(foe);
    }
    const landed = () => {
      for (const hurt of hurts) this.hurt(hurt);
    };
    skillManager.cast({ from: caster, skillid: cast.skillId, level: cast.level, target, targetX: at.x, targetY: at.y, landed });
    if (caster && caster === emIns.firstPlayer) this.remark(cast.skillId);
  }
  /** What the player wants to notice of her own skills. */
  private remark(skillId: number): void {
    const row = cm.skill[skillId];
    if (!row) return;
    if (row.cls > COMBINED && gd.player.getSetState(SettingId.shake)) gameSceneManager.curInstance?.shake();
    if (gd.player.getSetState(HINTS[row.auto ?? 0] ?? 0)) ncm.mention(`释放${row.name}`);
  }
  /** What the server counts holds at once; it is seen when the blow lands. */
  private aimAt(id: EntityId, hp: number): void {
    const entity = find(id);
    if (!entity) return;
    entity.fighterObject.truehp = hp;
    this.aimed.set(entity.uid, (this.aimed.get(entity.uid) ?? 0) + 1);
  }
  private swing(caster: AnimalEntity, { skillId, x, y }: Payload<typeof Fight, 69002>, target: AnimalEntity | undefined): void {
    const to = target?.gameObject ?? { gridX: x, gridY: y };
    const { gridX, gridY } = caster.gameObject;
    caster.setAction(strikeAction(caster, skillId), DirectionUtil.getForwardByGridXY(gridX, gridY, to.gridX, to.gridY), true);
  }
  private hurt({ targetId, hurt, type }: Hurt): void {
    const uid = targetId.toString();
    const left = (this.aimed.get(uid) ?? 1) - 1;
    if (left) this.aimed.set(uid, left);
    else this.aimed.delete(uid);
    const entity = find(targetId);
    if (!entity) return;
    const { fighterObject: record } = entity;
    const lost = hurt.toNumber();
    record.delayhp = record.truehp;
    entity.showBloodEffect(-lost, 0, type);
    // Whoever has fallen already doesn't flinch: that would put her on her feet again.
    if (record.isDead && !left) this.fall(entity);
    else if (lost && entity.curFsm !== EntityDeadFsm.Instance && !entity.walking && !entity.isBusy) entity.setAction(Action.hit);
    this.drawBlood(entity);
    entity._entityAI?.hpChanged(entity);
    this.protect(entity);
  }
  /** What the player's settings do when life or magic run low. */
  private protect(entity: AnimalEntity): void {
    if (entity === emIns.firstPlayer || isOwnHero(entity)) gd.setting.checkHp3();
  }
  /** Those who are well show no bar, but for one's own. */
  protected drawBlood(entity: AnimalEntity): void {
    const { truehp, delayhp, maxHp } = entity.fighterObject;
    const shown = entity === emIns.firstPlayer || isOwnHero(entity) || truehp < maxHp;
    entity.setBlood(delayhp, maxHp, shown, shown);
  }

  updateHpMp(state: Payload<typeof Fight, 69004>): void {
    const entity = find(state.lid);
    if (!entity) return;
    const record = entity.fighterObject;
    const own = entity === emIns.firstPlayer;
    const hp = state.hp.toNumber();
    const gains = { inner: state.inner - record.trueInner, mp: state.mp - record.trueMp, hp: hp - record.truehp };
    assign(record, {
      trueInner: state.inner,
      delayInner: state.inner,
      trueMp: state.mp,
      delayMp: state.mp,
      truehp: hp,
      delayhp: hp,
    });
    if (gains.inner) entity.setInner(record.delayInner, record.maxInner, false);
    if (gains.mp) {
      if (gains.mp > 0) entity.showBloodEffect(gains.mp, 0, state.mpType);
      this.drawBlood(entity);
      entity._entityAI?.hpChanged(entity);
      if (own) gd.arpgInst.sendNotif('innerForce');
      else if (isOwnHero(entity)) gd.arpgInst.sendNotif('heroInnerForce');
    }
    if (gains.hp) {
      entity.showBloodEffect(gains.hp, 0, state.hpType);
      this.drawBlood(entity);
      entity._entityAI?.hpChanged(entity);
    }
    if (own) {
      gd.player.mp = state.mp;
      gd.arpgInst.sendNotif('life');
    }
    if (isOwnHero(entity)) {
      assign(gd.hero, { mp: state.mp, hp, inner: state.inner });
      gd.arpgInst.sendNotif('heroLife');
    }
    this.protect(entity);
    if (hp <= 0) this.fall(entity);
  }
  private fall(entity: AnimalEntity): void {
    entity.fighterObject.isDead = true;
    if (entity.curFsm !== EntityDeadFsm.Instance) entity.changeFSMState(EntityDeadFsm.Instance);
  }

  updateAttr({ lid, updateList }: { lid: EntityId; updateList: readonly (Change | undefined)[] }): void {
    const entity = find(lid);
    if (!entity) return;
    const record = entity.fighterObject;
    const marks = new Set<'hp' | 'mp' | 'inner' | 'career' | 'level'>();
    for (const change of updateList) {
      if (!change) continue;
      const value = change.value.toNumber();
      if (change.updateType === 1) assign(record, { maxHp: value, delayhp: Math.min(record.delayhp, value) });
      else if (change.updateType === 2) assign(record, { truehp: value, delayhp: value });
      else if (change.updateType === 3) record.maxMp = value;
      else if (change.updateType === 4) assign(record, { trueMp: value, delayMp: value });
      else if (change.updateType === 5) {
        record.level = value;
        marks.add('level');
        sceneEffectManager.addEffect(NEW_LEVEL, { target: entity, x: entity.x, y: entity.y, layer: Layer.info, loop: 1 });
      } else if (change.updateType === 6) record.career = value;
      else if (change.updateType === 7) record.maxInner = value;
      else if (change.updateType === 8) assign(record, { trueInner: value, delayInner: value });
      const mark = ([undefined, 'hp', 'hp', 'mp', 'mp', undefined, 'career', 'inner', 'inner'] as const)[change.updateType];
      if (mark) marks.add(mark);
    }
    const { arpgInst, hero } = gd;
    const { truehp: hp, maxHp: hpMax, trueMp: mp, maxMp: mpMax, trueInner: inner, maxInner: innerMax } = record;
    if (entity === emIns.firstPlayer) {
      if (marks.has('hp')) arpgInst.sendNotif('life');
      if (marks.has('mp')) {
        gd.player.mp = mp;
        arpgInst.sendNotif('innerForce');
      }
    } else if (isOwnHero(entity)) {
      if (marks.has('hp')) assign(hero, { hp, hpMax });
      if (marks.has('mp')) assign(hero, { mp, mpMax });
      if (marks.has('hp') || marks.has('mp')) arpgInst.sendNotif('heroLife');
      if (marks.has('inner')) {
        assign(hero, { inner, innerMax });
        arpgInst.sendNotif('heroInnerForce');
      }
    }
    if (marks.has('hp') || marks.has('mp')) this.protect(entity);
    if (marks.has('hp')) this.drawBlood(entity);
    if (marks.has('inner')) entity.setInner(record.delayInner, innerMax, false);
    if (marks.has('career')) entity.setJunxian(entity.uid);
    if (marks.has('career') || marks.has('level')) entity.checkSystemSet(SettingId.careerLevels);
  }
  updateInner({ lid, inner }: Payload<typeof Fight, 69009>): void {
    const entity = find(lid);
    if (!entity) return;
    assign(entity.fighterObject, { trueInner: inner, delayInner: inner });
    entity.setInner(inner, entity.fighterObject.maxInner, false);
    entity._entityAI?.hpChanged(entity);
  }
  updateHuDun({ lid, dunCount, maxCount }: Payload<typeof Fight, 69017>): void {
    const entity = find(lid);
    if (!entity) return;
    assign(entity.fighterObject, { hudun: dunCount, hudunMax: maxCount });
    entity.setHuDun(dunCount, maxCount);
  }
  setskilDc({ skillId, left }: Payload<typeof Fight, 69005>): void {
    gd.skill.startCd(skillId, left);
  }

  // Pushed, thrown and drawn

  private push(id: EntityId, x: number, y: number): void {
    const entity = find(id);
    if (!entity) return;
    entity.pathArr = null;
    entity.prepareToMove(x, y, CHARGE_SPEED);
    entity.changeFSMState(EntityForceMoveFsm.Instance);
    entity.setPosition(x, y);
  }
  ymcz({ attackerId, x, y, targetList }: Payload<typeof Fight, 69003>): void {
    for (const one of targetList) if (one) this.push(one.targetId, one.x, one.y);
    const attacker = find(attackerId);
    if (!attacker) return;
    audioManager.playSound(CHARGE_SOUND);
    attacker.yeman = true;
    attacker.pathArr = null;
    attacker.prepareToMove(x, y, CHARGE_SPEED);
    attacker.changeFSMState(EntityYeManFsm.Instance);
    attacker.setPosition(x, y);
  }
  kangJu({ targetList }: Payload<typeof Fight, 69007>): void {
    for (const one of targetList) if (one) this.push(one.targetId, one.x, one.y);
  }
  pingyi({ lid, x, y }: Payload<typeof Fight, 69013>): void {
    this.push(lid, x, y);
  }

  // Death and revival

  die({ lid }: Payload<typeof Fight, 69006>): void {
    const entity = find(lid);
    if (!entity) return;
    assign(entity.fighterObject, { truehp: 0, isDead: true });
    if (entity === emIns.firstPlayer) {
      entity.pathArr = null;
      gd.arpgInst.endTalk();
    }
    // Nobody falls before the blow has landed.
    if (this.aimed.has(entity.uid)) return;
    entity.fighterObject.delayhp = 0;
    this.fall(entity);
    entity._entityAI?.hpChanged(entity);
  }
  relive({ lid, hp, x, y }: Payload<typeof MapModule, 67019>): void {
    const entity = find(lid);
    if (!entity) return;
    const life = hp.toNumber();
    this.aimed.delete(entity.uid);
    assign(entity.fighterObject, { isDead: false, truehp: life, delayhp: life });
    assign(entity, middleOf(x, y));
    entity.setPosition(x, y);
    entity.relive();
    entity.changeFSMState(EntityFreeFsm.Instance);
    const { assistState: state, assistTargetId } = entity.fighterObject;
    if (state && assistTargetId) this.updatePlayerAssistInfo({ lid, state, assistTargetId });
    this.drawBlood(entity);
    entity._entityAI?.hpChanged(entity);
    if (entity === emIns.firstPlayer) Logic.hideReliveDialog();
  }

  // Buffs

  addBuff(buff: Payload<typeof Buff, 70002>): void {
    const row = cm.buff[buff.buffId];
    if (!row) return;
    const entity = find(buff.lid);
    if (entity && row.cdShow) this.showCooling(entity, buff);
    else if (entity) {
      if (row.piaozi) entity.showBloodEffect(0, 0, row.piaozi);
      if (this.teshuchuli(entity, row)) return;
      const { buffId: buffid, bid: lid, lid: targetId, endTime: time, param } = buff;
      arpgBuffManager.addBuff(entity, { buffType: row.buffeffect, targetId, time, lid, buffid, param });
    }
    if (row.bufferType !== NO_LOSS) return;
    const kept = gd.player.lwBuffStaticByItemid[Number.parseInt(row.parameter ?? '', 10)];
    if (!kept) return;
    assign(kept, { endTime: buff.endTime, cdEndTime: buff.buffCdEndTime });
    gd.player.checkMinBuffTime();
  }
  private showCooling(entity: AnimalEntity, { buffId, buffCdEndTime: cdTime, lid }: Payload<typeof Buff, 70002>): void {
    const role = lid.equals(gd.player.uid) ? gd.player : isOwnHero(entity) ? gd.hero : undefined;
    if (role) {
      role.spBuff[buffId] = { buffId, id: buffId, cdTime };
      role.spBuffCd[buffId] = cdTime;
    }
    gd.arpgInst.sendNotif('shownBuffCame', { entity, id: buffId });
  }
  /** A map kind may take a buff for itself: then it is no buff of the entity. */
  protected teshuchuli(_entity: AnimalEntity, _row: BuffRow): boolean {
    return false;
  }
  /** A buff that shows once and leaves nothing. */
  addOnceBuff({ lid, buffId }: Payload<typeof Buff, 70007>): void {
    const kind = cm.buff[buffId]?.piaozi;
    if (kind) find(lid)?.showBloodEffect(0, 0, kind);
  }
  removeBuff({ lid, bid }: Payload<typeof Buff, 70001>): void {
    const entity = find(lid);
    if (entity) arpgBuffManager.removeBuff(entity, bid);
  }
}
