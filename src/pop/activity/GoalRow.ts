// The goals of an activity: which are listed, in which order, and the row of one.
import { Reward } from '../../data/ActivityData.ts';
import { cm, gd, net } from '../../globals.ts';
import type { ActivityGoalRow, ActivityRow } from '../../tables/activities.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Offer, OfferRow } from './OfferRow.ts';

export type ActivityGoal = { config: ActivityGoalRow; msg: ActivityRow };

export const stateOf = ({ config: { goal, type }, msg }: ActivityGoal): number =>
  gd.activity.getActivityBean(msg.id, goal, type)?.rewardState ?? Reward.unmet;
/** Others were faster, and nothing is left of it. */
function isGone({ config: { goal, type, count }, msg }: ActivityGoal): boolean {
  const bean = gd.activity.getActivityBean(msg.id, goal, type);
  return !!count && !!bean && bean.leftCount <= 0 && bean.rewardState !== Reward.claimed;
}
/** What can be claimed comes first, what was claimed or is gone last. */
const ORDER = [1, 0, 2];

export function goalsOf(msg: ActivityRow): ActivityGoal[] {
  const goals = (cm.activitygoals[msg.id] ?? []).filter(({ showcondition }) => Logic.checkCondition(showcondition));
  const place = (goal: ActivityGoal) => (isGone(goal) ? 2 : (ORDER[stateOf(goal)] ?? 0));
  return goals.map((config) => ({ config, msg })).sort((a, b) => place(a) - place(b) || a.config.id - b.config.id);
}
export const claimGoal = ({ config: { goal, type }, msg }: ActivityGoal): void => net.ActivityModel.ins().claim(msg.id, type, goal, 1);

export class GoalRow extends OfferRow<ActivityGoal> {
  protected override offer(goal: ActivityGoal): Offer {
    const { config, msg } = goal;
    const bean = gd.activity.getActivityBean(msg.id, config.goal, config.type);
    const { link } = config;
    const state = bean?.rewardState ?? Reward.unmet;
    const usedUp = isGone(goal);
    return {
      text: config.goalShow,
      note: this.noteOf(goal),
      rewards: config.showReward,
      state: usedUp ? Reward.unmet : state,
      claim: () => claimGoal(goal),
      unmet: usedUp
        ? { label: '已领完' }
        : (closedNow(msg) ?? (link ? { label: '前 往', go: () => Logic.checkLinkOpen(link) } : { label: '未达成' })),
    };
  }
  /** How far the player is, and how many of it are left for all. */
  protected noteOf({ config, msg }: ActivityGoal): string {
    const { now = 0, total = 0, leftCount = 0 } = gd.activity.getActivityBean(msg.id, config.goal, config.type) ?? {};
    const { unit = 1 } = config;
    return [total > 1 && `进度：${Math.min(now, total) / unit}/${total / unit}`, config.count && `剩余：${leftCount}`]
      .filter(Boolean)
      .join('  ');
  }
}
function closedNow(msg: ActivityRow): Offer['unmet'] | undefined {
  const time = ActivityTimeUtil.checkActivityLastTime(msg);
  if (!time || time.open) return undefined;
  return { label: time.timedis > 0 ? '未开启' : '已结束' };
}
