// The medal that stores experience. Scrolls bring it back; items fill it.
import { cm, gd } from '../globals.ts';
import { GlobalId } from '../tables/names/global.ts';
import { DataBase } from './DataBase.ts';

/** What an item brings, as a share of the whole. */
const PORTION = 0.1;

export class ExpMedalData extends DataBase<'expMedal'> {
  /** From 0 to 1. */
  get share(): number {
    const most = Number(cm.global[GlobalId.experienceCap]?.value ?? 0);
    return most > 0 ? Math.min(1, gd.player.expPopAll.toNumber() / most) : 0;
  }
  /** How many items of experience still fit in; the last may fill it beyond what it needs. */
  getNumToFull(): number {
    return Math.ceil(Number(((1 - this.share) / PORTION).toFixed(6)));
  }
}
