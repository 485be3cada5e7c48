import { crossServer } from '../../maps/battlefields.ts';
import { bossLand } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'duplicate'> = {
  /** The boss of all servers; `param` is how many attempts can be bought up to which price. */
  42001: {
    ...{ id: 42001, mapId: bossLand.id, name: '世界BOSS', duplicateType: 42, totalTime: 120, monsterId: 161 },
    ...{ limitTimes: '0#3', param: '2#20&5#50', showRewards: 42001 },
  },
  25001: { id: 25001, mapId: crossServer.island.id, name: '决战海岛', duplicateType: 25, totalTime: 180, showRewards: 25001 },
  26001: { id: 26001, mapId: crossServer.contest.id, name: '跨服决战', duplicateType: 26, totalTime: 120, showRewards: 25001 },
  33001: { id: 33001, mapId: crossServer.guilds.id, name: '群雄逐鹿', duplicateType: 33, totalTime: 180, showRewards: 25001 },
  69001: {
    id: 69001,
    mapId: crossServer.canyon.id,
    name: '勇者峡谷',
    duplicateType: 27,
    totalTime: 180,
    showRewards: 25001,
    buyTimes: '5#30',
  },
};
