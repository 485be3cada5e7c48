import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { Clock } from '../src/engine/clock.ts';
import { type Socket, sockets } from '../src/net/Connection2.ts';
import { Login } from '../src/net/Login.ts';
import { requestFrame } from '../src/net/module.ts';
import { User } from '../src/net/modules/user.ts';
import { Other } from '../test/other.ts';
import { rechargeOf } from './activities/goals.ts';
import { order, rechargeRow } from './roles/payments.ts';
import { type Site, serve } from './server.ts';

let site: Site;
beforeAll(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'site-'));
  writeFileSync(join(folder, '../secret.txt'), 'secret');
  writeFileSync(join(folder, 'index.html'), '<p>page');
  site = await serve({ port: 0, dist: folder });
});
afterAll(() => site.close());

test.each([
  ['', 200, 'text/html; charset=utf-8'],
  ['data/2config1.0.123.json?v=5', 200, 'application/json'],
  ['data/6config.json', 404, null],
  ['%2e%2e%2fsecret.txt', 404, null],
  ['..%5c..%2fsecret.txt', 404, null],
  ['%ff', 400, null],
  ['/x:99999/', 400, null],
])('the page host answers /%s with %d', async (path, status, type) => {
  const answer = await fetch(site.url + path);
  expect([answer.status, answer.headers.get('content-type')]).toEqual([status, type]);
  if (path.startsWith('data/2')) expect(await answer.json()).toHaveProperty('lang');
});

test('a role enters over the network, is dropped, and comes back as itself', async () => {
  sockets.dial = (url) => new WebSocket(url) as unknown as Socket;
  expect(site.gamePort).toBeGreaterThan(8000);
  const login = new Login(new Clock());
  const next = (event: 'entered' | 'lost') =>
    new Promise<void>((done) => {
      login.on = { roles: () => login.create('风清扬', 2, 3), [event]: done };
    });
  login.open({ url: `ws://127.0.0.1:${site.gamePort}`, account: 'a', token: 'b', serverId: 1 });
  await next('entered');
  const [player] = site.game.players.values();
  player?.leave();
  await next('lost');
  login.reopen();
  await next('entered');
  expect([...site.game.players.values()].map(({ role }) => role)).toEqual([player?.role]);
  // Its connection is lost, not the role: that stays for a minute.
  const lost = vi.spyOn(site.game, 'lost');
  login.close();
  await vi.waitFor(() => expect(lost).toHaveBeenCalled(), 20_000);
  expect(site.game.players.size).toBe(1);
  site.game.clock.step(61_000);
  expect(site.game.players.size).toBe(0);
});

test('an order is paid once, when the payment service says so, and no foreign page can say it', async () => {
  const { player } = new Other(site.game, '阿青');
  const sent = vi.spyOn(player, 'send');
  order(player, rechargeRow(player, 1));
  const [, , told] = sent.mock.calls.find(([, id]) => id === 44002) ?? [];
  const report = async (id: string, from = 'same-origin') => {
    const answer = await fetch(`${site.url}pay/order?order=${id}`, { method: 'POST', headers: { 'sec-fetch-site': from } });
    return [answer.headers.get('content-type')?.includes('json'), rechargeOf(player).ever];
  };
  const { cp_trade_sn: id } = told as { cp_trade_sn: string };
  expect(await report(id, 'cross-site')).toEqual([false, 0]);
  expect(await report('1')).toEqual([false, 0]);
  expect(await report(id)).toEqual([true, 600]);
  expect(await report(id)).toEqual([false, 600]);
});

test.each([
  ['http://evil.example', 401],
  [undefined, 101],
  ['http://127.0.0.1:8080', 101],
])('a page of %s that wants to speak to the game server is answered by %d', async (origin, status) => {
  const socket = new WebSocket(`ws://127.0.0.1:${site.gamePort}`, origin ? { origin } : {});
  const answer = await new Promise((done) => {
    socket
      .on('open', () => done(101))
      .on('unexpected-response', (_, { statusCode }) => done(statusCode))
      .on('error', () => {});
  });
  expect(answer).toBe(status);
  socket.terminate();
});

async function connect(): Promise<WebSocket> {
  const socket = new WebSocket(`ws://127.0.0.1:${site.gamePort}`);
  await new Promise((open) => socket.on('open', open));
  return socket;
}
test('whoever asks for much waits for it, and nobody else does', async () => {
  const [busy, other] = [await connect(), await connect()];
  const askName = requestFrame(User, 'askName', []);
  let answers = 0;
  busy.on('message', () => answers++);
  const started = performance.now();
  for (let i = 0; i < 400; i++) busy.send(askName);
  other.send(askName);
  await new Promise((answered) => other.on('message', answered));
  expect(answers).toBeLessThan(200);
  await vi.waitFor(() => expect(answers).toBe(400), 20_000);
  // Whatever is told to others comes no faster either.
  expect(performance.now() - started).toBeGreaterThan(1500);
  for (const socket of [busy, other]) socket.terminate();
});

test.each([
  ['many requests', 3000, 4],
  ['long ones', 200, 60_000],
])('whoever floods the server with %s is let go', async (_what, count, bytes) => {
  const socket = await connect();
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const closed = new Promise((done) => socket.on('close', done));
  const frame = new Uint8Array(bytes).fill(99, 3, 4);
  for (let i = 0; i < count; i++) socket.send(frame);
  await closed;
  error.mockRestore();
});
