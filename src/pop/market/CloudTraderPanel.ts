// The cloud trader buys what nobody needs: the groups that the player has switched on, from the bag.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { BagEquipRender50 } from '../../controls/cells.ts';
import { GroupSwitch } from '../../controls/GroupSwitch.ts';
import { COMPARED } from '../../controls/RealBagEquipRender.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { askToLose } from '../../data/items/improved.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, checkBox, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { traderPrice } from '../../utils/rules/prices.ts';

/** The list sorts taps out itself. */
const FROM = 10;
/** The first yields stand apart, each with a light around it. */
const LIT = 3;

const LEFT = 560;
const CloudTraderPanelSkin = skin(
  { width: 848, height: 460 },
  {
    txt_tip: label('点选要出售的物品', { x: 4, y: 6, color: 'quiet' }),
    btn_set: button('设 置', { x: 352, width: 92, height: 34 }),
    btn_desc: button('规 则', { x: 452, width: 92, height: 34 }),
    scro: scroller(
      { y: 44, width: 548, height: 416 },
      { item_list: list(BagEquipRender, { columns: 8, gap: 8, empty: '没有可出售的物品，请在设置中选择类别' }) },
    ),
    bg: image('cell', { x: LEFT, width: 288, height: 460, grid: 8 }),
    txt_yield: label('出售可得', { x: LEFT, y: 16, width: 288, align: 'center', size: 18, color: 'heading' }),
    show_list12: list(BagEquipRender50, { x: LEFT + 24, y: 54, gap: 6, empty: '' }),
    effGro: group({ x: LEFT + 2, y: 52 }, {}),
    scro1: scroller(
      { x: LEFT + 96, y: 54, width: 176, height: 230 },
      { show_list: list(BagEquipRender50, { columns: 3, gap: 8, empty: '' }) },
    ),
    btn_auto: checkBox('自动出售（捡到即出售）', { x: LEFT + 40, y: 356 }),
    btn_go: button('出 售', { main: true, x: LEFT + 64, y: 396, width: 160, height: 44 }),
    setGro: group(
      { x: 120, y: 40, visible: false },
      {
        setBg: image('panel', { width: 460, height: 340, grid: 48, touchEnabled: true }),
        txt_set: label('出售类别', { y: 16, width: 460, align: 'center', size: 20, color: 'heading' }),
        btn_close: button('', { x: 416, y: 8, width: 36, height: 36, up: 'btn-close' }),
        scro2: scroller({ x: 24, y: 60, width: 412, height: 210 }, { set_list: list(GroupSwitch, { columns: 2, gap: 8 }) }),
        btn_sure: button('确 定', { x: 160, y: 284, width: 140, height: 40 }),
      },
    ),
  },
);
export class CloudTraderPanel extends skinned(UIBase, CloudTraderPanelSkin) {
  /** What is to be sold, by instance. */
  private lids: Record<string, Long> = {};
  /** What the player has taken or left out herself, which stays so. */
  private readonly own = new Map<string, boolean>();

  protected override myCreated(): void {
    super.myCreated();
    this.item_list.itemTap.on((item) => this.onChangeHandler(item));
    this.btn_go.on(TP, () => {
      const lids = Object.values(this.lids);
      if (lids.length) net.BourseModel.ins().sellToTrader(lids);
    });
    this.btn_set.on(TP, () => {
      this.setGro.visible = !this.setGro.visible;
    });
    for (const close of [this.btn_close, this.btn_sure])
      close.on(TP, () => {
        this.setGro.visible = false;
      });
    this.btn_desc.on(TP, () => showRules(TextId.cloudTrader));
    this.btn_auto.change.on((on) => this.switchAuto(on));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.player, gd.hero, gd.paimai);
    this.btn_auto.selected = gd.bag.autoRonglianBoo;
    this.btn_auto.visible = Logic.checkCondition(cm.global[GlobalId.autoSale]?.value);
    this.add_checkIn_eff();
    this.updateBagInfo();
    this.showSetGro();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'recycleGroups') this.showSetGro();
    if (id === 'recycleGroups' || id === 'bag' || COMPARED.has(id)) this.updateBagInfo();
    if (id === 'setting' && (payload as { key?: number } | undefined)?.key === SettingId.autoSale)
      this.btn_auto.selected = gd.bag.autoRonglianBoo;
  }
  private add_checkIn_eff(): void {
    if (this.effGro.children.length) return;
    for (let i = 0; i < LIT; i++) {
      const light = assign(new NameMovieClip(), { x: 22, y: 2 + 56 * i, source: 'grid_red_eff' });
      light.scale.set(5 / 6);
      this.effGro.addChild(light);
      light.play();
    }
  }

  /** What the bag has of the switched-on groups; all of it is chosen at first, but for pieces better than the worn ones. */
  private updateBagInfo(): void {
    const offered = Object.entries(gd.bag.bagDic).filter(
      ([, { itemId, lid }]) => gd.bag.canReTrader.has(itemId) && !gd.insure.isInsureEquip(lid),
    );
    const isChosen = (key: string, record: ItemRecord) => this.own.get(key) ?? !gd.bag.isKept(record);
    this.lids = Object.fromEntries(offered.flatMap(([key, record]) => (isChosen(key, record) ? [[key, record.lid]] : [])));
    this.item_list.items = offered.flatMap(([key, record]): Cell[] => {
      const cell = GridFactory.getEquipGrid(record, FROM);
      return cell ? [assign(cell, { selected: key in this.lids })] : [];
    });
    this.showReward();
  }
  private onChangeHandler(item: Cell): void {
    if (!item?.lid) return;
    const key = item.lid.toString();
    const choose = (on: boolean) => {
      this.own.set(key, on);
      this.updateBagInfo();
    };
    if (key in this.lids) choose(false);
    else askToLose(item, '出售', () => choose(true));
  }
  private showReward(): void {
    const sums = new Map<number, number>();
    for (const key of Object.keys(this.lids)) {
      const { itemId = 0, count = 0 } = gd.bag.bagDic[key] ?? {};
      for (const [id, each] of traderPrice(cm.item[itemId])) sums.set(id, (sums.get(id) ?? 0) + each * count);
    }
    const yields = [...sums].map(([itemId, count]) => ({ itemId, count }));
    this.show_list12.items = yields.slice(0, LIT);
    for (const [i, light] of this.effGro.children.entries()) light.visible = i < yields.length;
    this.show_list.items = yields.slice(LIT);
    this.btn_go.enabled = yields.length > 0;
  }
  private showSetGro(): void {
    this.set_list.items = Object.keys(gd.bag.reTraderCfg)
      .map(Number)
      .filter((id) => Logic.checkCondition(cm.huishou[id]?.condition));
  }
  /** A card pays for it. */
  private switchAuto(on: boolean): void {
    if (on && !gd.player.hasPrivilege('ronglian')) {
      this.btn_auto.selected = false;
      ncm.err(`需要：${Object.values(cm.monthCard).find((card) => card?.ronglian)?.name ?? ''}`);
    } else net.RoleModel.ins().keepSetting(SettingId.autoSale, on, null, -1, -1);
  }
}
