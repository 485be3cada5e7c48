// Those who hear what was bought in a shop.
import type { StoreRow } from '../../src/tables/shops.ts';
import type { Player } from '../game/Player.ts';

export const sold: ((player: Player, row: StoreRow, count: number) => void)[] = [];
