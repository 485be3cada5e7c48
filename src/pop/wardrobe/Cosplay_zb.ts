// One kind of the wardrobe: all pieces on the left, the chosen one worn on the right.
import { title_type } from '../../data/FameData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, tipsManager, uim } from '../../globals.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol, type ItemRow, type TitleRow } from '../../tables/items.ts';
import { Cos_selectData } from '../../tips/Cos_selectData.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { packPairs, pairs } from '../../utils/packed.ts';
import { Action } from '../../world/animation/actions.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { UISceneEffectAnimation } from '../../world/animation/UISceneEffectAnimation.ts';
import { DAY, FashionItem, type Piece, raisable } from './FashionItem.ts';
import { dressFor } from './outfit.ts';

/** What the button does, and what it says. */
const Act = { wear: '装 备', takeOff: '卸 下', raise: '升 级', use: '使 用', get: '获 取' } as const;
const WARDROBE = 4;
const [GROWTH_TIP, MENU_TIP] = [15, 36];
/** Notifications: what is owned, worn, raised or in a slot; the slots; the bag; dots. */
const LISTED = new Set<Note>(['wardrobeGained', 'wardrobeLost', 'wornTitles']);
const SLOTTED = new Set<Note>(['titleSlotStrength', 'titleSlotItems', 'bag']);
/** Footprints whose pictures reach higher than the others. */
const LOW = [1007, 1008, 1009];

/** Down to the right. */
const SLANTING = 1;

/** From step to step, a left one after a right one. */
const WALK = [
  [-130, 30],
  [-45, -10],
  [45, 25],
  [130, -15],
];

const LIST = 268;
const X = LIST + 8;
const WIDE = 732 - X;
const MIDDLE = X + WIDE / 2;
const BESIDE = { x: MIDDLE + 10, y: 408, width: 140, height: 40 };
const Cosplay_zbSkin = skin(
  { width: 732, height: 460 },
  {
    scro: scroller({ width: LIST, height: 460 }, { list_sz: list(FashionItem, { gap: 6 }) }),
    bg: image('cell', { x: X, width: WIDE, height: 460, grid: 8 }),
    img_bg: image('resource/jpg/cosplayBg.jpg', { x: X + 4, y: 4, width: WIDE - 8, height: 272 }),
    modGro: group({ x: MIDDLE, y: 232 }, {}),
    roleGro: group({ x: MIDDLE, y: 180 }, {}),
    titleGro: group({ x: MIDDLE, y: 48 }, {}),
    img_title: image('', { x: MIDDLE - 99, y: 16, width: 198, height: 66 }),
    img_outTime: image('tag_xianshi', { x: X + 20, y: 20, width: 28, height: 26 }),
    btn_attr: button('总属性', { x: 732 - 102, y: 14, width: 90, height: 34 }),
    grp_cao0: button('称号强化', { x: 732 - 102, y: 56, width: 90, height: 34 }),
    group_buff: group(
      { x: 732 - 76, y: 204 },
      {
        bg_buff: image('cell-on', { width: 60, height: 60, grid: 8 }),
        bit_biticon: image('stars-stack', { x: 8, y: 8, width: 44, height: 44, touchEnabled: true }),
      },
    ),
    txt_level: label('', { x: X + 20, y: 282, color: 'heading' }),
    txt_attr: label('', { x: X + 20, y: 306, width: WIDE - 40, lineHeight: 24 }),
    txt_next: label('', { x: X + 20, y: 330, width: WIDE - 40, lineHeight: 24, color: 'good' }),
    txt_from: label('', { x: X + 20, y: 380, width: WIDE - 40, size: 14, color: 'faded' }),
    btn_put_take: button('装 备', { main: true, x: MIDDLE - 70, y: 408, width: 140, height: 40 }),
    btn_th: button('替 换', BESIDE),
    btn_wear: button('装 备', BESIDE),
    txt_none: label('还没有可以展示的装扮', { x: X, y: 220, width: WIDE, align: 'center', color: 'faded' }),
  },
);
export class Cosplay_zb extends skinned(UIBase, Cosplay_zbSkin) {
  private type: number = title_type.cloth;
  private paging: number | undefined;
  private selectBoby = 1;
  private selectId = 0;
  /** Slots that hold other titles than the chosen one. */
  private caoArr: number[] = [];
  private choosenum = 1;
  private does: keyof typeof Act = 'wear';
  /** What can be raised can still be worn. */
  private wears: 'wear' | 'takeOff' = 'wear';
  private readonly tipsData0 = { cosId: 0, itemId: 0 };
  private figure: UIPlayerAnimation | null = null;
  private readonly shine = new UISceneEffectAnimation();
  /** Footprints, as somebody who walks leaves them. */
  private readonly steps = WALK.map(() => new UISceneEffectAnimation());

  protected override myCreated(): void {
    super.myCreated();
    this.figure = new UIPlayerAnimation(this.modGro);
    this.owns(() => this.endLights());
    this.list_sz.choice.on(({ config }) => config.id !== this.selectId && this.select(config));
    this.btn_put_take.on(TP, () => this.act(this.does));
    this.btn_wear.on(TP, () => this.act(this.wears));
    this.btn_th.on(TP, () => this.replace());
    this.btn_attr.on(TP, () => uim.show(UIType.wardrobeAttributes, new UIData({ type: 1, selectBoby: this.selectBoby })));
    this.grp_cao0.on(TP, () => uim.show(UIType.titleSlots, new UIData({ selectBoby: this.selectBoby })));
    this.bit_biticon.on(Capability.mobileUI ? TP : 'pointerover', ({ global }) => {
      const about = { data: this.tipsData0, selectBoby: this.selectBoby };
      tipsManager.showTips(GROWTH_TIP, about, this.choosenum, global.x, global.y);
    });
    if (!Capability.mobileUI) this.bit_biticon.on('pointerout', () => tipsManager.closeTip());
    this.owns(() => tipsManager.closeTip());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fame, gd.angler, gd.bag);
    const tab = this.opd.num(0);
    this.paging = tab < 6 ? tab % 3 : undefined;
    this.type = { 6: title_type.foot, 7: title_type.title, 10: title_type.zuoqi }[tab] ?? (tab < 3 ? title_type.cloth : title_type.weapon);
    this.selectId = Number(this.opd.data) || 0;
    this.selectBoby = this.opd.num(1) || 1;
    this.showList();
  }
  override update(id: Note): void {
    if (LISTED.has(id)) this.showList();
    if (SLOTTED.has(id)) this.showSlots();
    if (id === 'dots') this.showDots();
  }

  private get pieces(): Piece[] {
    const { selectBoby, paging, type } = this;
    const owned = gd.fame.ownedBy(selectBoby);
    const hiddenFrom = byRole(selectBoby, 2, 1);
    const groups: TitleRow[][] = [[], [], []];
    for (const row of Object.values(cm.title)) {
      if (row?.type !== type || (paging !== undefined && (row.paging ?? 0) !== paging)) continue;
      if (owned[row.id]) groups[gd.fame.isWorn(row.id, selectBoby) ? 0 : 1]?.push(row);
      else if (row.isShow && row.isShow !== hiddenFrom) groups[2]?.push(row);
    }
    return groups.flatMap((rows) => rows.sort((a, b) => (a.index ?? 0) - (b.index ?? 0)).map((config) => ({ config, selectBoby })));
  }
  private showList(): void {
    const { pieces } = this;
    this.list_sz.items = pieces;
    this.showSlots();
    const chosen = pieces.find(({ config }) => config.id === this.selectId) ?? pieces[0];
    const { btn_put_take, btn_th, btn_wear, img_outTime, img_title, group_buff } = this;
    for (const part of [btn_put_take, btn_th, btn_wear, img_outTime, img_title, group_buff]) part.visible = false;
    this.txt_none.visible = !chosen;
    if (chosen) this.select(chosen.config);
  }
  private get owned() {
    return gd.fame.ownedBy(this.selectBoby)[this.selectId];
  }
  private select(row: TitleRow): void {
    const { selectBoby: role } = this;
    this.selectId = row.id;
    this.list_sz.selectedIndex = this.list_sz.items.source.findIndex(({ config }) => config === row);
    const { owned } = this;
    const level = owned?.level ?? 0;
    const each = pairs(row.attribute, '|').map(([id, value]): [number, number] => [id, value * (level || 1)]);
    const attributes = (list: typeof each) => CommonUtils.getAttr(packPairs(list, '|'), { perLine: 2, padTo: 25, isHero: role === 2 });
    this.txt_attr.markup = attributes(each);
    this.txt_level.text = row.upgrade ? `装扮等级：${level}/${row.upgrade}` : '';
    this.txt_from.markup = row.showText ?? '';
    // Every level gives as much again, for one more of the thing that brought the first.
    const rises = this.canRise(row);
    this.txt_next.markup = rises
      ? `${Html.str('下一级', 'good')}<br>${attributes(pairs(row.attribute, '|').map(([id, value]) => [id, value * (level + 1)]))}`
      : '';
    this.txt_from.visible = !rises;
    this.addUseConsumption(rises ? { cost: `${row.needItem}#1` } : null, X + 20, 384);
    this.group_buff.visible = !!cm.attgrowup[row.growupId ?? 0];
    if (this.group_buff.visible) {
      this.choosenum = 2;
      assign(this.tipsData0, { cosId: row.growupId, itemId: row.id });
    }
    const left = Math.ceil((owned?.timeout ?? 0) - DateUtil.serverNow() / 1000);
    this.img_outTime.visible = left > 0 && left < DAY;
    this.showButtons(row);
    this.showLook(row);
    this.showDots();
  }
  /** It has a next level, whether or not there is what it costs. */
  private canRise({ type, needItem, upgrade = 0 }: TitleRow): boolean {
    return type !== title_type.title && !!needItem && !!this.owned && this.owned.level < upgrade;
  }
  private showButtons(row: TitleRow): void {
    const { selectBoby: role, owned } = this;
    const slots = gd.fame.slotsOf(role);
    const isTitle = row.type === title_type.title;
    const isOn = isTitle ? !!slots[row.id] : gd.fame.isWorn(row.id, role);
    const rises = this.canRise(row) && gd.bag.getCount(row.needItem ?? 0) > 0;
    this.btn_put_take.visible = !!owned || !!this.source;
    this.wears = isOn ? 'takeOff' : 'wear';
    this.does = owned ? (rises ? 'raise' : this.wears) : this.waiting ? 'use' : 'get';
    this.btn_put_take.label = Act[this.does];
    this.btn_wear.visible = rises;
    this.btn_wear.label = Act[this.wears];
    const count = gd.fame.slotCount(role);
    const taken = Object.values(slots)
      .map(({ index }) => index)
      .sort((a, b) => a - b);
    this.caoArr = taken.filter((slot) => slot <= count && slot !== slots[row.id]?.index);
    this.btn_th.visible = isTitle && !!owned && count > 1 && taken.length >= count;
    this.btn_put_take.x = this.btn_th.visible || rises ? MIDDLE - 150 : MIDDLE - 70;
  }
  private endLights(): void {
    for (const light of [this.shine, ...this.steps]) light.dispose();
  }
  private showLook(row: TitleRow): void {
    const { type, specially = 0 } = row;
    const isTitle = type === title_type.title;
    this.endLights();
    if (isTitle && specially) this.shine.init(this.titleGro, specially);
    if (type === title_type.foot && specially) {
      const low = LOW.includes(row.id) ? 20 : 0;
      for (const [i, step] of this.steps.entries()) {
        const [x = 0, y = 0] = WALK[i] ?? [];
        step.init(this.roleGro, specially, 150);
        assign(step, { x: x - low / 2, y: y + low });
      }
    }
    this.img_title.visible = isTitle && !specially;
    this.img_title.source = this.img_title.visible ? ResUrl.url(row.model, 21) : '';
    if (type === title_type.foot) this.figure?.dispose();
    else this.figure?.init2(...dressFor(this.selectBoby, row));
    const animal = type === title_type.zuoqi && this.figure?.animal;
    if (animal) {
      // Until it is there nobody stands in for it, and from the front one would see little but its head.
      animal.sex = 0;
      animal.setAction(Action.stand, SLANTING);
    }
  }
  private showSlots(): void {
    const { selectBoby: role } = this;
    this.grp_cao0.visible = this.type === title_type.title && byRole(role, gd.fame.titleCaoLv, gd.fame.heroTitleCaoLv) > 0;
    this.updateHint(this.grp_cao0, gd.fame.checkTitleCaoAngle(role));
    const row = cm.title[this.selectId];
    if (row && this.list_sz.selectedItem?.config === row) this.showButtons(row);
  }
  private showDots(): void {
    const row = cm.title[this.selectId];
    this.updateHint(this.btn_put_take, !!row && raisable(row, this.selectBoby));
    this.updateHint(this.grp_cao0, gd.fame.checkTitleCaoAngle(this.selectBoby));
    for (const at of this.list_sz.items.source.keys()) (this.list_sz.row(at) as FashionItem | undefined)?.updateHint();
  }

  private brings(item: ItemRow | undefined): boolean {
    return item?.[ItemCol.useType] === WARDROBE && Number.parseInt(item[ItemCol.useParam] ?? '', 10) === this.selectId;
  }
  /** The item that brings it. */
  private get source(): number | undefined {
    return Object.values(cm.item).find((item) => this.brings(item))?.[ItemCol.id];
  }
  /** Not owned yet, but it lies in the bag. */
  private get waiting() {
    return Object.values(gd.bag.bagDic).find((one) => this.brings(cm.item[one?.itemId ?? 0]));
  }
  private act(does: keyof typeof Act): void {
    if (does === 'get') {
      CommonUtils.quickGetItem(this.source ?? 0);
      return;
    }
    if (does === 'use') {
      const { itemId = 0, lid } = this.waiting ?? {};
      net.BagModel.ins().use(1, itemId, lid, this.selectBoby);
      return;
    }
    const { selectId: id, selectBoby: role } = this;
    const title = net.TitleModel.ins();
    if (does === 'takeOff') title.takeOff(id, role);
    else if (does === 'raise') title.raise(id, role);
    else if (this.type !== title_type.title) title.wear(id, role);
    else if (gd.fame.slotCount(role) > 1) title.putOn(id, role);
    else title.putIntoSlot(1, id, role);
  }
  /** Into which of the full slots? */
  private replace(): void {
    const { selectId: titleId, selectBoby, caoArr } = this;
    if (!caoArr.length) {
      net.TitleModel.ins().putIntoSlot(1, titleId, selectBoby);
      return;
    }
    const menu = new Cos_selectData(
      caoArr.map((slot) => `替换${slot}称号`),
      caoArr.map(() => 'btn'),
    );
    const { x, y } = this.btn_th.toGlobal({ x: this.btn_th.width, y: 0 });
    menu.p = { x, y };
    const titleOldIndex = gd.fame.slotsOf(selectBoby)[titleId]?.index;
    menu.otherData = { type: 'changeTitle', slots: caoArr, selectBoby, ...(titleOldIndex ? { titleOldIndex } : { titleId }) };
    // The tap that opens the menu would close it.
    clock.after(0, () => tipsManager.showTips(MENU_TIP, menu));
  }
}
