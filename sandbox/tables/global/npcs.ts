import { PRICES } from '../../npcs/prices.ts';
import { COINS, rooms } from '../../npcs/rooms.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Who recycles and who keeps the warehouse, for those without the card: teleports. */
  10801: { value: '9' },
  10802: { value: '10' },
  /** Who may teleport over the world map: everybody. */
  19102: { value: '10001' },
  /** The rooms to train in, and the currencies that they cost. */
  60010: { value: rooms.map(({ id }) => id).join('#') },
  60011: { value: COINS.join('#') },
  /** What a paid cure costs, by how many there were today. */
  23002: { value: PRICES.map((price) => price.join('|')).join('&') },
};
