// The picture of the world: maps that come and go, and the ground round the view.
import { beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import type { Entity } from './Entity.ts';

let client: Client;
const at = (x: number, y: number) => ({ x: x * 48 + 24, y: y * 32 + 16 }) as Entity;
/** The own player stands on that cell. */
const stand = (x: number, y: number) => {
  client.game.emIns.firstPlayer = at(x, y);
  client.wait(20);
};
const laid = () => {
  const { tilesLayer, objectsLayer } = client.game.gameSceneManager;
  return { ground: tilesLayer.childrenTile, objects: objectsLayer.childrenTile };
};
const enter = async (mapId: number, x: number, y: number) => {
  const { gameSceneManager } = client.game;
  gameSceneManager.changeMap(mapId);
  client.game.emIns.firstPlayer = at(x, y);
  gameSceneManager.enter();
  await client.until(() => gameSceneManager.nbtiles.isReaded && allShown());
};
const allShown = () => [...laid().ground, ...laid().objects].every((tile) => tile.bitmap.texture.width > 1);

beforeEach(() => {
  client = new Client();
});

test('the cells round the player are laid, and only what comes into view is laid anew', async () => {
  await enter(1, 36, 36);
  const { gameSceneManager } = client.game;
  // 27 by 30 cells from (22, 23) on: pictures of the ground stand on even cells.
  expect(laid().ground).toHaveLength(14 * 15);
  expect(Math.min(...laid().ground.map((tile) => tile.x))).toBe(22);
  expect(Math.max(...laid().ground.map((tile) => tile.y))).toBe(52);
  const before = new Map(laid().ground.map((tile) => [tile, tile.x]));
  stand(38, 36);
  expect(laid().ground).toHaveLength(14 * 15);
  expect(laid().ground.filter((tile) => before.get(tile) !== tile.x)).toHaveLength(15);
  // Far away everything is new; the camera stops at the map's edge.
  stand(0, 0);
  expect([gameSceneManager.scrollX, gameSceneManager.scrollY]).toEqual([-0, -0]);
  expect(gameSceneManager.mapPoint(100, 50)).toMatchObject({ x: 100, y: 50 });
  stand(71, 76);
  expect(gameSceneManager.mapPoint(1136, 640)).toMatchObject({ x: 72 * 48, y: 77 * 32 });
});

test('whoever stands further down covers who stands further up, also after the view has moved up', async () => {
  await enter(1, 36, 60);
  for (let y = 60; y > 10; y -= 3) stand(36, y);
  const rows = laid().objects.map((tile) => tile.y);
  expect(rows.length).toBeGreaterThan(20);
  expect(rows).toEqual([...rows].sort((a, b) => a - b));
  const { objectsLayer } = client.game.gameSceneManager;
  expect(objectsLayer.children).toEqual(laid().objects.map((tile) => tile.bitmap));
});

test('a sheet that fails leaves its place empty and holds up no other', async () => {
  const { file } = client;
  const told = vi.spyOn(console, 'error').mockReturnValue();
  // More of them than are fetched at once.
  client.file = (address) => (/Tiles2_(9|1\d)$/.test(address) ? undefined : file(address));
  client.game.gameSceneManager.changeMap(1);
  await client.until(() => laid().ground.filter((tile) => tile.bitmap.texture.width > 1).length >= 60);
  expect(told).toHaveBeenCalledWith('资源加载失败Tiles/Tiles2_18');
  told.mockRestore();
  client.file = file;
  await enter(2, 50, 84);
  expect(allShown()).toBe(true);
});

test('map changes leave nothing behind', async () => {
  const { gameSceneManager, clock } = client.game;
  const count = () => ({
    pictures: gameSceneManager.root.children.reduce((sum, layer) => sum + layer.children.length, 0),
    sheets: client.game.mapCacheManger.sources.size,
    pending: clock.pending,
  });
  await enter(1, 36, 36);
  const before = count();
  for (let i = 0; i < 5; i++) {
    // Left before its cells have come: they must not land on the next map.
    gameSceneManager.changeMap(3);
    await enter(2, 50, 50);
    await enter(1, 36, 36);
  }
  expect(count()).toEqual(before);
});

test.each([
  ['an instance hides the bar', 1, 2, ['buttonsFold', false]],
  ['the next map brings it back', 2, 3, ['buttonsFold', true]],
  ['between common maps nothing happens', 1, 3, undefined],
  ['two maps have a word of their own', 2, 62001, ['buttonsHide', undefined]],
])('activity buttons: %s', (_what, from, to, told) => {
  const { gd, gameSceneManager, cm } = client.game;
  Object.assign(cm, { duplicate: { 2: { id: 2, mapId: 2 } }, map: { ...cm.map, 62001: cm.map[1] } });
  gameSceneManager.changeMap(from);
  const heard: unknown[] = [];
  gd.player.addObserver({ update: (id, payload) => void (id === 'buttonsFold' || id === 'buttonsHide' ? heard.push([id, payload]) : 0) });
  gameSceneManager.changeMap(to);
  expect(heard).toEqual(told ? [told] : []);
});

test('zoomed out, the ground reaches to every edge of the screen', async () => {
  await enter(2, 50, 50);
  const { gameSceneManager: scene, mStage } = client.game;
  scene.setRootScale(0.8);
  await client.until(allShown);
  const cells = new Set(laid().ground.map(({ x, y }) => `${x}_${y}`));
  for (const x of [0, mStage.stageWidth - 1])
    for (const y of [0, mStage.stageHeight - 1]) {
      const at = scene.mapPoint(x, y);
      // A picture covers two cells each way.
      expect(cells).toContain(`${Math.floor(at.x / 96) * 2}_${Math.floor(at.y / 64) * 2}`);
    }
});

test('a map that this client does not know leaves the player where she is', async () => {
  await enter(2, 50, 50);
  const { gameSceneManager: scene, gd } = client.game;
  const before = scene.curInstance;
  scene.changeMap(987654);
  expect([scene.curInstance, gd.map.curMapId, laid().ground.length > 0]).toEqual([before, 2, true]);
  expect(client.texts).toContain('无法进入该地图，请刷新后重试');
});
