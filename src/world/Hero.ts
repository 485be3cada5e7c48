// A companion that fights beside its player.
import { SettingId } from '../data/settings.ts';
import { emIns, gd, sceneEffectManager } from '../globals.ts';
import { Slot } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { HeroObject } from './GameObject.ts';
import { RoleEntity } from './RoleEntity.ts';
import { OWN_SIDE } from './types.ts';

const COLOR = 0x88daf6;
const CALLED = 10451;

export class Hero extends RoleEntity {
  get HeroObject(): HeroObject {
    return this.gameObject as HeroObject;
  }
  protected get own(): boolean {
    return this.record.group === OWN_SIDE;
  }
  protected override get showsReal(): boolean {
    return super.showsReal || gd.hero.uid.equals(this.id);
  }
  protected get ringId(): number {
    return this.own ? gd.wing.heroWing.illusionId : this.record.lightRingId;
  }
  protected get formationItem(): number {
    return this.own ? (gd.hero.equipInfo[Slot.formation]?.itemId ?? 0) : this.record.zhenfaId;
  }
  protected override fillInfo(): void {
    super.fillInfo();
    this._entityInfo?.setTxtColor(EntityInfoType.UNIONNAME, COLOR);
  }
  updateNameColor(color?: number): void {
    const { punishmentNum, criminal } = this.record;
    this.setNameColor(color ?? Logic.getColorByPunishmentNum(punishmentNum, criminal, COLOR));
  }
  override checkSystemSet(setting: number): void {
    super.checkSystemSet(setting);
    const on = !!gd.player.getSetState(setting);
    if (setting === SettingId.hideEffects) this.initJianzhen();
    else if (setting === SettingId.realLooks) this._entityInfo?.setYihuo(this.record.yihuoRank, on);
    else if (setting === SettingId.names)
      on ? this._entityInfo?.showText(EntityInfoType.NICKNAME) : this._entityInfo?.hideText(EntityInfoType.NICKNAME);
  }
  /** The own hero appears in a flash when it has been called. */
  addBornEff(): void {
    if (!this.own || !gd.hero.isCallHero) return;
    gd.hero.isCallHero = 0;
    sceneEffectManager.addEntityEffect(this, CALLED, 460, 270, 1);
  }
  override dispose(): void {
    if (emIns.firstHero === this) emIns.firstHero = null;
    super.dispose();
  }
}
