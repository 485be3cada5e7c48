// With what calls for help and results open, and what the server tells before.
import { Long } from '../../src/net/Long.ts';
import { Fairyisland } from '../../src/net/modules/fairyisland.ts';
import { Union } from '../../src/net/modules/union.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';

const call = {
  ...{ recordId: Long.from(9), assistType: 10, seekerId: Long.from(101), seekerName: '剑吹雪', assistMapId: 4 },
  ...{ assistMonsterId: 121, x: 15, y: 16, uniqueMid: Long.Zero },
};
const won = [
  { itemId: 7, count: 20 },
  { itemId: 3041, count: 5 },
];
const ranks = ['青锋会', '听雨楼', '镇岳盟', '青衫社'].map((unionName, i) => ({
  ...{ rank: i + 1, unionName, pointMum: 3 - i, score: 5200 - i * 1100 },
}));
export const asked = {
  [UIType.calls]: (player: Player) => player.send(Union, 23087, { infos: [call, { ...call, seekerName: '青衫客', assistMapId: 2 }] }),
  [UIType.raceResult]: (player: Player) => player.send(Fairyisland, 197001, { unionInfos: ranks }),
};
export const opened = {
  [UIType.lairTeam]: [{ id: 6001 }],
  [UIType.raceResult]: [won],
  [UIType.callForHelp]: [call],
  [UIType.ladderResult]: [{ result: 1, rankStage: 3, star: 2, continuousWinCount: 4, rewardList: won }],
  [UIType.fightResult]: [{ duplicateId: 0, result: 1, rank: 2, score: 130, rewardList: won }],
  [UIType.trialResult]: [{ storey: 12, star: 3, itemList: won }],
  [UIType.lairResult]: [{ result: 1, rewardList: won }],
  [UIType.territoryResult]: [{ result: 0, rewardList: won.slice(0, 1) }],
  [UIType.assistResult]: [{ itemBean: won.slice(0, 1) }],
};
