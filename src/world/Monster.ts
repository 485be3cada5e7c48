// A monster, or something to gather.

import { SettingId } from '../data/settings.ts';
import { cm, emIns, gd, sceneEffectManager } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Capability } from '../shell/Capability.ts';
import { leads, MonsterKind, type MonsterRow } from '../tables/monsters.ts';
import { GlobalId } from '../tables/names/global.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { Part } from './animation/SkinSorts.ts';
import { Beast } from './Beast.ts';
import { DirectionType } from './Direction.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { MonsterObject } from './GameObject.ts';
import type { SceneEffect } from './types.ts';

const GATHERED = 500;
/** What is gathered or escorted shows its name, too. */
const NAMED: readonly number[] = [MonsterKind.gathering, MonsterKind.cart];

export class Monster extends Beast {
  /** The side last faced: true is left. */
  private _lastLeftRight = false;
  /** Since it came into view it has been on the screen itself. */
  private sighted = false;
  private gathered: SceneEffect | undefined;

  protected get replaceable(): boolean {
    return this.leads || this.config?.type === MonsterKind.plain;
  }
  private get leads(): boolean {
    return leads(this.config);
  }
  private get named(): boolean {
    return NAMED.includes(this.config?.type ?? 0);
  }
  /** Its guard wants to see how it is. */
  private get escorted(): boolean {
    return this.config?.type === MonsterKind.cart;
  }
  override createComponents(record: MonsterObject): void {
    super.createComponents(record);
    this.fillInfo();
  }
  protected override fillInfo(): void {
    const info = this._entityInfo;
    if (!info) return;
    const { config, name, truehp, maxHp } = this.monsterObject;
    const { leads } = this;
    info.setText(leads ? EntityInfoType.MONSTERNAME : EntityInfoType.NICKNAME, name, leads ? 0xffd28a : 0xf4e2c0);
    if (config && config.type !== MonsterKind.plain && !gd.player.getSetState(SettingId.monsterNames))
      info.hideText(EntityInfoType.MONSTERNAME);
    // Who is well and whom nobody looks at needs no name.
    info.inView = leads || this.named || truehp < maxHp;
    if (truehp < maxHp || this.escorted) this.setBlood(truehp, maxHp, true);
    this.updateOwnInfo();
  }
  override initDisplay(): void {
    super.initDisplay();
    this.showCaijiEff();
    this.sighted = false;
  }
  /** It stands on the screen: a leader is chosen on sight, unless the player has somebody else in mind. */
  sight(): void {
    if (this.sighted) return;
    this.sighted = true;
    if (this.leads && !this.monsterObject.isDead && !emIns.lastSelect) emIns.selectEntity(this.uid);
  }
  protected override modelOf(look: MonsterRow): number {
    return look.id === 71 && ['2', '17'].includes(gameVars.platform) ? 4598 : look.model;
  }
  protected dressAsPerson(): void {
    this.initEquipments();
    this.setPart(Part.wing, this.monsterObject.wingModel);
  }

  /** The overlay of whoever is hurt shows, chosen or not. */
  override setBlood(hp: number, max: number, attach = false, flag = false): void {
    super.setBlood(hp, max, attach, flag);
    if (!attach || !this._entityInfo) return;
    this._entityInfo.inView = true;
    // The settings for bars are those of players.
    this._entityInfo.showBlood();
  }
  /** `deselected`: it is the target no more. */
  override noCore(deselected: boolean): void {
    const info = this._entityInfo;
    if (!info) return;
    const { type } = this.config ?? {};
    const { leads } = this;
    const named = leads && !!gd.player.getSetState(SettingId.monsterNames);
    const { truehp, maxHp } = this.monsterObject;
    if (!deselected) {
      info.inView = true;
      if (this.config?.fixHurt !== 2 && type !== MonsterKind.target) this.setBlood(truehp, maxHp, true, true);
    } else if (leads || type === MonsterKind.target) info.hideBlood();
    else info.inView = this.named;
    if (named) info.showText(EntityInfoType.MONSTERNAME);
  }
  override checkSystemSet(setting: number): void {
    const info = this._entityInfo;
    if (setting === SettingId.monsterNames && this.config?.type !== MonsterKind.plain)
      gd.player.getSetState(SettingId.monsterNames)
        ? info?.showText(EntityInfoType.MONSTERNAME)
        : info?.hideText(EntityInfoType.MONSTERNAME);
    else if (setting === SettingId.simpleMonsters) this.showAnimalType();
    else if (setting === SettingId.hideMonsters && this.config?.type === MonsterKind.plain)
      this.hideDisplay(!!gd.player.getSetState(SettingId.hideMonsters));
  }
  override checkHide(): void {
    this.checkSystemSet(SettingId.hideMonsters);
  }
  /** What can be gathered now is marked. */
  showCaijiEff(): void {
    const { config } = this;
    if (this.gathered || !config || !CommonUtils.checkIsCJ(this)) return;
    const can = [1, -2].includes(gd.cangbaotu.checkCanPick(config, this));
    if (can && !splitNum(cm.global[GlobalId.plainGathering]?.value, '#').includes(config.id))
      this.gathered = sceneEffectManager.addEntityEffect(this, GATHERED, 280, 150);
  }
  /** In the war of nations the camp that owns it. */
  updateOwnInfo(): void {
    const owner = gd.guozhan.curMonsterOwnInfo;
    const owned = owner && owner.ownerCamp > 0 && owner.lid.equals(this.id);
    this._entityInfo?.setGuozhanIcon(owned ? `gz_boss_${owner.ownerCamp}` : undefined, EntityInfoType.MONSTERNAME);
  }

  /** Small clients draw monsters from four directions only. */
  override getRealDir(dir: number): number {
    const four = Logic.isMiniGame() || (Capability.mobileUI && this.fourOnly);
    if (!four) return dir;
    if (dir > 4) this._lastLeftRight = true;
    else if (dir >= 1 && dir <= 3) this._lastLeftRight = false;
    const table = this._lastLeftRight ? DirectionType.EIGHT_FROM_FOUR_DIRS_LEFT : DirectionType.EIGHT_FROM_FOUR_DIRS_RIGHT;
    return table[dir < 0 ? this.dir : dir] ?? 0;
  }
  private get fourOnly(): boolean {
    return this.config?.truedir !== 1;
  }
}
