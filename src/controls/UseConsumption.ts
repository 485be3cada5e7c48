// What something costs: "消耗：", the icon, and how many the player owns and needs.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { Group } from '../kit/group.ts';
import { Label } from '../kit/label.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Html } from '../utils/Html.ts';
import { type Pair, pairs } from '../utils/packed.ts';
import { openForm } from '../utils/rules/prices.ts';
import { costIcon } from './costIcon.ts';

export type UseConsumptionOb = {
  /** "id#n&id#n" */
  cost: string;
  costStr?: string;
  /** A text style for label and count. */
  fontStyle?: number;
  /** A button that tells how to get more. */
  addbol?: boolean;
  /** Shows what is owned for currencies too. */
  needShowAll?: boolean;
  /** What comes back isn't compared with what is owned. */
  refund?: boolean;
  /** False puts the entries side by side. */
  row?: boolean;
};

export class UseConsumption extends Group {
  private shown: UseConsumptionOb = { cost: '' };
  /** What is owned changes while it is shown. */
  protected override createChildren(): void {
    super.createChildren();
    const observer = { update: (id: Note) => (id === 'bag' || id === 'currencies') && this.draw() };
    gd.bag.addObserver(observer);
    this.owns(() => gd.bag.removeObserver(observer));
  }
  get data(): UseConsumptionOb {
    return this.shown;
  }
  set data(info: UseConsumptionOb) {
    this.shown = info;
    this.draw();
  }
  private draw(): void {
    const info = this.shown;
    for (const row of [...this.children]) (row as Group).dispose();
    this.columns = info.row === false ? Number.POSITIVE_INFINITY : 1;
    this.gapX = 16;
    for (const cost of pairs(info.cost)) this.addChild(costRow(cost, info));
    this.arrange();
  }
}

function costRow(
  [itemId, needed]: Pair,
  { refund, costStr = refund ? '返还：' : '消耗：', fontStyle, addbol, needShowAll }: UseConsumptionOb,
): Group {
  const row = new Group();
  assign(row, { columns: Number.POSITIVE_INFINITY, gapX: 4 });
  const [title, icon, count] = [new Label(), costIcon(refund ? itemId : openForm(itemId)), new Label()];
  if (fontStyle) title.style = count.style = fontStyle;
  title.text = costStr;
  const owned = itemId === 11 ? gd.player.curRepair : gd.bag.getCount(itemId, { merge: true, plain: true });
  const colour = owned < needed && !refund ? 'bad' : 'good';
  const both = !refund && (needShowAll || cm.item[itemId]?.[ItemCol.kind] !== ItemKind.currency);
  count.markup = both ? `${Html.str(Html.numToWan(owned), colour)}/${needed}` : Html.str(needed, colour);
  row.addChild(title, icon, count);
  if (addbol) {
    const more = row.addChild(new Button());
    assign(more, { up: 'btn-add', width: 24, height: 24 });
    more.on(TP, () => CommonUtils.quickGetItem(itemId));
  }
  row.arrange();
  return row;
}
