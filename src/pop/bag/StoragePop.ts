// The warehouse, page by page. While it is open, what is tapped in the bag goes in; what is tapped twice here comes out.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { COMPARED, type RealBagEquipRender } from '../../controls/RealBagEquipRender.ts';
import { onDrop } from '../../controls/wearing.ts';
import type { GridData } from '../../data/items/GridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { openBag, standBeside } from './beside.ts';
import { StoragePopSkin } from './StoragePop.skin.ts';

/** Cells of a page. */
const PAGE = 30;
const NUMBERS = '一二三四五六七八九十';
const WAREHOUSE = 3;
const FROM_BAG = 2;
const TABS = 36;
const EMPTY: Cell = { selectedHover: true, isNull: true };
const LOCKED: Cell = { bagSuo: true };

export const takeOut = ({ itemId = 0, lid = Long.Zero, count = 1 }: Partial<GridData>): void => gd.bag.storageOut(itemId, lid, -1, count);

export class StoragePop extends skinned(PopCommon, StoragePopSkin) {
  static readonly traits = { besideScene: true } as const;
  protected override myCreated(): void {
    super.myCreated();
    const tapped = tapRule<Partial<GridData>>(this, (item) => this.look(item), takeOut);
    this.itemList.itemTap.on((item) => {
      if (item?.config) tapped(item);
    });
    this.fast_check.change.on((on) => {
      gd.bag.storageFast = on;
    });
    onDrop(this, ({ from, over, targetData }) => {
      if (from !== FROM_BAG || over?.parent !== this.itemList || targetData.type !== 2 || !targetData.lid) return;
      const { id = 0, lid, count = 1 } = targetData;
      gd.bag.storageIn(id, lid, over.itemIndex + PAGE * this.currSelectRadioIndex, count);
    });
  }
  protected override refr(): void {
    openBag();
    this.bindSubject(gd.bag, gd.player, gd.hero);
    this.fast_check.selected = gd.bag.storageFast;
    super.refr();
    net.BagModel.ins().askWarehouse();
  }
  override update(id: Note): void {
    if (id === 'bag' || COMPARED.has(id)) this.draw();
  }
  protected override onRadioSelected(tab: number): void {
    super.onRadioSelected(tab);
    this.draw();
  }
  override setLabelTitle(): void {
    super.setLabelTitle('仓库');
  }
  private draw(): void {
    const { storageGridCount: size, storageList } = gd.bag;
    const pages = Math.max(1, Math.ceil(size / PAGE));
    if (Object.keys(this.tabs).length !== pages) {
      this.tabs = Object.fromEntries(Array.from({ length: pages }, (_, page) => [page, { name: `仓库${NUMBERS[page] ?? page + 1}` }]));
      this.showRadio();
    }
    const items = new Map(storageList.map((record) => [record.gridIndex, record]));
    this.itemList.items = Array.from({ length: PAGE }, (_, at): Cell => {
      const place = this.currSelectRadioIndex * PAGE + at;
      const record = items.get(place);
      if (record) return assign(gd.forge.cloneEquip(record), { from: WAREHOUSE, hidebg: true });
      return place < size ? EMPTY : LOCKED;
    });
    this.txt_count.text = size ? `${storageList.length}/${size}` : '';
  }
  private look({ lid }: Partial<GridData>): void {
    const at = this.itemList.items.source.findIndex((one) => !!lid && one?.lid?.equals(lid));
    if (Capability.mobileUI) (this.itemList.row(at) as RealBagEquipRender | undefined)?.showTips();
  }
  override onResize(stageWidth: number): void {
    standBeside(this, stageWidth, TABS);
  }
}
