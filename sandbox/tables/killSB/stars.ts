import { SEAL, starEffect, starGift, starGoal, stars } from '../../roles/divineStars.ts';
import type { Rows } from '../../tables.ts';

/** The start has goals, but no place among the stars. */
const NOBODY = '92000';
/** What leads to a star stands in the row below it. */
const goal = (star: number) => (stars[star]?.goals ?? []).map((_, at) => starGoal(star + 1, at)).join('#');
export const rows: Rows<'killSB'> = {
  0: { level: 0, condition: NOBODY, goal: goal(0) },
  ...Object.fromEntries(
    stars.map(({ reward, gift }, i) => {
      const star = i + 1;
      const seal = star === SEAL.star ? { needNum: SEAL.players, duplicateId: SEAL.trial } : {};
      const effect = starEffect(star);
      return [star, { level: star, goal: goal(star), showReward: reward, effect, storeid: starGift(star), showGoods: gift, ...seal }];
    }),
  ),
};
