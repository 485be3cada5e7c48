// What a place in a ranking brings.
import type { WarRewardRow } from '../../tables/nationWar.ts';
import type { Table } from '../../tables/tables.ts';

export type PlacePrize = { from: number; to: number; reward: string };
/** A row is for its place and all between it and the row before. */
export function placePrizes(rows: Table<WarRewardRow> | undefined): PlacePrize[] {
  let last = 0;
  return Object.entries(rows ?? {}).flatMap(([place, row]) => {
    if (!row) return [];
    const from = last + 1;
    last = Number(place);
    return [{ from, to: last, reward: row.reward }];
  });
}
export const placePrize = (rows: Table<WarRewardRow> | undefined, place: number): string | undefined =>
  placePrizes(rows).find(({ to }) => place <= to)?.reward;
/** 第1名, 第4-10名 */
export const placesText = ({ from, to }: PlacePrize): string => `第${from === to ? from : `${from}-${to}`}名`;
