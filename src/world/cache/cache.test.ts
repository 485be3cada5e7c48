// Animation sheets: asked for once, fetched within the budgets, kept for a while after their last use.
import { type Sprite, Texture, TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../../engine/clock.ts';
import { resources } from '../../engine/resources.ts';
import { bind, type Singletons } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import { freshen } from '../../utils/fresh.ts';
import { AnimationPlayer } from '../animation/AnimationPlayer.ts';
import { Part } from '../animation/SkinSorts.ts';
import { ActionLoader } from './ActionLoader.ts';
import { CacheManager } from './CacheManager.ts';

const BYTES = 100 * 100 * 4;
let clock: Clock;
let caches: CacheManager;
let loader: ActionLoader;
let asked: string[];
const settle = () => new Promise((go) => setTimeout(go));
/** Lets the caches sweep for so long. */
const sweep = (ms: number) => {
  for (let left = ms; left > 0; left -= 500) {
    clock.step(500);
    caches.update({ totalGameTime: clock.now });
    loader.update({ totalGameTime: clock.now });
  }
};

beforeEach(() => {
  freshen();
  clock = new Clock();
  caches = new CacheManager();
  loader = new ActionLoader();
  asked = [];
  bind({
    clock,
    cacheManager: caches,
    actionLoader: loader,
    mapCacheManger: { checksourceByTime() {} },
    audioManager: { checkClearOldBgm() {} },
  } as unknown as Singletons);
  resources.source = {
    image: async (address) => {
      if (address.includes('404')) throw new Error('nothing there');
      return new Texture({ source: new TextureSource({ width: 100, height: 100 }) });
    },
    bytes: async (address) => {
      asked.push(address);
      return new TextEncoder().encode('{"width":1,"height":1,"ox":0,"oy":0,"count":0,"time":0,"frames":[]}');
    },
  };
});
const waiter = () => ({ loadComplete: vi.fn() });

test('two who want the same sheet share one request, a third gets it at once', async () => {
  const [first, second, third] = [waiter(), waiter(), waiter()];
  loader.load(9177, 0, first);
  loader.load(9177, 0, second);
  await settle();
  loader.load(9177, 0, third);
  expect(asked).toHaveLength(1);
  for (const { loadComplete } of [first, second, third]) expect(loadComplete).toHaveBeenCalledExactlyOnceWith('9177_0', expect.anything());
  expect(caches.cacheSize).toBe(BYTES);
});

test('a sheet that fails answers everybody with nothing and its model is noted once', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const [first, second] = [waiter(), waiter()];
  loader.load(404, 0, first);
  loader.load(404, 1, second);
  await settle();
  expect(first.loadComplete).toHaveBeenCalledWith('404_0', undefined);
  expect(second.loadComplete).toHaveBeenCalledWith('404_1', undefined);
  expect(GameDefine.logstr).toEqual([404]);
  vi.restoreAllMocks();
});

test.each([
  ['a figure', 9102, BYTES * 9, 20_000],
  ['an effect', 10_002, BYTES * 9, 30_000],
  ['an effect while memory is short', 10_003, 1, 2_000],
])('%s is kept for a while after its last use', async (_what, model, slow, kept) => {
  loader.load(model, 0, waiter());
  await settle();
  const id = ActionLoader.sourceId(model, 0);
  caches.addReference(id);
  sweep(60_000);
  expect(caches.skinCache.get(id)).toBeDefined();
  Capability.ActionLoadSlow = slow;
  caches.removeReference(id, model);
  sweep(kept - 500);
  expect(caches.skinCache.get(id)).toBeDefined();
  sweep(8_000);
  expect(caches.skinCache.get(id)).toBeUndefined();
  expect(caches.cacheSize).toBe(0);
});

test('a figure from the pool shows nothing of the one before', async () => {
  Object.assign(resources.source, {
    bytes: async () =>
      new TextEncoder().encode(
        '{"width":9,"height":9,"ox":4,"oy":8,"count":1,"time":100,"frames":[{"x":0,"y":0,"w":9,"h":9,"left":0,"top":0}]}',
      ),
  });
  const figure = AnimationPlayer.create();
  figure.addType(Part.body, 9777);
  figure.setAction(0);
  await settle();
  figure.advance(1);
  const [view] = figure.children as Sprite[];
  expect([view?.visible, view?.texture === Texture.EMPTY]).toEqual([true, false]);
  figure.position.set(30, 40);
  figure.dispose();
  const next = AnimationPlayer.create();
  expect([next === figure, view?.visible, view?.texture === Texture.EMPTY, next.x, next.y]).toEqual([true, false, true, 0, 0]);
});

test('wings wait while the cache is full of them, other things go on', async () => {
  loader.load(9103, 0, waiter());
  await settle();
  Capability.WingCacheMax = BYTES;
  const [wing, other] = [waiter(), waiter()];
  loader.load(50_001, 0, wing, true);
  loader.load(9104, 0, other);
  sweep(500);
  await settle();
  expect(other.loadComplete).toHaveBeenCalled();
  expect(wing.loadComplete).not.toHaveBeenCalled();
  Capability.WingCacheMax = BYTES * 10;
  sweep(500);
  await settle();
  expect(wing.loadComplete).toHaveBeenCalled();
});

test('on the touch layout nothing new starts while the memory is full; who gave up is passed over', async () => {
  loader.load(9105, 0, waiter());
  await settle();
  Capability.ActionCacheMax = 1;
  const [gone, stays] = [waiter(), waiter()];
  loader.load(9106, 0, gone);
  loader.load(9107, 0, stays);
  loader.cancel(9106, 0, gone);
  await settle();
  expect(asked).toHaveLength(1);
  Capability.ActionCacheMax = BYTES;
  sweep(500);
  await settle();
  expect(stays.loadComplete).toHaveBeenCalled();
  expect(gone.loadComplete).not.toHaveBeenCalled();
});
