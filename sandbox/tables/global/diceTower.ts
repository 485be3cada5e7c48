import type { Rows } from '../../tables.ts';
import { SPINS, TIERS } from '../../towers/diceFloors.ts';

/** What dice and spins cost. */
export const rows: Rows<'global'> = {
  38902: { value: TIERS.common },
  38903: { value: TIERS.golden },
  38904: { value: SPINS.join('#') },
};
