// A cost line written into a group: icons and counts, green as far as the bag holds them.
import { assign } from '../engine/assign.ts';
import { cm, gd, ncm } from '../globals.ts';
import { Group } from '../kit/group.ts';
import { Label } from '../kit/label.ts';
import { type Pair, pairs } from '../utils/packed.ts';
import { openForm } from '../utils/rules/prices.ts';
import { costIcon } from './costIcon.ts';
import { itemMarkup, itemText } from './itemName.ts';

const TITLE_STYLE = 54;

/** `addAll` counts bound and unbound items together, as if not told otherwise; `named` writes each name behind its count. */
type CostOption = { addAll?: boolean; named?: boolean };

export class CostComponent {
  title = '消耗';
  private costs: readonly Pair[] = [];
  private readonly line = new Group();
  private readonly container: Group;
  private readonly option: CostOption;

  constructor(container: Group, option: CostOption = {}) {
    this.container = container;
    this.option = option;
    assign(this.line, { columns: Number.POSITIVE_INFINITY, gapX: 4 });
  }
  /** "id#n&id#n"; the answer tells whether the bag holds it all. */
  setCost(cost: string | null | undefined): boolean {
    return this.write(pairs(cost));
  }
  setCostObJ(costs: Readonly<Record<number, number>>): boolean {
    return this.write(Object.entries(costs).map(([id, count]) => [Number(id), count]));
  }
  get empty(): boolean {
    return !this.costs.length;
  }
  /** Whether the bag holds all of it now; with `tell` the player hears what lacks. */
  satisfied(tell = false): boolean {
    const lacking = this.costs.find((cost) => !this.holds(cost));
    if (lacking && tell) ncm.err(`${itemText(lacking[0])}不足`);
    return !lacking;
  }
  /** For questions: "是否消耗" + this. */
  getCostTip(): string {
    return this.costs.map(([id, count]) => `${itemMarkup(id)} * ${count}`).join('，');
  }
  addTxt(text: string): Label {
    const label = this.line.addChild(new Label());
    label.style = TITLE_STYLE;
    label.text = text;
    this.line.arrange();
    return label;
  }
  private holds([id, count]: Pair): boolean {
    return gd.bag.getCount(id, { merge: this.option.addAll ?? true, plain: true }) >= count;
  }
  private write(costs: readonly Pair[]): boolean {
    const sums = new Map<number, number>();
    for (const [itemId, count] of costs) {
      const id = openForm(itemId);
      if (cm.item[id]) sums.set(id, (sums.get(id) ?? 0) + count);
    }
    this.costs = [...sums];
    for (const part of [...this.line.children]) (part as Label).dispose();
    this.container.addChild(this.line);
    this.addTxt(`${this.title}：${this.costs.length ? '' : '无'}`);
    for (const cost of this.costs) {
      this.line.addChild(costIcon(cost[0]));
      this.addTxt(`${cost[1]}${this.option.named ? itemText(cost[0]) : ''}`).color = this.holds(cost) ? 'good' : 'bad';
    }
    this.line.arrange();
    return this.satisfied();
  }
}
