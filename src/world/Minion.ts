// A pet, or somebody who was summoned.
import { SettingId } from '../data/settings.ts';
import { clock, gd } from '../globals.ts';
import { MonsterKind } from '../tables/monsters.ts';
import { Part } from './animation/SkinSorts.ts';
import { Beast } from './Beast.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { MonsterObject } from './GameObject.ts';
import { EntityType, OWN_SIDE } from './types.ts';

const WOMAN = 9004;
/** From one line that it says to the next. */
const BEAT = 25_000;

export class Minion extends Beast {
  private _heartId = 0;

  protected get replaceable(): boolean {
    return true;
  }
  protected get isPet(): boolean {
    return this.config?.type === MonsterKind.pet || this.entityType === EntityType.PET;
  }
  override createComponents(record: MonsterObject): void {
    super.createComponents(record);
    this.fillInfo();
    this._heartId = clock.every(BEAT, () => this.heartBeats());
  }
  protected override fillInfo(): void {
    const { name, truehp, maxHp } = this.monsterObject;
    this._entityInfo?.setText(EntityInfoType.NICKNAME, name, 0xbfe8c8);
    this.checkSystemSet(SettingId.names);
    if (truehp < maxHp) this.setBlood(truehp, maxHp, true);
  }
  protected dressAsPerson(): void {
    this.setPart(Part.body, WOMAN);
  }
  override checkHide(): void {
    for (const setting of [SettingId.hideSummoned, SettingId.hidePets]) this.checkSystemSet(setting);
  }
  override checkSystemSet(setting: number): void {
    const on = !!gd.player.getSetState(setting);
    const info = this._entityInfo;
    if (setting === SettingId.names && this.isPet) on ? info?.showText(EntityInfoType.NICKNAME) : info?.hideText(EntityInfoType.NICKNAME);
    else if (setting === SettingId.simpleMonsters) this.showAnimalType();
    else if (setting === (this.isPet ? SettingId.hidePets : SettingId.hideSummoned) && this.monsterObject.group !== OWN_SIDE)
      this.showOrHide(on);
  }
  heartBeats(): void {
    if (this.inView) this.autoSay();
  }
  autoSay(): void {
    const lines = this.config?.says?.split('&') ?? [];
    if (!this.hidden) this._entityInfo?.rolespeak(lines[Math.floor(Math.random() * lines.length)] ?? '');
  }
  clearHeart(): void {
    clock.clear(this._heartId);
    this._heartId = 0;
  }
  override dispose(): void {
    this.clearHeart();
    super.dispose();
  }
}
