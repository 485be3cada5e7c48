// The divine outfit of player and hero: a level for each of its parts.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Gmsz } from '../net/modules/gmsz.ts';
import { DataBase } from './DataBase.ts';

type Levels = { [part: number]: number };
type Parts = Payload<typeof Gmsz, 184001>['valueList'];
const levelsOf = (parts: Parts): Levels => Object.fromEntries(parts.flatMap((one) => (one ? [[one.type, one.level]] : [])));

export class GmSzData extends DataBase<'gmsz'> {
  gmShenZhuangLevel: Levels = {};
  heroGmShenZhuangLevel: Levels = {};

  setGMShenZhuang({ valueList, heroValueList }: Payload<typeof Gmsz, 184001>): void {
    this.gmShenZhuangLevel = levelsOf(valueList);
    this.heroGmShenZhuangLevel = levelsOf(heroValueList);
    this.changed();
  }
  onGMSZUpgradeResult({ objType, type, level }: Payload<typeof Gmsz, 184003>): void {
    this[objType === 1 ? 'gmShenZhuangLevel' : 'heroGmShenZhuangLevel'][type] = level;
    this.changed();
  }
  private changed(): void {
    gd.angler.checkShenZhuangHint();
    this.sendNotif('outfitLevels');
  }
}
