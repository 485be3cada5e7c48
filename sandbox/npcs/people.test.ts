import { expect, test } from 'vitest';
import { groundOf } from '../world/ground.ts';
import { people } from './people.ts';
import { places } from './places.ts';

test('everybody stands where one can walk to, and every teleport leads to such a place', () => {
  const spots = [...people, ...Object.values(places)];
  const lost = spots.filter(({ mapId, x, y }) => {
    const { grid, map } = groundOf(mapId) ?? {};
    return !grid?.isFree(x, y) || !map || !grid.connected(grid.at(map.born.x, map.born.y), grid.at(x, y));
  });
  expect(lost.map(({ name }) => name)).toEqual([]);
});
