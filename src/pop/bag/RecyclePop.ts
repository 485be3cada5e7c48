// Recycling: groups that go by themselves, and what is chosen in the bag beside it.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { audioManager, clock, cm, gd, ncm, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { openBag, standBeside } from './beside.ts';
import { RecyclePopSkin } from './RecyclePop.skin.ts';
import type { Switch } from './RecyclePopRender.ts';

const ROW = 12;
const ALL = -1;
const CLICK = 100;
const ITEMS = 1;

export class RecyclePop extends skinned(UIBase, RecyclePopSkin) {
  static readonly traits = { besideScene: true } as const;
  /** By offered group: 1 when it goes by itself. */
  selectId: Record<number, 0 | 1> = {};
  listData: Switch[][] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.btn_close.on(TP, () => this.closeUI());
    this.auto.change.on(() => this.clickRender());
    this.btn_tips.on(TP, () => uim.showOrHide(UIType.recycleTips, new UIData()));
    this.btn_recycle.on(TP, () => this.recycle());
  }
  protected override refr(): void {
    this.selectId = {};
    openBag();
    this.updateSelect();
    this.bindSubject(gd.bag);
    this.showSelection();
  }
  override update(id: Note): void {
    if (id === 'recycleGroups') this.updateSelect();
    if (id === 'bag') this.forget();
    if (id === 'recycleGroups' || id === 'bag' || id === 'recycleSelection') this.showSelection();
  }

  /** What the player has left out stays out. */
  protected override conditionsChanged(): void {
    this.updateSelect();
  }
  updateSelect(): void {
    const offered = Object.keys(gd.bag.recycleCfg)
      .map(Number)
      .filter((group) => Logic.checkCondition(cm.huishou[group]?.condition));
    const before = this.selectId;
    this.selectId = Object.fromEntries(offered.map((group) => [group, group in gd.bag.recycleLog ? 1 : 0]));
    const entries = offered.map((group): Switch => [group, this.selectId[group] === 1]);
    this.listData = Array.from({ length: Math.ceil(entries.length / ROW) }, (_, row) => entries.slice(row * ROW, (row + 1) * ROW));
    this.groups.items = this.listData;
    // What the player has left out stays out, and so does what has come since.
    for (const [group, on] of entries) if (on && !before[group]) this.getOrDeleteLid(group, true);
    this.auto.selected = gd.bag.autoRecycleBoo;
  }
  /** Chooses what the bag has of a group, or gives it back; good pieces stay out. */
  getOrDeleteLid(group: number, add: boolean): void {
    const { bagDic, recycleCfg, recycleLids } = gd.bag;
    const found = Object.entries(bagDic).filter(([, record]) => recycleCfg[group]?.has(record.itemId) && !gd.bag.isKept(record));
    for (const [key, { lid }] of found) {
      if (add) recycleLids[key] = lid;
      else delete recycleLids[key];
    }
    // Once for all of them: the bag draws itself anew each time.
    if (found.length) gd.bag.sendNotif('recycleSelection');
  }
  /** Switches a group, or automatic recycling as a whole, which a card pays for. */
  clickRender(group?: number): void {
    audioManager.playSound(CLICK);
    if (group !== undefined) {
      const on = !this.selectId[group];
      if (!on) this.getOrDeleteLid(group, false);
      net.BagModel.ins().switchRecycling(group, on);
      return;
    }
    this.auto.selected = gd.bag.autoRecycleBoo;
    if (gd.bag.autoRecycleCard > DateUtil.serverNow() / 1000 || gd.player.hasPrivilege('pet'))
      net.BagModel.ins().switchRecycling(ALL, !gd.bag.autoRecycleBoo);
    else ncm.err(`需要：${Object.values(cm.monthCard).find((card) => card?.pet)?.name ?? ''}`);
  }

  /** What has left the bag is chosen no more. */
  private forget(): void {
    for (const lid of Object.keys(gd.bag.recycleLids)) if (!(lid in gd.bag.bagDic)) delete gd.bag.recycleLids[lid];
  }
  private showSelection(): void {
    const chosen = Object.keys(gd.bag.recycleLids).flatMap((lid) => gd.bag.bagDic[lid] ?? []);
    const sums = new Map<number, number>();
    for (const { itemId, count } of chosen)
      for (const [id, each] of pairs(cm.item[itemId]?.[ItemCol.recycleYield])) sums.set(id, (sums.get(id) ?? 0) + each * count);
    this.txt_count.text = chosen.length ? `已选${chosen.length}件，可得：` : '尚未选择装备';
    this.yields.items = [...sums].map(([itemId, count]) => ({ itemId, count }));
    this.btn_recycle.enabled = chosen.length > 0;
  }
  private recycle(): void {
    const lids = Object.values(gd.bag.recycleLids);
    if (lids.length) net.BagModel.ins().recycle(lids, ITEMS);
  }
  override onResize(stageWidth: number): void {
    standBeside(this, stageWidth);
  }
  protected override closed(): void {
    super.closed();
    uim.hide(UIType.recycleTips);
    gd.bag.recycleLids = {};
    // The bag may be closing too.
    clock.next(() => gd.bag.sendNotif('recycleSelection'));
  }
}
