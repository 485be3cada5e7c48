// A player's character, the own one and all others.
import { inBattle, showsNations } from '../data/battlefields.ts';
import { SettingId } from '../data/settings.ts';
import { INKS } from '../engine/inks.ts';
import { cm, emIns, gd, ncm } from '../globals.ts';
import { Long } from '../net/Long.ts';
import { Slot } from '../tables/items.ts';
import { GROWN } from '../tables/maps.ts';
import { GlobalId } from '../tables/names/global.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { membershipOf } from '../utils/rules/membership.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { PlayerObject } from './GameObject.ts';
import { GameObjectCreator } from './GameObjectCreator.ts';
import { RoleEntity } from './RoleEntity.ts';

const NATION_WAR = 188;
const GUILD_FIGHT = 86;

export class Player extends RoleEntity {
  lastMoveTime = 0;
  get playerObject(): PlayerObject {
    return this.gameObject as PlayerObject;
  }
  get moveNext(): boolean {
    return false;
  }
  protected get own(): boolean {
    return gd.player.uid.equals(this.id);
  }
  protected get ringId(): number {
    return this.own ? gd.wing.roleWing.illusionId : this.record.lightRingId;
  }
  protected get formationItem(): number {
    return this.own ? (gd.player.equipInfo[Slot.formation]?.itemId ?? 0) : this.record.zhenfaId;
  }

  override createComponents(record: PlayerObject): void {
    super.createComponents(record);
    this.checkDuplicateEntityEff();
  }
  protected override fillInfo(): void {
    super.fillInfo();
    const { blueBean, yellowBean, ferro, camp, general } = this.playerObject;
    this._entityInfo?.setTessel(membershipOf({ bean: blueBean, extraBean: yellowBean }), ferro);
    this.updateGuozhan(showsNations() ? camp : 0);
    this.updateZhanJiang(general);
  }
  override setPosition(x: number, y: number): void {
    super.setPosition(x, y);
    if (this.own) this.checkSafe(x, y);
  }
  private checkSafe(x: number, y: number): void {
    const safe = gd.map.isSafe(x, y);
    if (safe === gd.arpgInst.issafe) return;
    gd.arpgInst.issafe = safe;
    const warned = safe || (gd.player.level >= GROWN && (!gd.arpgInst.cfgId || inBattle()));
    if (warned && Logic.platformOpen(cm.global[GlobalId.borderNotices]?.value))
      ncm.mention(Lang.get(safe ? '您已进入安全区域' : '您已进入PK区域、区域内玩家可自由PK'));
    gd.player.sendNotif('safeZone');
  }

  override checkSystemSet(setting: number): void {
    super.checkSystemSet(setting);
    const on = !!gd.player.getSetState(setting);
    const info = this._entityInfo;
    const { record } = this;
    if (setting === SettingId.hideEffects) {
      this.initJianzhen();
    } else if (setting === SettingId.guildNames) info?.showText(EntityInfoType.UNIONNAME);
    else if (setting === SettingId.names)
      for (const line of [EntityInfoType.NICKNAME, EntityInfoType.UNIONNAME]) on ? info?.showText(line) : info?.hideText(line);
    else if (setting === SettingId.careerLevels) info?.showOrHideCareer(record.truehp, record.maxHp, record.level, record.career, on);
    else if (setting === SettingId.realLooks) {
      info?.setYihuo(record.yihuoRank, on);
      if (this.own) return;
      if (this.showsReal) {
        this.changeSkins(...this.models);
        this.showWing();
      } else {
        this.changeSkins(this.plainBody(), 0, 0);
        this.showWing();
      }
      this.initLightRing();
      this.setAction(this.action, this.dir, true);
    }
  }
  updateNameColor(color?: number): void {
    if (!this._entityInfo) return;
    const { unionId, punishmentNum, criminal } = this.record;
    const common = () => Logic.getColorByUnionId(unionId ?? Long.Zero, punishmentNum, criminal, this);
    const bySide = () => (this.own || this.isAlly() ? INKS.good : INKS.bad);
    const inWar = gd.map.config?.cls === NATION_WAR;
    this.setNameColor(color ?? (inWar ? this.getColorByCamp() : inBattle() ? bySide() : common()));
  }
  getColorByCamp(): number {
    if (gd.map.config?.cls !== NATION_WAR) return INKS.white;
    const own = emIns.firstPlayer as Player | null;
    if (!own) return this.own ? INKS.good : INKS.bad;
    return own.playerObject.camp === this.record.camp ? INKS.good : INKS.bad;
  }
  updateShenMo(icon?: string): void {
    this._entityInfo?.setShenMoIcon(icon);
  }
  /** The own player has chosen a camp. In other battles the camp is that of the battle. */
  joinCamp(camp: number): void {
    if (!showsNations()) return;
    this.playerObject.camp = camp;
    this.updateGuozhan(camp);
  }
  updateGuozhan(camp: number): void {
    this._entityInfo?.setGuozhanIcon(camp ? `gz_f${camp}` : undefined);
    if (gd.map.config?.cls !== NATION_WAR) return;
    for (const line of [EntityInfoType.NICKNAME, EntityInfoType.UNIONNAME]) this._entityInfo?.setTxtColor(line, this.getColorByCamp());
  }
  updateZhanJiang(campType: number): void {
    this.playerObject.general = campType;
    const shown = campType && gd.map.config?.cls === NATION_WAR;
    this._entityInfo?.setZhanjiangIcon(shown ? `war_zys${campType}` : undefined);
  }
  /** Whoever holds the prize of the guild fight is marked. */
  checkDuplicateEntityEff(): void {
    const { config, curMapId } = gd.map;
    const marked = config?.cls === GUILD_FIGHT && curMapId === config.id && gd.arpgInst.gangFightingWNFCOwner?.equals(this.id);
    this.worn.set('owner', marked ? Number(cm.global[GlobalId.prizeCarrier]?.value) : undefined);
  }
  clearDuplicateEntityEff(): void {
    this.worn.set('owner');
  }
  override dispose(): void {
    super.dispose();
    GameObjectCreator.playerPool.push(this.playerObject);
  }
}
