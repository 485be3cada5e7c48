// Things for things.
import { Activity } from '../../src/net/modules/activity.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const rows = sampleTables().change;
/** How often a role has made each exchange. */
export const exchanges = part('exchanges', (): Record<number, number> => ({}));

export function tellExchanges(player: Player, activityId: number): void {
  const own = Object.values(rows).filter((row) => row?.activityid === activityId);
  const beanList = own.map((row) => ({ cfgId: row?.id ?? 0, changeCount: exchanges(player)[row?.id ?? 0] ?? 0 }));
  player.send(Activity, 4128, { activityId, beanList });
}

export const exchangeAnswers = answers(Activity, {
  exchange(player, id) {
    const row = rows[id];
    const made = exchanges(player)[id] ?? 0;
    if (!row) return player.refuse('没有这项兑换');
    if (made >= (row.limit ?? Number.POSITIVE_INFINITY)) player.refuse('兑换次数不足');
    giveAll(player, row.reward, row.costid);
    exchanges(player)[id] = made + 1;
    if (row.activityid) tellExchanges(player, row.activityid);
  },
});
