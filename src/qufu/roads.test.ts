import '../../test/renderer.ts';
import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../engine/clock.ts';
import { ports } from '../engine/ports.ts';
import { Stage } from '../engine/stage.ts';
import { TP } from '../engine/touch.ts';
import { bind, clock, mStage } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { reloadToRoles } from '../host/leftRole.ts';
import { page } from '../host/page.ts';
import { type Socket, sockets } from '../net/Connection2.ts';
import { Long } from '../net/Long.ts';
import { replyFrame } from '../net/module.ts';
import { User } from '../net/modules/user.ts';
import { freshen } from '../utils/fresh.ts';
import { setAgreed } from './consent.ts';
import { Launcher } from './launcher.ts';
import type { Ask, Reading } from './tips.ts';
import { CreateRoleView } from './views/CreateRoleView.ts';
import type { SelectServerView } from './views/SelectServerView.ts';
import { StartView } from './views/StartView.ts';

const valley = ['翠谷一区', 1, 1, 9101, '1', ''];
const lists = { domain: 'dev.localhost', refer: { 1: valley } };
const account = { domain: 'dev.localhost', refer: valley, recent: [] as unknown[], groups: [], notices: [] };
let heard: string[] = [];
let line: Socket;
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
    line = { close() {}, send() {} } as unknown as Socket;
    return line;
  };
  page.startGame = (user) => void heard.push(user);
  Object.assign(gameVars, { APIlocation: 'api/', username: crypto.randomUUID(), platform: '1', forwardWs: '1' });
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

test('whoever has left her role comes straight to her roles, once, as the same account', async () => {
  const username = '阿青';
  Object.assign(gameVars, { username, token: 'a=b', serverid: 1 });
  setAgreed(true);
  reloadToRoles();
  // The page begins anew, and its address names somebody else.
  const begin = async () => {
    Object.assign(gameVars, { username: 'guest1', token: '', serverid: 0, splashs: 'splash1.png' });
    const launcher = new Launcher(async () => {});
    launcher.start();
    await settle();
    return launcher;
  };
  const launcher = await begin();
  expect([heard.at(-1), gameVars.username, gameVars.token]).toEqual(['ws://s1-dev.localhost:17101/', username, 'a=b']);
  const role = { roleId: Long.from(7), name: '阿青', career: 1, sex: 1, level: 56, rebirth: 1 };
  line.onopen?.();
  line.onmessage?.({ data: replyFrame(User, 1002, { roleList: [role], randomName: '' }).buffer });
  expect(launcher.scene).toBeInstanceOf(CreateRoleView);
  expect((launcher.scene as CreateRoleView).btn_role1.label).toContain('1转56级');
  expect((await begin()).scene).toBeInstanceOf(StartView);
  // A server that is on no list any more can't be entered.
  gameVars.serverid = 5;
  reloadToRoles();
  expect((await begin()).scene).toBeInstanceOf(StartView);
});

test('the host names the account: as often as the player taps, also after it refused the old one', async () => {
  const asked: string[] = [];
  let answer = (_text: string) => {};
  page.call = (code) => void asked.push(code);
  page.register = (name, told) => {
    if (name === '2002') answer = told;
  };
  Object.assign(gameVars, { loginout: true, serverid: 1, qufuType: 4 });
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const tap = () => (launcher.scene as StartView).btn_start.emit(TP, {} as never);
  tap();
  expect(asked).toEqual([]);
  (launcher.scene as StartView).btn_account.emit(TP, {} as never);
  expect([asked.splice(0), launcher.scene]).toEqual([['1010'], expect.any(StartView)]);
  (launcher.scene as StartView).img_cbox2.emit(TP, {} as never);
  tap();
  tap();
  answer('');
  expect(asked.splice(0)).toEqual(['1010', '1010']);
  const socket = 'ws://s1-dev.localhost:17101/';
  expect(heard).not.toContain(socket);
  answer('阿青___a=b');
  await settle();
  expect([heard.at(-1), gameVars.username, gameVars.token]).toEqual([socket, '阿青', 'a=b']);
  // It was one answer, and the start page has gone.
  answer('路人___');
  expect(gameVars.username).toBe('阿青');

  line.onmessage?.({ data: replyFrame(User, 1004, '登录已过期').buffer });
  const told = launcher.scene?.parent?.children.at(-1) as Ask;
  told.btn.emit(TP, {} as never);
  await settle();
  tap();
  answer('阿青___new');
  await settle();
  expect([asked, gameVars.token, heard.at(-1)]).toEqual([['1010'], 'new', socket]);
});

test('before the login nobody hears of an account, and no list is asked for', async () => {
  let answer = (_text: string) => {};
  page.call = () => {};
  page.register = (_name, told) => {
    answer = told;
  };
  Object.assign(gameVars, { loginout: true });
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  (launcher.scene as StartView).img_cbox2.emit(TP, {} as never);
  (launcher.scene as StartView).btn_start.emit(TP, {} as never);
  await settle();
  expect(heard).toEqual([]);
  answer('阿青___a');
  await settle();
  expect(heard).toEqual(['阿青', expect.stringContaining(`user_${encodeURIComponent('阿青')}.txt`)]);
});

test('Enter presses the golden button of what lies on top', async () => {
  Object.assign(gameVars, { ...DIRECT, userProtect: '协议' });
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const view = launcher.scene as StartView;
  const press = () => mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  view.img_cbox2.emit(TP, {} as never);
  view.read.emit('userProtect_1');
  const reading = view.parent?.children.at(-1) as Reading;
  press();
  await settle();
  expect([reading.destroyed, heard.filter((one) => one.startsWith('ws'))]).toEqual([true, []]);
  press();
  await settle();
  expect(heard.at(-1)).toMatch(/^ws/);
});

test('a plain agreement loses its marks and nothing else; a tap on the words beside the box ticks it', async () => {
  Object.assign(gameVars, { xyType: '', userProtect: '<font color="#f00">若 a<b</font> 且 c>d，《第三方信息共享清单》' });
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const view = launcher.scene as StartView;
  view.txt_agree.emit(TP, {} as never);
  expect(view.img_cbox2.selected).toBe(true);
  view.read.emit('userProtect_1');
  const reading = launcher.scene?.parent?.children.at(-1) as Reading;
  expect(reading.txt.text).toBe('若 a<b 且 c>d，《第三方信息共享清单》');
});

test('without the tick the answer stands at the button; choosing a server enters none', async () => {
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const view = launcher.scene as StartView;
  view.btn_start.emit(TP, {} as never);
  expect(view.txt_agreeFirst.visible).toBe(true);
  view.img_cbox2.emit(TP, {} as never);
  expect(view.txt_agreeFirst.visible).toBe(false);
  view.btn_server.emit(TP, {} as never);
  await settle();
  const servers = launcher.scene?.parent?.children.at(-1) as SelectServerView;
  servers.chosen.emit({
    qufu_name: '翠谷二区',
    qufu_id: 2,
    show_state: 1,
    gamePort: 9101,
    sNum: '2',
    cdn_version: '',
    Recently_login: false,
  });
  await settle();
  expect([servers.destroyed, view.btn_server.label, heard.filter((one) => one.startsWith('ws'))]).toEqual([true, '翠谷二区', []]);
  view.btn_start.emit(TP, {} as never);
  await settle();
  expect(heard.at(-1)).toContain('s2-dev.localhost');
  // Back from there it is still chosen.
  gameVars.splashs = '';
  line.onmessage?.({ data: replyFrame(User, 1002, { roleList: [], randomName: '' }).buffer });
  (launcher.scene as CreateRoleView).back.emit();
  await settle();
  expect((launcher.scene as StartView).btn_server.label).toBe('翠谷二区');
  setAgreed(false);
});

test('whoever enters a role reads so until the server answers, and when it does not, why she is sent back', async () => {
  setAgreed(true);
  Object.assign(gameVars, { ...DIRECT, splashs: '' });
  const launcher = new Launcher(async () => {});
  launcher.start();
  await settle();
  const role = { roleId: Long.from(7), name: '阿青', career: 1, sex: 1, level: 3 };
  line.onopen?.();
  line.onmessage?.({ data: replyFrame(User, 1002, { roleList: [role], randomName: '' }).buffer });
  const view = launcher.scene as CreateRoleView;
  view.btn_start.emit(TP, {} as never);
  clock.step(5000);
  expect([view.text_err.visible, view.text_err.text]).toEqual([true, '请稍候，正在进入…']);
  clock.step(10_000);
  const told = launcher.scene?.parent?.children.at(-1) as Ask;
  expect(told.txt.text).toBe('服务器没有响应，请稍后再试');
});
