// Compounding by recipe: a group, a sub-group, a product, and what it takes.
import { itemName } from '../../controls/itemName.ts';
import { OTHERS } from '../../data/angler/crafts.ts';
import { askForMore, available, reduced, riskOf } from '../../data/items/compound.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { audioManager, cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { type CompoundRow, ItemCol, ItemKind } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, packPairs, pairs } from '../../utils/packed.ts';
import { BagPopCompoundSkin } from './BagPopCompound.skin.ts';
import type { CompoundBtnDetailedRender, CompoundPart } from './CompoundBtnDetailedRender.ts';
import type { CompoundGroup, Parts } from './CompoundBtnRender.ts';

const SUCCESS = 2000;
/** Rows that only tell how the product is got. */
const PROMPT_ROW = 998;
/** The bag, what the player and what the hero wears, and what their levels allow. */
const REDRAWS = new Set<Note>(['bag', 'worn', 'heroWorn', 'gatesChanged']);

/** Which material cells stand where, by how many materials there are. */
const DIAGRAM: Record<number, Partial<Record<'c1' | 'c2' | 'c3' | 'c4' | 'c5' | 'c6', number>>> = {
  1: { c1: 185 },
  2: { c2: 116, c3: 254 },
  3: { c4: 79, c5: 185, c6: 295 },
  4: { c3: 64, c4: 145, c5: 227, c6: 308 },
  6: { c1: 185, c2: 116, c3: 254, c4: 79, c5: 185, c6: 295 },
};
const [UPPER, LOWER] = [158, 244];
const isMoney = (id: number): boolean => cm.item[id]?.[ItemCol.kind] === ItemKind.currency;

export class BagPopCompound extends skinned(UIBase, BagPopCompoundSkin) {
  selectHCList: CompoundGroup[] = [];
  selectValue = 0;
  selectDetailedValue = 0;
  curCfg: CompoundRow | null = null;
  /** A recipe to begin with, 0 for none. */
  showCompoundId = 0;
  private isFirst = false;

  protected override myCreated(): void {
    super.myCreated();
    this.list_select.itemTap.on((_group, index) => this.onChange(index));
    this.list_detailed.itemTap.on((_part, index) => this.onChangeDetailed(index));
    this.btn1.on(TP, () => this.compound());
    this.owns(() => uim.hide(UIType.batchCompound));
    this.fast_check.change.on((on) => {
      gd.bag.fastComPound = on;
    });
    this.txt_fast.on(TP, () => showRules(TextId.quickCompound));
    this.btn_cancel.on(TP, () => this.askFast(false));
    this.btn_sure.on(TP, () => {
      this.askFast(false);
      if (this.curCfg) net.CompoundModel.ins().compose(this.curCfg.id, 1, true);
    });
  }
  protected override refr(): void {
    super.refr();
    this.fastGro.visible = false;
    this.askFast(false);
    this.fast_check.selected = gd.bag.fastComPound;
    if (this.opd.num(1)) {
      this.heroType = this.opd.num(1);
      const roles = uim.getUI<PopCommon>(UIType.compound)?.btnRadioGrp;
      if (roles) roles.selectedValue = this.heroType;
    }
    this.showCompoundId = this.opd.num(2);
    this.bindSubject(gd.bag, gd.angler, gd.player, gd.hero);
    this.btnChangeHero();
  }
  override update(id: Note, payload?: unknown): void {
    if (REDRAWS.has(id)) this.conditionsChanged();
    else if (id === 'recipeChosen' && this.lists(payload as CompoundRow)) this.updateShow(payload as CompoundRow);
    else if (id === 'compounded') this.showResult(Number(payload) > 0);
  }

  protected override conditionsChanged(): void {
    this.updateInfo();
    this.showDetailedList();
  }
  /** Counts for the role now, and is more than a hint. */
  private isListed = ({ hero, condition }: CompoundRow): boolean => hero === this.heroType && Logic.checkCondition(condition);
  private lists(recipe: CompoundRow): boolean {
    return Object.values(this.selectHCList[this.selectValue]?.arrInfo ?? {}).some((rows) => rows?.includes(recipe));
  }
  private get groups(): [type: number, parts: Parts][] {
    return Object.entries(cm.compound)
      .filter(([type]) => Number(type) < OTHERS)
      .map(([type, parts]) => {
        const own = Object.entries(parts ?? {}).map(([key, rows]) => [key, (rows ?? []).filter(({ hero }) => hero === this.heroType)]);
        return [Number(type), Object.fromEntries(own.filter(([, rows]) => rows?.length)) as Parts];
      });
  }
  override btnChangeHero(): void {
    this.selectValue = this.selectDetailedValue = 0;
    this.curCfg = null;
    if (this.showCompoundId) this.findRecipe(this.showCompoundId);
    this.updateInfo();
    this.isFirst = true;
    this.showDetailedList();
  }
  private findRecipe(id: number): void {
    const listed = this.groups.map(([, parts]) => Object.values(parts).filter((rows) => rows.some(this.isListed)));
    for (const [at, parts] of listed.filter(({ length }) => length).entries()) {
      const part = parts.findIndex((rows) => rows.some((row) => row.id === id && this.isListed(row)));
      if (part >= 0) [this.selectValue, this.selectDetailedValue] = [at, part];
    }
  }
  updateInfo(): void {
    const shown = this.groups.filter(([, parts]) =>
      Object.values(parts).some((rows) => rows.some((row) => this.isListed(row) && row.type !== PROMPT_ROW)),
    );
    this.selectHCList = shown.map(([type, arrInfo], at) => {
      return { type, arrInfo, redshow: gd.bag.checkCompound(arrInfo), bol: at === this.selectValue };
    });
    this.list_select.items = this.selectHCList;
    this.list_select.selectedIndex = this.selectValue;
  }
  private onChange(index: number): void {
    if (index === this.selectValue) return;
    this.selectValue = index;
    this.selectDetailedValue = 0;
    this.curCfg = null;
    this.isFirst = true;
    this.showDetailedList();
    this.sc_ser.stop();
    this.sc_ser.scrollV = 0;
  }
  private part(index: number): CompoundBtnDetailedRender | undefined {
    return this.list_detailed.row(index) as CompoundBtnDetailedRender | undefined;
  }
  private onChangeDetailed(index: number): void {
    if (index === this.selectDetailedValue) return;
    this.part(this.selectDetailedValue)?.doSelect(false);
    this.selectDetailedValue = index;
    this.part(index)?.doSelect(true);
    this.part(index)?.showSel();
  }
  showDetailedList(): void {
    const chosen = this.selectHCList[this.selectValue];
    this.itemGro.visible = this.btn1.visible = !!chosen;
    if (!chosen) {
      this.list_detailed.items = [];
      return;
    }
    const entries = Object.values(chosen.arrInfo)
      .filter((info) => info.some(this.isListed))
      .map((info, at): CompoundPart => {
        const redshow = info.some((row) => this.isListed(row) && gd.bag.checkCompoundInGroup(row));
        return { info, bol: at === this.selectDetailedValue, redshow };
      });
    this.list_detailed.items = entries;
    if (!this.isFirst) {
      this.part(this.selectDetailedValue)?.onHandlerClick(true);
      return;
    }
    this.isFirst = false;
    for (const at of entries.keys()) this.part(at)?.doSelect(at === this.selectDetailedValue);
    const open = this.part(this.selectDetailedValue);
    const wanted = open?.listArr.findIndex(({ id }) => id === this.showCompoundId) ?? 0;
    this.showCompoundId = 0;
    open?.selectDD(Math.max(0, wanted));
  }

  /** What a recipe makes and takes. */
  updateShow(recipe = this.curCfg): void {
    this.curCfg = recipe;
    if (!recipe) return;
    const [[made, count] = [0, 0]] = pairs(recipe.product);
    this.product.data = assign(GridFactory.createItemGridVo(made, undefined, count), { param: 1 });
    assign(this.txt_product, itemName(made));
    this.txt_tip.text = recipe.tiptype ? '附魔跟融合的装备无法进行合成！' : '';

    const [first, ...others] = pairs(recipe.itemid1);
    const money = others.filter(([id]) => isMoney(id)).map((pair): Pair => [pair[0], reduced(pair, this.heroType)]);
    const materials = first ? [first, ...others.filter(([id]) => !isMoney(id))] : [];
    this.clearUseConsumption();
    const price = money.length ? { cost: packPairs(money.toReversed()), needShowAll: true, row: false } : null;
    const row = this.addUseConsumption(price, 0, 358);
    if (row) row.x = this.bg.x + (this.bg.width - row.width) / 2;
    this.showCondition(recipe);
    this.showMaterials(recipe, materials);
    this.showFast(recipe);
  }
  private showCondition({ probability = 10000, condition2, product, hero }: CompoundRow): void {
    const chance = probability < 10000 ? `合成成功率：${Math.floor(probability / 100)}%` : '';
    const made = cm.item[pairs(product)[0]?.[0] ?? 0];
    const early = made && Logic.lackOfRole(made, hero);
    const use = made?.[ItemCol.kind] === ItemKind.equipment ? '穿戴' : '使用';
    const lines = [
      [chance, early && Html.str(`${early}，暂不能${use}`, 'bad')].filter(Boolean).join('　'),
      Logic.getDiscontentCondition(condition2),
    ].filter(Boolean);
    this.txt_con.markup = lines.join('<br>');
    this.txt_con.y = lines.length > 1 ? 318 : 334;
  }
  private showMaterials(recipe: CompoundRow, materials: readonly Pair[]): void {
    const places = DIAGRAM[materials.length] ?? DIAGRAM[6] ?? {};
    const all = materials.length > 4;
    const left = [...materials];
    for (const name of ['c1', 'c2', 'c3', 'c4', 'c5', 'c6'] as const) {
      const [cell, x] = [this[name], places[name]];
      cell.visible = x !== undefined;
      if (x === undefined) continue;
      cell.position.set(x, all && name > 'c3' ? LOWER : UPPER);
      const pair = left.shift();
      cell.data = pair
        ? assign(GridFactory.createItemGridVo(pair[0], undefined, reduced(pair, this.heroType)), {
            heroType: this.heroType,
            owned: available(recipe, pair[0]),
          })
        : { isNull: true };
    }
    for (const [at, line] of [this.img_line1, this.img_line2, this.img_line3, this.img_line4].entries())
      line.visible = materials.length === at + 1;
  }
  private showFast({ quickCost, product }: CompoundRow): void {
    this.fastGro.visible = !!quickCost;
    const name = cm.item[pairs(product)[0]?.[0] ?? 0]?.[ItemCol.name] ?? '';
    this.txt_fastto.markup = `确定消耗以下材料合成${Html.str(name, Logic.getCol(49))}？`;
    this.costlist.items = pairs(quickCost).map((pair) => GridFactory.createItemGridVo(pair[0], undefined, reduced(pair, this.heroType)));
  }
  private askFast(on: boolean): void {
    this.fastcostGro.visible = on;
  }

  private compound(): void {
    const { curCfg: recipe } = this;
    if (!recipe) return;
    const make = () => net.CompoundModel.ins().compose(recipe.id, 1, false);
    const name = cm.item[pairs(recipe.product)[0]?.[0] ?? 0]?.[ItemCol.name] ?? '';
    if (gd.bag.fastComPound && this.fastGro.visible) this.askFast(true);
    else if (recipe.prompt2) uim.show(UIType.batchCompound, new UIData(recipe));
    else
      askForMore(recipe, 1, make, () => {
        if (recipe.prompt1 === 1) askOnce({ ask: QuestionId.compound, flag: [gd.bag, 'comPound'] }, make, name, riskOf(recipe));
        else make();
      });
  }
  private showResult(worked: boolean): void {
    if (worked) audioManager.playSound(SUCCESS);
    const { itemGro, product } = this;
    CommonUtils.burst(worked ? 'succEff' : 'failureEff', itemGro, product.x + product.width / 2, product.y + product.height / 2);
  }
}
