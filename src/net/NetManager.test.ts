import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

function enter() {
  const client = new Client();
  const events: number[] = [];
  for (const id of [2, 3, 5]) client.game.gameEventCenter.addListener(id, { centerEventHandler: (event) => events.push(event) });
  const player = client.enter('风清扬');
  const reconnect = () => {
    events.length = 0;
    client.game.netManager.disconnect();
    client.game.netManager.reconnect();
  };
  return { client, player, events, reconnect, server: player.game, gd: client.game.gd };
}

test('login fills the calendar, a loss is told, and the same role comes back', () => {
  const { client, player, events, reconnect, server, gd } = enter();
  expect(gd.serv).toMatchObject({ openDay: 30, createDay: 1, enterComp: true });
  client.wait(10_100);
  expect(gd.serv.latency).toBeGreaterThan(0);

  player.leave();
  client.wait(100);
  expect(events).toEqual([2]);
  reconnect();
  client.wait(200);
  expect(events).toEqual([5]);
  expect([...server.players.values()].map(({ role }) => role)).toEqual([player.role]);
});

test('a server that falls silent is lost after two heartbeats without answer, one that stays away or silent after 15 seconds', () => {
  const { client, events, reconnect, server } = enter();
  server.trouble.delay = 1e9;
  client.wait(30_100);
  expect(events).toEqual([3]);
  reconnect();
  client.wait(15_100);
  expect(events).toEqual([3]);
  Object.assign(server.trouble, { delay: 0, away: true });
  reconnect();
  client.wait(100);
  expect(events).toEqual([2]);
  server.trouble.away = false;
  reconnect();
  client.wait(200);
  expect(events).toEqual([5]);
});

test('a refused reconnect says why and counts as a loss', () => {
  const { client, events, reconnect, server } = enter();
  const told: string[] = [];
  client.game.ncm.err = (text) => told.push(text);
  server.trouble.refusal = '服务器维护中';
  reconnect();
  client.wait(200);
  expect([told, events]).toEqual([['服务器维护中'], [3]]);
});
