// The rooms to train in: who may enter, what ten minutes cost, and what every ten seconds bring by themselves.
import { trainings } from '../maps/halls.ts';

export const SECONDS = 600;
export const PAUSE = 10;
/** Currencies that the better rooms cost. */
export const COINS = [1, 2];
const [GOLD, RUNES] = COINS;

/** `share`: of a level, for each pause. */
export const rooms = [
  { name: '初级练功房', level: 10, price: '', share: 0.0005 },
  { name: '中级练功房', level: 30, price: `${GOLD}#20000`, share: 0.001 },
  { name: '高级练功房', level: 50, price: `${RUNES}#50`, share: 0.002 },
].map((room, i) => ({ ...room, id: i + 1, place: 41 + i, mapId: trainings[i]?.id ?? 0 }));
