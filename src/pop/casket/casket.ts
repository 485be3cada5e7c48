// What the casket holds on the storey that the player has reached.
import { cm, gd } from '../../globals.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { pairs } from '../../utils/packed.ts';

export const openCasket = (): ActivityRow | undefined =>
  Object.values(cm.activitys).find((row) => row?.showType === ShowType.casket && ActivityTimeUtil.checkActivityState(row));

export type Prize = { id: number; itemId: number; count: number };
function group(id: number | undefined): Prize[] {
  return Object.values(cm.pickgroup[id ?? 0] ?? {}).flatMap((row) => {
    const [[itemId, count] = [0, 0]] = pairs(row?.item);
    return row ? [{ id: row.id, itemId, count }] : [];
  });
}
/** The ordinary prizes and the special ones, of which the player chooses three. */
export function prizesOf(activityId: number): { normal: Prize[]; special: Prize[] } {
  const { Mystics } = gd.activity.casket;
  const storey = Object.values(cm.baoxia[activityId] ?? {}).find((row) => row && row.startStorey <= Mystics && Mystics <= row.endStorey);
  return { normal: group(storey?.pickgroup1), special: group(storey?.pickgroup2) };
}
