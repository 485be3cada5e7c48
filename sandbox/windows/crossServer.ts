// The boss of all servers, its state and how a fight with it has ended; the same of the battles.
import { Long } from '../../src/net/Long.ts';
import { Gamepvp } from '../../src/net/modules/gamepvp.ts';
import { Stronghold } from '../../src/net/modules/stronghold.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { tellBoss, tellRanking } from '../crossServer/worldBoss.ts';
import type { Player } from '../game/Player.ts';

const itemBean = [1, 3041, 3042, 3005, 93901, 3001, 3002, 3011, 3044].map((itemId, i) => ({ itemId, count: 5 + i }));
const won = itemBean.slice(0, 4);
const best = ['剑吹雪', '沈醉花荫', '青衫客', '铁马冰河', '月落乌啼'].map((roleName, i) => ({ rank: i + 1, roleName, score: 90 - 13 * i }));
export const opened = {
  [UIType.worldBossResult]: [{ duplicateId: 42001, itemBean, hurt: Long.from(1_234_567) }],
  [UIType.islandRanks]: [{ result: 1, score: 50, itemBean: won, rankBean: best }],
  [UIType.otherTeams]: [{ type: 2, lookOtherTeam: false }],
  [UIType.worldBossBonus]: [{ group: 80 }],
  [UIType.battleResult]: [{ type: 2, result: 1, score: 30, itemBean: won }],
};
const known = (player: Player): void => {
  tellBoss(player);
  tellRanking(player, 1);
};
export const asked = {
  [UIType.sharedServers]: known,
  [UIType.crossRewards]: known,
  [UIType.strongholdResult]: (player: Player) => {
    const others = best.map(({ roleName, score }, i) => ({ rid: Long.from(1001 + i), name: roleName, team: 2, killCount: i, score }));
    const own = { rid: player.role.id, name: player.role.name, team: 1, killCount: 2, score: 60 };
    player.send(Stronghold, 144006, { playerInfoBeans: [own, ...others], itemBean: won });
  },
  [UIType.battleBlessing]: (player: Player) =>
    player.send(Gamepvp, 126038, { endTime: Math.ceil(player.game.now / 1000) + 10, buffList: [1, 5, 6] }),
};
