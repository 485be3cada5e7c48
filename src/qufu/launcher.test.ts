import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../engine/clock.ts';
import { ports } from '../engine/ports.ts';
import { bind } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import { helpQuery } from '../host/reports.ts';
import { freshen } from '../utils/fresh.ts';
import { socketUrl } from './address.ts';
import { hasAgreed, setAgreed } from './consent.ts';
import { hearHost, learnAddress } from './hostAnswers.ts';
import { type NServerData, qufu, ServerState, serverOf } from './qufu.ts';
import { blockOf, getData, getGroup, getRecommended, getServer, whyNoLists } from './serverLists.ts';
import { readStartParams } from './startParams.ts';

beforeEach(() => freshen());

test('the address fills the configuration; a token keeps everything behind its first "="', () => {
  readStartParams('?userid=an%20a&Token=ab=c==&debug=1&platformId=7&safeTop=44:34:0:0');
  expect(gameVars).toMatchObject({ username: 'an a', token: 'ab=c==', debug: true, platform: '7', safeTop: '44:34:0:0' });
  readStartParams('?debug=true');
  expect(gameVars.debug).toBe(false);
});

test('who comes without an account keeps the guest name of the first visit', () => {
  readStartParams('');
  const { username } = gameVars;
  expect(username).toMatch(/^guest\d+$/);
  readStartParams('');
  expect(gameVars.username).toBe(username);
});

test('where a program around the page knows who plays, nobody becomes a guest', () => {
  page.call = () => {};
  readStartParams('');
  expect([gameVars.username, gameVars.waitname]).toEqual(['', true]);
  readStartParams('?userid=a');
  expect([gameVars.username, gameVars.waitname]).toEqual(['a', false]);
  readStartParams('', { loginout: true });
  expect(gameVars.waitname).toBe(false);
});

test('each account agrees for itself', () => {
  gameVars.username = 'a';
  setAgreed(true);
  expect(hasAgreed()).toBe(true);
  gameVars.username = 'b';
  expect(hasAgreed()).toBe(false);
});

const server = serverOf(['一区', 7, 1, 9101, '3', 'v']) as NServerData;
test.each([
  ['a server of its list', { domain: 'dev.localhost' }, {}, server, 'ws://s3-dev.localhost:17101/'],
  [
    'sockets are secure elsewhere than on this machine',
    { domain: '' },
    {},
    { ...server, qufu_name: 'x.dev.localhost' },
    'ws://x.dev.localhost:17101/',
  ],
  ['without a forward all are secure', { domain: 'dev.localhost' }, { forwardWs: '' }, server, 'wss://s3-dev.localhost:17101/'],
  ['a domain that is not ours', { domain: 'evil.example' }, {}, server, null],
  ['a host that is more than a host', { domain: 'dev.localhost/x?' }, {}, server, null],
])('%s', (_name, known, vars, record, url) => {
  Object.assign(qufu, known);
  Object.assign(gameVars, { forwardWs: '1' }, vars);
  if (url) expect(socketUrl(record)).toBe(url);
  else expect(() => socketUrl(record)).toThrow('none of our servers');
});

const files = (answers: Record<string, unknown>) => {
  const asked: string[] = [];
  ports.http = async (address) => {
    const path = address.split('?')[0] as string;
    asked.push(path);
    return path in answers ? Response.json(answers[path]) : new Response('', { status: 404 });
  };
  Object.assign(gameVars, { APIlocation: 'api/', platform: crypto.randomUUID(), username: 'a/b' });
  return { asked, root: `api/new_server/${gameVars.platform}/` };
};

test('the account is asked under its own name, and what a list lacks is simply not there', async () => {
  const answers: Record<string, unknown> = {};
  const { root } = files(answers);
  answers[`${root}user_a%2Fb.txt`] = {
    refer: [],
    recent: [['一区', 1, 1, 9101, '1', ''], 'x', null],
    groups: [{ tag: 1 }, {}],
    notices: 5,
  };
  await getData();
  expect(qufu).toMatchObject({ refer: null, isInWhiteList: false, notices: [], serverGroup: [{ tag: '1', name: '' }] });
  expect(qufu.lastLoginList.map(({ qufu_id }) => qufu_id)).toEqual([1]);
});

test('groups are kept for a while, newest servers first, known ones marked; newcomers see the recommended server', async () => {
  const answers: Record<string, unknown> = {};
  const { root, asked } = files(answers);
  answers[`${root}list_${gameVars.platform}_1.txt`] = [1, 2, 3].map((id) => [`${id}区`, id, 1, 9101, String(id), '']);
  qufu.lastLoginList = [{ ...server, qufu_id: 2 }];
  qufu.serverGroup = [{ tag: '1', name: '' }];
  const group = await getGroup('1');
  expect(group.map(({ qufu_id, Recently_login }) => [qufu_id, Recently_login])).toEqual([
    [3, false],
    [2, true],
    [1, false],
  ]);
  expect(await getRecommended()).toEqual(group);
  expect(asked).toHaveLength(1);
  for (const newest of group.slice(0, 1)) newest.show_state = ServerState.maintenance;
  expect((await getRecommended()).map(({ qufu_id }) => qufu_id)).toEqual([2, 1, 3]);
  qufu.lastLoginList = [];
  qufu.refer = server;
  expect(await getRecommended()).toEqual([server]);
});

test('the chosen server is found in the list of its hundred, or an error says that it is not', async () => {
  expect([1, 100, 101].map(blockOf)).toEqual([1, 1, 2]);
  const answers: Record<string, unknown> = {};
  const { root } = files(answers);
  answers[`${root}serverlist_2.txt`] = { refer: { 101: ['甲', 101, 1, 9101, '1', ''] }, domain: 'dev.localhost' };
  expect(await getServer(101)).toMatchObject({ qufu_name: '甲' });
  await expect(getServer(102)).rejects.toThrow('102');
  await expect(getServer(1)).rejects.toThrow('404');
});

test('what the customer service is told is encoded', () => {
  bind({ clock: new Clock() });
  expect(helpQuery('u', 1, '一&区', 'a=b', '7', 2, 5_000_000)).toContain('server_name=%E4%B8%80%26%E5%8C%BA&timestamp=5000');
});

test('the host tells notches and how the device is held; an address that is none is not believed', async () => {
  const mStage = { safeLeft: 0, safeRight: 0, stageWidth: 1136, stageHeight: 640 };
  const heard: unknown[] = [];
  const answers = new Map<string, (text: string) => void>();
  page.register = (name, answer) => void answers.set(name, answer);
  page.call = () => {};
  bind({
    mStage: mStage as never,
    zorlGame: { eminsInit: true, updateStageSafeArea: () => {} } as never,
    gameEventCenter: { dispatcher: (id: number, size: unknown) => heard.push([id, size]) } as never,
  });
  hearHost();
  answers.get('ResSafeInsetTop')?.('0:0:44:10');
  answers.get('ResOrientationChange')?.('90');
  expect([mStage.safeLeft, mStage.safeRight]).toEqual([10, 44]);
  answers.get('ResOrientationChange')?.('270');
  expect([mStage.safeLeft, mStage.safeRight]).toEqual([44, 10]);
  answers.get('ResOrientationChange')?.('0');
  expect(heard).toEqual(Array(2).fill([1, { w: 1136, h: 640 }]));

  for (const [said, taken] of [
    ['<script>', ''],
    [' 203.0.113.7\n', '203.0.113.7'],
  ] as const) {
    await learnAddress('x', async () => said);
    expect(gameVars.ip).toBe(taken);
  }
});

test.each([
  ['a missing file', async () => new Response('', { status: 404 }), false],
  ['broken JSON', async () => new Response('{"refer":'), false],
  ['a list without the server', async () => Response.json({ refer: {} }), false],
  ['no connection', async () => Promise.reject(new TypeError('Failed to fetch')), true],
])('%s is told as what it is', async (_what, http, network) => {
  ports.http = http;
  const error = await getServer(150).catch((failed) => failed);
  expect([whyNoLists(error) === qufu.commonTips0, error.message.includes('serverlist_2.txt')]).toEqual([network, !network]);
});
