// The hunt for dragon balls: each hunt fills them a little more, and a full ball brings a reward.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import type { RecordMsg } from '../../data/XunBaoData.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityGoalRow } from '../../tables/activities.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { type Ball, fillBalls } from './balls.ts';
import { HuntAct } from './HuntAct.ts';

const SIZE = 63;

type Filled = { ball: Ball; index: number; state: number | undefined };
const BallSkin = skin(
  { width: 66, height: 88 },
  {
    grp: group({ x: 1, width: SIZE, height: SIZE }, { img_ball: image('', { width: SIZE, height: SIZE }) }),
    grp_empty: group({ x: 1, width: SIZE, height: SIZE }, { img_empty: image('', { width: SIZE, height: SIZE }) }),
    txt: label('', { y: 67, width: 66, align: 'center', size: 12 }),
    img_taken: image('com_txt_ylq2', { x: 3, y: 20, width: 60, height: 26 }),
  },
);
/** In colour as far as it is full, from the bottom. */
class BallRender extends skinned(Renderer<Filled>, BallSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.img_empty.filters = [grey()];
    assign(this as BallRender, { touchEnabled: true, cursor: 'pointer' });
  }
  protected override dataChanged(): void {
    const { ball, index, state } = this.data;
    this.img_ball.source = this.img_empty.source = `ball_${index}`;
    this.grp_empty.visible = ball.percent < 100;
    this.grp_empty.crop((g) => g.rect(0, 0, SIZE, ball.grey ? SIZE : SIZE * (1 - ball.percent / 100)));
    this.txt.text = `进度${ball.percent}%`;
    this.img_taken.visible = state === Reward.claimed;
    loopEffect(this, 'dragon/DragonBallEffect', state === Reward.ready, -57, -65);
  }
}

const LOG = { width: 200, height: 38 };
class LogRow extends skinned(Renderer<RecordMsg>, skin(LOG, { txt: label('', { ...LOG, size: 13, lineHeight: 18 }) })) {
  protected override dataChanged(): void {
    this.txt.markup = this.data.desc;
  }
}

const way = (at: number) => ({ x: 20 + at * 154, y: 366, width: 140, height: 40 });
const price = (at: number) => label('', { x: 20 + at * 154, y: 342, width: 140, align: 'center', size: 14 });
const ActivityDragonBallActSkin = skin(
  { width: 720, height: 418 },
  {
    bg: image('cell', { width: 484, height: 418, grid: 8 }),
    txt_time: label('', { x: 16, y: 8, width: 280, size: 14 }),
    txt_left: label('', { x: 16, y: 28, width: 280, size: 14, color: 'golden' }),
    balls: list(BallRender, { x: 12, y: 76, columns: 7, virtual: false }),
    btn_rew: button('龙珠奖励', { x: 348, y: 12, width: 120, height: 34 }),
    txt_shown: label('有机会获得', { x: 20, y: 208, size: 14, color: 'quiet' }),
    list_item: rewardList({ x: 20, y: 232 }),
    ...{ txt_cost0: price(0), txt_cost1: price(1), txt_cost2: price(2) },
    ...{ btn_yc: button('寻宝1次', way(0)), btn_sc: button('寻宝10次', { ...way(1), main: true }), btn_wsc: button('寻宝50次', way(2)) },
    bg_log: image('cell', { x: 494, width: 226, height: 418, grid: 8 }),
    txt_log: label('寻宝记录', { x: 494, y: 10, width: 226, align: 'center', color: 'heading' }),
    scro: scroller({ x: 504, y: 36, width: 208, height: 330 }, { list_log: list(LogRow, { empty: '还没有寻宝记录' }) }),
    btn_check: checkBox('不显示结果', { x: 510, y: 378, width: 120, height: 26 }),
  },
);
export class ActivityDragonBallAct extends skinned(HuntAct, ActivityDragonBallActSkin) {
  protected readonly prices = GlobalId.ballHuntPrices;
  protected readonly question = TextId.ballHuntQuestion;
  protected readonly rules = TextId.ballHunt;
  protected get ways() {
    return [
      [this.btn_yc, this.txt_cost0, 1],
      [this.btn_sc, this.txt_cost1, 10],
      [this.btn_wsc, this.txt_cost2, 50],
    ] as const;
  }
  /** "the activity whose goals the balls are|rewards" */
  private get param(): [goals: number, rewards: string] {
    const [goals, rewards = ''] = (this.row?.param ?? '').split('|');
    return [Number(goals), rewards];
  }
  protected override myCreated(): void {
    super.myCreated();
    const open = () => uim.showOrHide(UIType.dragonBallRewards, new UIData(this.param[0]));
    this.btn_rew.on(TP, open);
    this.balls.itemTap.on(open);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.bag, gd.activity);
    const group = cm.activitys[this.param[0]]?.group;
    if (group) net.ActivityModel.ins().askGroup(group);
    this.list_item.items = BoxUtil.getItemOrBox(this.param[1]).slice(0, 6);
    this.showLog();
    this.showBalls();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bag' || id === 'huntRecords' || id === 'huntsToday' || id === 'dots') this.showPrices();
    if (id === 'specialHuntResult') this.found(payload);
    if (id === 'huntRecords' || id === 'specialHuntResult') this.showLog();
    if (new Set<Note>(['specialHunts', 'specialHuntResult', 'dots', 'activityGoal']).has(id)) this.showBalls();
  }
  private showLog(): void {
    this.list_log.items = gd.xunbao.records;
  }
  private showBalls(): void {
    const row = this.row;
    const [activityId] = this.param;
    const goals: readonly ActivityGoalRow[] = cm.activitygoals[activityId] ?? [];
    const hunts = gd.xunbao.Xunbao8888Info?.huntCount;
    this.updateHint(this.btn_rew, !!row && gd.angler.activity_groups[row.group]?.[row.id] === 1, -6, 4);
    if (hunts === undefined) return;
    const needs = goals.map(({ goal, cost }) => ({ needed: cm.goals[goal]?.count ?? 0, cost: cost ? Number(cost) : undefined }));
    this.balls.items = fillBalls(hunts, needs).map((ball, i) => {
      const { goal = 0, type = 0, index = i + 1 } = goals[i] ?? {};
      return { ball, index, state: gd.activity.getActivityBean(activityId, goal, type)?.rewardState };
    });
  }
}
