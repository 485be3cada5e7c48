// Packs that the player puts together: one reward is fixed, the others are chosen before the pack is paid.

import type { FederatedPointerEvent } from 'pixi.js';
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { PickGiftRow, PickRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below } from '../activity/activitySkin.ts';

const CHOOSE = '请先挑选商品';
const SLOTS = [1, 2, 3] as const;
type Slot = (typeof SLOTS)[number];

const recordOf = ({ activityId, id }: PickGiftRow) => gd.recharge.personalTailorInfo[activityId]?.[id];
const chosenIn = (pack: PickGiftRow, slot: Slot): number => recordOf(pack)?.[`itemIndex${slot}`] ?? 0;
const choicesOf = (pack: PickGiftRow, slot: Slot) => Object.values(cm.pickgroup[pack[`reward${slot}`] ?? 0] ?? {}).filter((row) => !!row);
const isComplete = (pack: PickGiftRow): boolean => SLOTS.slice(0, pack.grid).every((slot) => chosenIn(pack, slot) > 0);

const isPaid = (pack: PickGiftRow): boolean => isComplete(pack) && recordOf(pack)?.state === 1;

/** The first one is fixed; an empty place invites to choose, a filled one to choose again. */
export class PersonalTailorItemRender48 extends BagEquipRender48 {
  private readonly add = assign(new Image(), { source: 'com_add', x: 15, y: 15, width: 30, height: 30 });
  private readonly swap = Object.assign(new Image(), { source: 'cycle', x: 40, y: -6, width: 24, height: 24 });

  protected override createChildren(): void {
    super.createChildren();
    this.mainGroup.addChild(this.add, this.swap);
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const empty = !!this.data?.isNull;
    if (empty) this.draw('bgImg', 'equip_grid');
    this.add.visible = empty;
    this.swap.visible = !empty && this.itemIndex > 0;
    this.mainGroup.addChild(this.add, this.swap);
  }
  protected override doMobileTouch(event: FederatedPointerEvent): void {
    if (!this.itemIndex) super.doMobileTouch(event);
  }
}

/** A tap chooses: what was chosen is told below. */
class ChoiceRender extends BagEquipRender {
  protected override doMobileTouch(): void {}
}

const RowSkin = skin(
  { width: 704, height: 84 },
  {
    bg: image('cell', { width: 704, height: 84, grid: 8 }),
    txt_cost: label('', { x: 16, y: 18, width: 220, size: 18, color: 'heading' }),
    txt_limit: label('', { x: 16, y: 48, width: 200, size: 14 }),
    item_list: list(PersonalTailorItemRender48, { x: 260, y: 19, columns: 4, gap: 16, virtual: false }),
    btn_get: button('', { x: 564, y: 23, width: 124, height: 38 }),
    txt_condition: label('', { x: 524, y: 32, width: 170, align: 'center', size: 14, color: 'bad' }),
  },
);
export class ActivityPersonalTailorRender extends skinned(Renderer<PickGiftRow>, RowSkin) {
  private get paid(): boolean {
    return isPaid(this.data);
  }
  private get soldOut(): boolean {
    return !this.paid && (recordOf(this.data)?.count ?? 0) >= this.data.time;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => this.take());
    this.item_list.itemTap.on((_, index) => {
      if (index && !this.soldOut) gd.recharge.sendNotif('personalPackSlot', { cfg: this.data, index });
    });
  }
  protected override dataChanged(): void {
    const { data: pack, paid, soldOut } = this;
    const { name, reward, grid, time, buycondition } = pack;
    const chosen = SLOTS.slice(0, grid).map((slot): Cell => {
      const choice = choicesOf(pack, slot).find(({ id }) => id === chosenIn(pack, slot));
      return choice ? BoxUtil.getItemOrBox(choice.item)[0] : { isNull: true };
    });
    this.txt_cost.text = name;
    this.item_list.items = [BoxUtil.getItemOrBox(reward)[0], ...chosen];
    const bought = recordOf(pack)?.count ?? 0;
    this.txt_limit.markup = `限购 ${Html.met(`${bought}/${time}`, time > bought)}`;
    const open = Logic.checkCondition(buycondition);
    // What is paid can be claimed whatever has changed meanwhile.
    this.btn_get.visible = open || paid;
    this.txt_condition.visible = !this.btn_get.visible;
    this.txt_condition.text = open ? '' : Logic.getConditionListShow(buycondition);
    this.btn_get.label = soldOut ? '已购买' : paid ? '领取礼包' : isComplete(pack) ? '立即购买' : '挑选商品';
    this.btn_get.enabled = !soldOut;
    updateGlow(this.btn_get, paid ? UIEffect.BUTTON_EFF_RED : null);
  }
  private take(): void {
    const { id, recharge } = this.data;
    if (this.paid) net.RechargeModel.ins().claimTailoredPack(id);
    else if (!isComplete(this.data)) ncm.err(CHOOSE);
    else {
      if (gameVars.debug) ncm.show(`充值id:${recharge}`);
      Logic.toPayByCfg(cm.recharge[recharge]);
    }
  }
}

const PANEL = { width: 440, height: 216 };
const TailorSkin = activitySkin({
  effGro: group({ x: 600, y: 4 }, {}),
  scro: scroller(below(), { list: list(ActivityPersonalTailorRender, { gap: 8 }) }),
  selectGro: group(
    { x: 132, y: 130, ...PANEL, visible: false, touchEnabled: true },
    {
      bg_select: image('panel', { ...PANEL, grid: 48 }),
      txt_select: label('挑选商品', { y: 16, width: PANEL.width, align: 'center', size: 18, color: 'heading' }),
      btn_close: button('', { x: PANEL.width - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
      itemlist: list(ChoiceRender, { x: 40, y: 56, columns: 5, gap: 14 }),
      txt_chosen: label('', { y: 132, width: PANEL.width, align: 'center', size: 14 }),
      btn_sure: button('确 定', { main: true, x: (PANEL.width - 120) / 2, y: 162 }),
    },
  ),
});
export class ActivityPersonalTailor extends skinned(ActivityPage, TailorSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['personalPacks']);
  private curcfg: PickGiftRow | null = null;
  private curRewadIndex: Slot = 1;
  /** The choice that is marked, 0 for none. */
  private curRewad = 0;

  protected override leftOf(seconds: number): string {
    const [caption, left] = super.leftOf(seconds).split('：');
    return Html.str(`${caption}：`, Logic.getCol(46)) + left;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_close.on(TP, () => this.closeChoice());
    this.btn_sure.on(TP, () => {
      if (this.curcfg && this.curRewad) net.RechargeModel.ins().choosePack(this.curcfg.id, this.curRewadIndex, this.curRewad);
      this.closeChoice();
    });
    this.itemlist.itemTap.on((_, at) => {
      this.curRewad = this.choices[at]?.id ?? 0;
      this.showChoices();
    });
  }
  protected override refr(): void {
    super.refr();
    loopEffect(this.effGro, 'pertailor_eff', true, 0, 0, 1.2);
    this.bindSubject(gd.recharge);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'personalPackSlot') return;
    const { cfg, index } = payload as { cfg: PickGiftRow; index: Slot };
    this.curcfg = cfg;
    this.curRewadIndex = index;
    this.curRewad = chosenIn(cfg, index);
    this.selectGro.visible = true;
    this.showChoices();
  }
  protected override updateInfo(): void {
    const packs = Object.values(cm.pickgift[this.actMsg.id] ?? {}).filter((pack) => !!pack);
    this.list.items = packs.filter((pack) => isPaid(pack) || Logic.checkCondition(pack.showcondition));
  }
  private get choices(): PickRow[] {
    const rows = this.curcfg ? choicesOf(this.curcfg, this.curRewadIndex) : [];
    return rows.filter(({ showcondition }) => Logic.checkCondition(showcondition));
  }
  private showChoices(): void {
    const { choices, curRewad } = this;
    const cells = choices.map(({ id, item }) => Object.assign(BoxUtil.getItemOrBox(item)[0] ?? {}, { selected: id === curRewad }));
    this.itemlist.items = cells;
    const chosen = cells.find(({ selected }) => selected) as Cell;
    this.txt_chosen.text = chosen ? `${cm.item[chosen.itemId ?? 0]?.[ItemCol.name]} × ${chosen.count}` : '点击选择一件商品';
  }
  private closeChoice(): void {
    this.selectGro.visible = false;
    this.curcfg = null;
    this.curRewad = 0;
  }
}
