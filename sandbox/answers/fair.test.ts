// What others own, and places that are not for everybody, against requests that no page would send.
import { beforeEach, expect, test, vi } from 'vitest';
import { Long } from '../../src/net/Long.ts';
import { Other } from '../../test/other.ts';
import { prizeId } from '../activities/casketPrizes.ts';
import { type Lot, timesOf } from '../auction/house.ts';
import { Bag, bagState } from '../bag/Bag.ts';
import { lock } from '../bag/lock.ts';
import { GuildBattle } from '../battles/plays.ts';
import { Battle, INSTANCES, TICKET } from '../crossServer/plays.ts';
import { use } from '../crossServer/records.ts';
import { BOOK, PRIZES, SITE } from '../events/digSites.ts';
import { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { admit, type Guild, guildOf, guildsOf } from '../guilds/guilds.ts';
import type { SampleMap } from '../maps/types.ts';
import { valleys } from '../maps/valley.ts';
import { famousOf } from '../roles/everybody.ts';
import { pay, rechargeRow } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';
import { KEY } from '../towers/floors.ts';
import { enter } from '../world/doors.ts';
import { letOut } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { inscriptions } from './inscriptions.ts';

const { goals } = sampleTables();

let game: Game;
let one: Other;
let other: Other;
beforeEach(() => {
  game = new Game();
  [one, other] = [new Other(game, '甲'), new Other(game, '乙')];
  for (const { player } of [one, other]) player.role.level = 60;
});
const give = ({ player }: Other, itemId: number, count: number) => {
  const bag = new Bag(player);
  bag.give(itemId, count);
  bag.tell();
  return bag.items.find((item) => item.itemId === itemId)?.lid as Long;
};
const refusals = (who: Other) => who.heard(7002);
const mapOf = (player: Player) => game.world.person(player).scene.map.id;

test('codes of the bag are tried one after the other, and no pause is longer than an hour', async () => {
  const own = lock(one.player);
  const done = (wrong: number) => vi.waitFor(() => expect(own.wrong).toBe(wrong), 20_000);
  one.say('SecondaryCodeModel.setCode', '1234');
  await vi.waitFor(() => expect(own.on).toBe(true), 20_000);
  for (let code = 2000; code < 2100; code++) one.say('SecondaryCodeModel.unlock', String(code));
  await done(1);
  expect(refusals(one).filter((text) => text === '正在验证密码，请稍候')).toHaveLength(99);
  own.wrong = 500;
  one.say('SecondaryCodeModel.unlock', '2000');
  await done(501);
  game.clock.step(3_600_000);
  one.say('SecondaryCodeModel.unlock', '1234');
  await vi.waitFor(() => expect(own.on).toBe(false), 20_000);
});

test('what comes back from the auction stays in the bag while the next piece is put up; lots end by themselves after a start', () => {
  const [SWORD, IRON] = [2010401, 3041];
  const sell = (lid: Long, count: number) => one.say('BourseModel.sell', lid, count, 10, 0, 2, false);
  const owns = () => new Bag(one.player).count(SWORD);
  const bag = new Bag(one.player);
  for (const itemId of [SWORD, SWORD, IRON]) bag.put({ lid: game.nextId(), itemId, count: 1, gridIndex: -1 });
  bag.tell();
  const [first, second] = bag.items.filter(({ itemId }) => itemId === SWORD);
  sell(first?.lid as Long, 1);
  expect(owns()).toBe(1);
  const house = game.saved.world?.auction as { lots: Lot[] };
  const mine = () => house.lots.find(({ sellerId }) => sellerId?.equals(one.player.role.id)) as Lot;
  const endIn = (seconds: number) => Object.assign(mine(), { since: mine().since - timesOf(mine()).ends + game.now / 1000 + seconds });
  endIn(-1);
  sell(second?.lid as Long, 1);
  expect(owns()).toBe(1);
  endIn(10);
  // The same world in a new server.
  const next = new Game();
  Object.assign(next.saved, { accounts: game.saved.accounts, world: game.saved.world });
  new Other(next, '丙');
  next.clock.step(15_000);
  expect(mine()).toBeUndefined();
});

test('what is left in the red packets of a guild that ends goes back', () => {
  for (const coin of [1, 2]) give(one, coin, 200_000);
  one.say('UnionModel.found', '有来有往', 0, true, 1);
  one.say('UnionModel.sendPacket', 1000, '发财', 2);
  expect(guildOf(one.player)?.packets).toHaveLength(1);
  one.say('UnionModel.leave');
  expect(JSON.stringify(one.heard(228002).at(-1))).toContain('2#1000');
});

test('an announcement has ten lines and a wish one, whatever breaks them', () => {
  for (const coin of [1, 2]) give(one, coin, 200_000);
  one.say('UnionModel.found', '言简意赅', 0, true, 1);
  const lines = (count: number, end: string) => Array(count).fill('字').join(end);
  for (const end of ['\n', '\r', '\r\n']) one.say('UnionModel.announce', lines(11, end));
  one.say('UnionModel.announce', lines(10, '\r\n'));
  expect([refusals(one), one.heard(23016)]).toEqual([Array(3).fill('公告过长'), [lines(10, '\r\n')]]);
  one.say('UnionModel.sendPacket', 1000, '恭喜\r发财\n', 2);
  expect(guildOf(one.player)?.packets[0]?.wish).toBe('恭喜 发财');
});

test("nobody names the server with letters that can't be seen", () => {
  const naming = { serverName: '', roleName: '', resetTime: game.now + 86_400_000, rid: one.player.role.id };
  Object.assign(game.saved.world ?? {}, { naming });
  for (const name of ['\u3164\u3164', '青山']) one.say('ActivityModel.nameServer', name);
  expect([refusals(one), naming.serverName]).toEqual([['名字须为6个字以内的文字或数字'], '青山']);
});

test('two guilds that offer each other an alliance have one, and a war ends what was offered before', () => {
  const [first, second] = [one, other].map((who, i) => {
    for (const coin of [1, 2]) give(who, coin, 200_000);
    who.say('UnionModel.found', `第${i}会`, 0, true, 1);
    return guildOf(who.player)?.id;
  });
  const [WAR, ALLIANCE] = [1, 2];
  const pacts = () => one.heard(23125).at(-1);
  one.say('UnionModel.relate', second, ALLIANCE);
  other.say('UnionModel.relate', first, ALLIANCE);
  one.say('UnionModel.answerAlliance', second, true);
  other.say('UnionModel.answerAlliance', first, true);
  expect(pacts()).toMatchObject({ wars: [], alliances: [{ unionName: '第1会' }] });
  game.clock.step(8 * 86_400_000);
  one.say('UnionModel.relate', second, ALLIANCE);
  one.say('UnionModel.relate', second, WAR);
  other.say('UnionModel.answerAlliance', first, true);
  expect(pacts()).toMatchObject({ wars: [{ unionName: '第1会' }], alliances: [] });
});

test('help is called from where it belongs only, and comes to that place only', () => {
  give(one, 1, 200_000);
  one.say('UnionModel.found', '守望相助', 0, true, 1);
  other.say('UnionModel.askToJoin', guildOf(one.player)?.id);
  const call = () => one.say('UnionModel.callForHelp', 8, mapOf(one.player), 0, Long.Zero);
  const come = () => other.say('AssistModel.help', one.player.role.id, mapOf(one.player), Long.Zero, 8);
  call();
  expect(other.heard(23091)).toMatchObject([{ infos: { assistType: 1 } }]);
  come();
  expect(refusals(other)).toContain('该求援已结束');
  game.clock.step(600_001);

  const FLOOR = 37001;
  give(one, KEY, 1);
  enter(one.player, FLOOR);
  call();
  expect(refusals(one)).toContain('此处无法求援');

  // Called from the beast's lair, which the seeker then leaves for the tower.
  const guild = guildOf(one.player);
  Object.assign(guild?.beasts[1] ?? {}, { until: game.now + 600_000 });
  letOut(one.player);
  one.say('DuplicateModel.fightBeast', 1);
  call();
  letOut(one.player);
  give(one, KEY, 1);
  enter(one.player, FLOOR);
  const stood = mapOf(other.player);
  come();
  expect([refusals(other).at(-1), mapOf(other.player)]).toEqual(['该求援已结束', stood]);
});

test('a task takes along neither the dead nor whoever has no road there yet', () => {
  const WAR = 3;
  const start = mapOf(one.player);
  const goalOn = (mapId: number) => Number(Object.keys(goals).find((id) => goals[Number(id)]?.mapId === String(mapId)));
  const go = (mapId: number) => {
    one.say('TaskModel.goTo', goalOn(mapId), 0, 0);
    return mapOf(one.player);
  };
  one.player.role.level = 39;
  expect(go(WAR)).toBe(start);
  one.player.role.level = 40;
  game.world.person(one.player).life.hp = 0;
  expect(go(WAR)).toBe(start);
  game.world.person(one.player).life.hp = 1;
  expect(go(WAR)).toBe(WAR);
});

test('whoever calls for a hunt or tells of a prize keeps the pause of the channel, and tells of each prize once', () => {
  one.say('WeektaskModel.found', 40001);
  const [team] = one.heard(190006) as { teamId: Long }[];
  for (let i = 0; i < 20; i++) one.say('WeektaskModel.invite', 1, 40001, team?.teamId);
  expect(other.heard(6004)).toHaveLength(1);
  const announce = () => {
    game.clock.step(11_000);
    one.say('ChatModel.announce', 1001, 3044, 1);
    one.say('ChatModel.announce', 1001, 3044, 1);
    return other.heard(6008).length;
  };
  one.player.role.parts.prize = { prize: [3044, 1] };
  expect([announce(), announce()]).toEqual([1, 1]);
});

test('only what a table knows is remembered, and the shop of the full hour sells while it is open', () => {
  one.say('BagModel.switchRecycling', 987_654, true);
  one.say('HuntModel.askMilestones', 987_654);
  expect(JSON.stringify(one.player.role.parts)).not.toContain('987654');
  give(one, 2, 1000);
  const buy = () => {
    one.say('StoreModel.buy', 9641, 1);
    return one.heard(16004).length;
  };
  expect(buy()).toBe(0);
  game.clock.step(3_600_000 - (game.now % 3_600_000) + 1000);
  expect(buy()).toBe(1);
});

test('with a full bag no box of the casket opens, neither the way up nor one of the chosen prizes, and none costs anything', () => {
  const CASKET = 2401;
  give(one, 2, 10_000);
  const bag = new Bag(one.player);
  while (bag.hasRoomFor(2010401, 1)) bag.give(2010401, 1);
  bag.tell();
  one.say('ActivityModel.askCasket', CASKET);
  one.say(
    'ActivityModel.chooseCasketPrizes',
    CASKET,
    1,
    [0, 1, 2].map((at) => prizeId(2402, at)),
  );
  const { chosen, opened } = one.player.role.parts.casket as { chosen: number[]; opened: object };
  const paid = one.heard(228002).length;
  for (let slot = 0; slot < 24; slot++) one.say('ActivityModel.openCasketBox', CASKET, 1, slot);
  expect([chosen.length, opened, one.heard(228002).length]).toEqual([3, {}, paid]);
});

test('whoever waits for a duel fights for her ticket, though the other one has lost his', () => {
  const { contest } = Battle;
  for (let i = 0; i < 3; i++) use(other.player, contest);
  give(other, TICKET, 1);
  one.say('GamepvpModel.match', contest);
  game.clock.step(1000);
  other.say('GamepvpModel.match', contest);
  const bag = new Bag(other.player);
  bag.take(TICKET, 1);
  bag.tell();
  game.clock.step(2500);
  expect([visitOf(one.player)?.duplicateId, visitOf(other.player)]).toEqual([INSTANCES[contest], undefined]);
});

test('a dig draws once: whoever has no room for it at the end finds nothing else instead', () => {
  const luck = vi.spyOn(Math, 'random').mockReturnValue(2 / PRIZES.length + 0.01);
  give(one, BOOK, 1);
  enter(one.player, SITE);
  const person = game.world.person(one.player);
  const dig = (meanwhile: () => void) => {
    const mound = person.scene.monsters.find((monster) => !monster.dead);
    Object.assign(person.spot, mound?.spot);
    one.say('MapModel.gather', mound?.id);
    meanwhile();
    for (let i = 0; i < 50; i++) game.clock.step(100);
  };
  const bag = () => new Bag(one.player);
  const [IRON, SWORD] = [PRIZES[2]?.[0] ?? 0, 2010401];
  dig(() => give(one, SWORD, bag().free));
  expect([refusals(one), bag().count(IRON)]).toEqual([['背包已满'], 0]);
  luck.mockReturnValue(0);
  const full = bag();
  full.take(SWORD, PRIZES.length);
  full.tell();
  dig(() => {});
  luck.mockRestore();
  expect(bag().count(IRON)).toBe(PRIZES[2]?.[1]);
});

test('an activity gives only what it is there for, whichever number a request names', () => {
  const [CASKET, OFFER] = [2401, 2315];
  const chosen = () => (one.player.role.parts.casket as { chosen: number[] }).chosen;
  const prize = (at: number) => prizeId(2402, at);
  one.say('ActivityModel.askCasket', CASKET);
  one.say('ActivityModel.chooseCasketPrizes', CASKET, 1, [5, 5, 5, 0, 1].map(prize));
  expect(chosen()).toEqual([]);
  // Read as a price and its return, the parameters of some would multiply what one has.
  give(one, 3032, 5);
  const had = bagState(one.player).items;
  one.say('ActivityModel.buyDiscounted', OFFER, 3032, 5);
  one.say('ActivityModel.claimNamingGift', OFFER);
  expect(bagState(one.player).items).toEqual(had);
  expect(refusals(one).slice(-2)).toEqual(['没有这个活动', '没有这个活动']);
});

test('whoever leaves a battle of the guilds by a scroll has what her points have brought', () => {
  const SCROLL = 3022;
  for (const coin of [1, 2]) give(one, coin, 200_000);
  one.say('UnionModel.found', '来去自如', 0, true, 1);
  enter(one.player, GuildBattle.race);
  game.clock.step(5000);
  const person = game.world.person(one.player);
  person.scene.round?.score(person, 1000);
  const owned = () => [new Bag(one.player).count(SCROLL), new Bag(one.player).coins[1]] as [number, number];
  const [scrolls, gold] = owned();
  one.say('BagModel.use', 1, SCROLL, Long.Zero, 0);
  expect([visitOf(one.player), owned()[0]]).toEqual([undefined, scrolls - 1]);
  expect(owned()[1]).toBeGreaterThan(gold);
});

test('a second card of members lasts after the first, and brings no second gift of the day', () => {
  const [CARD, SOLD] = [101, 2211];
  const buy = () => pay(one.player, rechargeRow(one.player, SOLD));
  const claims = () => {
    one.say('ActivityModel.claimMoonCard', CARD);
    return refusals(one).length;
  };
  buy();
  expect(claims()).toBe(0);
  buy();
  expect(claims()).toBe(1);
  const { cardInfoList } = one.heard(4139).at(-1) as { cardInfoList: { expiredTime: number }[] };
  expect(cardInfoList[0]?.expiredTime).toBe(Math.floor(game.now / 1000) + 14 * 86_400);
});

test('what a pattern keeps must be there, and a locked bag gives up no inscriptions either', () => {
  const [DRAUGHT, NOTHING, INSCRIPTION] = [3005, 5, 3201];
  const failed = vi.spyOn(console, 'error');
  one.player.role.parts.keptItems = { [DRAUGHT]: { buffId: 0, until: game.now + 60_000, ready: 0 } };
  for (const itemId of [DRAUGHT, NOTHING]) one.say('BagModel.use', 1, itemId, Long.Zero, 0);
  expect([refusals(one), failed.mock.calls]).toEqual([Array(2).fill('物品数量不足'), []]);
  failed.mockRestore();
  give(one, INSCRIPTION, 1);
  const { list } = inscriptions(one.player);
  lock(one.player).on = true;
  one.say('BagModel.recycle', [list[0]?.lid], 2);
  expect([refusals(one).at(-1), inscriptions(one.player).list]).toEqual(['背包已上锁，请先解锁', list]);
});

test('coming and going, or asking again and again, leaves nothing behind that the server has to keep', () => {
  const [stranger] = famousOf(game);
  one.player.role.level = 80;
  const ask = () => {
    one.say('TianguanModel.enter', 1);
    one.say('DuplicateModel.leave');
    one.say('FriendModel.askToBeFriends', 1, stranger?.role.id);
  };
  ask();
  const { pending } = game.clock;
  for (let i = 0; i < 50; i++) ask();
  expect(game.clock.pending).toBe(pending);
});

test('a gift code serves an account once, and brings no money that others could have', () => {
  game.saved.accounts.find(({ roles }) => roles.includes(one.player.role))?.roles.push(other.player.role);
  const [mine, before] = [bagState(one.player), { ...bagState(one.player).coins }];
  for (const who of [one, other]) who.say('WelfareModel.redeem', 'shouji888', true);
  expect([mine.coins[6], mine.coins[2], refusals(one)]).toEqual([100, before[2], []]);
  expect(refusals(other)).toEqual(['该激活码已使用']);
});

test('a plain member invites only whom the guild would take in anyway', () => {
  const guild = guildsOf(game).find(({ autoEnter }) => !autoEnter) as Guild;
  admit(one.player, guild);
  const invited = () => {
    one.say('UnionModel.invite', other.player.role.id);
    return other.heard(23057).length;
  };
  expect([invited(), refusals(one)]).toEqual([0, ['权限不足']]);
  guild.autoEnter = 1;
  expect(invited()).toBe(1);
});

/** With a cart on the road between the towns. */
function escort(who: Other): number {
  const [road] = valleys as [SampleMap];
  game.world.travel(who.player, { mapId: road.id, ...road.born });
  who.say('EscortModel.chooseCart', 0, 1, 0);
  who.say('EscortModel.start');
  return road.id;
}
test('whoever leads a team to a lair takes nobody away from her cart', () => {
  one.say('NestModel.found', 6001);
  const [team] = one.heard(83006) as { teamId: Long }[];
  other.say('NestModel.join', team?.teamId);
  const road = escort(other);
  one.say('NestModel.start');
  expect([refusals(one), mapOf(other.player)]).toEqual([['乙正忙，请稍后再出发'], road]);
});
test('nor does the last who is ready for a hunt', () => {
  one.say('WeektaskModel.found', 40001);
  const [team] = one.heard(190006) as { teamId: Long }[];
  other.say('WeektaskModel.join', 40001, team?.teamId);
  one.say('WeektaskModel.start', 40001, team?.teamId);
  const road = escort(one);
  other.say('WeektaskModel.answer', 40001, team?.teamId, 1);
  expect([other.heard(7001).at(-1), mapOf(one.player)]).toEqual(['甲暂时无法出战', road]);
});
