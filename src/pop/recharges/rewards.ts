// Rewards for recharges: for single ones, for one of several activities that share a tab, and doubled ones.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityRow, OneRechargeRow } from '../../tables/activities.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimOwn } from '../activity/claimOwn.ts';
import { type ActivityGoal, claimGoal, GoalRow, goalsOf, stateOf } from '../activity/GoalRow.ts';
import { type Offer, OfferRow, offerSkin } from '../activity/OfferRow.ts';

const singleOf = ({ activityid, id }: OneRechargeRow) => gd.activity.oneRechargeInfor[activityid]?.[id];

export class ActivityOneChargeAwardRender extends OfferRow<OneRechargeRow> {
  protected offer(row: OneRechargeRow): Offer {
    const { CanReward = false, curRewardCount = 0, maxRewardCount = 0 } = singleOf(row) ?? {};
    return {
      text: row.goalShow,
      note: `已领取：${curRewardCount}/${maxRewardCount}`,
      rewards: row.reward,
      state: CanReward ? Reward.ready : curRewardCount === maxRewardCount ? Reward.claimed : Reward.unmet,
      claim: () => net.ActivityModel.ins().claimSingleCharge(row.id),
      unmet: { label: '立即充值', go: Logic.openPay },
      ready: '立即领取',
      done: '',
    };
  }
}
const OneChargeSkin = activitySkin({ s1: scroller(below(), { list: list(ActivityOneChargeAwardRender, { gap: 8 }) }) });

export class ActivityOneChargeAward extends skinned(ActivityPage, OneChargeSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['treasurePlates']);

  protected override updateInfo(): void {
    const { id } = this.actMsg;
    if (!gd.activity.oneRechargeInfor[id]) return;
    const place = (row: OneRechargeRow): number => {
      const state = singleOf(row);
      if (state?.CanReward) return 0;
      return state?.curRewardCount === state?.maxRewardCount ? 2 : 1;
    };
    const rows = Object.values(cm.dbchongzhi[id] ?? {}).filter((row) => !!row && !!singleOf(row)) as OneRechargeRow[];
    this.list.items = rows.sort((a, b) => place(a) - place(b) || a.index - b.index);
  }
}

const GOAL = { width: 300, height: 44 };
const ChooseGoalSkin = skin(GOAL, {
  bg: image('cell', { ...GOAL, grid: 8 }),
  txt_goal: label('', { x: 14, width: 190, height: 44, valign: 'middle' }),
  txt_state: label('', { x: 200, width: 86, height: 44, align: 'right', valign: 'middle', size: 14 }),
});
const STATES = [
  ['未达成', 'quiet'],
  ['可领取', 'good'],
  ['已领取', 'faded'],
] as const;
export class Activitycharge3to4Render extends skinned(Renderer<ActivityGoal>, ChooseGoalSkin) {
  protected override dataChanged(): void {
    const [text, color] = STATES[stateOf(this.data)] ?? STATES[0];
    this.txt_goal.markup = this.data.config.goalShow;
    assign(this.txt_state, { text, color });
  }
}

const MOST = 4;
const sibling = (value: number) => radio('', value, { x: value * 178, width: 170, height: 38 });
const ShareSkin = activitySkin({
  siblings: radioGroup({ y: PAGE_TOP }, { btn_0: sibling(0), btn_1: sibling(1), btn_2: sibling(2), btn_3: sibling(3) }),
  scro: scroller({ y: 168, width: 304, height: PAGE.height - 168 }, { list: list(Activitycharge3to4Render, { gap: 8 }) }),
  panel: image('cell', { x: 320, y: 168, width: 384, height: PAGE.height - 168, grid: 8 }),
  txt_chosen: label('', { x: 320, y: 192, width: 384, align: 'center', size: 18 }),
  list_item: rewardList({ x: 344, y: 250 }),
  btn_get: button('领取奖励', { main: true, x: 432, y: 380, width: 160, height: 44 }),
});

/** Up to four activities behind one tab: what each asks, and the reward of the chosen goal. */
export class Activitycharge3to4 extends skinned(ActivityPage, ShareSkin) {
  static readonly traits = { sells: true } as const;
  private rows: ActivityRow[] = [];
  private chosen: ActivityRow | undefined;
  private lastGoalCfg: ActivityGoal | undefined;
  private lastState: number = Reward.claimed;

  protected override myCreated(): void {
    super.myCreated();
    this.siblings.change.on((index) => {
      this.chosen = this.rows[index];
      this.updateInfo();
    });
    this.list.itemTap.on((goal) => this.choose(goal));
    this.btn_get.on(TP, () => {
      if (!this.lastGoalCfg) return;
      if (stateOf(this.lastGoalCfg) === Reward.ready) claimGoal(this.lastGoalCfg);
      else Logic.openPay();
    });
  }
  protected override refr(): void {
    const { group, picture = '' } = this.actMsg;
    const order = ({ param }: ActivityRow) => Number.parseInt(param ?? '', 10) || 0;
    this.rows = [...(gd.activity.charge3to4[group]?.[picture] ?? [this.actMsg])].sort((a, b) => order(a) - order(b)).slice(0, MOST);
    for (const [at, button] of [this.btn_0, this.btn_1, this.btn_2, this.btn_3].entries()) {
      button.visible = at < this.rows.length;
      button.label = this.rows[at]?.name ?? '';
    }
    this.chosen ??= this.rows.find(({ id }) => id === this.opd.num(0)) ?? this.actMsg;
    this.siblings.selectedValue = this.rows.indexOf(this.chosen);
    super.refr();
  }
  protected override updateInfo(): void {
    const window = uim.getUI(UIType.activities);
    if (window instanceof PopCommon) window.setLabelTitle(this.chosen?.name ?? '');
    const goals = this.chosen ? goalsOf(this.chosen) : [];
    this.list.items = goals;
    // The chosen one stays until something becomes of it.
    const same = goals.find(({ config }) => config === this.lastGoalCfg?.config);
    this.choose(same && stateOf(same) === this.lastState ? same : goals[0]);
    for (const [at, button] of [this.btn_0, this.btn_1, this.btn_2, this.btn_3].entries()) {
      this.updateHint(button, !!this.rows[at] && gd.activity.hasReward(this.rows[at].id));
    }
  }
  private choose(goal: ActivityGoal | undefined): void {
    this.lastGoalCfg = goal;
    const state = goal ? stateOf(goal) : Reward.claimed;
    this.lastState = state;
    this.txt_chosen.markup = goal?.config.goalShow;
    this.list_item.items = BoxUtil.getItemOrBox(goal?.config.showReward);
    this.list_item.x = 512 - (this.list_item.width >> 1);
    this.btn_get.label = ['前往充值', '领取奖励', '已领取'][state] ?? '';
    this.btn_get.enabled = state !== Reward.claimed;
    this.updateUIEff(this.btn_get, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}

const caption = { y: 180, width: 240, align: 'center', color: 'quiet' } as const;
const number = { y: 212, width: 240, align: 'center', size: 30, bold: true } as const;
const DoubleSkin = activitySkin({
  panel: image('cell', { y: PAGE_TOP + 8, width: 704, height: 320, grid: 8 }),
  txt_recharges: label('充值次数', { x: 80, ...caption }),
  txt_charge: label('', { x: 80, ...number }),
  txt_drawn: label('已领双倍', { x: 384, ...caption }),
  txt_charge0: label('', { x: 384, ...number }),
  txt_note: label('每充值一次，可领取一次双倍奖励，已领取：', { x: 120, y: 290, width: 340, align: 'right' }),
  txt_hasget: label('', { x: 464, y: 290, width: 100 }),
  btn_get: button('领取奖励', { main: true, x: 272, y: 340, width: 160, height: 46, size: 18 }),
});

export class ActivityChargeDouble extends skinned(ActivityPage, DoubleSkin) {
  static readonly traits = { sells: true } as const;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => claimOwn(this.actMsg.id));
  }
  protected override updateInfo(): void {
    const { id, param } = this.actMsg;
    const [, max = 0] = splitNum(param, '#');
    const { totalRechargeCount = 0, currentDrawRewardCount = 0 } = gd.activity.RechargeDoubleInfo[id] ?? {};
    this.txt_hasget.text = currentDrawRewardCount;
    this.txt_charge.markup = Html.str(`${totalRechargeCount}/${max}`, 'good');
    this.txt_charge0.markup = Html.str(currentDrawRewardCount, 'good');
    const waits = currentDrawRewardCount !== max && totalRechargeCount !== currentDrawRewardCount;
    this.updateUIEff(this.btn_get, waits ? UIEffect.BUTTON_EFF_RED : null);
  }
}

export class ActivityRechargeAddRender extends skinned(GoalRow, offerSkin({ tall: true })) {}
const AddSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityRechargeAddRender, { gap: 8 }) }) });
export class ActivityRechargeAdd extends skinned(ActivityPage, AddSkin) {
  static readonly traits = { sells: true } as const;
  protected override updateInfo(): void {
    this.list.items = goalsOf(this.actMsg);
  }
}
