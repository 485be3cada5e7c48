import { expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';

const state = (me: Client) => me.game.gameStateManager.curState?.gameState();
const text = (value: string) => new TextEncoder().encode(value);

test('the game loads everything and waits for its first map', async () => {
  const me = new Client();
  me.game.gameStateManager.changeGameState(1);
  await me.until(() => state(me) === 7);
  expect(me.texts).toContain('正在进入游戏...');
  expect(me.game.cm.lang[1009]?.text).toContain('自动战斗');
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
