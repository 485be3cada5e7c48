// Taking things apart: a group, a thing of the bag, and what it yields.
import { itemName } from '../../controls/itemName.ts';
import type { BagEquipGridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { askToLose } from '../../data/items/improved.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol, type ResolveRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { ResolvePopSkin } from './ResolvePop.skin.ts';
import type { ResolveGroup } from './ResolveRows.ts';

/** Groups of warrior cards, by the quality that they take. */
const CARDS: Record<number, number> = { 17: 60, 18: 61, 19: 62 };
const BOOKS = 21;
/** Things of this sub-kind are never taken apart. */
const KEPT = 17;
const FROM = { candidate: 2, chosen: 43 };

type Source = Parameters<typeof gd.forge.cloneEquip>[0] & { itemId: number; count: number };
const rowsOf = (group: string | number): ResolveRow[] => Object.values(cm.resolve[group] ?? {}).flatMap((row) => row ?? []);

export class ResolvePop extends skinned(UIBase, ResolvePopSkin) {
  /** Place and key of the chosen group; the first one's candidates come from the bag, whatever its key. */
  selectValue = 0;
  selectType = 0;
  /** How the chosen thing is taken apart. */
  nowselect: ResolveRow | null = null;
  /** The `type` of the group that is listed. */
  private selectlist = 0;
  private groups: ResolveGroup[] = [];
  private listArr: BagEquipGridData[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.btn_list.choice.on(([group], index) => this.onChange(group, index));
    this.list.itemTap.on((item) => askToLose(item as BagEquipGridData, '分解', () => this.onSelect(item as BagEquipGridData)));
    this.btn_resolve.on(TP, () => uim.show(UIType.batchResolve, new UIData(this.item0.data, this.nowselect?.type)));
    this.owns(() => uim.hide(UIType.batchResolve));
    this.btn_set.on(TP, () => {
      this.setGro.visible = true;
      this.showSetGro();
    });
    this.btn_closeSet.on(TP, () => {
      this.setGro.visible = false;
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.forge, gd.warrior, gd.juexue);
    this.setGro.visible = false;
    this.btn_set.visible = Object.keys(gd.bag.resolveCfg).length > 0;
    this.selectValue = 0;
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'bag' || id === 'cardBag' || id === 'bookBag') this.updateListInfo(true, true);
    else if (id === 'recycleGroups') this.showSetGro();
    else if (id === 'decomposed') {
      this.forget();
      this.updateListInfo(true);
    }
  }

  updateInfo(): void {
    const offered = Object.keys(cm.resolve).filter((key) => {
      const conditions = rowsOf(key)[0]?.condition;
      return !conditions || splitNum(conditions, '#').every((one) => Logic.checkCondition(String(one)));
    });
    this.groups = offered.map((key, at) => ({ arrInfo: rowsOf(key), bol: at === this.selectValue, nowtype: Number(key) }));
    this.btn_list.items = this.groups.map((group) => [group] as const);
    this.btn_list.selectedIndex = this.selectValue;
    this.updateListInfo();
  }
  private onChange({ nowtype }: ResolveGroup, index: number): void {
    this.selectValue = index;
    this.selectType = nowtype;
    this.forget();
    this.nowselect = null;
    this.updateListInfo();
    this.scrol.scrollV = 0;
  }
  private get source(): Source[] {
    const quality = CARDS[this.selectType];
    const all: Source[] = quality
      ? Object.values(gd.warrior.bagDic).filter(({ itemId }) => cm.item[itemId]?.[ItemCol.quality] === quality)
      : Object.values(this.selectType === BOOKS ? gd.juexue.bagDic : gd.bag.bagDic);
    return all.filter(({ itemId, count }) => count > 0 && cm.item[itemId]?.[ItemCol.subKind] !== KEPT);
  }
  /** `refresh`: something changed; `keep` what is chosen. */
  updateListInfo(refresh = false, keep = false): void {
    if (refresh && !keep && this.nowselect) {
      const stays = this.selectlist === this.nowselect.type;
      this.nowselect = null;
      if (!stays) return;
    }
    const group = this.groups[this.selectValue];
    if (!group) return;
    const { source } = this;
    this.show_text.text = '';
    this.listArr = group.arrInfo.flatMap(({ type, txt, itemid }) => {
      this.selectlist = type;
      if (txt) this.show_text.markup = Html.str(txt, Logic.getCol(187));
      const fitting = source.filter((one) => one.itemId === itemid && !gd.bag.getStarArmId(one.extraType, one.extraValue));
      return fitting.map((one) => assign(gd.forge.cloneEquip(one), { from: FROM.candidate }));
    });
    const qualityOf = ({ config }: BagEquipGridData) => config?.[ItemCol.quality] ?? 0;
    this.listArr.sort((a, b) => qualityOf(a) - qualityOf(b));
    const chosen = this.item0.data;
    if (refresh && keep && chosen?.lid) {
      for (const one of this.listArr) if (one.lid?.equals(chosen.lid)) one.count = (one.count ?? 0) - (chosen.count ?? 0);
      this.listArr = this.listArr.filter(({ count = 0 }) => count > 0);
    }
    this.list.items = this.listArr;
  }

  private onSelect({ itemId = 0, lid, count = 1 }: BagEquipGridData): void {
    this.item0.data = assign(GridFactory.createItemGridVo(itemId, lid, count), { from: FROM.chosen });
    assign(this.txt_name, itemName(itemId));
    this.nowselect =
      Object.keys(cm.resolve)
        .flatMap(rowsOf)
        .find(({ itemid }) => itemid === itemId) ?? null;
    const better = Logic.checkCondition(cm.global[GlobalId.betterResolve]?.value) && this.nowselect?.superHarvest;
    const harvest = pairs(better || this.nowselect?.harvest);
    this.yields.items = harvest.map(([id, each]) => GridFactory.createItemGridVo(id, undefined, each * count));
    this.yields.x = (this.bg.width - Math.min(4, harvest.length) * 68 + 8) / 2;
    this.showResolveInfo1(harvest[0]?.[0]);
    this.resolve_group.visible = true;
    this.txt_hint.visible = false;
    this.btn_resolve.visible = uim.has(UIType.batchResolve);
    this.updateListInfo(true, true);
  }
  /** How many the player has of what it is mainly done for. */
  private showResolveInfo1(itemId: number | undefined): void {
    this.cost_group.visible = itemId !== undefined;
    if (itemId === undefined) return;
    this.img_cost.source = CommonUtils.getMoneyIcon(itemId);
    this.txt_price.text = Html.numToWan(gd.bag.getCount(itemId));
  }
  private forget(): void {
    this.item0.data = null;
    this.yields.items = [];
    this.resolve_group.visible = false;
    this.txt_hint.visible = true;
  }
  private showSetGro(): void {
    this.set_list.items = Object.keys(gd.bag.resolveCfg).map(Number);
  }
}
