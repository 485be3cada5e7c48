import { GlobalId } from '../../../src/tables/names/global.ts';
import { PRICES } from '../../npcs/prices.ts';
import { COINS, rooms } from '../../npcs/rooms.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.recycler]: { value: '9' },
  [GlobalId.warehouseKeeper]: { value: '10' },
  [GlobalId.mapTeleports]: { value: '10001' },
  [GlobalId.trainingRooms]: { value: rooms.map(({ id }) => id).join('#') },
  [GlobalId.trainingCurrencies]: { value: COINS.join('#') },
  [GlobalId.curePrices]: { value: PRICES.map((price) => price.join('|')).join('&') },
};
