// Equipment that is forged by recipe from other pieces.
import { itemName } from '../../controls/itemName.ts';
import { FORGED, OTHERS } from '../../data/angler/crafts.ts';
import { askForMore, available, riskOf } from '../../data/items/compound.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { audioManager, cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { CompoundRow } from '../../tables/items.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { packPairs, pairs } from '../../utils/packed.ts';
import { BagPopCompound2Skin } from './BagPopCompound2.skin.ts';
import type { CompoundBtnDetailedRender, CompoundPart } from './CompoundBtnDetailedRender.ts';

const SUCCESS = 2000;
/** Groups of this page; fires and others have theirs. */
const GROUPS = [OTHERS, FORGED] as const;

export class BagPopCompound2 extends skinned(UIBase, BagPopCompound2Skin) {
  private curCfg: CompoundRow | undefined;

  private open = 0;

  protected override myCreated(): void {
    this.btn1.on(TP, () => this.forge());
    this.owns(() => uim.hide(UIType.batchCompound));
    this.list_detailed.itemTap.on((_part, index) => {
      if (index !== this.open) this.unfold(index);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.bag, gd.angler);
    this.list_detailed.items = this.parts;
    this.unfold(0);
  }
  /** The recipe that one looks at stays. */
  protected override conditionsChanged(): void {
    this.list_detailed.items = this.parts;
    this.part(this.open)?.showSel();
  }
  private part(at: number): CompoundBtnDetailedRender | undefined {
    return this.list_detailed.row(at) as CompoundBtnDetailedRender | undefined;
  }
  private get parts(): CompoundPart[] {
    return Object.entries(cm.compound)
      .filter(([group]) => Number(group) >= GROUPS[0] && Number(group) < GROUPS[1])
      .flatMap(([, parts]) => Object.values(parts ?? {}))
      .flatMap((info = []) => {
        const listed = info.filter(({ condition }) => Logic.checkCondition(condition));
        return listed.length ? [{ info, bol: false, redshow: listed.some((one) => gd.bag.checkCompoundInGroup(one)) }] : [];
      });
  }
  private unfold(at: number): void {
    this.part(this.open)?.doSelect(false);
    this.open = at;
    this.part(at)?.doSelect(true);
    this.part(at)?.selectDD();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'recipeChosen' && this.parts.some(({ info }) => info.includes(payload as CompoundRow)))
      this.updateShow(payload as CompoundRow);
    if (id === 'bag' && this.curCfg) {
      for (const [at, { redshow }] of this.parts.entries()) this.part(at)?.showHintImg(redshow);
      this.updateShow(this.curCfg);
    }
    if (id !== 'compounded') return;
    const worked = Number(payload) > 0;
    CommonUtils.showonceEffect(worked ? 'succEff' : 'failureEff', this, this.newItem.x - 90, this.newItem.y - 90);
    if (worked) audioManager.playSound(SUCCESS);
  }
  private updateShow(recipe: CompoundRow): void {
    const changed = recipe.id !== this.curCfg?.id;
    this.curCfg = recipe;
    const needs = pairs(recipe.itemid1);
    // Only the last one can be money.
    const money = cm.item[needs.at(-1)?.[0] ?? 0]?.[ItemCol.kind] === ItemKind.currency ? needs.pop() : undefined;
    const [[product, count] = [0, 0]] = pairs(recipe.product);
    assign(this.txt_name, itemName(product));
    this.newItem.data = GridFactory.createItemGridVo(product, undefined, count);
    this.list_items.items = needs.map(([id, need]) =>
      assign(GridFactory.createItemGridVo(id, undefined, need), { owned: available(recipe, id) }),
    );
    // Few of them stand in the middle, many can be scrolled.
    this.list_items.x = Math.max(20, (this.scroll.width - this.list_items.contentWidth) / 2);
    if (changed) this.scroll.scrollH = 0;
    this.txt_tip.text = recipe.tiptype ? '附魔跟融合的装备无法进行锻造！' : '';
    const { probability = 10_000, condition2 } = recipe;
    const lines = [probability < 10_000 && `合成成功率：${Math.floor(probability / 100)}%`, Logic.getDiscontentCondition(condition2)];
    this.txt_con.markup = lines.filter(Boolean).join('<br>');
    this.txt_con.y = lines.every(Boolean) ? 330 : 346;
    this.addUseConsumption(money && { cost: packPairs([money]), needShowAll: true }, this.btn1.x + 24, 378);
    this.updateHint(this.btn1, gd.bag.checkCompoundInGroup(recipe));
  }
  private forge(): void {
    const recipe = this.curCfg;
    if (!recipe) return;
    const make = () => net.CompoundModel.ins().compose(recipe.id, 1, false);
    if (recipe.prompt2 === 1) uim.show(UIType.batchCompound, new UIData(recipe));
    else
      askForMore(recipe, 1, make, () => {
        const name = cm.item[pairs(recipe.product)[0]?.[0] ?? 0]?.[ItemCol.name] ?? '';
        if (recipe.prompt1 === 1) askOnce(QuestionId.compound, make, name, riskOf(recipe));
        else make();
      });
  }
}
