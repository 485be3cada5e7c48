import { expect, test } from 'vitest';
import { Game } from '../../sandbox/game/Game.ts';
import { line } from '../../sandbox/game/line.ts';
import { type Socket, sockets } from './Connection2.ts';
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

test.each([
  ['has moved', 'new', ['old', 'new'], ['entered']],
  ['is where it was', 'old', ['old'], ['closed']],
  ['is in no list', '', ['old'], ['closed']],
])('a server that does not answer a reconnect and %s', async (_what, place, dialled, heard) => {
  const server = new Game();
  const urls: string[] = [];
  sockets.dial = (url) => {
    urls.push(url);
    if (!gone || url !== 'old') return line(server);
    const dead = { close() {} } as Socket;
    server.clock.next(() => dead.onclose?.());
    return dead;
  };
  let gone = false;
  const login = new Login(server.clock);
  const told: string[] = [];
  login.on = {
    roles: ({ randomName }) => login.create(randomName, 1, 1),
    entered: () => told.push('entered'),
    lost: (event) => told.push(event),
  };
  const find = async () => place || Promise.reject(new Error('HTTP 404'));
  login.open({ url: 'old', account: 'a', token: '', serverId: 1, find });
  const pass = async () => {
    for (let frame = 0; frame < 20; frame++) {
      server.clock.step(16);
      await Promise.resolve();
    }
  };
  await pass();
  gone = true;
  told.length = urls.length = 0;
  login.close();
  login.reopen();
  await pass();
  expect([urls, told]).toEqual([dialled, heard]);
});
