// Teams of the players who are online; nobody remembers them afterwards.
import type { Long } from '../../src/net/Long.ts';
import { Group } from '../../src/net/modules/group.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { breaks, comings, departures } from '../game/presence.ts';
import { levelled } from '../roles/growth.ts';

export const MOST = 5;
/** Whoever has left the game and is back so soon is in her team again. */
const RETURN = 300_000;

/** What the members of any team read when somebody joins it. */
export function tellJoined(player: Player, [captain, ...others]: readonly Player[]): void {
  if (!captain) return;
  for (const one of [captain, ...others]) one.notice(`${escapeMarkup(player.role.name)}加入了队伍`);
  player.notice(`您已加入${escapeMarkup(captain.role.name)}的队伍`);
}
const tellLeads = (captain: Player | undefined): void => captain?.notice('您已成为队长');
/** What those who stay read when somebody has left; the first of them leads when she did. */
export function tellLeft(player: Player, staying: readonly Player[], led: boolean): void {
  for (const one of staying) one.notice(`${escapeMarkup(player.role.name)}离开了队伍`);
  if (led) tellLeads(staying[0]);
}
export const tellSentAway = (player: Player): void => player.notice('您已被请离队伍');

export const personOf = ({ role: { id, name, career, level } }: Player) => ({ uid: id, name, career, level });

/** They hear when a team has changed. */
export const changes: ((game: Game) => void)[] = [];

export class Team {
  readonly id: Long;
  /** The captain is the first. */
  members: Player[];
  /** Until when each of those who have left the game may return, by id text. */
  readonly gone = new Map<string, number>();
  private readonly game: Game;

  constructor(captain: Player) {
    this.game = captain.game;
    this.id = this.game.nextId();
    this.members = [captain];
    all(this.game).add(this);
    this.changed(captain);
  }
  get captain(): Player {
    return this.members[0] as Player;
  }
  add(player: Player): void {
    if (teamOf(player)) player.refuse('已经有队伍了');
    if (this.members.length >= MOST) player.refuse('队伍已满');
    tellJoined(player, this.members);
    this.members.push(player);
    this.changed(player);
  }
  remove(player: Player): void {
    const led = this.captain === player;
    this.members = this.members.filter((one) => one !== player);
    if (!this.members.length) all(this.game).delete(this);
    tell(player);
    this.changed(player);
    tellLeft(player, this.members, led);
  }
  lead(player: Player): void {
    if (this.captain === player) return;
    this.members = [player, ...this.members.filter((one) => one !== player)];
    this.changed(player);
    tellLeads(player);
  }
  /** Members see their team, everybody else that somebody has another one. */
  private changed(whose: Player): void {
    for (const one of this.members) tell(one);
    const groupId = teamOf(whose)?.id;
    for (const one of this.game.players.values()) one.send(Group, 101024, { uid: whose.role.id, groupId });
    for (const heard of changes) heard(this.game);
  }
}

const teams = new WeakMap<Game, Set<Team>>();
function all(game: Game): Set<Team> {
  const known = teams.get(game) ?? new Set();
  teams.set(game, known);
  return known;
}
export const teamsOf = (game: Game): Team[] => [...all(game)];
export const teamOf = (player: Player): Team | undefined => teamsOf(player.game).find(({ members }) => members.includes(player));
departures.push((player) => {
  const team = teamOf(player);
  team?.gone.set(player.role.id.toString(), player.game.now + RETURN);
  team?.remove(player);
});
comings.push((player) => {
  const id = player.role.id.toString();
  const team = teamsOf(player.game).find(({ gone }) => (gone.get(id) ?? 0) > player.game.now);
  team?.gone.delete(id);
  if (team) player.attempt(() => team.add(player));
});
const tellMates = (player: Player): void => {
  for (const one of teamOf(player)?.members ?? []) tell(one);
};
breaks.push(tellMates);
levelled.push((player, body) => {
  if (body === 1) tellMates(player);
});
export const areMates = (a: Player, b: Player): boolean => a === b || !!teamOf(a)?.members.includes(b);

export function tell(player: Player): void {
  const team = teamOf(player);
  const groupBean = team && {
    groupId: team.id,
    captainId: team.captain.role.id,
    members: team.members.map((one) => ({ ...personOf(one), online: Number(!one.isCutOff) })),
  };
  player.send(Group, 101008, { groupBean });
}
