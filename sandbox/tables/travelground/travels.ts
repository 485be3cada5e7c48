import { places, questionOf, TRAVELS } from '../../activities/travels.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'travelground'> = {
  [TRAVELS]: Object.fromEntries(
    places.map(({ id, gift, event }) => [id, { id, reward: gift.join('#'), type: event, tipsid: event ? questionOf(event) : '' }]),
  ),
};
