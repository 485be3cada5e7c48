// Whether a role fulfils conditions of the tables, as the server sees it.
import { ConditionType as T } from '../../src/tables/conditions.ts';
import { splitNum } from '../../src/utils/packed.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { growth } from './growth.ts';
import { heroOf } from './hero.ts';

const { conditions } = sampleTables();
const REACHED: Record<number, (player: Player) => number> = {
  [T.level]: ({ role }) => role.level,
  [T.rebirth]: (player) => growth(player).rein,
  [T.heroLevel]: (player) => heroOf(player).level,
  [T.heroRebirth]: (player) => heroOf(player).rein,
};
/** Ids joined by "&"; kinds that the local world doesn't know hold for nobody. */
export const conditionHolds = (player: Player, ids: string | undefined): boolean =>
  splitNum(ids, '&').every((id) => {
    const row = conditions[id];
    if (row?.conditionType === T.career) return player.role.career === Number(row.conditionParam);
    return !row || (REACHED[row.conditionType]?.(player) ?? 0) >= Number(row.conditionParam);
  });
