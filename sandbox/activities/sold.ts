// Those who hear what was bought in a shop, and how often somebody has hunted for treasures.
import type { StoreRow } from '../../src/tables/shops.ts';
import type { Player } from '../game/Player.ts';

export const sold: ((player: Player, row: StoreRow, count: number) => void)[] = [];
export const hunted: ((player: Player, count: number) => void)[] = [];
/** Those who may refuse it before it is paid. */
export const selling: ((player: Player, row: StoreRow, count: number) => void)[] = [];
