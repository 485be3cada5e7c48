import type { Rows } from '../../tables.ts';

/** The last row stands for everybody behind the hundredth. */
const PLACES = 101;
const worth = (place: number): number => (place <= 3 ? 12 - 2 * place : place <= 10 ? 5 : place <= 50 ? 3 : 1 + Number(place <= 100));
export const rows: Rows<'worldBossReward'> = Object.fromEntries(
  Array.from({ length: PLACES }, (_, i) => {
    const share = worth(i + 1);
    return [
      i + 1,
      { id: i + 1, rank: i + 1, item: `1#${share * 30_000}&3041#${share * 5}&3042#${share * 2}${share > 4 ? `&3005#${share}` : ''}` },
    ];
  }),
);
