// What a whole formation does for whoever wears its eyes.
import type { Rows } from '../../tables.ts';
import { SHELTER } from '../arrayEyes.ts';

const { buff: id, name, share } = SHELTER;
export const rows: Rows<'buff'> = {
  [id]: { id, name, txt: `受到的伤害降低${share}%`, icon: 'star-pupil', buffeffect: 0, bufferType: 0, cdTime: 0 },
};
