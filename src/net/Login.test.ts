import { expect, test } from 'vitest';
import { Game } from '../../sandbox/game/Game.ts';
import { line } from '../../sandbox/game/line.ts';
import { sockets } from './Connection2.ts';
import { Login } from './Login.ts';

test('what the server sends after accepting a role waits for the game, in its order', () => {
  const server = new Game();
  sockets.dial = () => line(server);
  const login = new Login(server.clock);
  const told: string[] = [];
  login.on = {
    roles: ({ randomName }) => login.create(`#${randomName}`, 1, 1),
    refused: (reason) => {
      told.push(reason);
      login.anotherName();
    },
    randomName: (name) => login.create(name, 1, 1),
    entered: () => told.push('entered'),
  };
  login.open({ url: '', account: 'a', token: '', serverId: 1 });
  for (let frame = 0; frame < 20; frame++) server.clock.step(16);
  expect(told).toEqual(['非法字符', 'entered']);

  const ids: number[] = [];
  login.handOver({ receive: (id) => ids.push(id) });
  expect(ids[0]).toBe(1007);
  expect(ids.slice(ids.indexOf(1009)).slice(0, 2)).toEqual([1009, 67001]);
});
