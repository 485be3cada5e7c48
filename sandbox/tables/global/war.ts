import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The war of gods and demons: titles of the commander, demons and gods; points for felling the commander, a player, a beast. */
  18503: { value: '1421#1422#1423' },
  18504: { value: '50#10#1' },
  /** The nation war is configured: its days, and its battles. */
  50001: { value: '1#7' },
  50002: { value: '1#7' },
  /** The platforms on which it offers itself. */
  50009: { value: '1#2#3' },
  /** What another seal of the altar costs, how many can be bought a day, and from when on help is called for there. */
  28305: { value: '2#30' },
  28306: { value: '3' },
  28307: { value: '10001' },
  /** The boss of all servers: what strengthens it by the group of worlds, and its looks. */
  42601: { value: '1#2000&50-1#6000&100-1#12000&200' },
  42606: { value: '161#162#163' },
  42607: { value: '161' },
};
