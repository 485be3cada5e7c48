// The divine outfit of player and hero: a level for each of its parts.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Gmsz } from '../net/modules/gmsz.ts';
import { GlobalId } from '../tables/names/global.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type Levels = { [part: number]: number };
type Parts = Payload<typeof Gmsz, 184001>['valueList'];
/**
 * Absent entries are skipped, and if a type comes twice the later level wins.
 */
const levelsOf = (parts: Parts): Levels => Object.fromEntries(parts.flatMap((one) => (one ? [[one.type, one.level]] : [])));

export class GmSzData extends DataBase<'gmsz'> {
  gmShenZhuangLevel: Levels = {};
  heroGmShenZhuangLevel: Levels = {};

  /** Cloth and weapon of each outfit, which are counted from 1. */
  get outfits(): { cloth: number; weapon: number }[] {
    // Entries are separated by & and their fields by #; the first field is ignored. An entry
    // 5#11#12 thus gives cloth 11 and weapon 12. The array is built anew on every read.
    return (cm.global[GlobalId.outfits]?.value ?? '').split('&').map((entry) => {
      const [, cloth = 0, weapon = 0] = splitNum(entry, '#');
      return { cloth, weapon };
    });
  }
  /**
   * A part without a record counts as level 0, so its next row is the one for level 1.
   */
  levelOf(outfit: number, role: number): number {
    return byRole(role, this.gmShenZhuangLevel, this.heroGmShenZhuangLevel)[outfit] ?? 0;
  }
  /** The cloth is there, and so is the price of the next level. */
  canRise(outfit: number, role: number): boolean {
    const next = cm.gmsz[outfit]?.[this.levelOf(outfit, role) + 1];
    // Outfits count from 1 but the array from 0, so outfit 1 reads entry 0. Without a row for the
    // next level, as at the top, the answer is false before any cost is checked.
    return !!gd.fame.ownedBy(role)[this.outfits[outfit - 1]?.cloth ?? 0] && !!next && Logic.checkCostItems(next.cost);
  }

  setGMShenZhuang({ valueList, heroValueList }: Payload<typeof Gmsz, 184001>): void {
    this.gmShenZhuangLevel = levelsOf(valueList);
    this.heroGmShenZhuangLevel = levelsOf(heroValueList);
    this.changed();
  }
  onGMSZUpgradeResult({ objType, type, level }: Payload<typeof Gmsz, 184003>): void {
    // Changes one level in place and leaves the others, whereas setGMShenZhuang replaces both
    // records. Any objType other than 1 goes to the hero.
    this[objType === 1 ? 'gmShenZhuangLevel' : 'heroGmShenZhuangLevel'][type] = level;
    this.changed();
  }
  private changed(): void {
    gd.angler.checkShenZhuangHint();
    this.sendNotif('outfitLevels');
  }
}
