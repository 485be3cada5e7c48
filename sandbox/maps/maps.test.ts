// The sandbox's maps can be played: everything that matters can be reached.
import { expect, test } from 'vitest';
import { sampleTables } from '../tables.ts';
import { groundOf } from '../world/ground.ts';
import { maps } from './maps.ts';

test.each(Object.values(maps).map((map) => [map.name, map] as const))('%s', (_name, map) => {
  const { grid, paths } = groundOf(map.id) as NonNullable<ReturnType<typeof groundOf>>;
  const reached = (x: number, y: number) => paths.find(map.born.x, map.born.y, x, y).length > 0;
  expect(grid.isFree(map.born.x, map.born.y)).toBe(true);
  expect(sampleTables().soundnormal[3]?.[map.id], 'music').toBeDefined();
  for (const { x, y, to } of map.portals) {
    expect(reached(x, y), `portal ${x} ${y}`).toBe(true);
    const there = groundOf(to.mapId);
    expect(there?.grid.isFree(to.x, to.y), `beyond portal ${x} ${y}`).toBe(true);
    expect(there?.portalAt(to.x, to.y)).toBeUndefined();
  }
  for (const { x, y, monsterId } of map.haunts) {
    const [nearX, nearY] = grid.nearest(map.born.x, map.born.y, x, y) ?? [0, 0];
    expect(Math.max(Math.abs(nearX - x), Math.abs(nearY - y)), `haunt of ${monsterId}`).toBeLessThan(3);
  }
});

test('the wild sounds wide, whoever leads there; battles and halls sound fierce', () => {
  const { soundnormal } = sampleTables();
  expect([1, 2, 5279, 3, 4, 7057].map((mapId) => soundnormal[3]?.[mapId]?.id)).toEqual([5001, 5002, 5002, 5003, 5003, 5003]);
});
