// The weekly hunt on the server: a chain of beasts, each to be found and beaten by a team of up to three.
import { assign } from '../../src/engine/assign.ts';
import type { Long } from '../../src/net/Long.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import { Weektask } from '../../src/net/modules/weektask.ts';
import type { WeeklyTaskRow } from '../../src/tables/tasks.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { whenPickedUp } from '../bosses/ends.ts';
import { audiences } from '../chat/audiences.ts';
import { part } from '../game/answers.ts';
import { weekOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { departures } from '../game/presence.ts';
import { prize } from '../mail/prizes.ts';
import { demand } from '../roles/conditions.ts';
import { isPlayed } from '../roles/everybody.ts';
import { growth } from '../roles/growth.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { admit, fights, type Party, playersOf, quit, seek } from '../teams/mates.ts';
import { tellSentAway } from '../teams/teams.ts';
import { hindrance, letInTogether, letOut, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { STEPS } from './steps.ts';

const { duplicate, yishoutiaozhan } = sampleTables();
const MOST = 3;
const GROWN = 40;
const STAY = 15_000;
/** Until whoever has not answered is not coming. */
const ANSWER = 10_000;
const [NOT_GOING, GOING] = [2, 1];
const CHANNELS: Record<number, number> = { 0: 2, 1: 1 };
/** Between two invitations on the same channel. */
const PAUSE = 10_000;
/** When the next one may go out, by channel. */
const invitations = new WeakMap<Player, Record<number, number>>();

// The chain

const chain = part('weeklyHunt', () => ({ week: 0, step: 0, done: 1 }));
function own(player: Player) {
  const state = chain(player);
  const week = weekOf(player.game.now);
  if (state.week !== week) assign(state, { week, step: 0, done: 1 });
  return state;
}
const rowOf = (duplicateId: number) => (Object.values(yishoutiaozhan) as WeeklyTaskRow[]).find((row) => row.duplicate === duplicateId);

export function tellHunt(player: Player): void {
  if (player.role.level < GROWN) return;
  const { step, done } = own(player);
  player.send(Weektask, 190002, { cfgId: step, state: done });
  const place = STEPS[step - 1]?.place;
  if (place && !done) player.send(Weektask, 190018, { mapId: place.map, x: place.x, y: place.y });
}
export function acceptStep(player: Player, step: number): void {
  const state = own(player);
  if (player.role.level < GROWN) player.refuse(`等级达到${GROWN}级后可参与围剿`);
  if (!state.done) player.refuse('请先完成当前的围剿任务');
  if (step !== state.step + 1 || !STEPS[step - 1]) player.refuse('本周任务已完成');
  assign(state, { step, done: 0 });
  tellHunt(player);
}

// Teams

type Team = Party & { id: Long; duplicateId: number; ready?: Set<Player> | undefined };
const teams = new WeakMap<Game, Team[]>();
function teamsOf(game: Game): Team[] {
  const all = (teams.get(game) ?? []).filter(({ members }) => members.length);
  teams.set(game, all);
  return all;
}
/** Teams for that beast which aren't fighting it, nor about to. */
const openTeams = (player: Player, duplicateId: number): Team[] =>
  teamsOf(player.game).filter((team) => team.duplicateId === duplicateId && !fights(team) && !team.ready);
const teamOf = (player: Player) => teamsOf(player.game).find(({ members }) => members.includes(player));
const ownTeam = (player: Player, id: Long): Team => {
  const team = teamOf(player);
  return team?.id.equals(id) ? team : player.refuse('您不在该队伍中');
};
function tellTeam({ id, duplicateId, members }: Team, told = members): void {
  const [leader] = members;
  if (!leader) return;
  const membersInfo = members.map((one) => {
    const { id: uid, name, sex, career, level } = one.role;
    return { id: uid, nickName: name, sex, career, level, rein: growth(one).rein };
  });
  for (const one of told)
    one.send(Weektask, 190006, { duplicateId, teamId: id, leaderId: leader.role.id, num: members.length, membersInfo });
}
export function tellOwnTeam(player: Player): void {
  const team = teamOf(player);
  if (team) tellTeam(team, [player]);
  else player.send(Weektask, 190012, undefined);
}
function tellTeams(player: Player, duplicateId: number): void {
  player.send(
    Weektask,
    190004,
    openTeams(player, duplicateId).map(({ id, members }) => ({
      duplicateId,
      teamId: id,
      num: members.length,
      leaderName: members[0]?.role.name ?? '',
    })),
  );
}
function mayHunt(player: Player, duplicateId: number): void {
  if (!rowOf(duplicateId)) player.refuse('没有这只异兽');
  if (teamOf(player)) player.refuse('您已经有队伍了');
  demand(player, duplicate[duplicateId]?.condition);
}
const seekMates = (player: Player, duplicateId: number): void =>
  seek(player, teamOf, (mate, team) => {
    if (team) enter(mate, team);
    else if (!openTeams(player, duplicateId).length) {
      found(mate, duplicateId);
      tellTeams(player, duplicateId);
    }
  });
export function askTeams(player: Player, duplicateId: number): void {
  tellTeams(player, duplicateId);
  seekMates(player, duplicateId);
}
export function found(player: Player, duplicateId: number): void {
  mayHunt(player, duplicateId);
  const team = { id: player.game.nextId(), duplicateId, members: [player] };
  teamsOf(player.game).push(team);
  tellTeam(team);
  seekMates(player, duplicateId);
}
function enter(player: Player, wanted: Team | undefined): void {
  const team = wanted ?? player.refuse('没有可加入的队伍');
  mayHunt(player, team.duplicateId);
  if (playersOf(team).length >= MOST) player.refuse('队伍已满');
  admit(team, player);
  tellTeam(team);
  seekMates(player, team.duplicateId);
}
export const join = (player: Player, duplicateId: number, id: Long): void =>
  enter(
    player,
    openTeams(player, duplicateId).find((team) => team.id.equals(id)),
  );
export const joinAny = (player: Player, duplicateId: number): void =>
  enter(
    player,
    openTeams(player, duplicateId).find((team) => playersOf(team).length < MOST),
  );
function dismiss(team: Team, gone: Player): void {
  if (team.ready) callOff(team);
  quit(team, gone);
  gone.send(Weektask, 190012, undefined);
  tellTeam(team);
}
departures.push((player) => {
  const team = teamOf(player);
  if (team) dismiss(team, player);
});
export const leave = (player: Player, _duplicateId: number, id: Long): void => dismiss(ownTeam(player, id), player);
export function remove(player: Player, _duplicateId: number, id: Long, member: Long): void {
  const team = ownTeam(player, id);
  if (team.members[0] !== player) player.refuse('只有队长才能操作');
  const gone = team.members.find(({ role }) => role.id.equals(member)) ?? player.refuse('对方不在队伍中');
  dismiss(team, gone);
  if (gone !== player) tellSentAway(gone);
}
export function invite(player: Player, channel: number, _duplicateId: number, id: Long): void {
  const team = ownTeam(player, id);
  const type = CHANNELS[channel] ?? player.refuse('不能在这个频道邀请');
  const { now } = player.game;
  const rests = invitations.get(player) ?? {};
  if ((rests[type] ?? 0) > now) player.refuse('刚刚发出过邀请，请稍后再试');
  const { id: uid, name } = player.role;
  const link = (to: string, text: string) => `<a href="event:${to}"><font color="#7be07f"><u>${text}</u></font></a>`;
  const told = `【${rowOf(team.duplicateId)?.name}】围剿队伍招募队友，还差${MOST - playersOf(team).length}人！`;
  // The system speaks: only its lines may lead somewhere.
  const content = `${link(`player:${uid}:${name}`, escapeMarkup(name))}：${told}${link(`hunt:${team.duplicateId}:${id}`, '加入队伍')}`;
  const line = { type, content };
  for (const one of audiences.get(type)?.(player) ?? []) one.send(Chat, 6004, line);
  invitations.set(player, { ...rests, [type]: now + PAUSE });
  seekMates(player, team.duplicateId);
}

// The fight

/** Alone one goes at once; others are asked whether they are ready. */
export function start(player: Player, _duplicateId: number, id: Long): void {
  const team = ownTeam(player, id);
  if (team.members[0] !== player) player.refuse('只有队长才能操作');
  if (team.ready) player.refuse('正在等待队友确认');
  const players = playersOf(team);
  for (const one of players) needsFeet(one, player);
  team.ready = new Set([player]);
  const { ready } = team;
  for (const one of players) if (one !== player) one.send(Weektask, 190021, { duplicateId: team.duplicateId, teamId: id });
  if (ready.size === players.length) {
    go(team, player);
    return;
  }
  player.notice('已询问队友，请稍候');
  player.game.clock.after(ANSWER, () => team.ready === ready && callOff(team, '有队友没有准备好'));
}
export function answer(player: Player, _duplicateId: number, id: Long, going: number): void {
  const team = ownTeam(player, id);
  if (!team.ready) player.refuse('确认已失效');
  if (going === NOT_GOING) callOff(team, `${player.role.name}拒绝了挑战`);
  else if (going === GOING) {
    team.ready?.add(player);
    if (playersOf(team).every((one) => team.ready?.has(one))) go(team, player);
  }
}
function callOff(team: Team, why = ''): void {
  team.ready = undefined;
  for (const one of team.members) {
    one.send(Weektask, 190020, undefined);
    if (why) one.notice(why);
  }
}
/** `last`: who was ready last. */
function go(team: Team, last: Player): void {
  team.ready = undefined;
  const [leader, ...others] = team.members;
  if (!leader) return;
  const held = playersOf(team).find((one) => hindrance(one, last));
  if (held) callOff(team, `${held.role.name}暂时无法出战`);
  else team.scene = letInTogether([leader, ...others], team.duplicateId);
}
hunts.push((killer) => {
  const duplicateId = visitOf(killer)?.duplicateId ?? 0;
  const row = rowOf(duplicateId);
  if (!row) return;
  const { scene } = killer.game.world.person(killer);
  const team = teamOf(killer);
  for (const one of team?.members.splice(0) ?? []) one.send(Weektask, 190015, undefined);
  for (const { player } of [...scene.people]) {
    if (!isPlayed(player)) continue;
    const state = own(player);
    const first = state.step === row.id && !state.done;
    if (first) state.done = 1;
    const rewardList = prize(player, first ? row.item1 : row.item2, '围剿奖励');
    whenPickedUp(player.game.world.person(player), () => player.send(Weektask, 190016, { result: 1, rewardList }));
    tellHunt(player);
    scene.after(STAY, () => player.game.world.find(player)?.scene === scene && letOut(player));
  }
});
