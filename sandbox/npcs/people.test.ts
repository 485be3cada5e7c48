import { expect, test } from 'vitest';
import { distance } from '../world/Fighter.ts';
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

test('nobody stands in the way of somebody else, nor lies a name on anybody', () => {
  const close = people.flatMap((one, i) =>
    people.slice(0, i).flatMap((other) => (one.mapId === other.mapId && distance(one, other) < 5 ? [`${one.name} ${other.name}`] : [])),
  );
  expect(close).toEqual([]);
});
