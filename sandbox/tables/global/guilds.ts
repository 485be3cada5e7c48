import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.guildExpansion]: { value: '5&2#200' },
  [GlobalId.guildBeastFood]: { value: '1#3043#10&2#3043#20&3#3043#30' },
  [GlobalId.lairRewards]: { value: '1#3' },
  [GlobalId.fixedAnnouncements]: { value: '' },
};
