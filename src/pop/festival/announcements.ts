// The evening's fight for a crown, announced with what can be won there; and the contract with a beast.
import { rewardList } from '../../controls/cells.ts';
import { ownedText } from '../../controls/ownedText.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';
import { type ActivityGoal, claimGoal } from '../activity/GoalRow.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

const CENTRE = 352;
const CrownSkin = activitySkin({
  txt_opens: label('', { y: PAGE_TOP + 14, width: 704, align: 'center', size: 18, color: 'heading' }),
  panel0: image('cell', { y: 166, width: 704, height: 130, grid: 8 }),
  txt_first: label('胜者奖励', { y: 180, width: 704, align: 'center' }),
  list0: rewardList({ y: 214 }),
  panel1: image('cell', { y: 306, width: 704, height: 130, grid: 8 }),
  txt_other: label('参与奖励', { y: 320, width: 704, align: 'center' }),
  list1: rewardList({ y: 354 }),
});
export class ActivityCrown extends skinned(ActivityPage, CrownSkin) {
  protected override readonly redraws = new Set<Note>();

  protected override updateInfo(): void {
    const [first, other] = (this.actMsg.param ?? '').split('|');
    this.list0.items = BoxUtil.getItemOrBox(first);
    this.list1.items = BoxUtil.getItemOrBox(other);
    for (const rewards of [this.list0, this.list1]) rewards.x = CENTRE - (rewards.width >> 1);
    const time = ActivityTimeUtil.checkActivityLastTime(this.actMsg);
    if (!time) return;
    const today = new Date(gd.serv.curZeroTime);
    this.txt_opens.text = time.open
      ? `活动开启时间： ${today.getFullYear()}年${today.getMonth() + 1}月${today.getDate()}日 20:00:00`
      : `活动开启时间：${time.timelimit.split(' —— ')[0]} 20:00:00`;
  }
}

/** One step of the contract: each needs the one before. */
export class ContractRow extends OfferRow<ActivityGoal> {
  protected offer(goal: ActivityGoal): Offer {
    const { config } = goal;
    const { ContractLevel } = gd.activity;
    const isNext = ContractLevel === config.goal - 1;
    const isReady = isNext && Logic.checkCostItems(config.cost);
    return {
      text: config.goalShow,
      note: ownedText(config.cost).join('  '),
      rewards: config.showReward,
      state: ContractLevel >= config.goal ? Reward.claimed : isReady ? Reward.ready : Reward.unmet,
      claim: () => claimGoal(goal),
      unmet: { label: isNext ? '缔 结' : '未解锁' },
      ready: '缔 结',
      done: '已缔结',
    };
  }
}
const ContractSkin = activitySkin({
  txt_level: label('', { x: 4, y: PAGE_TOP + 4, width: 400 }),
  scro: scroller(below(PAGE_TOP + 32), { list: list(ContractRow, { gap: 8 }) }),
});
export class ActivityAnimalContract extends skinned(ActivityPage, ContractSkin) {
  protected override readonly redraws = new Set<Note>(['dots', 'activityGoal', 'bag']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.bag);
  }
  protected override updateInfo(): void {
    this.txt_level.markup = `契约等级：${Html.str(gd.activity.ContractLevel, 'good')}/3`;
    this.list.items = (cm.activitygoals[this.actMsg.id] ?? []).map((config) => ({ config, msg: this.actMsg }));
  }
}
