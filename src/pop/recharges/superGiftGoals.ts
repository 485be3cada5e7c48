// Which goals of the super gift are listed: all up to a threshold, and beyond it the next two once the threshold's own reward is taken.
import { Reward } from '../../data/ActivityData.ts';

type Goal = { config: { goal: number }; state: number | undefined };
const MORE = 2;
/** In hundredths. */
export const thresholdOf = (activityId: number): number => (activityId === 89 ? 300_000 : 500_000);

/** `state` is unknown until the server has told of the goal. */
export function goalsListed<G extends Goal>(goals: readonly G[], threshold: number): G[] {
  let further = MORE;
  return goals.filter(({ config: { goal }, state }) => {
    if (goal === threshold && state !== undefined && state !== Reward.claimed) further = 0;
    if (goal <= threshold || state === Reward.claimed) return true;
    return state !== undefined && further-- > 0;
  });
}
