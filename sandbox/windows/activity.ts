// With what the gallery opens the activity window: a group. The ranking belongs to an activity. The first finder's window shows the message that tells of it.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = {
  [UIType.activities]: [null, 1],
  [UIType.levelRaceRanking]: [2241],
  [UIType.firstPiece]: [{ recycleCfgId: 1, status: 1, playerName: '剑吹雪', leftCount: 30 }],
};
