import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';
import { SPINS, TIERS } from '../../towers/diceFloors.ts';

export const rows: Rows<'global'> = {
  [GlobalId.commonDice]: { value: TIERS.common },
  [GlobalId.goldenDice]: { value: TIERS.golden },
  [GlobalId.wheelPrices]: { value: SPINS.join('#') },
};
