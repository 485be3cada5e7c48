// Stars of the divine weapon: earned by hunting and growing, each with a reward.
import { Newfakevip } from '../../src/net/modules/newfakevip.ts';
import { effects, UseType } from '../bag/effects.ts';
import { giveAll } from '../bag/giveAll.ts';
import { gates, timesLeft } from '../bosses/alone.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { type Counted, SEAL, starGoal, stars } from '../roles/divineStars.ts';
import { earned, levelled, strengthened } from '../roles/growth.ts';
import { Prize } from '../roles/nobleLevel.ts';
import { atSeal, counts, isSealed, starsOf, weapon } from '../roles/starLevel.ts';

const told = new WeakMap<Player, number>();
const goalsOf = (player: Player, star: number) =>
  (stars[star - 1]?.goals ?? []).map(({ of, count }, at) => {
    const now = counts[of](player);
    return { of, bean: { goalId: starGoal(star, at), curCount: Math.min(now, count), isDone: Number(now >= count) } };
  });
const stateOf = (player: Player, star: number): number => {
  if (!star || star > starsOf(player)) return Prize.open;
  return weapon(player).claimed.includes(star) ? Prize.claimed : Prize.ready;
};
export function tellStars(player: Player): void {
  const reached = starsOf(player);
  told.set(player, reached);
  player.send(Newfakevip, 92002, {
    fakeVipList: Array.from({ length: reached + 1 }, (_, star) => ({
      level: star,
      isReceivePrize: stateOf(player, star),
      fakeVipGoalBean: goalsOf(player, star + 1).map(({ bean }) => bean),
    })),
    hasUseItemCount: weapon(player).used,
  });
  player.send(Newfakevip, 92006, {
    lockLevel: isSealed(player.game) ? SEAL.star : 0,
    completeNum: atSeal(player.game),
    duplicateLeftCount: timesLeft(player, SEAL.trial),
  });
}
/** Something that goals count has grown. */
function grown(player: Player, kind: Counted): void {
  const before = told.get(player);
  if (before === undefined) return;
  if (starsOf(player) !== before) tellStars(player);
  else
    for (const { of, bean } of goalsOf(player, before + 1))
      if (of === kind) player.send(Newfakevip, 92005, { level: before, fakeVipGoalBean: bean });
}
export const starsEntering = entering('features', tellStars);
levelled.push((player, body) => body === 1 && grown(player, 'level'));
strengthened.push((player, body) => body === 1 && grown(player, 'power'));
earned.push((player) => {
  weapon(player).hunted++;
  grown(player, 'hunted');
});
effects.set(UseType.weaponSoul, (player, _row, count) => {
  weapon(player).used += count;
  tellStars(player);
});
gates.set(SEAL.trial, (player) => {
  if (!isSealed(player.game) || starsOf(player) < SEAL.star) player.refuse(`神兵达到${SEAL.star}星且封印期间才能挑战`);
});

export const starAnswers = answers(Newfakevip, {
  claim(player, level) {
    const { reward } = stars[level - 1] ?? player.refuse('没有这个星级');
    const state = stateOf(player, level);
    if (state === Prize.open) player.refuse('尚未达成领取条件');
    if (state === Prize.claimed) player.refuse('奖励已领取');
    giveAll(player, reward);
    weapon(player).claimed.push(level);
    player.send(Newfakevip, 92004, { level, isReceivePrize: Prize.claimed });
  },
});
