import { MASTER, milestones } from '../../activities/masterTrial.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'mastershow'> = {
  [MASTER]: Object.fromEntries(milestones.map(([value, showReward], i) => [i + 1, { id: i + 1, value, showReward }])),
};
