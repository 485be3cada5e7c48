// Gems set into artifacts: choose an artifact, then a socket; an empty one takes a gem of the bag.
import { itemName } from '../../controls/itemName.ts';
import { opensSuit, showSuit } from '../../controls/suitPanel.ts';
import { ownPiece } from '../../controls/worn.ts';
import { GEM_KINDS } from '../../data/BaoshiData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { BaoshiPanelSkin } from './BaoshiPanel.skin.ts';
import type { BaoshiType } from './BaoshiType.ts';

const POSITIONS = Array.from({ length: 12 }, (_, i) => 159 + i);
const [CYAN, PALE, REACHED] = [0x00ffff, 0xf8e6c6, 70];

export class BaoshiPanel extends skinned(UIBase, BaoshiPanelSkin) {
  /** The chosen position, socket and kind of gems. */
  private subtype = 159;
  private index = 0;
  private curtype = 20;
  /** The gem of the bag that is to be set in, 0 for none. */
  private baoshiId = 0;
  private baoshiLid = Long.Zero;

  private get sockets() {
    return [this.socket0, this.socket1, this.socket2, this.socket3, this.socket4];
  }
  private gemAt(socket: number): number {
    return byRole(this.heroType, gd.baoshi.wearedObj, gd.baoshi.weardheroObj)[this.subtype]?.[socket]?.jewelryId ?? 0;
  }
  private isOpen(socket: number): boolean {
    return !!this.gemAt(socket) || !!gd.baoshi.openOf(this.heroType)[this.subtype]?.includes(socket);
  }

  protected override myCreated(): void {
    loopEffect(this.grp_eff, 'longwen_all_eff', true, -54, -54, 0.45);
    this.list_pos.itemTap.on((_piece, at) => this.choosePosition(POSITIONS[at] ?? 159));
    for (const [at, socket] of this.sockets.entries()) socket.on(TP, () => this.chooseSocket(at));
    this.btn_all.on(TP, () => net.JewelryinlayModel.ins().inlayAll(this.heroType));
    this.btn_remove.on(TP, () => net.JewelryinlayModel.ins().takeOut(this.heroType, this.index, this.subtype));
    this.btn_up.on(TP, () => {
      const gem = this.gemAt(this.index);
      if (gem) uim.show(UIType.gemUpgrade, new UIData(undefined, gem, this.subtype, this.index, this.heroType));
    });
    this.btn_inlay.on(TP, () => this.inlay());
    this.btn_bag.on(TP, () => uim.showOrHide(UIType.compound));
    this.btn_rules.on(TP, () => showRules(TextId.gems));
    opensSuit(this, this.btn_suit, () => this.tellSuits());
  }
  protected override refr(): void {
    this.bindSubject(gd.baoshi, gd.bag, gd.player, gd.hero);
    this.grp_suit.visible = false;
    this.kinds.items = [...GEM_KINDS];
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.openKind(this.curtype);
    this.choosePosition(this.subtype);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'gems' || id === 'sockets' || id === 'artifactsWorn' || id === 'heroArtifactsWorn') this.draw();
    if (id === 'bag') {
      // A kind that was folded up stays so.
      const isOpen = GEM_KINDS.some((_, at) => (this.kinds.row(at) as BaoshiType | undefined)?.open);
      this.openKind(isOpen ? this.curtype : 0);
      this.draw();
    }
    if (id === 'gemKindOpened') {
      if (payload !== this.curtype) this.baoshiId = 0;
      this.curtype = Number(payload);
      this.openKind(this.curtype);
      this.showCurBaoshiInfor();
    }
    if (id === 'gemChosen') {
      const gem = payload as { id: number; lid: Long };
      this.baoshiId = gem.id;
      this.baoshiLid = gem.lid;
      this.showCurBaoshiInfor();
    }
  }
  private openKind(kind: number): void {
    for (const [at, one] of GEM_KINDS.entries()) (this.kinds.row(at) as BaoshiType | undefined)?.unfold(one === kind, this.heroType);
    if (!gd.bag.bagDic[this.baoshiLid.toString()]) this.baoshiId = 0;
  }

  private choosePosition(slot: number): void {
    this.subtype = slot;
    this.index = 0;
    this.draw();
  }
  private chooseSocket(at: number): void {
    this.index = at;
    for (const [one, socket] of this.sockets.entries()) socket.selected = one === at;
    this.showCurBaoshiInfor();
  }
  private draw(): void {
    const [better, best] = gd.baoshi.getHintSubtype(this.heroType);
    this.list_pos.items = POSITIONS.map((slot) => assign(ownPiece(slot, this.heroType), { showHint: better.includes(slot) }));
    this.list_pos.selectedIndex = POSITIONS.indexOf(this.subtype);
    this.artifact.data = ownPiece(this.subtype, this.heroType);
    assign(this.txt_artifact, itemName(this.artifact.data?.itemId));
    for (const [at, socket] of this.sockets.entries()) {
      const gem = this.gemAt(at);
      socket.data = gem ? assign(GridFactory.createItemGridVo(gem, Long.Zero, 1), { from: 11 }) : { isNull: true };
      socket.locked = !this.isOpen(at);
      const { [ItemCol.subKind]: kind = 0, [ItemCol.rank]: level = 0 } = cm.item[gem] ?? {};
      this.updateHint(socket, better.includes(this.subtype) && this.isOpen(at) && (!gem || (best[kind] ?? -1) > level));
    }
    this.chooseSocket(this.index);
    if (this.grp_suit.visible) this.tellSuits();
  }

  /** What the chosen socket holds, takes or costs. */
  private showCurBaoshiInfor(): void {
    const gem = this.gemAt(this.index);
    const open = this.isOpen(this.index);
    const row = cm.gemSet[this.subtype]?.[this.index];
    this.grp_attr.visible = !!gem;
    this.btn_inlay.visible = !open || (!gem && !!this.baoshiId);
    this.btn_inlay.label = open ? '镶 嵌' : '解 锁';
    this.txt_hint.text = open && !gem ? (this.baoshiId ? `镶嵌${cm.item[this.baoshiId]?.[ItemCol.name]}` : '请从右侧选择要镶嵌的灵石') : '';
    this.addUseConsumption(open || !row ? null : { cost: row.cost }, 302, 332);
    const [condition, missing] = byRole(
      this.heroType,
      [row?.condition, row?.showCondition] as const,
      [row?.condition1, row?.showCondition1] as const,
    );
    this.txt_con.text = !open && !Logic.checkCondition(condition) ? missing : '';
    if (gem) this.showGrowth(gem);
  }
  private showGrowth(gem: number): void {
    const isHero = this.heroType === 2;
    const attributes = (id: number) => cm.item[id]?.[ItemCol.attributes];
    const [next = 0] = splitNum(cm.upgrade[gem]?.product, '#');
    this.txt_attr.markup = CommonUtils.getAttr(attributes(gem), { isHero });
    this.txt_attr1.markup = next ? CommonUtils.getAttr(attributes(next), { isCur: false, isHero }) : '已满级';
    this.btn_up.enabled = !!next;
  }
  private inlay(): void {
    if (!this.isOpen(this.index)) net.JewelryinlayModel.ins().openSocket(this.heroType, this.subtype, this.index);
    else if (this.baoshiId && gd.bag.bagDic[this.baoshiLid.toString()])
      net.JewelryinlayModel.ins().inlay(this.heroType, this.baoshiLid, this.baoshiId, this.index, this.subtype);
  }

  /** What all gems give together, and the suits that their levels reach. */
  private tellSuits(): void {
    const all = gd.baoshi.getAllAttr(this.heroType);
    const sum = gd.baoshi.getAllLv(this.heroType);
    const suits = Object.values(cm.baoshiSuit).filter((row) => row !== undefined);
    const reached = suits.findLast(({ level }) => level <= sum);
    const shown = reached ?? suits[0];
    const next = reached && cm.baoshiSuit[reached.id + 1];
    const line = ({ name, level, tips }: NonNullable<typeof shown>): string => {
      const active = sum >= level;
      const state = `全身等级之和达到(${sum}/${level})  ${active ? '已激活' : '未激活'}`;
      const effect = active ? tips : Html.wrap(tips, PALE);
      return `${Html.str(name, CYAN)}<br>${Html.str(state, active ? Logic.getCol(REACHED) : PALE)}<br>${effect}`;
    };
    const given = all ? [CommonUtils.getAttr(all, { isCur: false, isHero: this.heroType === 2 })] : [];
    const told = [...given, ...[shown, next].flatMap((row) => (row ? [line(row)] : []))];
    showSuit(this, all ? '灵石总属性' : '灵石套装', told.join('<br><br>'));
  }
  protected override closed(): void {
    uim.hide(UIType.gemUpgrade);
  }
}
