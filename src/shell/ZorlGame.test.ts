import { expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import { SETTINGS } from '../data/settings.ts';

const insets = ({ game: { mStage } }: Client) => [mStage.safeLeft, mStage.safeTop, mStage.safeRight, mStage.safeBottom];

test('a limited height stands in the middle of the stage', () => {
  const me = new Client();
  const { zorlGame, mStage, gameEventCenter } = me.game;
  const heard = vi.fn();
  gameEventCenter.addListener(1, { centerEventHandler: heard });
  me.gameVars.gameHeight = 600;
  mStage.resize(1280, 720);
  expect(zorlGame.getStageHeight()).toBe(600);
  expect(zorlGame.offsetView.y).toBe(60);
  expect(heard).toHaveBeenCalledExactlyOnceWith(1, { w: 1280, h: 600 });
  me.gameVars.gameHeight = 900;
  expect(zorlGame.getStageHeight()).toBe(720);
});

test.each([
  ['the host’s numbers: top, bottom, left, right', { safeTop: '44:34:10:0' }, [10, 44, 0, 34]],
  ['what is no number', { safeTop: 'a:-5:1e9' }, [0, 0, 0, 0]],
  ['a host that keeps the sides free by itself', { safeTop: '44:34:10:20', isRKSafeAdapte: true }, [0, 44, 0, 34]],
])('the safe area from %s', (_what, host, expected) => {
  const me = new Client();
  Object.assign(me.gameVars, host);
  me.game.mStage.resize(1136, 640);
  const [left = 0, top = 0, right = 0, bottom = 0] = expected;
  expect(insets(me)).toEqual(expected);
  expect([me.game.mStage.safeWidth, me.game.mStage.safeHeight]).toEqual([1136 - left - right, 640 - top - bottom]);
});
test('the safe area from the native program’s shares of the screen', () => {
  const me = new Client();
  me.page.getSafeArea = () => '0.05,0,0.025,0.1';
  me.game.mStage.resize(1200, 640);
  expect(insets(me)).toEqual([60, 0, 30, 64]);
});

test('members of the update lists are not called after they have left', () => {
  const { game } = new Client();
  const late = { update: vi.fn() };
  game.zorlGame.addUpdate({ update: () => game.zorlGame.removeUpdate(late) });
  game.zorlGame.addUpdate(late);
  game.clock.step(16);
  expect(late.update).not.toHaveBeenCalled();
});

test('coming back while the game loads starts it anew', () => {
  const me = new Client();
  me.page.apiReloadGame2 = vi.fn();
  const leaveAndComeBack = () => [false, true].map((active) => me.game.mStage.setActive(active));
  leaveAndComeBack();
  expect(me.page.apiReloadGame2).not.toHaveBeenCalled();
  me.game.gameStateManager.changeGameState(7);
  leaveAndComeBack();
  expect(me.page.apiReloadGame2).toHaveBeenCalledOnce();
});

test.each([
  ['frames that come too slowly', 80, true, false],
  ['one stall in a while', 16, false, false],
  ['whoever draws less already', 80, false, true],
])('in a played map %s is asked to draw less: %s ms, %s', (_what, frame, noticed, drawsLess) => {
  const me = new Client();
  const player = me.enter();
  me.game.gameStateManager.changeGameState(8);
  // Only what others add can be left out.
  const { player: other } = me.meet('路人甲');
  const { scene, spot } = player.game.world.person(player);
  player.game.world.travel(other, { mapId: scene.map.id, x: spot.x + 1, y: spot.y });
  if (drawsLess) for (const { id, fast } of SETTINGS) if (fast) me.game.net.RoleModel.ins().keepSetting(id, 1, 0, 0, 0);
  for (let second = 0; second < 90; second++) {
    if (frame === 16 && second % 5 === 0) me.game.clock.step(900);
    me.wait(1000, frame);
  }
  expect(me.texts.some((text) => text.includes('流畅模式'))).toBe(noticed);
});
