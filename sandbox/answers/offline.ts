// What a role earns while its player is away: it hunts what suits its level.
import { Role } from '../../src/net/modules/role.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { cardsOf } from '../roles/grown.ts';
import { privilegesOf } from '../roles/nobleLevel.ts';
import { beastOf } from '../world/beasts.ts';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/** Shorter absences bring nothing. */
const LEAST = 5 * MINUTE;
/** Per cent by card, the best one counts. */
const CARDS: Record<number, number> = { 5: 20, 18: 50 };
/** Of the open maps, each stronger than the one before; she hunts the last ones of her level. */
const BEASTS = [101, 102, 103, 104, 105, 106, 107];
const KINDS = 3;

type Gains = { seconds: number; upTo: number };
const kept = part('offline', (): Gains => ({ seconds: 0, upTo: 0 }));

function gainsOf(player: Player) {
  const { seconds } = kept(player);
  const { level } = player.role;
  const bonus = Math.max(0, ...cardsOf(player).map((card) => CARDS[card] ?? 0)) + privilegesOf(player).awayBonus;
  const minutes = Math.floor((seconds / MINUTE) * (1 + bonus / 100));
  if (!minutes) return { seconds: 0, rewards: [], kills: [] };
  const found = [
    [1, minutes * level * 2],
    [3031, Math.floor(minutes / 60)],
    [3041, Math.floor(minutes / 20)],
    [3042, Math.floor(minutes / 45)],
    [3043, Math.floor(minutes / 10)],
  ] as const;
  const prey = BEASTS.filter((id) => (beastOf(id)?.level ?? 0) <= level).slice(-KINDS);
  return {
    seconds,
    rewards: found.flatMap(([itemId, count]) => (count ? [{ itemId, count }] : [])),
    kills: prey.map((monsterId, i) => ({ monsterId, count: Math.ceil((minutes * 3) / (i + 1)) })),
  };
}
export const offlineEntering = entering('features', (player) => {
  const own = kept(player);
  const { role, game } = player;
  const left = role.left ?? game.now;
  const away = Math.floor((game.now - left) / 1000);
  if (own.upTo !== left && away >= LEAST) own.seconds = Math.min(privilegesOf(player).awayHours * HOUR, own.seconds + away);
  own.upTo = left;
  player.send(Role, 8039, gainsOf(player));
});
export const offlineAnswers = answers(Role, {
  claimOffline(player) {
    const { rewards } = gainsOf(player);
    if (!rewards.length) player.refuse('没有可领取的离线收益');
    const bag = new Bag(player);
    for (const { itemId, count } of rewards) bag.give(itemId, count);
    bag.tell();
    kept(player).seconds = 0;
    player.send(Role, 8039, gainsOf(player));
  },
});
