// Lairs: teams gather for one, go in together, and are rewarded when its master falls.
import type { Long } from '../../src/net/Long.ts';
import { Nest } from '../../src/net/modules/nest.ts';
import type { DuplicateRow } from '../../src/tables/maps.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { tellEnd } from '../bosses/ends.ts';
import { answers, entering, part } from '../game/answers.ts';
import { answered, ask, askersOf, questions } from '../game/asking.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { departures } from '../game/presence.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { conditionHolds, demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { admit, fights, type Party, playersOf, quit, seek } from '../teams/mates.ts';
import { areMates, teamOf as friendsOf } from '../teams/teams.ts';
import { letInTogether, needsFeet, tellDefeat } from '../world/entering.ts';
import { watchers } from '../world/Monster.ts';

const { duplicate, global } = sampleTables();
const KIND = 6;
const MOST = 5;
/** So long the places are kept for friends who were asked along. */
const KEPT = 15_000;
const lairs = (Object.values(duplicate) as DuplicateRow[]).filter(({ duplicateType }) => duplicateType === KIND);

type Team = Party & { id: Long; lair: DuplicateRow; keptUntil?: number };
const all = new WeakMap<Game, Team[]>();
const teamsOf = (game: Game): Team[] => (all.get(game) ?? []).filter(({ members }) => members.length);
const teamOf = (player: Player): Team | undefined => teamsOf(player.game).find(({ members }) => members.includes(player));
const cleared = part('lairs', (): Record<number, number> => ({}));
const rewards = today('lairRewards', () => ({ taken: 0 }));

const lairOf = (player: Player, id: number): DuplicateRow => {
  const lair = lairs.find((one) => one.id === id) ?? player.refuse('没有这个巢穴');
  demand(player, lair.condition);
  return lair;
};
const openTeams = (game: Game, lairId: number): Team[] => teamsOf(game).filter((team) => team.lair.id === lairId && !fights(team));
const beanOf = ({ id, lair, members }: Team) => ({
  ...{ teamId: id, duplicateId: lair.id, leaderName: members[0]?.role.name ?? '' },
  count: members.length,
});
/** Her friends' come first. */
function tellTeams(player: Player, lairId: number): void {
  const hasFriends = ({ members }: Team) => Number(members.some((one) => areMates(player, one)));
  const teams = openTeams(player.game, lairId).toSorted((a, b) => hasFriends(b) - hasFriends(a));
  player.send(Nest, 83004, teams.map(beanOf));
}
function tellMembers({ id, lair, members }: Team, told = members): void {
  const team = {
    ...{ teamId: id, duplicateId: lair.id, leaderId: members[0]?.role.id },
    members: members.map(({ role }) => ({ uid: role.id, name: role.name, career: role.career, level: role.level })),
  };
  for (const one of told) one.send(Nest, 83006, team);
}
function tellOwn(player: Player): void {
  player.send(
    Nest,
    83002,
    Object.entries(cleared(player)).map(([id, count]) => ({ duplicateId: Number(id), count })),
  );
  player.send(Nest, 83018, rewards(player).taken);
}
/** In the middle of a fight she leaves that, too: without her team she could win nothing there. */
function leave(player: Player, team: Team): void {
  const isInside = !!team.scene && player.game.world.find(player)?.scene === team.scene;
  quit(team, player);
  player.send(Nest, isInside ? 83015 : 83012);
  tellMembers(team);
}
departures.push((player) => {
  const team = teamOf(player);
  if (team) leave(player, team);
});
/** With 83015 those who are still inside leave by themselves. */
function dissolve(game: Game, team: Team, reply: 83012 | 83015): void {
  const teams = teamsOf(game);
  if (!teams.includes(team)) return;
  all.set(
    game,
    teams.filter((one) => one !== team),
  );
  for (const one of team.members) one.send(Nest, reply);
}

const seekMates = (player: Player, lairId: number): void =>
  seek(player, teamOf, (mate, team) => {
    if (team && player.game.now < (team.keptUntil ?? 0)) return;
    if (team) join(mate, team.id);
    else if (!friendsOf(player) && !openTeams(player.game, lairId).length) {
      found(mate, lairId);
      tellTeams(player, lairId);
    }
  });
questions.set('lair', {
  tell: (friend) =>
    friend.send(
      Nest,
      83010,
      askersOf(friend, 'lair')
        .flatMap((one) => teamOf(one) ?? [])
        .map(beanOf),
    ),
  stands(leader, friend) {
    const team = teamOf(leader);
    return !!team && !fights(team) && team.members.length < MOST && !teamOf(friend);
  },
});
const needsGrown = (player: Player, mate: Player, { condition }: DuplicateRow): void => {
  if (!conditionHolds(mate, condition)) player.refuse(`${mate.role.name}尚不能进入该巢穴`);
};
/** Those with whom she hunts are asked along, and strangers wait for their answers. */
function inviteFriends(player: Player, team: Team): void {
  const { game } = player;
  for (const friend of friendsOf(player)?.members ?? []) {
    if (team.members.includes(friend)) continue;
    player.attempt(() => {
      if (teamOf(friend)) player.refuse(`${friend.role.name}已经有队伍了`);
      needsGrown(player, friend, team.lair);
      // Who was asked to another lair hears where she leads them now.
      if (askersOf(friend, 'lair').includes(player)) questions.get('lair')?.tell(friend);
      else ask(player, friend, 'lair');
      team.keptUntil = game.now + KEPT;
    });
  }
  if (team.keptUntil) game.clock.after(KEPT, () => seekMates(player, team.lair.id));
}
/** Who of that team was waiting for her answer. */
const settle = (player: Player, { members }: Team): Player | undefined => members.find((one) => answered(player, one, 'lair'));
/** Whoever leads a team already leads it there. */
function found(player: Player, lairId: number): void {
  const { game } = player;
  const own = teamOf(player);
  if (own && (own.members[0] !== player || fights(own))) player.refuse('您已经在队伍中');
  const lair = lairOf(player, lairId);
  for (const one of own?.members ?? []) needsGrown(player, one, lair);
  const team: Team = { id: game.nextId(), members: [player], ...own, lair };
  all.set(game, [...teamsOf(game).filter((one) => one !== own), team]);
  tellMembers(team);
  inviteFriends(player, team);
  seekMates(player, lairId);
}
function join(player: Player, id: Long): void {
  const team = teamsOf(player.game).find((one) => one.id.equals(id) && !fights(one)) ?? player.refuse('该队伍已出发或解散');
  if (teamOf(player)) player.refuse('您已经在队伍中');
  lairOf(player, team.lair.id);
  if (team.members.length >= MOST) player.refuse('队伍已满');
  settle(player, team);
  admit(team, player);
  tellMembers(team);
  seekMates(player, team.lair.id);
}

export const lairAnswers = answers(Nest, {
  ask: tellOwn,
  askTeams(player, lairId) {
    tellTeams(player, lairId);
    seekMates(player, lairId);
  },
  found,
  join,
  decline(player, id) {
    const team = teamsOf(player.game).find((one) => one.id.equals(id));
    if (team) settle(player, team)?.notice(`${escapeMarkup(player.role.name)}拒绝了同去巢穴的邀请`);
  },
  leave(player) {
    leave(player, teamOf(player) ?? player.refuse('您不在队伍中'));
  },
  start(player) {
    const team = teamOf(player) ?? player.refuse('您不在队伍中');
    if (team.members[0] !== player) player.refuse('只有队长才能开始');
    if (fights(team)) player.refuse('挑战已经开始');
    for (const one of playersOf(team)) needsFeet(one, player);
    const { id, totalTime = 0 } = team.lair;
    const scene = letInTogether([player, ...team.members.slice(1)], id);
    team.scene = scene;
    // Just before the time is over: afterwards nobody would be inside.
    player.game.clock.after((totalTime - 1) * 1000, () => {
      if (team.scene !== scene || !fights(team)) return;
      for (const one of scene.people) tellDefeat(one.player, scene);
      dissolve(player.game, team, 83015);
    });
  },
});
export const lairsEntering = entering('features', tellOwn);
/** Whoever comes back is still in the team, or learns that she isn't. */
export const lairTeamEntering = entering('once', (player) => {
  const team = teamOf(player);
  if (team) tellMembers(team, [player]);
  else player.send(Nest, 83012);
});

/** So many times a day there is something to win. */
function reward(player: Player, { id, showRewards = 0 }: DuplicateRow): void {
  const day = rewards(player);
  const most = splitNum(String(global[GlobalId.lairRewards]?.value), '#')[1] ?? 0;
  const rewardList = prize(player, day.taken < most ? boxed(showRewards) : '', '巢穴奖励');
  if (rewardList.length) day.taken++;
  cleared(player)[id] = (cleared(player)[id] ?? 0) + 1;
  tellOwn(player);
  tellEnd(player.game.world.person(player), rewardList);
}
watchers.push(({ dead, scene }) => {
  const team = dead && teamsOf(scene.game).find((one) => one.scene === scene);
  if (!team) return;
  const there = team.members.filter((one) => scene.game.world.find(one)?.scene === scene);
  dissolve(scene.game, team, 83012);
  for (const one of there) reward(one, team.lair);
});
