// Teams: founding, inviting, joining, leaving.
import type { Long } from '../../src/net/Long.ts';
import { Group } from '../../src/net/modules/group.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { audiences } from '../chat/audiences.ts';
import { isFriend } from '../friends/friends.ts';
import { answers, entering } from '../game/answers.ts';
import { answered, ask, askersOf, type Question, questions } from '../game/asking.ts';
import type { Player } from '../game/Player.ts';
import { areBrothers } from '../guilds/guilds.ts';
import '../teams/hunting.ts';
import { MOST, personOf, Team, teamOf, teamsOf, tell, tellSentAway } from '../teams/teams.ts';
import { place } from '../world/place.ts';

const online = (player: Player, uid: Long): Player => player.game.players.get(uid.toString()) ?? player.refuse('对方不在线');
const own = (player: Player): Team => teamOf(player) ?? player.refuse('您还没有队伍');
/** Only the captain decides. */
function led(player: Player): Team {
  const team = own(player);
  return team.captain === player ? team : player.refuse('只有队长才能操作');
}
const others = (player: Player, fits: (one: Player) => boolean = () => true) =>
  [...player.game.players.values()].filter((one) => one !== player && !teamOf(one) && fits(one)).map(personOf);

audiences.set(5, (player) => own(player).members);

const hasRoom = (team: Team | undefined): boolean => !!team && team.members.length < MOST;
const waitFor = (player: Player, what: Question) => askersOf(player, what).map(personOf);
questions.set('team', {
  tell: (guest) => guest.send(Group, 101016, waitFor(guest, 'team')),
  stands: (inviter, guest) => hasRoom(teamOf(inviter)) && !teamOf(guest),
});
questions.set('application', {
  tell: (captain) => captain.send(Group, 101011, waitFor(captain, 'application')),
  stands: (guest, captain) => hasRoom(teamOf(captain)) && teamOf(captain)?.captain === captain && !teamOf(guest),
});

/** Whoever comes back after a lost connection is still in the team. */
export const teamEntering = entering('features', tell);
export const teamAnswers = answers(Group, {
  found(player) {
    if (teamOf(player)) player.refuse('您已经有队伍了');
    new Team(player);
  },
  invite(player, uid) {
    const guest = online(player, uid);
    if (guest === player) player.refuse('不能邀请自己');
    if (teamOf(guest)) player.refuse('对方已经有队伍了');
    if (teamOf(player) && !hasRoom(teamOf(player))) player.refuse('队伍已满');
    ask(player, guest, 'team');
    if (!teamOf(player)) new Team(player);
    player.notice('邀请已发出');
  },
  askToJoin(player, uid) {
    if (teamOf(player)) player.refuse('您已经有队伍了');
    const team = teamOf(online(player, uid)) ?? player.refuse('对方没有队伍');
    if (!hasRoom(team)) player.refuse('队伍已满');
    ask(player, team.captain, 'application');
    player.notice('申请已发出');
  },
  answerApplicant(player, uid, welcome) {
    const team = led(player);
    const guest = online(player, uid);
    if (!answered(player, guest, 'application')) player.refuse('申请已失效');
    if (welcome) team.add(guest);
    else guest.notice(`${escapeMarkup(player.role.name)}拒绝了您的入队申请`);
  },
  remove(player, uid) {
    const team = led(player);
    const gone = team.members.find(({ role }) => role.id.equals(uid)) ?? player.refuse('对方不在队伍中');
    team.remove(gone);
    if (gone !== player) tellSentAway(gone);
  },
  leave: (player) => own(player).remove(player),
  ask: tell,
  handOver(player, uid) {
    const team = led(player);
    team.lead(team.members.find(({ role }) => role.id.equals(uid)) ?? player.refuse('对方不在队伍中'));
  },
  askTeams(player) {
    const near = teamsOf(player.game).filter(({ captain }) => place(captain).mapId === place(player).mapId);
    player.send(
      Group,
      101013,
      near.map(({ id, captain, members }) => ({ groupId: id, captain: personOf(captain), count: members.length })),
    );
  },
  accept(player, uid) {
    const inviter = online(player, uid);
    const team = teamOf(inviter);
    if (!team || !answered(player, inviter, 'team')) return player.refuse('邀请已失效');
    team.add(player);
  },
  decline(player, uid) {
    const inviter = online(player, uid);
    if (answered(player, inviter, 'team')) inviter.notice(`${escapeMarkup(player.role.name)}拒绝了组队邀请`);
  },
  askWhoIsHere: (player) =>
    player.send(
      Group,
      101018,
      others(player, (one) => place(one).mapId === place(player).mapId),
    ),
  askFriends: (player) =>
    player.send(
      Group,
      101020,
      others(player, (one) => isFriend(player, one)),
    ),
  askGuildMates: (player) =>
    player.send(
      Group,
      101022,
      others(player, (one) => areBrothers(player, one)),
    ),
  askPlaces(player) {
    const members = teamOf(player)?.members ?? [];
    player.send(
      Group,
      101026,
      members.map((one) => ({ uid: one.role.id, name: one.role.name, ...place(one) })),
    );
  },
});
