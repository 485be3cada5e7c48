import { Won } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'box'> = {
  [Won.race]: { items: '1-60000;3041-8;3005-3' },
  [Won.siege]: { items: '1-80000;3041-10;3042-5;3005-4' },
  [Won.guildFight]: { items: '1-60000;3041-8;3005-3' },
  [Won.territory]: { items: '1-80000;3041-10;3042-4;3005-3' },
  [Won.ladder]: { items: '1-20000;3041-5' },
};
