import { expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIType } from '../../ui/uiTypes.ts';

const state = (me: Client) => me.game.gameStateManager.curState?.gameState();
const text = (value: string) => new TextEncoder().encode(value);

test('the game loads everything, waits for its first map and shows it', async () => {
  const me = new Client();
  me.game.gameStateManager.changeGameState(1);
  await me.until(() => state(me) === 7);
  expect(me.texts).toContain('正在进入游戏...');
  expect(me.game.cm.lang[TextId.siege]?.text).toContain('石像');
  me.enter();
  await me.until(() => state(me) === 8);
  await me.until(() => !me.game.uim.getUI(UIType.loading));
});

test.each([
  ['a file of tables that does not parse', /2config/, text('{"lang":{"1":{"text":"a"}'), '配置文件2'],
  ['a map file cut short', /map/, Uint8Array.of(0x78, 0x9c, 0x63), '地图文件'],
  ['a file that is not there', /default.res/, undefined, '资源配置'],
])('%s is named, tried again with growing pauses, then by a button', async (_what, address, broken, name) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  const me = new Client();
  const { file } = me;
  const tries: number[] = [];
  me.file = (asked) => {
    if (!address.test(asked)) return file(asked);
    tries.push(me.game.clock.now);
    return broken;
  };
  me.game.gameStateManager.changeGameState(1);
  await me.until(() => me.texts.includes('重新加载'));
  expect(me.texts.join()).toContain(`${name}加载失败`);
  const pauses = tries.slice(1).map((at, n) => at - (tries[n] as number));
  expect(pauses).toHaveLength(3);
  for (const [n, least] of [1000, 3000, 8000].entries()) expect(pauses[n]).toBeGreaterThan(least - 1);
  me.wait(60_000);
  expect(tries).toHaveLength(4);

  me.file = file;
  me.tap('重新加载');
  await me.until(() => state(me) === 7);
  vi.restoreAllMocks();
});

test('a mini-game host unpacks a new archive once and reads its files', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const me = new Client();
  const calls: string[] = [];
  const call = (name: string) => async (path: string) => void calls.push(`${name} ${path}`);
  me.page.files = {
    root: '/data/',
    exists: async () => false,
    read: async (path) => (path === '/data/cfg/1config.json' ? '{"lang":{"5":{"text":"unpacked"}}}' : '{}'),
    write: () => Promise.reject(new Error('the disk is full')),
    remove: call('remove'),
    unzip: call('unzip'),
  };
  Object.assign(me.gameVars, {
    zipTargetDir: 'cfg',
    cfgZipName: 'cfg.zip',
    cfgTotalCount: 2,
    newCfgZip: true,
    loadedCfgZip: true,
    MVersionTxt: '7',
  });
  me.game.gameStateManager.changeGameState(1);
  await me.until(() => state(me) === 7);
  expect(calls).toEqual(['unzip /data/cfg/cfg.zip']);
  expect(me.game.cm.lang[5]?.text).toBe('unpacked');
  vi.restoreAllMocks();
});

test('no table takes the name of an operation, and one that no file brings is empty', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const { cm } = new Client().game;
  const { land } = cm;
  cm.land(JSON.parse('{"land":{},"__proto__":{"x":1},"toString":{},"mapDatas":{}}'));
  expect(error).toHaveBeenCalledTimes(4);
  expect(cm.land).toBe(land);
  expect(({} as { x?: number }).x).toBeUndefined();
  expect(cm.glentReward[5]).toBeUndefined();
  error.mockRestore();
});
