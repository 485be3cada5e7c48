// Alchemy: a line for each kind of pill, for the player and for the hero.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Alchemy } from '../net/modules/alchemy.ts';
import { DataBase } from './DataBase.ts';

type Pill = NonNullable<Payload<typeof Alchemy, 203002>['alchemyBeanList'][number]>;

export class LiandanData extends DataBase<'liandan'> {
  readonly LiandanInfo: { [type: number]: Pill | undefined } = {};
  readonly LiandanInfoHero: { [type: number]: Pill | undefined } = {};

  getLiandanInfo({ roleType, alchemyBeanList }: Payload<typeof Alchemy, 203002>): void {
    for (const pill of alchemyBeanList) if (pill) this.of(roleType)[pill.type] = pill;
    this.changed('alchemyLevels');
  }
  updateNingdan({ roleType, type, level }: Payload<typeof Alchemy, 203004>): void {
    this.of(roleType)[type] = { ...this.pill(roleType, type), level };
    this.changed('alchemyLevel');
  }
  updateRonghe({ roleType, type, goldUsedNum }: Payload<typeof Alchemy, 203006>): void {
    this.of(roleType)[type] = { ...this.pill(roleType, type), goldUsedNum };
    this.changed('fusionGold');
  }
  private of(roleType: number) {
    return roleType === 1 ? this.LiandanInfo : this.LiandanInfoHero;
  }
  private pill(roleType: number, type: number): Pill {
    return this.of(roleType)[type] ?? { type, level: 0, goldUsedNum: 0 };
  }
  private changed(id: 'alchemyLevels' | 'alchemyLevel' | 'fusionGold'): void {
    gd.angler.checkNingDanHint();
    this.sendNotif(id);
  }
}
