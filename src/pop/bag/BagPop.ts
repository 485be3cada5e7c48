// The bag, page by page, and the inscription bag in its place. One tap on an item looks, two act, and whatever can be dragged may be dropped here.

import type { Cell } from '../../controls/BagEquipRender.ts';
import { COMPARED, type RealBagEquipRender } from '../../controls/RealBagEquipRender.ts';
import { bagCalls } from '../../data/angler/bag.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { Label } from '../../kit/label.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { Drag } from '../../shell/GameEventCenter.ts';
import { GlobalId } from '../../tables/names/global.ts';
import type { Drop } from '../../ui/DragManager.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { act, Beside, take, throwAway } from './actions.ts';
import { BagPopSkin } from './BagPop.skin.ts';
import { BAG_LEFT, topOfBag } from './beside.ts';
import { DROPS } from './drops.ts';
import { bagPage, inscriptionPage, PAGE, stranded } from './places.ts';
import { openService, RECYCLE, WAREHOUSE } from './services.ts';

type Item = NonNullable<Cell>;

/** Two of them, then those that were bought. */
const PAGE_NAMES = ['背包', '英雄', ...[...'一二三四五六七八九十'].map((n) => `扩充${n}`)];
const WAREHOUSE_TAB = 99;
/** How many things lie on a page, at the foot of its tab. */
class PageCount extends Label {}
const COUNT = { y: 61, width: 36, align: 'center', size: 11, color: 'quiet' } as const;
const [GOLD, COIN] = [1, 20];
/** Pieces dragged from here. */
const BAG = 2;
/** The bag, recycling and currencies; inscriptions; red dots; insurances; pieces that are kept. */
const REDRAWS = new Set<Note>([
  ...COMPARED,
  'bag',
  'inscriptionBag',
  'recycleSelection',
  'currencies',
  'dots',
  'inscriptionsToRecycle',
  'recycleGroups',
  'pieceInsured',
  'insuranceRemoved',
  'buffTimes',
  'bagLock',
]);
const RESIZED = new Set<Note>(['cellsAdded', 'bagSize']);

export class BagPop extends skinned(PopCommon, BagPopSkin) {
  static readonly traits = { besideScene: true, closedInTrial: true } as const;
  /** 0 the item bag, 1 the inscription bag. */
  BagType = 0;
  /** Items that the server is being asked to move, by instance: once is enough. */
  private asked = new Set<string>();

  get lastSelectIndex(): number {
    return this.currSelectRadioIndex;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.listTabs();
    const buttons = [
      [this.btn_recy, () => this.recycle()],
      [this.btn_oneKey, () => (this.BagType ? net.BagModel.ins().tidyInscriptions() : net.BagModel.ins().tidy())],
      [this.btn_suo, () => uim.show(UIType.bagLock)],
      [this.btn_warskill, () => uim.show(UIType.warSkills, new UIData(undefined, 1))],
      [this.btn_mingwen, () => this.switchBag()],
    ] as const;
    for (const [button, run] of buttons) button.on(TP, run);
    const tapped = tapRule<Item>(this, (item) => this.look(item), act, { atOnce: take });
    this.itemList.itemTap.on((item) => {
      if (item?.config) tapped(item);
    });
    this.listen(Drag.dropped);
  }
  protected override refr(): void {
    this.chooseBag(this.opd.data ? 1 : 0);
    super.refr();
    this.bindSubject(gd.bag, gd.angler, gd.player, gd.hero, gd.mingwen, gd.secondaryCode, gd.insure);
  }
  override update(id: Note): void {
    if (RESIZED.has(id)) {
      this.listTabs();
      this.showRadio();
    }
    if (RESIZED.has(id) || REDRAWS.has(id)) this.updateBagList();
  }

  /** The warehouse is a tab without a page. */
  private listTabs(): void {
    const pages = this.BagType ? 1 : Math.ceil(gd.bag.maxItemGridCount / PAGE);
    const tab = (page: number): Tab => ({
      name: PAGE_NAMES[page] ?? `扩充${page - 1}`,
      hint: () => !this.BagType && bagCalls(page * PAGE, (page + 1) * PAGE),
    });
    this.tabs = Object.fromEntries(Array.from({ length: pages }, (_, page) => [page, tab(page)]));
    if (!this.BagType && uim.has(WAREHOUSE.opens)) this.tabs[WAREHOUSE_TAB] = { name: '仓库' };
  }
  protected override showRadio(): void {
    super.showRadio();
    this.countPages();
  }
  protected override radioChangeHandler(tab: number): void {
    if (tab === WAREHOUSE_TAB) {
      this.occupation.selectedValue = this.currSelectRadioIndex;
      openService(WAREHOUSE);
    } else super.radioChangeHandler(tab);
  }
  protected override onRadioSelected(tab: number): void {
    super.onRadioSelected(tab === WAREHOUSE_TAB ? 0 : tab);
    this.updateBagList();
  }
  override setLabelTitle(): void {
    super.setLabelTitle(this.BagType ? '铭文背包' : '背包');
  }

  private switchBag(): void {
    this.opd.data = this.BagType ? 0 : 1;
    this.refr();
  }
  private chooseBag(type: number): void {
    this.BagType = type;
    this.listTabs();
    this.showRadio();
    this.btn_mingwen.label = type ? '道具背包' : '铭文背包';
    this.btn_recy.visible = uim.has(type ? Beside.inscriptions : Beside.recycle);
    this.btn_suo.visible = this.txt_suo.visible =
      uim.has(UIType.bagLock) && !splitNum(cm.global[GlobalId.unlockedPlatforms]?.value, '#').includes(Number(gameVars.platform));
  }
  /** Draws the page that is shown. */
  updateBagList(): void {
    const { isSet, state } = gd.secondaryCode;
    this.btn_suo.up = isSet === 1 && state === 1 ? 'set_suo1' : 'set_suo';
    this.btn_warskill.visible = uim.has(UIType.warSkills) && Logic.checkCondition(cm.global[GlobalId.warSkillsOpen]?.value);
    this.img_coin.source = CommonUtils.getMoneyIcon(COIN);
    this.txt_coin.text = Html.numToWan(gd.bag.getCount(COIN, { merge: true }));
    this.img_gold.source = CommonUtils.getMoneyIcon(GOLD);
    this.txt_gold.text = Html.numToWan(gd.bag.getCount(GOLD, { merge: true }));
    const [used, all] = this.BagType
      ? [Object.keys(gd.bag.MingWenDic).length, PAGE]
      : [Object.keys(gd.bag.bagDic).length, gd.bag.maxItemGridCount];
    this.txt_count.text = `${used}/${all}`;
    this.itemList.items = this.BagType ? inscriptionPage() : bagPage(this.lastSelectIndex);
    if (this.BagType) return;
    this.countPages();
    this.updaRedHint();
    this.clearReserved();
  }
  /** The tabs of the further pages tell how many things lie there. */
  private countPages(): void {
    const places = Object.values(gd.bag.bagDic).map(({ gridIndex }) => Math.floor(gridIndex / PAGE));
    for (const button of this.occupation.buttons) {
      const { value: page } = button;
      const count = places.filter((one) => one === page).length;
      if (!page || page === WAREHOUSE_TAB) continue;
      const told = button.children.find((part) => part instanceof PageCount) ?? button.addChild(assign(new PageCount(), COUNT));
      told.text = count || '';
    }
  }
  private clearReserved(): void {
    const all = stranded();
    for (const { lid, to } of all) if (!this.asked.has(lid.toString())) net.BagModel.ins().move(lid, to);
    this.asked = new Set(all.map(({ lid }) => lid.toString()));
  }

  /** Where the item lies by now. */
  private look({ lid }: Item): void {
    const place = this.itemList.items.source.findIndex((one) => !!lid && one?.lid?.equals(lid));
    // The mouse sees it already.
    if (Capability.mobileUI) (this.itemList.row(place) as RealBagEquipRender | undefined)?.showTips();
  }
  private recycle(): void {
    if (!this.BagType) openService(RECYCLE);
    else {
      this.closeUI();
      uim.show(Beside.inscriptions);
    }
  }
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id === Drag.dropped) this.drop(payload as Drop);
  }
  private drop({ stopP, targetData, targetObj, from, over, onMap }: Drop): void {
    // A finger has a button for that.
    if (onMap && from === BAG && targetData.type === 2 && !this.BagType && !Capability.mobileUI)
      throwAway({ ...targetData, itemId: targetData.id ?? 0 });
    const isOurs = over ? over.parent === this.itemList : this.itemList.hitTest(stopP.x, stopP.y);
    if (!this.visible || !isOurs || targetData.type !== 2 || over === targetObj) return;
    const inscriptions = this.BagType === 1;
    const place = over && (!inscriptions || from === BAG) ? over.itemIndex + PAGE * this.lastSelectIndex : -1;
    DROPS[from]?.(targetData, place, inscriptions);
  }

  override onResize(stageWidth: number): void {
    this.position.set(stageWidth - BAG_LEFT, topOfBag());
  }
  protected override closed(): void {
    super.closed();
    for (const window of [Beside.trade, Beside.recycle, Beside.inscriptions]) if (uim.getUI(window)) uim.hide(window);
  }
}
