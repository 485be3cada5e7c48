import { expect, test } from 'vitest';
import { Game } from '../../sandbox/game/Game.ts';
import { line } from '../../sandbox/game/line.ts';
import { sockets } from './Connection2.ts';
import { Login } from './Login.ts';

test('a new account makes a role and is in', () => {
  const game = new Game();
  sockets.dial = () => line(game);
  const login = new Login(game.clock);
  const heard: string[] = [];
  login.on = {
    roles: ({ randomName }) => login.create(randomName, 1, 1),
    entered: () => heard.push('entered'),
    refused: (reason) => heard.push(reason),
  };
  login.open({ url: '', account: 'a', token: '', serverId: 1 });
  for (let i = 0; i < 10; i++) game.clock.step(16);
  expect(heard).toEqual(['entered']);
  const ids: number[] = [];
  login.handOver({ receive: (id) => ids.push(id) });
  expect(ids).toEqual([1007, 1009, 67001, 67002]);
});
