// What can be done many times at once.
import type { Cell } from '../controls/BagEquipRender.ts';
import { askForMore, compoundMost } from '../data/items/compound.ts';
import type { GridData } from '../data/items/GridData.ts';
import type { Note } from '../data/notifications.ts';
import { cm, gd, ncm, net } from '../globals.ts';
import type { CompoundRow } from '../tables/items.ts';
import { pairs } from '../utils/packed.ts';
import { BatchDialog } from './BatchDialog.ts';

const BY_BATCH = 3;

/** Opens with an item of the bag. */
abstract class OwnItems extends BatchDialog {
  protected most = 0;
  protected get own(): GridData {
    return this.opd.data as GridData;
  }
  protected get item(): Cell {
    return { itemId: this.own.itemId ?? 0, count: 1 };
  }
  protected override refr(): void {
    this.most = this.own.count ?? 0;
    super.refr();
    this.bindSubject(gd.bag);
  }
}

export class BatchItemUseAlert extends OwnItems {
  protected readonly texts = { title: '快速使用', button: '使 用' };

  override update(id: Note): void {
    if (id !== 'bag') return;
    this.most = gd.bag.bagDic[String(this.own.lid)]?.count ?? 0;
    this.initInfo(this.count.value);
  }
  protected run(count: number): void {
    const { itemId = 0, lid } = this.own;
    this.closeUI();
    gd.bag.sendReqUseItem(count, itemId, 0, lid);
  }
}

/** The first argument is the kind of things that its page takes apart. */
export class BatchItemResolveAlert extends OwnItems {
  protected readonly texts = { title: '批量分解', button: '分 解' };

  override update(id: Note): void {
    if (id === 'decomposed') this.closeUI();
  }
  protected run(count: number): void {
    const { itemId, lid } = this.own;
    net.DecomposeModel.ins().takeApart(BY_BATCH, this.opd.num(0), itemId, lid, count);
  }
}

/** Opens with a recipe. */
export class BatchItemCompoundAlert extends BatchDialog {
  protected readonly texts = { title: '合 成', button: '合 成' };
  private get recipe(): CompoundRow {
    return this.opd.data as CompoundRow;
  }
  protected get item(): Cell {
    return { itemId: pairs(this.recipe.product)[0]?.[0] ?? 0, count: 1 };
  }
  protected get most(): number {
    return compoundMost(this.recipe);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
  }
  override update(id: Note, made?: unknown): void {
    if (id !== 'compounded') return;
    if (Number(made) > 0) ncm.err(`${this.txt_desc.text} * ${made}`);
    this.closeUI();
  }
  protected run(count: number): void {
    askForMore(this.recipe, count, () => net.CompoundModel.ins().compose(this.recipe.id, count, false));
  }
}

/** Opens with a row of `cm.change` and how often it was exchanged. */
export class BatchItemExchangeAlert extends BatchDialog {
  protected readonly texts = { title: '兑 换', button: '兑 换' };
  protected override readonly beginsWithAll = true;
  private get record(): { cfgId: number; changeCount: number } {
    return this.opd.data as { cfgId: number; changeCount: number };
  }
  protected get item(): Cell {
    const [[itemId, count] = [0, 0]] = pairs(cm.change[this.record.cfgId]?.reward);
    return { itemId, count };
  }
  protected get most(): number {
    const { cfgId, changeCount } = this.record;
    const row = cm.change[cfgId];
    const affordable = pairs(row?.costid).map(([id, need]) => Math.floor(gd.bag.getCount(id, { merge: true, plain: true }) / need));
    return Math.max(0, Math.min((row?.limit ?? 0) - changeCount, ...affordable));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
  }
  protected run(count: number): void {
    for (let i = 0; i < count; i++) net.ActivityModel.ins().exchange(this.record.cfgId);
    this.closeUI();
  }
}
