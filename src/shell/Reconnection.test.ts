import { beforeEach, expect, test, vi } from 'vitest';
import { type Player, Refusal } from '../../sandbox/game/Player.ts';
import { Client } from '../../test/client.ts';

const CLOSED = 2;
const FAILED = 3;
const CONNECTED = 5;
const ALERT = '您已断开连接，是否重新连接';

let me: Client;
let calls: string[];
/** A game that shows a map; what it does to come back is written down. */
beforeEach(() => {
  me = new Client();
  calls = [];
  const { netManager, gameStateManager } = me.game;
  netManager.disconnect = () => void calls.push('disconnect');
  netManager.reconnect = () => void calls.push('reconnect');
  me.page.apiReloadGame2 = () => void calls.push('reload');
  gameStateManager.changeGameState(8);
});
const event = (id: number) => me.game.gameEventCenter.dispatcher(id);
/** A loss, until the player is asked: what was tried before that has not helped. */
const lose = () => {
  event(CLOSED);
  me.wait(3300);
  calls.length = 0;
};
const asked = () => me.texts.filter((text) => text === ALERT).length;

test('two reports of one loss give one question, 3.2 seconds after the second', () => {
  event(CLOSED);
  me.wait(3000);
  event(FAILED);
  me.wait(3100);
  expect(asked()).toBe(0);
  me.wait(200);
  expect(asked()).toBe(1);
  event(FAILED);
  me.wait(4000);
  expect(asked()).toBe(1);
  event(CONNECTED);
  expect(asked()).toBe(0);
});

test('a connection that is back in time asks nothing', () => {
  event(CLOSED);
  me.wait(3000);
  event(CONNECTED);
  me.wait(5000);
  expect(asked()).toBe(0);
});

test('one try is made before anything is asked', () => {
  for (const again of [1, 2]) {
    event(CLOSED);
    me.wait(1000);
    event(FAILED);
    me.wait(3000);
    expect([calls.splice(0), asked()]).toEqual([['disconnect', 'reconnect'], 0]);
    if (again === 1) event(CONNECTED);
  }
  me.wait(300);
  expect([calls, asked()]).toEqual([[], 1]);
});

test('the fourth reconnect of a run starts the game anew, also after successful ones', () => {
  const answers: string[][] = [];
  for (let n = 0; n < 4; n++) {
    lose();
    me.tap('重 连');
    answers.push(calls.splice(0));
    event(CONNECTED);
  }
  expect(answers).toEqual([...Array(3).fill(['disconnect', 'reconnect']), ['reload']]);
});

test.each([
  ['on the phone host it comes back in place', { isAdroid: true }, 7, ['disconnect', 'reconnect']],
  ['elsewhere only in a map', { isAdroid: false }, 8, ['disconnect', 'reconnect']],
  ['and starts anew outside one', { isAdroid: false }, 7, ['reload']],
])('%s', (_what, host, state, expected) => {
  Object.assign(me.gameVars, host);
  me.game.gameStateManager.changeGameState(state);
  lose();
  me.tap('重 连');
  expect(calls).toEqual(expected);
});

test('a mini-game host offers reconnecting only, and does not count', () => {
  me.gameVars.isLM = true;
  me.game.netManager.reconnect2 = () => void calls.push('reconnect2');
  for (let n = 0; n < 5; n++) {
    lose();
    expect(me.texts).not.toContain('刷新游戏');
    me.tap('重 连');
    expect(calls).toEqual(['reconnect2']);
    event(CONNECTED);
  }
});

test('a loss while loading is asked about when the loading has ended', async () => {
  const { gameStateManager } = me.game;
  gameStateManager.changeGameState(3);
  event(CLOSED);
  me.wait(5000);
  expect(asked()).toBe(0);
  // Whatever still loads would go on in the next test.
  await me.until(() => gameStateManager.curState?.gameState() !== 3);
  me.wait(3300);
  expect(asked()).toBe(1);
});

test('a loss in the background asks nothing and is mended on coming back', () => {
  const player = { changeFSMState: vi.fn(), gameObject: { gridX: 3, gridY: 4 }, fighterObject: {}, x: 0, y: 0 };
  Object.assign(me.game.emIns, { firstPlayer: player, getAllPlayer: () => ({ player }) });
  me.game.mStage.setActive(false);
  event(CLOSED);
  me.wait(10_000);
  expect(asked()).toBe(0);
  me.game.mStage.setActive(true);
  expect(calls).toEqual(['disconnect', 'reconnect']);
  expect([player.x, player.y]).toEqual([168, 144]);
});

test('a loss that shows only after coming back is mended within two seconds', () => {
  Object.assign(me.game.emIns, { firstPlayer: { changeFSMState: vi.fn(), fighterObject: {} } });
  me.game.mStage.setActive(false);
  me.game.mStage.setActive(true);
  me.wait(500);
  event(CLOSED);
  expect(calls).toEqual([]);
  me.wait(1600);
  expect(calls).toEqual(['disconnect', 'reconnect']);
});

test('nothing is asked once the game has ended for good', () => {
  me.game.zorlGame.disposDingHao();
  event(CLOSED);
  me.wait(4000);
  expect(asked()).toBe(0);
});

test('whoever is sent away because the role plays elsewhere reads why and does not come back by herself', () => {
  const player = me.enter();
  player.leave('您的账号在其他地方登录');
  me.wait(5000);
  expect(me.texts).toContain('您的账号在其他地方登录');
  expect(asked()).toBe(0);
  me.game.mStage.setActive(false);
  me.game.mStage.setActive(true);
  me.wait(5000);
  expect(calls).toEqual([]);
  me.tap('刷新游戏');
  expect(calls).toEqual(['reload']);
});

test.each([
  ['goes to her roles', () => {}, true],
  ['and is refused', (player: Player) => player.refused(new Refusal('战斗中无法离开')), false],
  ['and hears nothing', () => me.wait(3100), false],
  ['and loses the connection', () => event(CLOSED), false],
])('whoever asks to leave her role %s; only then no reason is told', (_what, before, goes) => {
  const player = me.enter();
  const { leave } = player;
  // The server's answer comes later.
  player.leave = () => {};
  me.game.zorlGame.connection.leaveRole();
  me.wait(100);
  before(player);
  me.wait(100);
  leave.call(player, '您的账号在其他地方登录');
  me.wait(100);
  expect([calls.includes('reload'), me.texts.includes('您的账号在其他地方登录')]).toEqual([goes, !goes]);
});
