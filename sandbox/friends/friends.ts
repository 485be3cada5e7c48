// Whom a role knows: friends, recent contacts, enemies, the blacklist, and who wants to be friends.
import { Long } from '../../src/net/Long.ts';
import { Friend } from '../../src/net/modules/friend.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { talks } from '../chat/talks.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { everybody, isFamous } from '../roles/everybody.ts';
import { memberBean } from '../roles/members.ts';

export const Circle = { friends: 1, recent: 2, enemies: 3, blacklist: 4, requests: 5 } as const;
type Circle = (typeof Circle)[keyof typeof Circle];
const FAR = 80;
/** Whom one who has come far knows already. */
const KNOWN: Record<number, readonly number[]> = {
  [Circle.friends]: [101, 103, 104, 107, 108],
  [Circle.recent]: [103, 101],
  [Circle.enemies]: [105],
  [Circle.blacklist]: [111],
  [Circle.requests]: [109],
};
const kept = part(
  'friends',
  ({ role }): Record<number, Long[]> =>
    Object.fromEntries(Object.entries(KNOWN).map(([list, ids]) => [list, role.level < FAR ? [] : ids.map((id) => Long.from(id))])),
);
const listOf = (player: Player, list: Circle): Long[] =>
  list === Circle.recent ? [...talks(player).partners, ...(kept(player)[list] ?? [])] : (kept(player)[list] ?? []);

export const knows = (player: Player, list: Circle, id: Long): boolean => listOf(player, list).some((one) => one.equals(id));
export const isFriend = (player: Player, other: Player): boolean => knows(player, Circle.friends, other.role.id);

const blocks = (one: Player, other: Player): boolean => knows(one, Circle.blacklist, other.role.id);
export const areAtPeace = (one: Player, other: Player): boolean => !blocks(one, other) && !blocks(other, one);
/** Ends the request when one of them has the other on the blacklist. */
export function needsPeace(player: Player, other: Player): void {
  if (blocks(player, other)) player.refuse('对方在你的黑名单中，请先从黑名单中删除');
  if (blocks(other, player)) player.refuse('对方已将您加入黑名单');
}
export const cardOf = (player: Player) => ({
  ...{ uid: player.role.id, name: player.role.name, career: player.role.career, level: player.role.level },
  online: player.game.players.has(player.role.id.toString()),
  bean: memberBean(player),
});
export function tellFriends(player: Player, type: Circle): void {
  const known = new Map(everybody(player.game).map((one) => [one.role.id.toString(), one]));
  const ids = new Set(listOf(player, type).map(String));
  player.send(Friend, 219002, { type, list: [...ids].flatMap((id) => known.get(id) ?? []).map(cardOf) });
}
export function note(player: Player, list: Circle, id: Long): void {
  const own = kept(player);
  if (!knows(player, list, id)) own[list] = [id, ...(own[list] ?? [])];
  tellFriends(player, list);
}
export function strike(player: Player, list: Circle, id: Long): void {
  const own = kept(player);
  const without = (all: readonly Long[]) => all.filter((one) => !one.equals(id));
  own[list] = without(own[list] ?? []);
  if (list === Circle.recent) talks(player).partners = without(talks(player).partners);
  tellFriends(player, list);
}
/** Both know each other from now on. */
export function befriend(one: Player, other: Player): void {
  for (const [mine, theirs] of [
    [one, other],
    [other, one],
  ] as const) {
    strike(mine, Circle.requests, theirs.role.id);
    if (isFamous(mine.role.id)) continue;
    note(mine, Circle.friends, theirs.role.id);
    mine.notice(`${escapeMarkup(theirs.role.name)}已成为您的好友`);
  }
}
