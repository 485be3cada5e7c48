// Shields are made of one item that is spent; others that are added raise the chance.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { askToLose, chosenOf } from '../../data/items/improved.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ShieldRow } from '../../tables/crafts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { getAddNum, type Picked, RefineEquipUpType } from './RefineEquipUp.ts';

const PLACES = 8;

class RefineEquipItemRender extends PieceRow {
  protected override note(): string {
    return CommonUtils.getAttr(this.data.config?.[40]).split('\n')[0] ?? '';
  }
}
const LEFT = 276;
const WIDTH = 848 - LEFT;
const CENTRE = LEFT + WIDTH / 2;
const middle = { x: LEFT, width: WIDTH, align: 'center' } as const;
const RefineEquipSkin = skin(
  { width: 848, height: 460 },
  {
    pageScro: scroller({ width: 268, height: 460 }, { page_list: list(RefineEquipItemRender, { gap: 4, empty: '暂无可合成的神盾' }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    txt_name: label('', { ...middle, y: 14, size: 20, bold: true }),
    item_up: itemCell({ x: CENTRE - 30, y: 52 }),
    effGro: group({ x: CENTRE, y: 82 }, {}),
    img_branch: image('compound-1', { x: CENTRE - 162, y: 116, width: 324, height: 52 }),
    item_yuan: itemCell({ x: CENTRE - 30, y: 170 }),
    img_add: image('btn-add', { x: CENTRE - 12, y: 188, width: 24, height: 24 }),
    txt_yuan: label('点击放入消耗的物品', { ...middle, y: 236, size: 14, color: 'quiet' }),
    txt_up: label('提升材料', { x: LEFT + 26, y: 262, size: 15, color: 'caption' }),
    up_list: list(BagEquipRender, { x: LEFT + 20, y: 288, columns: PLACES, gap: 7, virtual: false }),
    txt_chance: label('', { ...middle, y: 358 }),
    txt_count: label('', { x: LEFT + 24, y: 418, size: 14, color: 'quiet' }),
    btn_syn: button('合 成', { main: true, x: CENTRE - 80, y: 402, width: 160, height: 44 }),
  },
);

export class RefineEquip extends skinned(UIBase, RefineEquipSkin) {
  private pageArrData: ShieldRow[] = [];
  private selectIndex = 0;
  private useUpItem: ItemRecord | undefined;
  private selAddArr: ItemRecord[] = [];
  private successNum = 0;

  private get row(): ShieldRow | undefined {
    return this.pageArrData[this.selectIndex];
  }
  protected override myCreated(): void {
    this.page_list.itemTap.on((_row, index) => this.radioChangeHandler(index));
    this.item_yuan.on(TP, () => this.pick(RefineEquipUpType.item2));
    this.up_list.itemTap.on(() => this.pick(RefineEquipUpType.increase));
    this.btn_syn.on(TP, () => this.clieckSynBtn());
  }
  protected override refr(): void {
    this.bindSubject(gd.aegis, gd.bag);
    this.resetData();
    this.showBtn();
  }
  private showBtn(): void {
    const type = Number(this.opd.data) || 1;
    const rows = Object.values(cm.shieldCompound).filter((row) => row !== undefined);
    this.pageArrData = rows.filter((row) => row.type === type && Logic.checkCondition(row.showCondition));
    this.page_list.items = this.pageArrData.map(({ product }): Piece => {
      const [[itemId] = [0]] = pairs(product);
      return { itemId, config: cm.item[itemId] } as Piece;
    });
    this.page_list.selectedIndex = this.selectIndex;
    this.ask();
    this.showInfo();
  }
  private ask(): void {
    if (this.row) net.ShieldcompoundModel.ins().ask(this.row.id);
  }
  private radioChangeHandler(index: number): void {
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.resetData();
    this.showInfo();
    this.ask();
  }
  private resetData(): void {
    this.useUpItem = undefined;
    this.selAddArr = [];
    this.successNum = 0;
  }
  private pick(type: number): void {
    if (this.row) uim.show(UIType.shieldPicker, new UIData(this.row, type));
  }

  private showInfo(): void {
    const { row, useUpItem, selAddArr } = this;
    const [[product] = [0]] = pairs(row?.product);
    assign(this.txt_name, itemName(product));
    this.item_up.data = product ? { itemId: product } : { isNull: true };
    this.item_yuan.data = useUpItem ? { itemId: useUpItem.itemId, from: 10 } : { isNull: true };
    this.img_add.visible = !useUpItem;
    this.txt_yuan.text = useUpItem ? (itemName(useUpItem.itemId).text ?? '') : '点击放入消耗的物品';
    this.up_list.items = Array.from({ length: PLACES }, (_, at): Cell => {
      const added = selAddArr[at];
      return added ? { itemId: added.itemId, from: 10 } : { isNull: true };
    });
    this.txt_count.text = `已成功合成 ${this.successNum}次`;
    this.addUseConsumption(row?.cost ? { cost: row.cost } : null, CENTRE + 100, 412);
    this.setProbability();
    this.setBtnState(!!useUpItem);
  }
  private setProbability(): void {
    if (this.row) this.showProbability(this.row.probability + getAddNum(this.row, this.selAddArr));
    else this.txt_chance.text = '';
  }
  private showProbability(chance: number): void {
    const shown = Math.min(chance, this.row?.upProbability ?? chance) / 100;
    this.txt_chance.markup = `合成成功率：${Html.str(`${shown}%`, 'good')}`;
  }
  private setBtnState(ready: boolean): void {
    this.updateUIEff(this.btn_syn, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private showAddItem({ type, items }: Picked): void {
    if (type === RefineEquipUpType.item2) [this.useUpItem] = items;
    else this.selAddArr = items;
    this.showInfo();
  }
  private clieckSynBtn(): void {
    const { row, useUpItem, selAddArr } = this;
    if (!useUpItem) ncm.err('请选择消耗的物品');
    else if (row) {
      const one = ({ itemId }: ItemRecord) => ({ itemId, count: 1 });
      askToLose(chosenOf(useUpItem.itemId, 1), '消耗', () =>
        net.ShieldcompoundModel.ins().compose(row.id, one(useUpItem), selAddArr.map(one)),
      );
    }
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'shieldMade') {
      if (!payload) tellFailure('此次合成没有成功');
      CommonUtils.showonceEffect(payload ? 'succEff' : 'failureEff', this.effGro, -120, -120);
      this.resetData();
      this.ask();
      this.showInfo();
    }
    if (id === 'shieldSuccesses') {
      this.successNum = Number(payload);
      this.showInfo();
    }
    if (id === 'shieldChance') {
      const { type, num } = payload as { type: boolean; num: number };
      if (type) this.setProbability();
      else this.showProbability(num);
    }
    if (id === 'shieldItems') this.showAddItem(payload as Picked);
    if (id === 'bag') this.showInfo();
  }
}
