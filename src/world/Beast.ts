// What monsters and minions have in common: one model of their own, its size, its sounds, and a plain one for whoever wants less to draw.

import { SettingId } from '../data/settings.ts';
import { cm, gd } from '../globals.ts';
import type { MonsterRow } from '../tables/monsters.ts';
import { GlobalId } from '../tables/names/global.ts';
import { AnimalEntity } from './AnimalEntity.ts';
import { ActionSound } from './animation/ActionSound.ts';
import { Action } from './animation/actions.ts';
import type { MonsterObject } from './GameObject.ts';

export abstract class Beast extends AnimalEntity {
  get monsterObject(): MonsterObject {
    return this.gameObject as MonsterObject;
  }
  protected get config(): MonsterRow | undefined {
    return this.monsterObject.config;
  }
  /** Has a model of its own, and is not drawn as a person. */
  protected get isBeast(): boolean {
    return !!this.config?.model && !this.monsterObject.playerModel;
  }
  /** Whether the settings may replace its model. */
  protected abstract get replaceable(): boolean;
  /** The row that says how it looks. */
  protected get look(): MonsterRow | undefined {
    const simple =
      this.replaceable && gd.player.getSetState(SettingId.simpleMonsters)
        ? cm.getMonsterConfig(Number(cm.global[GlobalId.simpleMonster]?.value))
        : undefined;
    return simple ?? this.config;
  }
  protected modelOf(look: MonsterRow): number {
    return look.model;
  }
  /** Whether the model has changed. */
  showAnimalType(): boolean {
    const { look } = this;
    if (!look || !this.isBeast || !this.bianshen(this.modelOf(look))) return false;
    this.showModelScale();
    return true;
  }
  showModelScale(): void {
    const scale = (this.look?.scale ?? 0) / 100;
    if (scale) this.animal?.scale.set(scale);
  }
  protected override dress(): void {
    if (!this.animal) return;
    if (this.isBeast) {
      this.animal.setSortMethod(false);
      this.showAnimalType();
    } else this.dressAsPerson();
    const { dieaudio, attackaudio, walkaudio } = this.config ?? {};
    if (dieaudio) this.animal.addActionSound(Action.die, new ActionSound(dieaudio, 0, true));
    if (attackaudio) this.animal.addActionSound(Action.attack, new ActionSound(attackaudio, 1, true));
    if (walkaudio) this.animal.addActionSound(Action.walk, new ActionSound(walkaudio, 1, true, 30));
  }
  protected abstract dressAsPerson(): void;
  override dispose(): void {
    this.leaveSeat();
    super.dispose();
  }
}
