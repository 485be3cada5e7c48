import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** What each of a piece's three inscription holes costs. */
  36704: { value: '93406#5|93406#15|93406#30' },
};
