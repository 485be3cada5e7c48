// Recycling of inscriptions, beside the bag: by their quality, or one by one.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { rewardList } from '../../controls/cells.ts';
import { INSCRIPTION, SHARD } from '../../data/MingWenData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { button, checkBox, image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { pairs } from '../../utils/packed.ts';
import { standBeside } from '../bag/beside.ts';

const INSCRIPTIONS = 2;
const WIDTH = 420;

const MingWenRecycleSkin = popSkin(
  { title: '铭文回收', width: WIDTH, height: 560 },
  {
    cbox0: checkBox('碎片', { x: 28, y: 62 }),
    cbox1: checkBox('二品铭文', { x: 124, y: 62 }),
    cbox2: checkBox('三品铭文', { x: 256, y: 62 }),
    bg: image('cell', { x: 20, y: 100, width: WIDTH - 40, height: 326, grid: 8 }),
    scro: scroller(
      { x: 32, y: 112, width: WIDTH - 60, height: 300 },
      { chosen: list(BagEquipRender, { columns: 5, gap: 12, empty: '点击背包中的铭文加入回收' }) },
    ),
    txt_get: label('可获得：', { x: 28, y: 448 }),
    yields: rewardList({ x: 112, y: 430 }),
    btn0: button('按条件选择', { x: 40, y: 500, width: 150 }),
    btn1: button('回 收', { main: true, x: 230, y: 500, width: 150 }),
  },
);
export class MingWenRecycle extends skinned(PopCommon, MingWenRecycleSkin) {
  static readonly traits = { besideScene: true } as const;

  protected override myCreated(): void {
    super.myCreated();
    this.btn0.on(TP, () => {
      this.showList();
      gd.mingwen.sendNotif('inscriptionsToRecycle', false);
    });
    this.btn1.on(TP, () => {
      const lids = Object.values(gd.mingwen.recycleListArr).map(({ lid }) => lid);
      if (lids.length) net.BagModel.ins().recycle(lids, INSCRIPTIONS);
    });
    this.chosen.itemTap.on((one) => gd.mingwen.recycleOut(one ?? {}));
  }
  protected override refr(): void {
    super.refr();
    // Whoever opens it needs the inscriptions beside it.
    if (!uim.getUI(UIType.bag)) uim.show(UIType.bag, new UIData(1));
    this.bindSubject(gd.bag, gd.mingwen);
    this.showList();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'inscriptionsToRecycle' && payload === true) this.showList(true);
    if (id === 'bag' || id === 'inscriptionBag') {
      for (const lid of Object.keys(gd.mingwen.recycleListArr)) if (!(lid in gd.bag.MingWenDic)) delete gd.mingwen.recycleListArr[lid];
      this.showList(true);
    }
  }
  private isTicked({ mingWenId }: { mingWenId: number }): boolean {
    if (mingWenId === SHARD) return this.cbox0.selected;
    const qualities = [this.cbox1.selected && 2, this.cbox2.selected && 3];
    return cm.item[mingWenId]?.[ItemCol.useType] === INSCRIPTION && qualities.includes(cm.mingwen[mingWenId]?.quality ?? 0);
  }
  private showList(keep = false): void {
    if (!keep) {
      const ticked = gd.bag.MingwenList.filter((one) => this.isTicked(one));
      gd.mingwen.recycleListArr = Object.fromEntries(ticked.map((one) => [one.lid.toString(), one]));
    }
    const all = Object.values(gd.mingwen.recycleListArr);
    this.chosen.items = all.map((one): Cell => assign(gd.forge.cloneEquip(one), { from: 42, hidebg: true }));
    const yields = new Map<number, number>();
    for (const { mingWenId } of all)
      for (const [id, count] of pairs(cm.item[mingWenId]?.[ItemCol.recycleYield])) yields.set(id, (yields.get(id) ?? 0) + count);
    this.yields.items = [...yields].map(([itemId, count]) => ({ itemId, count }));
    this.btn1.enabled = all.length > 0;
  }
  override onResize(stageWidth: number): void {
    standBeside(this, stageWidth);
  }
  protected override closed(): void {
    super.closed();
    gd.mingwen.recycleListArr = {};
    // The bag may be closing too.
    clock.next(() => gd.bag.sendNotif('inscriptionBag', true));
  }
}
