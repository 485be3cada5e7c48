import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { Input } from '../../src/net/Input.ts';
import { Long } from '../../src/net/Long.ts';
import { requestFrame } from '../../src/net/module.ts';
import { Bag } from '../../src/net/modules/bag.ts';
import { Group } from '../../src/net/modules/group.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { User } from '../../src/net/modules/user.ts';
import { modules } from '../../src/net/net.ts';
import { gainExp } from '../roles/growth.ts';
import { Game } from './Game.ts';

/** A client that speaks the protocol and nothing more. */
function peer(game: Game) {
  const heard: { id: number; payload: unknown }[] = [];
  let open = true;
  const session = game.connect({
    send(frame) {
      const input = new Input(frame);
      const id = input.readInt();
      const { replies } = modules.find((one) => id in one.replies) as (typeof modules)[0];
      heard.push({ id, payload: (replies as typeof User.replies)[id as 1004].read(input) });
    },
    close: () => {
      open = false;
    },
  });
  return {
    heard,
    session,
    isOpen: () => open,
    say: (name: keyof typeof User.requests, ...values: unknown[]) => {
      heard.length = 0;
      session.receive(requestFrame(User, name, values));
      return heard;
    },
  };
}
const named = (game: Game, account: string, name: string) => {
  const one = peer(game);
  one.say('login', account, 'secret', 1);
  one.say('create', name, 1, 1, '');
  return one;
};

test.each([
  ['', '请输入角色名称'],
  ['a#b', '非法字符'],
  ['<b>', '非法字符'],
  ['甲|乙', '非法字符'],
  ['甲&乙', '非法字符'],
  ['甲 乙', '非法字符'],
  ['一二三四五六七八', '角色名称不能超过7个字'],
  ['风清扬', '该名字已被使用'],
  ['剑吹雪', '该名字已被使用'],
  ['风\u{e0001}清扬', '非法字符'],
  ['\u3164', '非法字符'],
  ['风清扬\uFFFC', '非法字符'],
  ['⻛清扬', '非法字符'],
  ['\uf90a清扬', '该名字已被使用'],
])('the name "%s" is refused', (name, reason) => {
  const game = new Game();
  named(game, 'other', '风清扬');
  named(game, 'other', '金清扬');
  const one = peer(game);
  one.say('login', 'me', '', 1);
  expect(one.say('create', name, 1, 1, '')).toEqual([{ id: 1004, payload: reason }]);
  expect(one.say('askName')[0]?.payload).toMatch(/^\p{Script=Han}{3,4}$/u);
});

test('whoever asks for a name is answered, even where all are taken', () => {
  const game = new Game();
  game.isTaken = () => true;
  const one = peer(game);
  one.say('login', 'me', '', 1);
  expect(one.say('askName')).toHaveLength(1);
});

test('an account has its token and holds two roles; nobody enters with a role of others', () => {
  const game = new Game();
  const role = named(game, 'me', '甲').session.player?.role;
  named(game, 'me', '乙');
  const one = peer(game);
  expect(one.say('enter', role?.id)[0]?.payload).toBe('请先登录账号');
  expect(one.say('login', 'me', 'guess', 1)[0]?.payload).toBe('登录已失效，请重新登录');
  expect(one.say('login', 'me', 'secret', 1)[0]?.payload).toMatchObject({ roleList: [{ name: '甲' }, { name: '乙' }] });
  expect(one.say('create', '丙', 1, 1, '')[0]?.payload).toBe('角色数量已达上限');
  one.say('login', 'you', '', 1);
  expect(one.say('enter', role?.id)[0]?.payload).toBe('角色不存在');
});

test('players see each other come and go; a second login takes the place of the first', () => {
  const game = new Game();
  const one = named(game, 'a', '甲');
  one.heard.length = 0;
  const other = named(game, 'b', '乙');
  expect(one.heard).toMatchObject([{ id: 67002, payload: { addPlayers: [{ name: '乙' }] } }]);
  const seen = other.heard.findLast(({ id }) => id === 67002)?.payload as { addPlayers: { name: string }[] };
  expect(seen.addPlayers.map(({ name }) => name)).toEqual(expect.arrayContaining(['甲', '乙']));
  const again = peer(game);
  again.say('login', 'b', 'secret', 1);
  again.say('enter', other.session.player?.role.id);
  other.session.closed();
  expect(other.isOpen()).toBe(false);
  expect(one.heard.map(({ id }) => id)).toEqual([67002]);
  expect(game.players.size).toBe(2);
  // A lost connection alone ends no stay, until a minute has gone.
  again.session.closed();
  game.clock.step(59_000);
  expect([game.players.size, one.heard.some(({ id }) => id === 67003)]).toEqual([2, false]);
  const back = peer(game);
  back.say('login', 'b', 'secret', 1);
  back.say('enter', other.session.player?.role.id);
  expect(back.session.player).toBe(other.session.player);
  back.session.closed();
  game.clock.step(61_000);
  expect([game.players.size, one.heard.some(({ id }) => id === 67003)]).toEqual([1, true]);
});

test('an invitation outlives a reload of the page, until it is answered or one of them has left', () => {
  const game = new Game();
  const [host, guest] = [named(game, 'a', '甲'), named(game, 'b', '乙')];
  const id = guest.session.player?.role.id;
  host.session.receive(requestFrame(Group, 'invite', [id]));
  host.session.receive(requestFrame(Bag, 'askForTrade', [id]));
  const reload = () => {
    const back = peer(game);
    back.say('login', 'b', 'secret', 1);
    const told = back.say('enter', id);
    const invitations = told.filter(({ id, payload }) => [10009, 101016].includes(id) && (payload as unknown[]).length);
    return { back, asked: invitations.map(({ id }) => id).sort() };
  };
  const { back, asked } = reload();
  expect(asked).toEqual([10009, 101016]);
  back.session.receive(requestFrame(Group, 'decline', [host.session.player?.role.id]));
  expect(reload().asked).toEqual([10009]);
  host.session.player?.leave();
  expect(reload().asked).toEqual([]);
});

test('entering again starts nothing twice, and nothing goes on for who has left', () => {
  const game = new Game();
  const burning = { until: game.now + 600_000 };
  Object.assign(game.saved.accounts[0]?.roles[0]?.parts ?? {}, { incense: burning });
  const enter = () => {
    const one = peer(game);
    one.say('login', 'veteran', '', 1);
    one.say('enter', game.saved.accounts[0]?.roles[0]?.id);
    return one;
  };
  let one = enter();
  const breaths = () => {
    one.heard.length = 0;
    game.clock.step(10_000);
    return one.heard.filter(({ id }) => id === 8059).length;
  };
  const reconnect = () => {
    one.session.closed();
    one = enter();
  };
  // What an absence has brought comes once, too.
  const away = () => (one.heard.find(({ id }) => id === 8039)?.payload as { seconds: number } | undefined)?.seconds;
  const gained = away();
  reconnect();
  const { pending } = game.clock;
  for (let i = 0; i < 5; i++) reconnect();
  expect([gained, away()]).toEqual([6 * 3600, gained]);
  expect([game.clock.pending, breaths()]).toEqual([pending, 1]);
  one.session.player?.leave();
  const quiet = game.clock.pending;
  expect(breaths()).toBe(0);
  enter().session.player?.leave();
  expect(game.clock.pending).toBe(quiet);
});

test('what cannot be read is dropped, and the next request counts', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const one = named(new Game(), 'a', '甲');
  const frames = [[], [1], [0, 0, 0, 99], [0, 0, 3, 237, 1, 2], [...requestFrame(MapModule, 'step', [1, 1, 1]).subarray(0, 6)]];
  for (const frame of [...frames, ...frames]) one.session.receive(Uint8Array.from(frame));
  // Each kind is told once, in one line: those without a known number, and the request that was cut off.
  const lines = error.mock.calls.map((words) => words.join(' '));
  expect([lines.length, lines.filter((line) => line.includes('\n'))]).toEqual([3, []]);
  error.mockRestore();
  expect(one.say('beat', Long.Zero)).toMatchObject([{ id: 1006 }]);
});

test('the world is there again after a restart; for a broken file the last good copy comes, and without one nothing starts', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  const file = join(folder, 'world.json');
  const game = new Game(file);
  const role = named(game, 'a', '甲').session.player?.role;
  game.close();
  const next = new Game(file);
  expect(next.saved.accounts).toContainEqual({ name: 'a', token: 'secret', roles: [role] });
  named(next, 'b', '乙');
  next.close();
  const breakIt = () => writeFileSync(file, readFileSync(file, 'utf8').slice(0, 50));
  breakIt();
  const old = new Game(file);
  expect([old.isTaken('甲'), old.isTaken('乙')]).toEqual([true, false]);
  expect(readdirSync(folder).filter((name) => /^world\.json\.\d/.test(name))).toHaveLength(1);
  breakIt();
  rmSync(`${file}.last`);
  expect(() => new Game(file)).toThrow('no good copy');
  error.mockRestore();
});

test('a disk that takes nothing holds nobody up, and is tried again', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  const place = join(folder, 'saves');
  const game = new Game(join(place, 'world.json'));
  writeFileSync(place, 'in the way');
  named(game, 'a', '甲');
  for (let i = 0; i < 3; i++) {
    game.clock.step(5000);
    await new Promise((go) => setTimeout(go, 20));
  }
  expect(told).toHaveBeenCalledTimes(1);
  rmSync(place);
  // The last try may still be on its way.
  const written = () => {
    game.clock.step(5000);
    expect(readFileSync(join(place, 'world.json'), 'utf8')).toContain('甲');
  };
  await vi.waitFor(written, 20_000);
  vi.restoreAllMocks();
});

test('a code that nobody has given makes no role; with a right one the inviter gets a letter', () => {
  const game = new Game();
  const inviter = named(game, 'old', '风清扬');
  const code = String(inviter.say('askInvitationCode').find(({ id }) => id === 1025)?.payload);
  const friend = peer(game);
  friend.say('login', 'new', '', 1);
  expect(friend.say('create', '令狐冲', 1, 1, 'CG0')).toEqual([{ id: 1031, payload: '邀请码不存在，请核对后重新输入' }]);
  expect(friend.session.player).toBeUndefined();
  inviter.heard.length = 0;
  friend.say('create', '令狐冲', 1, 1, code.toLowerCase());
  expect(friend.session.player?.role.name).toBe('令狐冲');
  const thanks = () => inviter.heard.filter(({ id, payload }) => id === 228002 && JSON.stringify(payload).includes('好友到来')).length;
  const grow = ({ session: { player } }: typeof friend, level: number) => {
    while (player && player.role.level < level) gainExp(player, 1000);
  };
  grow(friend, 9);
  expect(thanks()).toBe(0);
  grow(friend, 10);
  grow(friend, 11);
  expect(thanks()).toBe(1);
  // Neither the same friend's second role nor an own one brings anything, and ten friends are enough.
  const bring = (account: string, token: string, name: string) => {
    const one = peer(game);
    one.say('login', account, token, 1);
    one.say('create', name, 1, 1, code);
    grow(one, 10);
  };
  bring('new', '', '乙');
  bring('old', 'secret', '丙');
  expect(thanks()).toBe(1);
  for (let i = 0; i < 12; i++) bring(`friend ${i}`, '', `友${i}`);
  expect(thanks()).toBe(10);
});

test('a file that holds no world counts as broken', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const file = join(mkdtempSync(join(tmpdir(), 'world-')), 'world.json');
  for (let i = 0; i < 2; i++) {
    const game = new Game(file);
    if (!i) named(game, 'a', '甲');
    game.close();
  }
  for (const text of ['null', '{}']) {
    writeFileSync(file, text);
    expect(new Game(file).isTaken('甲')).toBe(true);
  }
  writeFileSync(`${file}.last`, '{}');
  writeFileSync(file, '{}');
  expect(() => new Game(file)).toThrow('no good copy');
  error.mockRestore();
});

test('one address makes twenty roles an hour', () => {
  const game = new Game();
  const make = (name: string, address = '10.0.0.1') => {
    const session = game.connect({ address, send: () => {}, close: () => {} });
    session.receive(requestFrame(User, 'login', [name, '', 1]));
    session.receive(requestFrame(User, 'create', [name, 1, 1, '']));
    return !!session.player;
  };
  expect(Array.from({ length: 21 }, (_, i) => make(`甲${i}`)).indexOf(false)).toBe(20);
  expect(make('乙', '10.0.0.2')).toBe(true);
  game.clock.step(3_600_000);
  expect(make('丙')).toBe(true);
});
