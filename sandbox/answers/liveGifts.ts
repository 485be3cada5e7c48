// Gifts of the hosts of live streams: they reach players by letter.
import { Anchor } from '../../src/net/modules/anchor.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { answers, entering } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { everybody } from '../roles/everybody.ts';

const FAR = 80;
const GIFTS: Record<number, { title: string; items: string }> = {
  1: { title: '主播的助力', items: '1#10000&3005#5' },
  2: { title: '主播的豪华助力', items: '6#100&3041#20' },
};
const own = today('liveGifts', () => ({ left: { 1: 3, 2: 1 } as Record<number, number>, history: [] as { name: string; kind: number }[] }));
/** Those who have come far host a stream here. */
const hosts = ({ role }: Player): boolean => role.level >= FAR;

function tell(player: Player): void {
  const { left, history } = own(player);
  player.send(Anchor, 208003, {
    leftCountList: Object.entries(left).map(([giftType, leftCount]) => ({ giftType: Number(giftType), leftCount })),
    rewardHistoryList: history.map(({ name, kind }) => ({ roleAudienceName: name, giftType: kind })),
  });
}
export const liveAnswers = answers(Anchor, {
  sendGift(player, name, kind) {
    if (!hosts(player)) player.refuse('只有主播才能送出助力');
    const { left, history } = own(player);
    const gift = GIFTS[kind] ?? player.refuse('没有这种助力');
    const remaining = left[kind] ?? 0;
    if (!remaining) player.refuse('今日助力已用完');
    const fan = everybody(player.game).find(({ role }) => role.name === name) ?? player.refuse('没有找到该玩家');
    if (fan.role.id.equals(player.role.id)) player.refuse('不能送给自己');
    left[kind] = remaining - 1;
    history.unshift({ name, kind });
    post(fan, { ...gift, text: `${escapeMarkup(player.role.name)}在直播间为您送上助力，请查收。`, sender: player.role.name });
    player.notice(`已为${escapeMarkup(name)}送上助力`);
    tell(player);
  },
});
export const liveEntering = entering('features', (player) => {
  player.send(Anchor, 208002, hosts(player) ? 1 : 0);
  if (hosts(player)) tell(player);
});
