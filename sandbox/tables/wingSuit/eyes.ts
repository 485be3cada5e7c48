import type { Rows } from '../../tables.ts';
import { EYE_SLOTS, EYES, SHELTER } from '../arrayEyes.ts';

const whole = {
  subType: EYE_SLOTS.join('#'),
  describe: Object.values(EYES)
    .map(([name]) => name)
    .join('#'),
};
const sheltered = { buff: SHELTER.buff, buffName: SHELTER.name };
/** Two for each tier: half of the eyes, and all of them. */
export const rows: Rows<'wingSuit'> = {
  1: { ...whole, name: '星辉·启阵', param: 3, attribute: '1#300|6#10|7#20' },
  2: { ...whole, name: '星辉·成阵', param: 6, attribute: '1#700|6#24|7#50', special: 45901, ...sheltered },
  3: { ...whole, name: '曜天·启阵', param: 3, attribute: '1#900|6#30|7#64' },
  4: { ...whole, name: '曜天·成阵', param: 6, attribute: '1#2000|6#64|7#130', special: 45902, ...sheltered },
};
