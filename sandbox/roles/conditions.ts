// Whether a role fulfils conditions of the tables, as the server sees it.
import { ConditionType as T } from '../../src/tables/conditions.ts';
import type { ConditionRow } from '../../src/tables/rules.ts';
import { splitNum } from '../../src/utils/packed.ts';
import type { Player } from '../game/Player.ts';
import { guildOf } from '../guilds/guilds.ts';
import { sampleTables } from '../tables.ts';
import { growth, powerOfAll } from './growth.ts';
import { heroOf } from './hero.ts';

const { conditions, lang } = sampleTables();
const REACHED: Record<number, (player: Player) => number> = {
  [T.level]: ({ role }) => role.level,
  [T.rebirth]: (player) => growth(player).rein,
  [T.heroLevel]: (player) => heroOf(player).level,
  [T.heroRebirth]: (player) => heroOf(player).rein,
  [T.power]: (player) => powerOfAll(player),
  [T.hero]: (player) => Number(heroOf(player).career > 0),
  [T.guild]: (player) => Number(!!guildOf(player)),
};
/** The first that doesn't hold of ids joined by "&"; kinds that the local world doesn't know hold for nobody. */
const missing = (player: Player, ids: string | undefined): ConditionRow | undefined =>
  splitNum(ids, '&')
    .map((id) => conditions[id])
    .find((row) => {
      if (row?.conditionType === T.career) return player.role.career !== Number(row.conditionParam);
      // Without a number it asks for yes or no.
      return row && (REACHED[row.conditionType]?.(player) ?? 0) < Number(row.conditionParam || 1);
    });
export const conditionHolds = (player: Player, ids: string | undefined): boolean => !missing(player, ids);
/** Refuses whoever doesn't fulfil all of them, and says what is missing. */
export function demand(player: Player, ids: string | undefined): void {
  const row = missing(player, ids);
  if (row) player.refuse(row.txt ?? (lang[row.show ?? 0]?.text ?? '条件不足').replace('{0}', row.conditionParam));
}
