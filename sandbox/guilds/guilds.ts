// The guilds of the world: who is in them, what they own, whom they fight.
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import type { Module, Reply } from '../../src/net/module.ts';
import { Union } from '../../src/net/modules/union.ts';
import type { GuildRow } from '../../src/tables/guilds.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { part, worldPart } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { everybody, famousNamed } from '../roles/everybody.ts';
import { memberBean } from '../roles/members.ts';
import { sampleTables } from '../tables.ts';

const { union, unionBoss, unionContribution, global } = sampleTables();
const DAY = 86_400_000;
export const Office = { member: 1, elder: 2, vice: 3, leader: 4 } as const;

export type Member = { id: Long; position: number; contribution: number };
/** `senderId`: to whom what is left goes back. */
export type Packet = { senderId?: Long; id: Long; senderName: string; wish: string; amount: number; shares: number[]; takers: Long[] };
type Pact = { id: Long; time: number };
export type Guild = {
  id: Long;
  name: string;
  level: number;
  funds: number;
  announce: string;
  augmentCount: number;
  enterLevel: number;
  autoEnter: number;
  /** The leader is the first. */
  members: Member[];
  applicants: Long[];
  wars: Pact[];
  allies: Pact[];
  /** Guilds that offer an alliance. */
  offers: Long[];
  /** Fed so far; and until when it can be fought, once it was called. */
  beasts: Record<number, { until: number; process: number }>;
  packets: Packet[];
};

export function foundGuild(game: Game, name: string, leader: Long, more: Partial<Guild> = {}): Guild {
  const beasts = Object.fromEntries(Object.keys(unionBoss).map((id) => [id, { until: 0, process: 0 }]));
  return {
    ...{ id: game.nextId(), name, level: 1, funds: 0, announce: '', augmentCount: 0, enterLevel: 1, autoEnter: 1 },
    ...{ members: [{ id: leader, position: Office.leader, contribution: 0 }], applicants: [], wars: [], allies: [], offers: [] },
    ...{ beasts, packets: [], ...more },
  };
}
const VETERAN = Long.from(1);
/** Those who were there before anybody came; the first of each leads it. */
const SAMPLES: readonly (readonly [name: string, people: readonly string[], more: Partial<Guild>])[] = [
  ['听雨楼', ['沈醉花荫', '月落乌啼', '小楼听雨'], { level: 4, funds: 5200, announce: '一帘烟雨，几盏清茶。' }],
  ['镇岳盟', ['铁马冰河', '长风万里', '西出阳关'], { level: 3, funds: 2600, announce: '山在，人在。', autoEnter: 0, enterLevel: 10 }],
  ['青衫社', ['一蓑烟雨', '孤舟钓叟'], { level: 1, funds: 300, announce: '江湖路远，结伴而行。' }],
];
function samples(game: Game): Guild[] {
  const idOf = (name: string) => famousNamed(game, name)?.role.id ?? Long.Zero;
  const member = (id: Long, i: number): Member => {
    return { id, position: i ? (i === 1 ? Office.vice : Office.member) : Office.leader, contribution: 1200 - i * 130 };
  };
  const others = SAMPLES.map(([name, people, more]) =>
    foundGuild(game, name, Long.Zero, { ...more, members: people.map((one, i) => member(idOf(one), i)) }),
  );
  const own = foundGuild(game, '青锋会', VETERAN, {
    ...{ level: 5, funds: 9600, announce: '剑在匣中，酒在杯中，兄弟在身边。', enterLevel: 20, autoEnter: 0 },
    members: [VETERAN, ...['剑吹雪', '青衫客', '踏歌行', '灯火阑珊', '雪满天山'].map(idOf)].map(member),
    applicants: [idOf('不醉不归')],
    packets: [{ id: game.nextId(), senderName: '剑吹雪', wish: '恭喜发财', amount: 1000, shares: [180, 320, 260, 240], takers: [] }],
  });
  own.beasts[1] = { until: 0, process: 9 };
  own.beasts[2] = { until: 0, process: 6 };
  const [ally, foe] = others;
  if (ally && foe) {
    own.allies.push({ id: ally.id, time: game.now + 2 * DAY });
    ally.allies.push({ id: own.id, time: game.now + 2 * DAY });
    own.wars.push({ id: foe.id, time: game.now + DAY / 2 });
    foe.wars.push({ id: own.id, time: game.now + DAY / 2 });
  }
  return [own, ...others];
}
const kept = worldPart('guilds', (game) => ({ list: samples(game) }));
export const guildsOf = (game: Game): Guild[] => kept(game).list;
export function dissolve(game: Game, guild: Guild): void {
  kept(game).list = guildsOf(game).filter((one) => one !== guild);
}
export const guildOf = ({ game, role }: Pick<Player, 'game' | 'role'>): Guild | undefined =>
  guildsOf(game).find(({ members }) => members.some(({ id }) => id.equals(role.id)));
export const areBrothers = (a: Player, b: Player): boolean => !!guildOf(a) && guildOf(a) === guildOf(b);
export const officeOf = ({ members }: Guild, { role }: Player): number => members.find(({ id }) => id.equals(role.id))?.position ?? 0;
export const isFull = ({ level, augmentCount, members }: Guild): boolean =>
  members.length >=
  (union[level] as GuildRow).member + augmentCount * (splitNum(String(global[GlobalId.guildExpansion]?.value), '&')[0] ?? 0);
export const onlineOf = ({ members }: Guild, game: Game): Player[] => members.flatMap(({ id }) => game.players.get(id.toString()) ?? []);

/** What was opened today. */
export const opened = today('redPackets', () => ({ count: 0, money: 0 }));
export const donations = today('donations', (): Record<number, number> => ({}));
export const donationsLeft = (player: Player, id: number): number => (unionContribution[id]?.times ?? 0) - (donations(player)[id] ?? 0);

export const leaderOf = (game: Game, { members }: Guild): Player | undefined =>
  everybody(game).find(({ role }) => role.id.equals(members[0]?.id ?? Long.Zero));
function summary(game: Game, guild: Guild) {
  const leader = leaderOf(game, guild);
  return {
    unionId: guild.id,
    unionName: guild.name,
    unionLevel: guild.level,
    leaderName: leader?.role.name ?? '',
    bean: leader && memberBean(leader),
    unionNum: guild.members.length,
    augmentCount: guild.augmentCount,
    enterLevel: guild.enterLevel,
    autoEnter: guild.autoEnter,
  };
}
export const tellList = (player: Player): void =>
  player.send(Union, 23003, {
    unionInfo: guildsOf(player.game)
      .map((guild) => ({ ...summary(player.game, guild), applyState: guild.applicants.some((id) => id.equals(player.role.id)) ? 2 : 1 }))
      .sort((a, b) => b.unionLevel - a.unionLevel),
  });

const people = (game: Game, ids: readonly Long[]) => {
  const known = new Map(everybody(game).map((one) => [one.role.id.toString(), one]));
  return ids.flatMap((id) => known.get(id.toString()) ?? []);
};
const card = (player: Player) => {
  const { id, name, level, career } = player.role;
  return { id, memberName: name, memberLevel: level, career, bean: memberBean(player) };
};

type Told = Given<(typeof Union)['replies'][23005]>;
function infoOf(player: Player, guild: Guild): Told {
  const { game } = player;
  // Whoever fights beside one in a battle has the name and looks of a member, but is nobody's role.
  const beside = [...(game.world.find(player)?.scene.people ?? [])].map((one) => one.player);
  const there = new Set([...game.players.values(), ...game.world.everybody, ...beside].map(({ role }) => role.name));
  const memberList = people(
    game,
    guild.members.map(({ id }) => id),
  ).map((one) => {
    const offline = there.has(one.role.name) ? 0 : Math.floor((one.role.left ?? game.now) / 1000);
    const { position, contribution } = guild.members.find(({ id }) => id.equals(one.role.id)) as Member;
    return { ...card(one), position, contribution, offlineTime: Long.from(offline) };
  });
  return {
    unionInfo: { ...summary(game, guild), announce: guild.announce, funds: guild.funds },
    memberList,
    leftDonations: Object.keys(unionContribution).map((id) => donationsLeft(player, Number(id))),
  };
}
export const tellInfo = (player: Player, guild = guildOf(player)): void =>
  player.send(Union, 23005, guild ? infoOf(player, guild) : { memberList: [] });

export function tellPackets(player: Player, guild: Guild): void {
  const { count, money } = opened(player);
  player.send(Union, 23040, {
    redPacks: guild.packets.map(({ id, senderName, wish, amount, shares, takers }) => ({
      ...{ id, senderName, wish, amount, count: shares.length, left: shares.length - takers.length },
      isGet: takers.some((one) => one.equals(player.role.id)),
      isNull: takers.length >= shares.length,
    })),
    todayCount: count,
    todayMoney: money,
  });
}
export function tellBeasts(player: Player, guild: Guild): void {
  const beasts = Object.entries(guild.beasts).map(([id, { until, process }]) => {
    return { id: Number(id), state: until > player.game.now ? 1 : 0, process };
  });
  player.send(Union, 23074, beasts);
  player.send(Union, 23025, Math.max(...beasts.map(({ state }) => state)));
}
const named = (game: Game, pacts: readonly Pact[]) =>
  pacts
    .filter(({ time }) => time > game.now)
    .flatMap(({ id, time }) => {
      const other = guildsOf(game).find((one) => one.id.equals(id));
      return other ? [{ unionId: id, unionName: other.name, time: Long.from(time) }] : [];
    });
export const tellRelations = (player: Player, { wars, allies }: Guild): void =>
  player.send(Union, 23125, { wars: named(player.game, wars), alliances: named(player.game, allies) });
/** Who waits for an answer, as only officers see it. */
export function tellWaiting(player: Player, guild: Guild): void {
  const { game } = player;
  const decides = officeOf(guild, player) >= Office.vice;
  const offers = guildsOf(game).filter((one) => guild.offers.some((id) => id.equals(one.id)));
  player.send(Union, 23012, decides ? people(game, guild.applicants).map(card) : []);
  player.send(Union, 23122, decides ? offers.map(({ id, name }) => ({ unionId: id, unionName: name })) : []);
  player.send(Union, 23026, decides && guild.applicants.length + offers.length ? 1 : 0);
}
export function tellAll(player: Player): void {
  const guild = guildOf(player);
  tellInfo(player, guild);
  if (!guild) return;
  tellWaiting(player, guild);
  tellRelations(player, guild);
  tellBeasts(player, guild);
  tellPackets(player, guild);
}
export function tellMembers(game: Game, guild: Guild, tell: (player: Player, guild: Guild) => void = tellInfo): void {
  for (const one of onlineOf(guild, game)) tell(one, guild);
}
export function sendMembers<M extends Module, Id extends keyof M['replies'] & number>(
  game: Game,
  guild: Guild,
  module: M,
  id: Id,
  payload: Reply<M, Id>,
): void {
  for (const one of onlineOf(guild, game)) one.send(module, id, payload);
}

/** Money for the guild; its level follows. */
export function fund(guild: Guild, amount: number): void {
  guild.funds += amount;
  while (guild.funds >= (union[guild.level + 1]?.funds ?? Number.POSITIVE_INFINITY)) guild.level++;
}
/** Whoever has left a guild by her own will belongs to none for a while. */
const REST = 60_000;
const rest = part('guildRest', () => ({ until: 0 }));
const restOf = (player: Player): number => Math.max(0, Math.ceil((rest(player).until - player.game.now) / 1000));
export const tellRest = (player: Player): void => player.send(Union, 23071, restOf(player));
export function beginRest(player: Player): void {
  rest(player).until = player.game.now + REST;
  tellRest(player);
}
export function needsRest(player: Player): void {
  const seconds = restOf(player);
  if (seconds) player.refuse(`刚离开行会，${seconds}秒后可加入其他行会`);
}
export function admit(player: Player, guild: Guild): void {
  if (isFull(guild)) player.refuse('行会人数已满');
  tellMembers(player.game, guild, (one) => one.notice(`${escapeMarkup(player.role.name)}加入了行会`));
  guild.members.push({ id: player.role.id, position: Office.member, contribution: 0 });
  arrived(player);
  tellMembers(player.game, guild);
}
/** Also whoever has founded it. Nobody else has to answer her any more. */
export function arrived(player: Player): void {
  const { game, role } = player;
  const isHers = (id: Long) => id.equals(role.id);
  for (const guild of guildsOf(game).filter(({ applicants }) => applicants.some(isHers))) {
    guild.applicants = guild.applicants.filter((id) => !isHers(id));
    tellMembers(game, guild, tellWaiting);
  }
  tellAll(player);
  player.send(Union, 23013);
  game.world.find(player)?.appear();
}
/** They hear who leaves her guild, while she still belongs to it. */
export const partings: ((player: Player) => void)[] = [];
export function dismiss(game: Game, guild: Guild, gone: readonly Member[], reply: 23015 | 23060): void {
  const online = gone.flatMap(({ id }) => game.players.get(id.toString()) ?? []);
  for (const player of online) for (const heard of partings) heard(player);
  guild.members = guild.members.filter((one) => !gone.includes(one));
  for (const player of online) {
    player.send(Union, reply);
    game.world.find(player)?.appear();
  }
  tellMembers(game, guild);
}
