// Picks from the bag what a shield is made of: the one item that is spent, or others that raise the chance.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm } from '../../globals.ts';
import { button, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ShieldRow } from '../../tables/crafts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { pairs, splitNum } from '../../utils/packed.ts';

export const RefineEquipUpType = { item2: 0, increase: 1 } as const;
export type Picked = { type: number; items: ItemRecord[] };
const MOST = 8;

/** What the items add to the chance. */
export function getAddNum({ increase }: ShieldRow, items: readonly ItemRecord[]): number {
  const each = new Map(pairs(increase));
  return items.reduce((sum, { itemId }) => sum + (each.get(itemId) ?? 0), 0);
}
type Offered = { record: ItemRecord; at: number };
const RefineEquipUpSkin = popSkin(
  { width: 480, height: 400 },
  {
    txt_desc: label('', { y: 56, width: 480, align: 'center', color: 'quiet' }),
    scro: scroller(
      { x: 30, y: 88, width: 426, height: 240 },
      { offered: list(BagEquipRender, { columns: 6, gap: 10, empty: '背包中没有合适的材料' }) },
    ),
    btn_sure: button('确 定', { x: 165, y: 342, width: 150, height: 40 }),
  },
);
export class RefineEquipUp extends skinned(PopUpBase, RefineEquipUpSkin) {
  protected override modal = true;
  private itemListData: Offered[] = [];
  private readonly chosen = new Set<number>();

  private get showType(): number {
    return this.opd.num(0);
  }
  private get selCfg(): ShieldRow {
    return this.opd.data as ShieldRow;
  }
  /** In the order of the list. */
  private get selArr(): ItemRecord[] {
    return this.itemListData.filter(({ at }) => this.chosen.has(at)).map(({ record }) => record);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.offered.itemTap.on((_cell, at) => this.pick(at));
    this.btn_sure.on(TP, () => {
      gd.aegis.sendNotif('shieldItems', { type: this.showType, items: this.selArr });
      this.closeUI();
    });
  }
  protected override refr(): void {
    const { items, increase } = this.selCfg;
    const spends = this.showType === RefineEquipUpType.item2;
    const wanted = spends ? splitNum(items, '#') : pairs(increase).map(([id]) => id);
    const fitting = Object.values(gd.bag.bagDic).filter(({ itemId }) => wanted.includes(itemId));
    // Each single one can be chosen, up to as many as fit in.
    const single = fitting.flatMap((record) => Array.from({ length: spends ? 1 : Math.min(MOST * 2, record.count) }, () => record));
    this.itemListData = single.map((record, at) => ({ record, at }));
    this.chosen.clear();
    this.txt_title.text = spends ? '选择消耗的物品' : '选择提升材料';
    this.txt_desc.text = spends ? '合成时将消耗所选物品' : '最多可放入8个材料，提高成功率';
    this.draw();
  }
  private pick(at: number): void {
    const { record } = this.itemListData[at] ?? {};
    if (!record) return;
    const { probability, upProbability } = this.selCfg;
    if (gd.insure.isInsureEquip(record.lid)) ncm.err('已投保的装备无法用于此合成，请先解保');
    else if (this.chosen.has(at)) this.chosen.delete(at);
    else if (this.showType === RefineEquipUpType.item2) {
      this.chosen.clear();
      this.chosen.add(at);
    } else if (this.chosen.size >= MOST) ncm.err('一次最多可放入8个材料');
    else if (probability + getAddNum(this.selCfg, this.selArr) >= upProbability) ncm.err('合成成功率达到上限');
    else this.chosen.add(at);
    if (this.showType === RefineEquipUpType.increase) this.sendShowProbability();
    this.draw();
  }
  /** Whatever was not taken over adds nothing. */
  protected override closed(): void {
    this.sendShowProbability(true);
  }
  private sendShowProbability(type = false): void {
    gd.aegis.sendNotif('shieldChance', { type, num: this.selCfg.probability + getAddNum(this.selCfg, this.selArr) });
  }
  private draw(): void {
    this.offered.items = this.itemListData.map(({ record, at }): Cell => {
      return assign(gd.forge.cloneEquip(record), {
        count: 1,
        from: 10,
        selected: this.chosen.has(at),
        config: cm.item[record.itemId],
      });
    });
  }
}
