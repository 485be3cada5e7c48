// The special fire of player and hero: it stays in its slot and grows rank by rank, each one a recipe.
import { itemName } from '../../controls/itemName.ts';
import { WORN } from '../../controls/pieces/PiecePage.ts';
import { recipeOf } from '../../data/angler/crafts.ts';
import { available } from '../../data/items/compound.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import type { WornChanges } from '../../data/RoleData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { SpecialFireRow } from '../../tables/crafts.ts';
import type { CompoundRow } from '../../tables/items.ts';
import { Slot } from '../../tables/items.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { YihuoSkin } from './Yihuo.skin.ts';

/** From row to row. */
const PITCH = 115;
const GROWN = 'resource/assets/gameui4/movieClip/sjSucEff';

export class Yihuo extends skinned(UIBase, YihuoSkin) {
  /** The rank that is shown: one that is still to come. */
  private shown = 1;

  private get rank(): number {
    return gd.yihuo.getYiHuorank(this.heroType);
  }
  private rowOf(rank: number): SpecialFireRow | undefined {
    return cm.xhupgrade[this.heroType]?.[rank];
  }
  protected override myCreated(): void {
    this.btn_upgrade.on(TP, () => this.upgrade());
    this.list_yihuo.choice.on(({ type }) => this.choose(type));
  }
  protected override refr(): void {
    this.bindSubject(gd.bag, gd.player, gd.hero, gd.angler);
    this.updatePosition();
    this.showInfo();
  }
  override btnChangeHero(): void {
    this.updatePosition();
    this.showInfo();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bag') this.showInfo();
    if (id === 'dots') this.showHint();
    if (!WORN.has(id) || !(payload as WornChanges | undefined)?.some((change) => change?.equipIndex === Slot.fire)) return;
    gd.angler.checkYiHuoHint();
    CommonUtils.showonceEffect(GROWN, this.grp_eff, -120, -106);
    this.updatePosition();
    this.showInfo();
  }
  private updatePosition(): void {
    const rows = Object.values(cm.xhupgrade[this.heroType] ?? {}).filter((row) => row !== undefined);
    this.list_yihuo.items = rows.filter(({ condition2 }) => Logic.checkCondition(condition2));
    this.scroll.scrollV = Math.min(PITCH * Math.max(0, this.placeOf(this.rank)), this.scroll.maxV);
    this.mark(this.rank + 1);
  }
  /** Some ranks may be hidden. */
  private placeOf(rank: number): number {
    return this.list_yihuo.items.source.findIndex(({ type }) => type === rank);
  }
  private mark(rank: number): void {
    this.shown = rank;
    this.list_yihuo.selectedIndex = this.placeOf(rank);
  }
  private choose(rank: number): void {
    // What is reached already has nothing more to tell.
    this.mark(Math.max(rank, this.rank + 1));
    this.showInfo();
  }
  private showInfo(): void {
    const { shown } = this;
    const next = this.rowOf(shown);
    const recipe = recipeOf(next?.compound ?? 0);
    const materials = pairs(recipe?.itemid1);
    const [[product] = [0]] = pairs((next ?? this.rowOf(shown - 1))?.product);
    assign(this.txt_name, itemName(product));
    this.item.visible = !!next;
    this.item.data = GridFactory.createItemGridVo(product, undefined, 1);
    const cells = [this.item0, this.item1, this.item2];
    const locks = [this.suo0, this.suo1, this.suo2];
    for (const [at, cell] of cells.entries()) {
      const [id = 0, count = 0] = materials[at] ?? [];
      cell.visible = !!id;
      cell.data = id ? this.material(recipe, id, count) : { isNull: true };
      Object.assign(locks[at] ?? {}, { visible: !id });
    }
    this.txt_attr0.markup = (next ?? this.rowOf(shown - 1))?.txt;
    const missing = Logic.returnCondition(next?.condition);
    this.txt_con.text = next ? (missing ? Logic.getConditionShow(missing) : '') : '已满级';
    this.btn_upgrade.visible = !!next && shown === this.rank + 1;
    this.showHint();
  }
  private material(recipe: CompoundRow | undefined, id: number, count: number): GridData {
    const owned = recipe && available(recipe, id);
    return assign(GridFactory.createItemGridVo(id, undefined, count), { heroType: this.heroType, owned });
  }
  private showHint(): void {
    this.updateHint(this.btn_upgrade, this.btn_upgrade.visible && byRole(this.heroType, gd.angler.yhHint, gd.angler.yhHeroHint));
  }
  private upgrade(): void {
    const next = this.rowOf(this.shown);
    if (!next) return;
    if (Logic.checkCondition(next.condition)) net.CompoundModel.ins().compose(next.compound, 1, false);
    else ncm.err(Logic.getDiscontentCondition(next.condition));
  }
}
