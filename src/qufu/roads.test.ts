import '../../test/renderer.ts';
import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../engine/clock.ts';
import { ports } from '../engine/ports.ts';
import { Stage } from '../engine/stage.ts';
import { TP } from '../engine/touch.ts';
import { bind } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import { type Socket, sockets } from '../net/Connection2.ts';
import { freshen } from '../utils/fresh.ts';
import { setAgreed } from './consent.ts';
import { Launcher } from './launcher.ts';
import { StartView } from './views/StartView.ts';

const valley = ['翠谷一区', 1, 1, 9101, '1', ''];
const lists = { domain: 'dev.localhost', refer: { 1: valley } };
const account = { domain: 'dev.localhost', refer: valley, recent: [] as unknown[], groups: [], notices: [] };
let heard: string[] = [];
const settle = () => new Promise((done) => setTimeout(done, 20));

beforeEach(() => {
  freshen();
  heard = [];
  bind({ clock: new Clock(), mStage: new Stage() });
  ports.http = async (address) => {
    heard.push(String(address));
    return Response.json(String(address).includes('user_') ? account : lists);
  };
  sockets.dial = (url) => {
    heard.push(url);
    return { close() {}, send() {} } as unknown as Socket;
  };
  page.startGame = (user) => void heard.push(user);
  Object.assign(gameVars, { APIlocation: 'api/', username: `somebody${Math.random()}`, platform: '1', forwardWs: '1' });
});

const DIRECT = { serverid: 1, sNum: '1', serverHost: 's1-dev.localhost', serverName: '翠谷一区' };
test.each([
  ['the host gives an address', DIRECT, '翠谷一区', 'ws://s1-dev.localhost:17101/'],
  ['the host has chosen a server', { qufuType: 4, serverid: 1 }, '翠谷一区', 'ws://s1-dev.localhost:17101/'],
  ['newcomers go straight in', { isChild: false }, '选择服务器', 'ws://s1-dev.localhost:17101/'],
])('%s: nothing tells who plays before she has agreed', async (_name, vars, shown, socket) => {
  Object.assign(gameVars, vars);
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const view = launcher.scene as StartView;
  expect(view).toBeInstanceOf(StartView);
  expect([view.btn_server.label, view.txt_change.visible]).toEqual([shown, !('serverid' in vars)]);
  view.btn_start.emit(TP, {} as never);
  await settle();
  launcher.enterGame({
    qufu_name: 's1-dev.localhost',
    qufu_id: 1,
    show_state: 1,
    gamePort: 9101,
    sNum: '1',
    cdn_version: '',
    Recently_login: false,
  });
  expect(heard.filter((one) => one.includes('somebody') || one.startsWith('ws'))).toEqual([]);

  // The tap waits for the account's list.
  view.img_cbox2.emit(TP, {} as never);
  view.btn_start.emit(TP, {} as never);
  await settle();
  expect(heard.at(-1)).toBe(socket);

  // Whoever has agreed goes straight in.
  heard = [];
  const again = new Launcher(async () => {});
  again.start();
  await settle();
  expect(heard.at(-1)).toBe(socket);
  setAgreed(false);
});
