// Recipes of divine weapons by what comes of them, with the materials of the chosen one.
import { itemCell } from '../../controls/cells.ts';
import { Folding, foldingSkin } from '../../controls/Folding.ts';
import { itemName } from '../../controls/itemName.ts';
import { MaterialCell } from '../../controls/MaterialCell.ts';
import { runningText } from '../../controls/RunningText.ts';
import { checkOneSbCfg } from '../../data/angler/beasts.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ShenbinRow } from '../../tables/divine.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { updateHint } from '../../ui/marks.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { packPairs, pairs } from '../../utils/packed.ts';

const GROUP = 196;
const ROW = { width: GROUP, height: 37 };

class ShenbingDetailedRender extends skinned(
  Renderer<ShenbinRow>,
  skin(ROW, {
    bg: image('cell', { ...ROW, grid: 8 }),
    lab_name: runningText({ x: 10, y: 9, width: GROUP - 20, centred: true }),
  }),
) {
  protected override dataChanged(): void {
    this.lab_name.text = this.data.name2;
    updateHint(this, checkOneSbCfg(this.data), -6, 4);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
type Recipes = readonly ShenbinRow[];
class ShenbingCompoundRender extends skinned(Folding<Recipes, ShenbinRow>, foldingSkin(ShenbingDetailedRender, GROUP)) {
  protected override createChildren(): void {
    super.createChildren();
    this.rows.itemTap.on((recipe) => gd.bag.sendNotif('weaponRecipeChosen', recipe));
  }
  /** The page unfolds one at a time. */
  protected override headTapped(): void {
    this.header.selected = this.open;
  }
  protected override dataChanged(): void {
    this.header.label = this.data[0]?.name1 ?? '';
    this.rows.items = this.data;
    updateHint(this.header, this.data.some(checkOneSbCfg), -6, 4);
  }
  /** Opens with its first recipe. */
  doSelect(open: boolean): void {
    this.open = open;
    this.rows.selectedIndex = open ? 0 : -1;
    if (open) gd.bag.sendNotif('weaponRecipeChosen', this.data[0]);
  }
}

const LEFT = GROUP + 24;
const WIDTH = 848 - LEFT;
const wide = { x: LEFT, width: WIDTH, align: 'center' } as const;
const Shenbing_rhSkin = skin(
  { width: 848, height: 460 },
  {
    scroller_item: scroller({ width: GROUP + 12, height: 460 }, { list_item: list(ShenbingCompoundRender, { gap: 6, virtual: false }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    img_light: image('panel-title', { x: LEFT + 8, y: 12, width: WIDTH - 16, height: 36 }),
    txt_name: label('', { ...wide, y: 18, size: 20, bold: true }),
    cur_shenbing: itemCell({ x: LEFT + WIDTH / 2 - 30, y: 68 }),
    txt_gives: label('', { y: 140, lineHeight: 24 }),
    txt_needs: label('所需材料', { ...wide, y: 234, size: 16, color: 'caption' }),
    scroll_need: scroller(
      { x: LEFT + 24, y: 262, width: WIDTH - 48, height: 92, horizontal: true, vertical: false },
      { list_need: list(MaterialCell, { columns: Number.POSITIVE_INFINITY, gap: 40 }) },
    ),
    btn_compund: button('融 合', { main: true, x: LEFT + WIDTH / 2 - 80, y: 400, width: 160, height: 40 }),
  },
);
export class Shenbing_rh extends skinned(UIBase, Shenbing_rhSkin) {
  /** The unfolded group. */
  private selectDetailedValue = 0;
  private curCfg: ShenbinRow | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.list_item.itemTap.on((_group, at) => at !== this.selectDetailedValue && this.unfold(at));
    this.btn_compund.on(TP, () => this.curCfg && net.ShenwuModel.ins().forge(this.curCfg.id));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.angler);
    const groups: Record<number, ShenbinRow[]> = {};
    for (const recipe of Object.values(cm.shenbin)) {
      if (!recipe) continue;
      groups[recipe.boxId] ??= [];
      groups[recipe.boxId]?.push(recipe);
    }
    this.list_item.items = Object.values(groups);
    this.unfold(0);
  }
  private unfold(at: number): void {
    this.selectDetailedValue = at;
    for (const index of this.list_item.items.source.keys())
      (this.list_item.row(index) as ShenbingCompoundRender | undefined)?.doSelect(index === at);
    this.scroller_item.scrollV = 0;
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'weaponRecipeChosen') this.updateShow(payload as ShenbinRow);
    if (id === 'bag') {
      // Their dots go with the materials.
      this.list_item.refresh();
      if (this.curCfg) this.updateShow(this.curCfg);
    }
    if (id === 'weaponForged') {
      CommonUtils.burst(payload === true ? 'succEff' : 'failureEff', this, LEFT + WIDTH / 2, 98);
      if (!payload) tellFailure('融合失败');
    }
  }
  private updateShow(recipe: ShenbinRow): void {
    const isOther = recipe !== this.curCfg;
    this.curCfg = recipe;
    const needs = pairs(recipe.cost);
    const money = cm.item[needs.at(-1)?.[0] ?? 0]?.[ItemCol.kind] === ItemKind.currency ? needs.pop() : undefined;
    this.list_need.items = needs.map(([id, count]) => GridFactory.createItemGridVo(id, undefined, count));
    this.list_need.x = Math.max(20, (this.scroll_need.width - this.list_need.contentWidth) / 2);
    if (isOther) this.scroll_need.scrollH = 0;
    const [made] = BoxUtil.getBoxList(recipe.boxId) ?? [];
    this.cur_shenbing.data = made ?? { isNull: true };
    assign(this.txt_name, { text: recipe.name2, color: itemName(made?.itemId).color });
    this.txt_gives.markup = CommonUtils.getAttr(recipe.attribute);
    this.txt_gives.x = LEFT + ((WIDTH - this.txt_gives.textWidth) >> 1);
    this.addUseConsumption(money && { cost: packPairs([money]), needShowAll: true }, LEFT + WIDTH / 2 - 80, 365);
  }
}
