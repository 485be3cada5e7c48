// A sub-group of recipes: a header that opens and closes the list of its products.
import { BagEquipRender48 } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { type CompoundRow, ItemCol } from '../../tables/items.ts';
import { updateHint } from '../../ui/marks.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

export type CompoundPart = { info: readonly CompoundRow[]; bol: boolean; redshow: boolean };

const WIDTH = 212;
const HEADER = 40;
const productOf = (recipe: CompoundRow | undefined) => cm.item[pairs(recipe?.product)[0]?.[0] ?? 0];

const RecipeSkin = skin(
  { width: WIDTH, height: 52 },
  {
    bg: image('cell', { width: WIDTH, height: 52, grid: 8 }),
    icon: partOf(BagEquipRender48)({ x: 4, y: 4, touchEnabled: false, touchChildren: false }),
    txt_name: label('', { x: 58, width: WIDTH - 66, height: 52, valign: 'middle', size: 15 }),
  },
);
/** A recipe by its product. */
export class CompoundItemRender extends skinned(Renderer<CompoundRow>, RecipeSkin) {
  protected override dataChanged(): void {
    const [[itemId, count] = [0, 0]] = pairs(this.data.product);
    // Who made it so that taps choose: nobody shows a tooltip here.
    this.icon.data = { itemId, count, from: 10 };
    assign(this.txt_name, itemName(itemId));
    updateHint(this, gd.bag.checkCompoundInGroup(this.data), -6, 8);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'cell';
  }
}

const DetailedSkin = skin(
  { width: WIDTH, height: HEADER },
  {
    radio: button('', { width: WIDTH, height: HEADER, up: 'subtab' }),
    arrowImg: image('img_jiantou', { x: 12, y: 12, width: 16, height: 16, touchEnabled: false }),
    hintImg: image('hint', { x: WIDTH - 18, width: 16, height: 16, visible: false }),
    list: list(CompoundItemRender, { y: HEADER + 4, gap: 4, virtual: false, visible: false, measurable: false }),
  },
);
export class CompoundBtnDetailedRender extends skinned(Renderer<CompoundPart>, DetailedSkin) {
  /** The chosen recipe's place among those that are listed. */
  select = 0;
  /** The header was used to close it. */
  clickBool = false;

  protected override createChildren(): void {
    super.createChildren();
    this.radio.on(TP, () => this.onClickBigBtn());
    this.list.itemTap.on(() => this.onHandlerClick());
  }
  get listArr(): readonly CompoundRow[] {
    return this.data.info.filter(({ condition }) => Logic.checkCondition(condition));
  }
  protected override dataChanged(): void {
    const [first, ...others] = this.listArr;
    const kind = productOf(first)?.[ItemCol.typeText];
    const alike = others.length > 0 && others.every((recipe) => productOf(recipe)?.[ItemCol.typeText] === kind);
    this.radio.label = (alike && kind) || productOf(first)?.[ItemCol.name] || '';
    this.showHintImg(this.data.redshow);
  }
  showList(): void {
    this.list.items = this.listArr;
    this.list.selectedIndex = this.select;
  }
  showHintImg(on: boolean): void {
    this.hintImg.visible = on;
    this.showList();
  }
  onClickBigBtn(): void {
    const closes = this.list.visible && !this.clickBool;
    this.doSelect(!closes);
    this.clickBool = closes;
  }
  /** A recipe was tapped; with `keep` the one chosen before stays. */
  onHandlerClick(keep = false): void {
    if (!keep || this.list.selectedIndex >= 0) this.select = Math.max(0, this.list.selectedIndex);
    this.showSel();
  }
  showSel(): void {
    this.list.selectedIndex = this.select;
    const recipe = this.listArr[this.select];
    if (recipe) gd.bag.sendNotif('recipeChosen', recipe);
  }
  selectDD(at = 0): void {
    this.select = at;
    this.showSel();
  }
  doSelect(open: boolean): void {
    this.list.visible = this.list.measurable = open;
    this.radio.up = open ? 'subtab-on' : 'subtab';
    this.arrowImg.alpha = open ? 1 : 0.5;
    this.height = open ? this.list.y + this.list.contentHeight : HEADER;
    this.childResized();
  }
}
