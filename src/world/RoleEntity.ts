// What players and heroes have in common: wings, rings of light, formations, ranks, titles, and how the display settings change all that.
import { inBattle } from '../data/battlefields.ts';
import { SettingId } from '../data/settings.ts';
import { cm, gd } from '../globals.ts';
import type { JunxianRow } from '../tables/looks.ts';
import { Logic } from '../utils/Logic.ts';
import { AnimalEntity } from './AnimalEntity.ts';
import { AppearanceEffects } from './AppearanceEffects.ts';
import { Part } from './animation/SkinSorts.ts';
import { dressUp } from './appearance.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { PlayerObject, Swords } from './GameObject.ts';
import { warTitles } from './instances/camps.ts';
import { isOnOwnSide } from './sides.ts';

const SWORDS = 7;

export abstract class RoleEntity extends AnimalEntity {
  protected readonly worn = new AppearanceEffects(this);

  protected get record(): PlayerObject {
    return this.fighterObject as PlayerObject;
  }
  /** The player's own, or its hero. */
  protected abstract get own(): boolean;
  /** Of the wings that the owner has chosen. */
  protected abstract get ringId(): number;
  protected abstract get formationItem(): number;
  abstract updateNameColor(color?: number): void;

  override createComponents(record: PlayerObject): void {
    super.createComponents(record);
    this.fillInfo();
    this.initLightRing();
    this.initZhenfa();
    this.initJianzhen();
  }
  protected override fillInfo(): void {
    const { record } = this;
    const info = this._entityInfo;
    if (!info) return;
    info.setText(EntityInfoType.NICKNAME, record.name);
    this.updateUnionName(record.unionName);
    this.updateNameColor();
    if (gd.player.getSetState(SettingId.lifeBars)) info.showBlood();
    this.setInner(record.delayInner, record.maxInner);
    this.setHuDun(record.hudun, record.hudunMax);
    this.updateJunX(record.career);
    for (const setting of [SettingId.lifeNumbers, SettingId.titles, SettingId.names, SettingId.careerLevels]) this.checkSystemSet(setting);
    this.initYihuo();
  }
  protected override dress(): void {
    if (this.showsReal) {
      this.initEquipments();
      this.showWing();
    } else this.changeSkins(this.plainBody(), 0, 0);
    if (this.record.bianshenModel) this.bianshen(this.record.bianshenModel);
    this.setInvisible(this.record.invisible);
  }

  override checkSystemSet(setting: number): void {
    const on = !!gd.player.getSetState(setting);
    const info = this._entityInfo;
    const { record } = this;
    if (setting === SettingId.hideFormations) this.initLightRing();
    else if (setting === SettingId.militaryRanks) this.updateJunX(record.career);
    else if (setting === SettingId.lifeNumbers) info?.showBloadValue(on);
    else if (setting === SettingId.lifeBars) on ? info?.showBlood() : info?.hideBlood();
    else if (setting === SettingId.titles) {
      const battle = inBattle();
      // Who fights for whom in the war of gods and demons is a title, too.
      const [first = 0, ...more] = [record.titleId, record.titleId1, record.titleId2].filter((id) => !battle || warTitles().includes(id));
      info?.setTitle(first, on, ...more);
      info?.setHuiJi(record.fashionHuiJiId, on && !battle);
    } else if (setting === SettingId.realHats) {
      if (this.changeSkins(...this.models)) this.setAction(this.action, this.dir, true);
    } else if ((setting === SettingId.hidePlayers || setting === SettingId.hideAllies) && !this.own) this.showOrHide(this.isHidden());
  }
  override checkHide(): void {
    this.checkSystemSet(SettingId.hidePlayers);
  }
  /** All others, or those of the own side. */
  private isHidden(): boolean {
    return !!gd.player.getSetState(SettingId.hidePlayers) || (!!gd.player.getSetState(SettingId.hideAllies) && this.isAlly());
  }
  isAlly(): boolean {
    return isOnOwnSide(this);
  }
  protected get models(): [number, number, number, number, number] {
    const { clothModel, weaponModel, hatModel, fuweaponModel, weaponEffectModel } = this.record;
    return [clothModel, weaponModel, hatModel, fuweaponModel, weaponEffectModel];
  }

  // Figure

  /** Whether it has got wings that it had not before. */
  updateWing(model: number): boolean {
    this.record.wingModel = model;
    return this.setPart(Part.wing, this.showsReal ? model : 0) && model > 0;
  }
  showWing(): void {
    this.updateWing(this.record.wingModel);
  }
  /** Something else is worn, or by somebody else. */
  updateSex(): void {
    const { record } = this;
    dressUp(record);
    if (!this.showsReal) {
      this.changeSkins(this.plainBody(), 0, 0);
      this.setAction(this.action, this.dir, true);
      return;
    }
    this.updateWing(record.wingModel);
    const [cloth, weapon, hat, secondary, glow] = this.models;
    this.updateEquipments(weapon, cloth, hat, secondary, glow);
  }
  /** Another piece is worn: it may also burn over the head or shine underfoot. */
  updateWorn(): void {
    this.updateSex();
    this.initYihuo();
    this.initZhenfa();
  }
  setInvisible(on: boolean): void {
    this.record.invisible = on;
    if (this.animal) this.animal.opacity = on ? 0.7 : 1;
  }

  // Over the head

  updateUnionName(name: string): void {
    this.record.unionName = name;
    this._entityInfo?.setText(EntityInfoType.UNIONNAME, name);
  }
  updateName(name: string): void {
    this.record.name = name;
    if (name) this._entityInfo?.setText(EntityInfoType.NICKNAME, name);
  }
  private initYihuo(): void {
    this._entityInfo?.setYihuo(this.record.yihuoRank, !!gd.player.getSetState(SettingId.realLooks));
  }
  /** −1 leaves a title as it is. */
  updateTitle(title: number, title1: number, title2: number): void {
    const { record } = this;
    if (title !== -1) record.titleId = title;
    if (title1 !== -1) record.titleId1 = title1;
    if (title2 !== -1) record.titleId2 = title2;
    this.checkSystemSet(SettingId.titles);
  }
  updateHuiJi(fashionId: number): void {
    this.record.fashionHuiJiId = fashionId;
    this.checkSystemSet(SettingId.titles);
  }
  /** Ranks from the higher ones on have an effect, the others a name with a badge. */
  updateJunX(career: number, row?: JunxianRow): void {
    const { record } = this;
    if (row) record.junXCfg = row;
    const rank = record.junXCfg?.lv && gd.player.getSetState(SettingId.militaryRanks) ? record.junXCfg : undefined;
    const ofCareer = (list: string) => list.split('&')[career - 1] ?? '';
    const effect = Number(ofCareer(rank?.effect ?? ''));
    this.worn.set('junX', effect);
    const info = this._entityInfo;
    if (!info) return;
    const name = effect || !rank ? '' : rank.name.includes('&') ? ofCareer(rank.name) : rank.name;
    info.setTexts(EntityInfoType.JUNXIANNAME, name, !!name, rank?.color);
    info.setFhLeftIcon(name && rank ? `actor_hud_20${badge(rank.lv)}` : undefined);
    info.locateY();
  }
  clearJunXEff(): void {
    this.worn.set('junX');
  }

  // Effects

  /** The seven-star array shows when all seven swords are there, brighter when they are awake. */
  initJianzhen(): void {
    const info = this.record.jianzhenInfo;
    const whole = info && gd.jianzhen.getSuitNum(info) === SWORDS && !gd.player.getSetState(SettingId.hideEffects);
    const awake = whole ? gd.jianzhen.getJuexingLevel(info) : 0;
    this.worn.set('jianzhen', whole ? (awake >= 2 ? 653 : awake === 1 ? 654 : 656) : undefined, 160, 150);
  }
  updateJianzhen(info: Swords): void {
    this.record.jianzhenInfo = info;
    this.initJianzhen();
  }
  initLightRing(): void {
    const ring = this.record.wingModel ? cm.ring[this.ringId] : undefined;
    this.worn.set('lightRing', ring?.group && !gd.player.getSetState(SettingId.hideFormations) ? ring.effect : undefined, 160, 150);
  }
  updateLightRing(): void {
    this.initLightRing();
  }
  initZhenfa(): void {
    const item = this.formationItem;
    this.worn.set('zhenfa', item ? Logic.getEquipId(this.record.sex, item, 6) : undefined, 187, 203, 65);
  }
  clearZhenfaEffect(): void {
    this.worn.set('zhenfa');
  }
  override dispose(): void {
    this.leaveSeat();
    this.worn.clear();
    super.dispose();
  }
}

/** 1 to 40 as they are, those above on the badges from 31 on. */
function badge(lv: number): string {
  return lv < 10 ? `0${lv}` : lv > 40 ? `3${lv % 10}` : String(lv);
}
