// How those who stand about come into view.
import { Long } from '../../src/net/Long.ts';
import { people } from './people.ts';

/** Far from the ids that the server hands out. */
const FIRST = 200_000_000;

export const peopleOn = (map: number) =>
  people
    .filter(({ mapId }) => mapId === map)
    .map(({ at, id, name, dir, x, y }) => ({ lid: Long.from(FIRST + at), nid: id, mapNpcId: at, npcName: name, dir, x, y }));
