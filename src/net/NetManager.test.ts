import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

test('login fills the calendar, a loss is told, and the same role comes back', () => {
  const client = new Client();
  const { gd, gameEventCenter, netManager } = client.game;
  const events: number[] = [];
  for (const id of [2, 3, 5]) gameEventCenter.addListener(id, { centerEventHandler: (event) => events.push(event) });
  const player = client.enter('风清扬');
  expect(gd.serv).toMatchObject({ openDay: 30, createDay: 1, enterComp: true });
  client.wait(10_100);
  expect(gd.serv.latency).toBeGreaterThan(0);

  player.leave();
  client.wait(100);
  expect(events).toEqual([2]);
  netManager.disconnect();
  netManager.reconnect();
  client.wait(200);
  expect(events).toEqual([2, 5]);
  expect([...(client.server?.players.values() ?? [])].map(({ role }) => role)).toEqual([player.role]);
});
