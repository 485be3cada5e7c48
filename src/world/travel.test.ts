// Players walk where cells are free, at the pace of feet, and through portals.
import { expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import type { Note } from '../data/notifications.ts';

test('along a path to the portal, onto the next map and back', () => {
  const client = new Client();
  client.enter();
  const { gd, net, gameSceneManager, cm } = client.game;
  let at = { x: 0, y: 0 };
  net.MapModel.ins().addObserver({
    update: (id: Note | number, payload) => {
      if (id === 67001) at = payload as typeof at;
    },
  });
  const walk = (toX: number, toY: number) => {
    for (const [x, y] of gd.map.findPath(at.x, at.y, toX, toY)) {
      net.MapModel.ins().step(x, y, 1);
      client.wait(290);
    }
  };
  const begin = Object.values(cm.map).find((row) => row?.id === gd.map.curMapId);
  expect(begin?.name).toBe('荒原猎场');
  at = { x: 50, y: 84 };
  walk(50, 88);
  expect(gameSceneManager.mapConfig?.name).toBe('翠谷镇');
  walk(36, 9);
  expect(gameSceneManager.mapConfig?.name).toBe('荒原猎场');
});

test('a step into a wall, two cells at once or too many too soon leads back', () => {
  const client = new Client();
  client.enter();
  const { net } = client.game;
  const back: unknown[] = [];
  net.MapModel.ins().addObserver({ update: (id: Note | number, payload) => void (id === 67005 && back.push(payload)) });
  const step = (x: number, y: number) => net.MapModel.ins().step(x, y, 1);
  step(50, 82);
  client.wait(20);
  expect(back).toMatchObject([{ x: 50, y: 84, moveBack: 1 }]);
  // A bunch that a slow network held up is honest.
  for (const y of [83, 82, 81, 80]) step(50, y);
  client.wait(20);
  expect(back).toHaveLength(1);
  for (const y of [79, 78, 77]) step(50, y);
  client.wait(20);
  expect(back.length).toBeGreaterThan(1);
});

test('whoever appears elsewhere on the same map comes in a flash', () => {
  const me = new Client();
  const player = me.enter();
  const shown = vi.spyOn(me.game.sceneEffectManager, 'addEffect');
  const flashes = (mapId: number, x: number, y: number) => {
    shown.mockClear();
    player.game.world.travel(player, { mapId, x, y });
    me.wait(200);
    return shown.mock.results.filter(({ value }, i) => value && shown.mock.calls[i]?.[0] === 451).length;
  };
  expect([flashes(1, 36, 30), flashes(1, 50, 60)]).toEqual([0, 1]);
});
