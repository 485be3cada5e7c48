import { laps, rewardId, TRAVELS } from '../../activities/travels.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'travelreward'> = {
  [TRAVELS]: Object.fromEntries(
    laps.map((lap, i) => [
      i + 1,
      Object.fromEntries(
        lap.map(({ point, gift }, at) => {
          const id = rewardId(i + 1, at);
          return [id, { id, point, reward: gift.join('#') }];
        }),
      ),
    ]),
  ),
};
