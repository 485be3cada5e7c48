import { SOULS } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'teshu'> = Object.fromEntries(
  SOULS.map(({ says }, i) => [i + 1, { txt: `<font color="#d58cff">神兵之魂·${i + 1}重</font>\n${says}` }]),
);
