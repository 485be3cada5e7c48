import { poolBox, pools, rateBox, rates } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'box'> = Object.fromEntries([
  ...rates.map(([, items], i) => [rateBox(i), { items }]),
  ...Object.entries(pools).map(([pool, cards]) => [poolBox(Number(pool)), { items: cards.map((id) => `${id}-1`).join(';') }]),
]);
