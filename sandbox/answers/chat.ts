// What players say to each other.
import { Long } from '../../src/net/Long.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { oneLine } from '../../src/utils/names.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import { audiences, said } from '../chat/audiences.ts';
import { keepHearsay } from '../chat/hearsay.ts';
import { type Line, linesOf, tellLine } from '../chat/lines.ts';
import { smallTalk } from '../chat/smallTalk.ts';
import { needsPause, remember, spoke, talks } from '../chat/talks.ts';
import { Circle, needsPeace, tellFriends } from '../friends/friends.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { everybody } from '../roles/everybody.ts';
import { memberBean } from '../roles/members.ts';

const PRIVATE = 100;
const MOST_LETTERS = 60;
/** An emoji that rolls. */
const DICE = '#083';
const SIDES = 6;

const partnerOf = (player: Player) => {
  const { id, name, career, level } = player.role;
  return { uid: id, name, career, level, online: player.game.players.has(id.toString()) ? 1 : 0 };
};
/** What the speaker shows must be hers. */
function shown(player: Player, lids: readonly Long[], slots: readonly number[]): Line['itemInfoBeans'] {
  const bag = new Bag(player);
  const worn = slots.slice(0, 1).map((slot) => wornBy(player)[slot] ?? player.refuse('没有穿戴这件装备'));
  return [...worn, ...lids.slice(0, 1).map((lid) => bag.find(lid))];
}

export const chatAnswers = answers(Chat, {
  say(player, addressee, type, text, lids, slots) {
    const written = oneLine(text);
    if (!written) player.refuse('请输入聊天内容');
    if ([...written].length > MOST_LETTERS) player.refuse('聊天内容过长');
    needsPause(player);
    const itemInfoBeans = shown(player, lids, slots);
    const item = itemInfoBeans?.[0]?.itemId;
    const line = {
      type,
      content: item ? (rowOf(item)[ItemCol.name] ?? '') : written,
      itemInfoBeans,
      otherMsgBean: { sendUid: player.role.id, sendName: player.role.name },
      bean: memberBean(player),
      diceNum: written === DICE ? 1 + Math.floor(Math.random() * SIDES) : 0,
    };
    if (type === PRIVATE) whisper(player, addressee, line);
    else {
      const audience = audiences.get(type) ?? player.refuse('不能在这个频道说话');
      for (const one of audience(player)) tellLine(one, line);
      for (const heard of said) heard(player, type, written);
    }
    spoke(player, type);
  },
  findPartner(player, name) {
    const other = everybody(player.game).find(({ role }) => role.name === name) ?? player.refuse('没有找到该玩家');
    if (other.role.id.equals(player.role.id)) player.refuse('不能和自己私聊');
    player.send(Chat, 6016, partnerOf(other));
  },
  askPartners(player) {
    const known = new Map(everybody(player.game).map((one) => [one.role.id.toString(), one]));
    const partners = talks(player).partners.flatMap((uid) => known.get(uid.toString()) ?? []);
    player.send(Chat, 6018, partners.map(partnerOf));
  },
});
function whisper(player: Player, addressee: Long, line: Line): void {
  if (addressee.equals(player.role.id)) player.refuse('不能和自己私聊');
  const other = player.game.players.get(addressee.toString()) ?? player.refuse('对方不在线');
  needsPeace(player, other);
  const said = {
    ...line,
    otherMsgBean: { ...line.otherMsgBean, targetUid: other.role.id, targetName: other.role.name },
  };
  for (const one of [player, other]) tellLine(one, said);
  remember(player, other.role.id);
  remember(other, player.role.id);
  for (const one of [player, other]) tellFriends(one, Circle.recent);
}

/** What was said before the player came. */
export const chatEntering = entering('once', (player) => {
  keepHearsay(player.game);
  const known = new Map(everybody(player.game).map((one) => [one.role.name, one]));
  const pulledMsgs = smallTalk.map(({ who = '', ...line }) => {
    const speaker = known.get(who);
    return {
      ...line,
      otherMsgBean: who ? { worldBossRank: line.rank ?? 0, sendUid: speaker?.role.id ?? Long.Zero, sendName: who } : undefined,
      bean: speaker && memberBean(speaker),
    };
  });
  player.send(Chat, 6010, { pulledMsgs: [...pulledMsgs, ...linesOf(player)] });
  // Whoever only lost the connection never left.
  if (player.game.world.find(player)) return;
  player.send(Chat, 6004, { type: 3, content: "欢迎来到<font color='#f7d187'>翠谷</font>，祝您一路顺风。" });
});
