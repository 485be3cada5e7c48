// Bundles that are bought with money, or with an item that is worth it.
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm } from '../../globals.ts';
import { button, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { PurchaseRow } from '../../tables/activities.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';
import { GoalRow, goalsOf } from '../activity/GoalRow.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

const DAY = 86_400;

function buy({ condition, recharge }: PurchaseRow): void {
  if (Logic.checkCondition(condition)) Logic.toPayByCfg(cm.recharge[recharge]);
  else ncm.err(Logic.getConditionListShow(condition));
}
const boughtOf = ({ id }: PurchaseRow): number => gd.recharge.PurchaseInfo[id]?.count ?? 0;

export class ActivityDirectPurchaseRender extends OfferRow<PurchaseRow> {
  protected offer(row: PurchaseRow): Offer {
    const left = row.time - boughtOf(row);
    return {
      text: cm.recharge[row.recharge]?.name ?? '',
      note: `限购：${Math.max(0, left)}/${row.time}`,
      rewards: row.reward,
      state: left > 0 ? Reward.unmet : Reward.claimed,
      claim: () => {},
      unmet: { label: `${row.rmb}元`, go: () => buy(row) },
      done: '已售罄',
    };
  }
}
const DirectSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityDirectPurchaseRender, { gap: 8 }) }) });

export class ActivityDirectPurchase extends skinned(ActivityPage, DirectSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['purchases']);
  /** When the page was opened: what sells out later keeps its place, so that no other price comes under the finger. */
  private soldOut = new Set<PurchaseRow>();

  protected override get endless(): number {
    return 300 * DAY;
  }
  private get rows(): PurchaseRow[] {
    return (Object.values(cm.purchase[this.actMsg.id] ?? {}) as PurchaseRow[]).filter(({ show }) => Logic.checkCondition(show));
  }

  protected override refr(): void {
    this.soldOut = new Set(this.rows.filter((row) => boughtOf(row) >= row.time));
    super.refr();
    this.bindSubject(gd.recharge);
  }
  protected override conditionsChanged(): void {
    this.updateInfo();
  }
  /** What can still be bought comes first. */
  protected override updateInfo(): void {
    const last = (row: PurchaseRow) => Number(this.soldOut.has(row));
    this.list.items = this.rows.sort((a, b) => last(a) - last(b) || (a.index ?? a.id) - (b.index ?? b.id));
  }
}

export class ActivityMilingRender extends GoalRow {}
const MilingSkin = activitySkin({
  txt_pass: label('', { x: 4, y: PAGE_TOP + 8, width: 480 }),
  btn_buy: button('', { main: true, x: 544, y: PAGE_TOP, width: 160, height: 38 }),
  scro: scroller(below(PAGE_TOP + 48), { list: list(ActivityMilingRender, { gap: 8 }) }),
});
/** One payment opens rewards for all the days that follow. */
export class ActivityMiling extends skinned(ActivityPage, MilingSkin) {
  static readonly traits = { sells: true } as const;
  private rechargeid = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_buy.on(TP, () => Logic.toPayByCfg(cm.recharge[this.rechargeid]));
  }
  protected override updateInfo(): void {
    this.rechargeid = Number(this.actMsg.param) || 0;
    const goals = goalsOf(this.actMsg);
    const bought = goals.some(({ config, msg }) => (gd.activity.getActivityBean(msg.id, config.goal, config.type)?.now ?? 0) > 0);
    const row = cm.recharge[this.rechargeid];
    this.btn_buy.visible = !bought && !!row;
    this.btn_buy.label = `${row?.money ?? 0}元激活`;
    this.txt_pass.markup = bought ? '秘令已激活，每日可领取一份奖励' : '激活秘令后，每日可领取一份奖励';
    this.list.items = goals;
  }
}
