// 皇城: what all camps of the nation war fight for, on the land of the old battlefield.
import { Revival } from '../../src/tables/maps.ts';
import { town } from './town.ts';
import type { Land, SampleMap } from './types.ts';
import { war } from './war.ts';

const { width, height, base, areas } = war.land;
const land: Land = {
  ...{ name: '皇城', width, height, base, areas },
  get things() {
    return war.land.things;
  },
};
export const capital: SampleMap = {
  ...{
    id: 8008,
    name: '皇城',
    cls: 188,
    apart: true,
    revival: Revival.entrance,
    set: 18,
    land,
    born: war.born,
    strollers: [],
  },
  safe: 'M1380 1900 L1700 1900 L1700 2208 L1380 2208 Z',
  portals: [{ x: 32, y: 62, to: { mapId: town.id, ...town.born } }],
  haunts: [
    { monsterId: 106, x: 20, y: 40, count: 6, radius: 6 },
    { monsterId: 106, x: 44, y: 40, count: 6, radius: 6 },
    { monsterId: 107, x: 32, y: 44, count: 4, radius: 5 },
    { monsterId: 151, x: 32, y: 31, count: 1, radius: 2 },
  ],
};
