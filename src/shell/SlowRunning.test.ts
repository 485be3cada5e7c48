import { expect, test, vi } from 'vitest';
import { Data } from '../../test/data.ts';
import type { AnswerHandler } from '../alert/AlertDialog.ts';
import type { AlertDlgManager } from '../alert/AlertDlgManager.ts';
import { bind } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { EntityManager } from '../world/EntityManager.ts';
import type { Player } from '../world/Player.ts';
import type { GameStateManager } from './GameStateManager.ts';
import type { PlatformManager } from './PlatformManager.ts';
import { SlowRunning } from './SlowRunning.ts';
import { GameState } from './states/state.ts';
import type { ZorlGame } from './ZorlGame.ts';

test.each([
  ['when the player agrees', false, 0],
  ['at once on a mini-game host', true, 4],
])('the sixth slow report, counted once a second, offers to draw less, once; it does so %s', (_when, isLM, before) => {
  const data = new Data();
  gameVars.isLM = isLM;
  const ask = vi.fn((_id: number, _answer?: AnswerHandler) => null);
  const recommendClient = vi.fn();
  bind({
    alertDlgManager: { showAlertById: ask } as Partial<AlertDlgManager> as AlertDlgManager,
    platformManager: { recommendClient } as Partial<PlatformManager> as PlatformManager,
  });
  const slow = new SlowRunning();
  const report = (times: number, pause: number) => {
    for (let n = 0; n < times; n++) {
      data.clock.step(pause);
      slow.setFastState();
    }
  };
  report(20, 100);
  report(4, 1100);
  expect(ask).not.toHaveBeenCalled();
  report(20, 1100);
  expect(ask).toHaveBeenCalledOnce();
  expect(data.sent).toHaveLength(before);
  expect(recommendClient).not.toHaveBeenCalled();
  ask.mock.calls[0]?.[1]?.('AGREE');
  expect(recommendClient).toHaveBeenCalledOnce();
  expect(data.sent).toHaveLength(4);
});

test('the first minute of play is not counted, nor the time alone', () => {
  const data = new Data();
  gameVars.debug = false;
  const ask = vi.fn(() => null);
  const other = { inView: true } as Player;
  bind({
    alertDlgManager: { showAlertById: ask } as Partial<AlertDlgManager> as AlertDlgManager,
    emIns: { firstPlayer: null, getAllPlayer: () => ({ other }) } as Partial<EntityManager> as EntityManager,
    zorlGame: { isActivate: true } as Partial<ZorlGame> as ZorlGame,
    gameStateManager: { curState: { gameState: () => GameState.map } } as Partial<GameStateManager> as GameStateManager,
  });
  new SlowRunning().watch();
  const play = (seconds: number) => {
    for (let n = 0; n < seconds * 10; n++) data.clock.step(100);
  };
  play(59);
  expect(ask).not.toHaveBeenCalled();
  other.inView = false;
  play(25);
  expect(ask).not.toHaveBeenCalled();
  other.inView = true;
  play(25);
  expect(ask).toHaveBeenCalledOnce();
});
