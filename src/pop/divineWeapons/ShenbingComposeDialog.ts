// Pieces of divine weapons: three of one rank become one of the next. It is opened with their kind.
import type { Note } from '../../data/notifications.ts';
import { gd, net } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ComposeDialog } from '../compounds/ComposeDialog.ts';

const MADE = 222009;
const KINDS = { 1: { name: '神兵', subKind: 13, recipes: 12 }, 2: { name: '铭片', subKind: 18, recipes: 14 } } as const;

export class ShenbingComposeDialog extends ComposeDialog {
  protected get texts() {
    const { name } = KINDS[this.nowSbType];
    return {
      title: `${name}合成`,
      desc: `消耗3个同阶${name}可合成1个高一阶的${name}`,
      tips: `选择要合成的${name}`,
      button: '合 成',
      missing: `请先放置${name}`,
    };
  }
  private get nowSbType(): 1 | 2 {
    return (Number(this.opd.data) || this.opd.num(0) || 1) === 1 ? 1 : 2;
  }
  protected get recipeType(): number {
    return KINDS[this.nowSbType].recipes;
  }
  protected get candidates() {
    return gd.shenbing.getDataFromBag(KINDS[this.nowSbType].subKind);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.ShenbingModel.ins());
  }
  override update(id: Note | number, payload?: unknown): void {
    super.update(id as Note);
    if (id === MADE) this.showSuccess(Number(payload));
  }
  protected compose(recipe: number, lids: readonly Long[]): void {
    net.ShenbingModel.ins().compose(lids, recipe);
  }
}
