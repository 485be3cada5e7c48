// Making friends and losing them.
import type { Long } from '../../src/net/Long.ts';
import { Friend } from '../../src/net/modules/friend.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { befriend, Circle, cardOf, isFriend, knows, note, strike, tellFriends } from '../friends/friends.ts';
import { answers, entering } from '../game/answers.ts';
import { fewAtATime } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { comings, departures } from '../game/presence.ts';
import { isGarrison } from '../nationWar/camps.ts';
import { everybody, isFamous, isPlayed } from '../roles/everybody.ts';
import { levelled } from '../roles/growth.ts';
import { slain } from '../world/Person.ts';

const FOUND = 20;
/** Until somebody who never comes online has decided. */
const THINKS = 2000;

const find = (player: Player, uid: Long) =>
  everybody(player.game).find(({ role }) => role.id.equals(uid)) ?? player.refuse('没有找到该玩家');

export const friendAnswers = answers(Friend, {
  askToBeFriends(player, _way, uid) {
    if (uid.equals(player.role.id)) player.refuse('不能添加自己为好友');
    const other = find(player, uid);
    if (isFriend(player, other)) player.refuse('对方已经是您的好友');
    if (knows(player, Circle.blacklist, uid)) player.refuse('对方在你的黑名单中，请先从黑名单中删除');
    if (knows(other, Circle.requests, player.role.id)) player.refuse('已发送过好友申请，请等待对方答复');
    player.notice(`已向${escapeMarkup(other.role.name)}发送好友申请`);
    if (!knows(other, Circle.blacklist, player.role.id)) note(other, Circle.requests, player.role.id);
    if (isFamous(uid)) player.game.clock.after(THINKS, () => knows(other, Circle.requests, player.role.id) && befriend(player, other));
  },
  answer(player, uid, accepted) {
    if (!knows(player, Circle.requests, uid)) player.refuse('申请已失效');
    const other = find(player, uid);
    if (accepted) return befriend(player, other);
    strike(player, Circle.requests, uid);
    other.notice(`${escapeMarkup(player.role.name)}拒绝了您的好友申请`);
  },
  remove(player, list, uid) {
    const circle = ([Circle.friends, Circle.recent, Circle.enemies, Circle.blacklist] as const).find((one) => one === list);
    if (!circle) return player.refuse('没有这个列表');
    strike(player, circle, uid);
    // Friendship ends for both.
    if (circle === Circle.friends) strike(find(player, uid), circle, player.role.id);
  },
  block(player, uid) {
    if (uid.equals(player.role.id)) player.refuse('不能拉黑自己');
    const other = find(player, uid);
    // Neither are they friends any more, nor does one wait for the other's yes.
    for (const list of [Circle.friends, Circle.requests]) {
      strike(player, list, uid);
      strike(other, list, player.role.id);
    }
    note(player, Circle.blacklist, uid);
    player.notice(`已将${escapeMarkup(other.role.name)}加入黑名单`);
  },
  search(player, text) {
    const wanted = text.trim();
    const all = everybody(player.game).filter((one) => !one.role.id.equals(player.role.id) && !isFriend(player, one));
    const fits = all.filter(({ role }) => role.name.includes(wanted) && !isGarrison(role.id)).map(cardOf);
    fits.sort((a, b) => Number(b.online) - Number(a.online) || b.level - a.level);
    player.send(Friend, 219009, fits.slice(0, FOUND));
  },
});
export const friendsEntering = entering('features', (player) => {
  for (const list of Object.values(Circle)) tellFriends(player, list);
});
/** Whoever has her on a list sees at once that she comes, leaves or has grown. */
function changed(player: Player): void {
  const { game, role } = player;
  const knowing = [...game.players.values()].filter((one) => Object.values(Circle).some((list) => knows(one, list, role.id)));
  fewAtATime(game, knowing, (one) => friendsEntering.again(one));
}
comings.push(changed);
departures.push(changed);
levelled.push((player, body) => {
  if (body === 1) changed(player);
});
slain.push((victim, by) => isPlayed(by) && note(victim, Circle.enemies, by.role.id));
