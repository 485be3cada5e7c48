// Guilds: founding, joining, offices, gifts, relations and beasts.
import { assign } from '../../src/engine/assign.ts';
import type { Long } from '../../src/net/Long.ts';
import { Assist } from '../../src/net/modules/assist.ts';
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { Notice } from '../../src/net/modules/notice.ts';
import { Union } from '../../src/net/modules/union.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { isLegalName, oneLine, plainName } from '../../src/utils/names.ts';
import { Bag } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { spend } from '../bag/pay.ts';
import { tellEnd } from '../bosses/ends.ts';
import { audiences } from '../chat/audiences.ts';
import { answers, entering, part } from '../game/answers.ts';
import { answered, ask, askersOf, questions } from '../game/asking.ts';
import type { Game } from '../game/Game.ts';
import { fewAtATime } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { comings, departures } from '../game/presence.ts';
import { callForHelp, help, helpBeside, rescues, tellCalls } from '../guilds/calls.ts';
import {
  admit,
  arrived,
  beginRest,
  dismiss,
  dissolve,
  donations,
  donationsLeft,
  foundGuild,
  fund,
  type Guild,
  guildOf,
  guildsOf,
  isFull,
  type Member,
  needsRest,
  Office,
  officeOf,
  onlineOf,
  opened,
  type Packet,
  partings,
  sendMembers,
  tellAll,
  tellBeasts,
  tellList,
  tellMembers,
  tellPackets,
  tellRelations,
  tellRest,
  tellWaiting,
} from '../guilds/guilds.ts';
import { startHunts } from '../guilds/hunter.ts';
import { comeToQuiz } from '../guilds/quiz.ts';
import { post } from '../mail/letters.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { guildYard, waiting } from '../maps/halls.ts';
import { demand } from '../roles/conditions.ts';
import { everybody, isFamous } from '../roles/everybody.ts';
import { levelled } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';
import { letIn, letInAgainst, letOut, needsFeet } from '../world/entering.ts';
import { watchers } from '../world/Monster.ts';
import type { Scene } from '../world/Scene.ts';

const { union, unionBoss, unionContribution, global } = sampleTables();
const settingOf = (id: GlobalId): string => String(global[id]?.value ?? '');
const BEAST_RING = 14401;
const LONGEST = { name: 7, announce: 200, lines: 10, wish: 30 };
const DIAMOND = 2;
const LEAST_PACKET = 1000;
const MOST_PACKETS = 30;
const TITLES = ['', '成员', '长老', '副会长', '会长'];
const Relation = { war: 1, alliance: 2 } as const;
/** Milliseconds. */
const DAY = 86_400_000;
const SUMMONED = 600_000;
/** Until somebody who never comes online has decided. */
const THINKS = 3000;

questions.set('guild', {
  /** Whoever of a guild asks, one answer is enough. */
  tell(guest) {
    const byGuild = new Map(askersOf(guest, 'guild').map((one) => [guildOf(one), one]));
    const told = [...byGuild].flatMap(([guild, { role }]) =>
      guild ? [{ unionId: guild.id, unionName: guild.name, name: role.name }] : [],
    );
    guest.send(Union, 23057, told);
  },
  stands(inviter, guest) {
    const guild = guildOf(inviter);
    return !!guild && !isFull(guild) && !guildOf(guest);
  },
});
/** Those of a guild who wait for an answer have it. */
const settle = (player: Player, guild: Guild | undefined): Player[] =>
  askersOf(player, 'guild').filter((one) => guildOf(one) === guild && answered(player, one, 'guild'));

const own = (player: Player): Guild => guildOf(player) ?? player.refuse('您还没有行会');
function led(player: Player, office: number = Office.vice): Guild {
  const guild = own(player);
  return officeOf(guild, player) >= office ? guild : player.refuse('权限不足');
}
const named = (player: Player, id: Long): Guild => guildsOf(player.game).find((one) => one.id.equals(id)) ?? player.refuse('该行会已解散');
const memberOf = (player: Player, guild: Guild, id: Long): Member =>
  guild.members.find((one) => one.id.equals(id)) ?? player.refuse('对方不在行会中');
const isSame = (id: Long) => (one: Long) => one.equals(id);
/** Somebody who plays decides there, now or when she is back. */
const decides = ({ members }: Guild): boolean => members.some(({ id, position }) => position >= Office.vice && !isFamous(id));

function leave(player: Player): void {
  const { game } = player;
  const guild = own(player);
  const member = memberOf(player, guild, player.role.id);
  const leads = member.position === Office.leader;
  if (leads && guild.members.length > 1) player.refuse('请先转让会长');
  if (leads) {
    dissolve(game, guild);
    for (const packet of guild.packets) giveBack(game, packet);
    for (const id of guild.applicants) game.players.get(id.toString())?.notice(`${escapeMarkup(guild.name)}行会已解散`);
    // Others had pacts with it, or offers from it.
    fewAtATime(game, [...game.players.values()], (one) => guildEntering.again(one));
  }
  dismiss(game, guild, [member], 23015);
  tellMembers(game, guild, (one) => one.notice(`${escapeMarkup(player.role.name)}离开了行会`));
  beginRest(player);
}
/** Equal shares but for luck; together they are the whole. */
function shares(amount: number, count: number): number[] {
  let left = amount;
  return Array.from({ length: count }, (_, i) => {
    const rest = count - i - 1;
    const share = rest ? Math.max(1, Math.min(left - rest, Math.round((left / (rest + 1)) * (0.5 + Math.random())))) : left;
    left -= share;
    return share;
  });
}
/** What nobody has taken returns to whoever gave it. */
function giveBack(game: Game, { senderId, shares, takers }: Packet): void {
  const left = shares.slice(takers.length).reduce((sum, share) => sum + share, 0);
  const sender = left && senderId && everybody(game).find(({ role }) => role.id.equals(senderId));
  if (sender) post(sender, { title: '红包退回', text: '您的红包没有被抢完，剩余灵符退还给您。', items: `${DIAMOND}#${left}` });
}
/** Empty packets go first. */
function makeRoom(game: Game, guild: Guild): void {
  if (guild.packets.length < MOST_PACKETS) return;
  const isEmpty = ({ shares, takers }: Packet) => takers.length >= shares.length;
  const gone = guild.packets.findLast(isEmpty) ?? guild.packets.at(-1);
  guild.packets = guild.packets.filter((one) => one !== gone);
  if (gone) giveBack(game, gone);
}
/** Offers between the two are settled by it, also when both have made one. */
function bind({ game }: Player, one: Guild, other: Guild, as: 'wars' | 'allies', lasts: number): void {
  for (const [guild, { id, name }] of [
    [one, other],
    [other, one],
  ] as const) {
    guild[as] = [...guild[as].filter(({ time }) => time > game.now), { id, time: game.now + lasts }];
    guild.offers = guild.offers.filter((offer) => !offer.equals(id));
    tellMembers(game, guild, tellRelations);
    tellMembers(game, guild, tellWaiting);
    const whom = `${escapeMarkup(name)}行会`;
    tellMembers(game, guild, (member) => member.notice(as === 'wars' ? `我们与${whom}开战了` : `我们与${whom}结为同盟`));
  }
}
const ally = (player: Player, one: Guild, other: Guild): void => bind(player, one, other, 'allies', 7 * DAY);
function relate(player: Player, id: Long, kind: number): void {
  const guild = led(player);
  const other = named(player, id);
  const { now } = player.game;
  if (other === guild) player.refuse('不能对自己的行会操作');
  if ([...guild.wars, ...guild.allies].some((one) => one.id.equals(id) && one.time > now)) player.refuse('双方已有同盟或宣战关系');
  if (kind === Relation.war) {
    bind(player, guild, other, 'wars', DAY);
    return;
  }
  if (kind !== Relation.alliance) player.refuse('没有这种关系');
  const offered = other.offers.some(isSame(guild.id));
  if (offered && decides(other)) player.refuse('已发出结盟邀请');
  if (!offered) other.offers.push(guild.id);
  player.notice('结盟邀请已发出');
  if (decides(other)) tellMembers(player.game, other, tellWaiting);
  else
    player.game.clock.after(THINKS, () => {
      if (!other.offers.some(isSame(guild.id))) return;
      other.offers = other.offers.filter((one) => !one.equals(guild.id));
      ally(player, guild, other);
    });
}
/** Nobody of them plays: whoever has asked is let in after a moment. */
function consider(player: Player, guild: Guild): void {
  player.game.clock.after(THINKS, () => {
    const waits = guild.applicants.some(isSame(player.role.id)) && player.game.has(player) && !guildOf(player);
    if (waits && !isFull(guild)) admit(player, guild);
  });
}
function beastOf(player: Player, guild: Guild, id: number) {
  const beast = guild.beasts[id];
  const row = unionBoss[id];
  const [, itemId = 0, need = 0] = (settingOf(GlobalId.guildBeastFood).split('&')[Object.keys(unionBoss).indexOf(String(id))] ?? '')
    .split('#')
    .map(Number);
  if (!beast || !row) return player.refuse('没有这只神兽');
  return { beast, row, itemId, need, called: beast.until > player.game.now };
}

audiences.set(2, (player) => onlineOf(guildOf(player) ?? player.refuse('您还没有加入行会'), player.game));
audiences.set(7, (player) => {
  const guild = guildOf(player);
  const allies = guildsOf(player.game).filter(({ id }) => guild?.allies.some((one) => one.id.equals(id) && one.time > player.game.now));
  if (!guild || !allies.length) return player.refuse('您的行会还没有同盟');
  return [guild, ...allies].flatMap((one) => onlineOf(one, player.game));
});

export const guildAnswers = answers(Union, {
  askList: tellList,
  found(player, name, _kind, autoEnter, enterLevel) {
    if (guildOf(player)) player.refuse('您已经有行会了');
    needsRest(player);
    if (!name || !isLegalName(name) || [...name].length > LONGEST.name) player.refuse('行会名称不合规');
    if (guildsOf(player.game).some((one) => plainName(one.name) === plainName(name))) player.refuse('该名称已被使用');
    demand(player, settingOf(GlobalId.guildFounders));
    spend(player, settingOf(GlobalId.guildPrice));
    const guild = foundGuild(player.game, name, player.role.id, { autoEnter: autoEnter ? 1 : 0, enterLevel: Math.max(1, enterLevel) });
    guildsOf(player.game).push(guild);
    arrived(player);
  },
  announce(player, text) {
    const guild = led(player);
    if ([...text].length > LONGEST.announce || text.split(/\r\n?|\n/).length > LONGEST.lines) player.refuse('公告过长');
    guild.announce = text;
    sendMembers(player.game, guild, Union, 23016, text);
  },
  askToJoin(player, id) {
    const guild = named(player, id);
    if (guildOf(player)) player.refuse('您已经有行会了');
    needsRest(player);
    if (player.role.level < guild.enterLevel) player.refuse(`等级达到${guild.enterLevel}级才能加入`);
    if (guild.autoEnter) {
      admit(player, guild);
      return;
    }
    if (isFull(guild)) player.refuse('行会人数已满');
    const asked = guild.applicants.some(isSame(player.role.id));
    if (asked && decides(guild)) player.refuse('已经申请过了');
    if (!asked) guild.applicants.push(player.role.id);
    player.send(Union, 23002, { unionId: id, applyState: 2 });
    if (decides(guild)) tellMembers(player.game, guild, tellWaiting);
    else consider(player, guild);
  },
  leave,
  invite(player, id) {
    const guild = own(player);
    const guest = player.game.players.get(id.toString()) ?? player.refuse('对方不在线');
    if (guildOf(guest)) player.refuse('对方已经有行会了');
    // Whom the guild wouldn't take in by itself only those may invite who lead it.
    if (!guild.autoEnter || guest.role.level < guild.enterLevel) led(player);
    if (isFull(guild)) player.refuse('行会人数已满');
    ask(player, guest, 'guild');
    player.notice('邀请已发出');
  },
  accept(player, id) {
    const guild = named(player, id);
    if (guildOf(player)) player.refuse('您已经有行会了');
    needsRest(player);
    if (!settle(player, guild).length) player.refuse('邀请已失效');
    admit(player, guild);
  },
  decline(player, id) {
    const guild = guildsOf(player.game).find((one) => one.id.equals(id));
    for (const one of settle(player, guild)) one.notice(`${escapeMarkup(player.role.name)}拒绝了行会邀请`);
  },
  answerApplicant(player, id, welcome) {
    const guild = led(player);
    if (!guild.applicants.some(isSame(id))) player.refuse('申请已失效');
    const guest = everybody(player.game).find(({ role }) => role.id.equals(id));
    if (welcome && guest && isFull(guild)) player.refuse('行会人数已满');
    guild.applicants = guild.applicants.filter((one) => !one.equals(id));
    if (welcome && guest && !guildOf(guest)) admit(guest, guild);
    else if (!welcome && guest) {
      guest.send(Union, 23002, { unionId: guild.id, applyState: 1 });
      guest.notice(`${escapeMarkup(guild.name)}行会拒绝了您的申请`);
    }
    tellMembers(player.game, guild, tellWaiting);
  },
  appoint(player, id, position) {
    const guild = led(player, Office.leader);
    const member = memberOf(player, guild, id);
    if (id.equals(player.role.id) || position < Office.member || position > Office.leader) player.refuse('不能这样任命');
    member.position = position;
    if (position === Office.leader) {
      memberOf(player, guild, player.role.id).position = Office.member;
      guild.members = [member, ...guild.members.filter((one) => one !== member)];
      tellMembers(player.game, guild);
    } else sendMembers(player.game, guild, Union, 23017, { id, position });
    player.game.players.get(id.toString())?.notice(`您现在是行会的${TITLES[position]}`);
    tellMembers(player.game, guild, tellWaiting);
  },
  setAdmission(player, autoEnter, enterLevel) {
    const guild = led(player);
    assign(guild, { autoEnter: autoEnter ? 1 : 0, enterLevel: Math.min(999, Math.max(1, enterLevel)) });
    sendMembers(player.game, guild, Union, 23024, { autoEnter: guild.autoEnter, enterLevel: guild.enterLevel });
  },
  openPacket(player, id) {
    const guild = own(player);
    const packet = guild.packets.find((one) => one.id.equals(id)) ?? player.refuse('红包已过期');
    if (packet.takers.some(isSame(player.role.id))) player.refuse('已经抢过这个红包了');
    const share = packet.shares[packet.takers.length] ?? player.refuse('红包已被抢完');
    const bag = new Bag(player);
    bag.give(DIAMOND, share);
    bag.tell();
    packet.takers.push(player.role.id);
    const today = opened(player);
    today.count++;
    today.money += share;
    player.notice(`抢到${share}灵符`);
    tellMembers(player.game, guild, tellPackets);
  },
  donate(player, id) {
    const guild = own(player);
    const row = unionContribution[id] ?? player.refuse('没有这种捐献');
    if (donationsLeft(player, id) <= 0) player.refuse('今日捐献次数已用完');
    const bag = new Bag(player);
    bag.spend(row.cost);
    const [coin = 0, count = 0] = row.reward.split('#').map(Number);
    bag.give(coin, count);
    bag.tell();
    donations(player)[id] = (donations(player)[id] ?? 0) + 1;
    memberOf(player, guild, player.role.id).contribution += count;
    fund(guild, row.funds);
    tellMembers(player.game, guild);
  },
  expand(player) {
    const guild = led(player, Office.leader);
    spend(player, settingOf(GlobalId.guildExpansion).split('&')[1]);
    guild.augmentCount++;
    sendMembers(player.game, guild, Union, 23129, guild.augmentCount);
  },
  sendPacket(player, amount, wish, count) {
    needsOpenBag(player);
    const guild = own(player);
    if (amount < LEAST_PACKET) player.refuse('红包最低额度为1000灵符');
    if (count < 1 || count > (union[guild.level]?.member ?? 0)) player.refuse('红包个数不能超过本行会人数上限');
    if ([...wish].length > LONGEST.wish) player.refuse('留言过长');
    const bag = new Bag(player);
    if ((bag.coins[DIAMOND] ?? 0) < amount) player.refuse('灵符不足');
    bag.coins[DIAMOND] = (bag.coins[DIAMOND] ?? 0) - amount;
    bag.tell();
    const { id: senderId, name: senderName } = player.role;
    const packet = {
      id: player.game.nextId(),
      senderId,
      senderName,
      wish: oneLine(wish),
      amount,
      shares: shares(amount, count),
      takers: [],
    };
    makeRoom(player.game, guild);
    guild.packets.unshift(packet);
    tellMembers(player.game, guild, tellPackets);
  },
  relate,
  answerAlliance(player, id, accepted) {
    const guild = led(player);
    if (!guild.offers.some(isSame(id))) player.refuse('邀请已失效');
    const other = named(player, id);
    guild.offers = guild.offers.filter((one) => !one.equals(id));
    if (accepted) ally(player, guild, other);
    else tellMembers(player.game, other, (one) => one.notice(`${escapeMarkup(guild.name)}行会拒绝了结盟`));
    tellMembers(player.game, guild, tellWaiting);
  },
  goHome(player) {
    own(player);
    needsFeet(player);
    letIn(player, guildYard.id);
    comeToQuiz(player);
  },
  feedBeast(player, id) {
    const guild = own(player);
    const { beast, itemId, need, called } = beastOf(player, guild, id);
    if (called || beast.process >= need) player.refuse('神兽已经吃饱了');
    const bag = new Bag(player);
    bag.take(itemId, 1);
    bag.tell();
    beast.process++;
    tellMembers(player.game, guild, tellBeasts);
  },
  callBeast(player, id) {
    const guild = own(player);
    const { beast, row, need, called } = beastOf(player, guild, id);
    if (called || beast.process < need) player.refuse('喂养进度不足');
    assign(beast, { until: player.game.now + SUMMONED, process: 0 });
    tellMembers(player.game, guild, tellBeasts);
    tellMembers(player.game, guild, (one) => one.notice(`行会神兽${row.name}来了，${SUMMONED / 60_000}分钟内可以挑战`));
    player.game.clock.after(SUMMONED + 1, () => tellMembers(player.game, guild, tellBeasts));
  },
  callForHelp,
  help,
  removeMembers(player, ids) {
    const guild = led(player);
    const office = officeOf(guild, player);
    const gone = [...new Set(ids.map((id) => memberOf(player, guild, id)))];
    if (!gone.length) player.refuse('请先勾选要移除的成员');
    if (gone.some(({ position }) => position >= office)) player.refuse('权限不足');
    dismiss(player.game, guild, gone, 23060);
    // They may be looking elsewhere: it waits until it was read.
    for (const { id } of gone) player.game.players.get(id.toString())?.send(Notice, 7004, '您已被请离行会');
  },
});
export const assistAnswers = answers(Assist, { help: helpBeside });
/** The summoning for which a role has felled each beast: its end. */
const felled = part('guildBeasts', (): Record<number, number> => ({}));
/** Whoever may fight a beast may also help against it. */
function beastCalled(player: Player, id: number) {
  const guild = own(player);
  const { beast, row, called } = beastOf(player, guild, id);
  if (!called) player.refuse('神兽尚未召唤');
  if (felled(player)[id] === beast.until) player.refuse('您已击败这只神兽，请等待下次召唤');
  return { guild, row, until: beast.until };
}
for (const id of Object.keys(unionBoss).map(Number)) rescues.set(BEAST_RING + id, (player) => void beastCalled(player, id));
const fights = new WeakMap<Scene, { guild: Guild; id: number; until: number }>();
/** The summoned beast, each time anew for whoever comes. */
export const guildBeastAnswers = answers(Duplicate, {
  fightBeast(player, id) {
    const { guild, row, until } = beastCalled(player, id);
    // From the residence she goes straight there, and comes back to where she was before.
    if (player.game.world.person(player).scene.map === guildYard) letOut(player);
    needsFeet(player);
    fights.set(letInAgainst(player, BEAST_RING + id, waiting(row.monsterId), SUMMONED / 1000), { guild, id, until });
  },
});
watchers.push(({ dead, scene }) => {
  const fight = dead && fights.get(scene);
  if (!fight) return;
  const { guild, id, until } = fight;
  for (const { player } of [...scene.people]) {
    if (!player.game.has(player) || guildOf(player) !== guild) continue;
    const again = felled(player)[id] === until;
    felled(player)[id] = until;
    tellEnd(player.game.world.person(player), again ? [] : prize(player, boxed(unionBoss[id]?.showRewards), '神兽奖励'));
  }
});
/** Whoever leaves her guild stays neither in its residence nor in its fight. */
partings.push((player) => {
  const scene = player.game.world.find(player)?.scene;
  if (scene && (scene.map === guildYard || fights.has(scene))) player.attempt(() => letOut(player));
});
export const guildEntering = entering('features', (player) => {
  tellAll(player);
  tellCalls(player);
});
/** The other members see at once that one of them comes, leaves or has grown. */
function changed(player: Player): void {
  const guild = guildOf(player);
  const others = guild ? onlineOf(guild, player.game).filter((one) => one !== player) : [];
  fewAtATime(player.game, others, (one) => guildEntering.again(one));
}
comings.push(changed);
departures.push(changed);
levelled.push((player, body) => {
  if (body === 1) changed(player);
});
export const applicantEntering = entering('once', (player) => {
  tellRest(player);
  for (const guild of guildsOf(player.game)) if (guild.applicants.some(isSame(player.role.id)) && !decides(guild)) consider(player, guild);
  startHunts(player.game);
});
