// A better chance that an inscription comes out of its hole.
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import type { MingwenRow } from '../../tables/crafts.ts';
import { QStarBuyGailvAlert } from '../forge/QStarBuyGailvAlert.ts';
import { UNIT } from './MingWen.ts';

export class MingWenBuyGaiLvAlert extends QStarBuyGailvAlert {
  protected override get offer() {
    const { probability = 10_000, probabilityCost = '' } = this.opd.data as MingwenRow;
    return { chance: probability, addChance: UNIT, addCost: probabilityCost, addMost: 10 };
  }
  protected override get taken(): [units: number, locked: boolean] {
    return [gd.mingwen.ChaiJieBuyGailvSelectNum, gd.mingwen.ChaiJieBuyGailvLock];
  }
  protected override keep(units: number, locked: boolean): void {
    assign(gd.mingwen, { ChaiJieBuyGailv: Number(units > 0), ChaiJieBuyGailvSelectNum: units, ChaiJieBuyGailvLock: locked });
  }
}
