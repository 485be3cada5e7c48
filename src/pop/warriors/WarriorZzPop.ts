// The line-up: the main card counts in full, four others at a quarter; cards that belong together do more.
import { runningText } from '../../controls/RunningText.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import type { WarriorCard } from '../../data/WarriorData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, net, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { RadioButton } from '../../kit/toggle.ts';
import { Capability } from '../../shell/Capability.ts';
import type { CardSuitRow } from '../../tables/cards.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { multiplied, splitNum } from '../../utils/packed.ts';
import { CARD, cardFace, type Face, WarriorSjRender } from './CardFace.ts';

const PLACES = 5;
const PLAIN = 46;
/** An assisting card gives a quarter of each value. */
const quarter = (attributes: string) => multiplied(attributes, 1 / 4);

const SlotSkin = skin(CARD, {
  img_xz: image('cell', { ...CARD, grid: 8 }),
  img_nobody: image('large/character', { x: (CARD.width - 84) / 2, y: 34, width: 84, height: 84, alpha: 0.12 }),
  img_wz: label('', { y: 128, width: CARD.width, align: 'center', color: 'quiet' }),
  card: cardFace(),
});
const [ITEM_TIP, ASKS] = [1, 26];
const explain = ({ itemId }: WarriorCard, { x, y } = mStage.pointer) =>
  tipsManager.showTips(ITEM_TIP, GridFactory.createItemGridVo(itemId), ASKS, x, y);
/** A place of the line-up. */
class WarriorZzRender extends skinned(Renderer<{ card: WarriorCard | undefined }>, SlotSkin) {
  protected override createChildren(): void {
    super.createChildren();
    if (Capability.mobileUI) return;
    this.on('pointerover', ({ global }) => this.data.card && explain(this.data.card, global)).on('pointerout', () =>
      tipsManager.closeTip(),
    );
  }
  protected override dataChanged(): void {
    const { card } = this.data;
    this.img_xz.source = this.itemIndex ? 'cell' : 'cell-on';
    this.img_wz.text = this.itemIndex ? '助战' : '主战';
    this.img_nobody.visible = !card;
    this.card.data = card;
  }
}
const SUIT = { width: 700, height: 236 };
const SuitSkin = skin(SUIT, {
  bg: image('cell', { ...SUIT, grid: 8 }),
  lab_name: runningText({ x: 12, y: 8, width: SUIT.width - 24 }),
  cards: list(WarriorSjRender, { x: 12, y: 38, columns: Number.POSITIVE_INFINITY, gap: 6 }),
});
class warcard_Item extends skinned(Renderer<CardSuitRow>, SuitSkin) {
  protected override dataChanged(): void {
    const { name, describe, cardId } = this.data;
    this.lab_name.markup = `${Html.str(name, 'good')}：${describe}`;
    this.cards.items = splitNum(cardId, '#').map((itemId): Face => ({ itemId }));
  }
}
const WarriorZzSkin = skin(
  { width: 848, height: 460 },
  {
    zslist: list(WarriorZzRender, { x: 8, y: 8, columns: PLACES, gap: 38, virtual: false }),
    bg_attr: image('cell', { y: 212, width: 420, height: 248, grid: 8 }),
    txt_attr: label('助战属性', { x: 16, y: 222, size: 17, color: 'heading' }),
    curData: label('', { x: 16, y: 252, width: 390, lineHeight: 26 }),
    bg_suit: image('cell', { x: 428, y: 212, width: 420, height: 248, grid: 8 }),
    txt_suit: label('战将组合', { x: 444, y: 222, size: 17, color: 'heading' }),
    txtData: label('', { x: 444, y: 252, width: 390, lineHeight: 26 }),
    img_tj: button('组合图鉴', { x: 612, y: 412, width: 120, height: 38 }),
    img_desc: button('规 则', { x: 742, y: 412, width: 90, height: 38 }),
    sel_card: group(
      { x: 174, y: 10, width: 500, height: 440, visible: false },
      {
        bg_sel: image('panel', { width: 500, height: 440, grid: 48, touchEnabled: true }),
        txt_sel: label('选择战将', { y: 16, width: 500, align: 'center', size: 18, color: 'heading' }),
        scro_sel: scroller(
          { x: 38, y: 52, width: 430, height: 316 },
          { szlist: list(WarriorSjRender, { columns: 3, gap: 10, virtual: false, empty: '暂无战将' }) },
        ),
        btn_sure: button('确 定', { main: true, x: 180, y: 384, width: 140, height: 42 }),
        btn_close: button('', { x: 456, y: 8, width: 32, height: 32, up: 'btn-close' }),
      },
    ),
    showgrp: group(
      { x: 52, width: 744, height: 460, visible: false },
      {
        bg_tj: image('panel', { width: 744, height: 460, grid: 48, touchEnabled: true }),
        txt_tj: label('组合图鉴', { y: 14, width: 744, align: 'center', size: 18, bold: true, color: 'heading' }),
        kinds: radioGroup(
          { x: 20, y: 48 },
          {
            radio_1: radio('良将', 1, { width: 90, height: 34 }),
            radio_2: radio('名将', 2, { x: 94, width: 90, height: 34 }),
            radio_3: radio('神将', 3, { x: 188, width: 90, height: 34 }),
          },
        ),
        list_tab: radioGroup({ x: 320, y: 48, columns: Number.POSITIVE_INFINITY, gap: 4 }, {}),
        scro_tj: scroller({ x: 20, y: 90, width: 708, height: 356 }, { showcardlist: list(warcard_Item, { gap: 6, empty: '暂无组合' }) }),
        arr_close: button('', { x: 700, y: 8, width: 32, height: 32, up: 'btn-close' }),
      },
    ),
  },
);

export class WarriorZzPop extends skinned(UIBase, WarriorZzSkin) {
  private setindex = 0;
  private chosen: WarriorCard | undefined;
  private card_star = 1;

  protected override myCreated(): void {
    const tapped = tapRule<WarriorCard>(
      this,
      (card) => explain(card),
      (card) => this.fillSlot(gd.warrior.fighters().indexOf(card)),
    );
    this.zslist.itemTap.on(({ card }, index) => (card && Capability.mobileUI ? tapped(card) : this.fillSlot(index)));
    this.szlist.itemTap.on((card) => this.choose(card as WarriorCard));
    this.btn_sure.on(TP, () => {
      if (this.chosen) net.CardstarModel.ins().placeCard(this.chosen.lid, this.setindex);
      this.fold();
    });
    this.btn_close.on(TP, () => this.fold());
    this.arr_close.on(TP, () => this.fold());
    this.img_desc.on(TP, () => showRules(TextId.warriorTeam));
    this.img_tj.on(TP, () => {
      this.showgrp.visible = true;
      this.kinds.selectedValue = 1;
      this.showSuits();
    });
    this.kinds.change.on(() => this.showSuits());
    this.list_tab.change.on((star) => {
      this.card_star = star;
      this.showSuits();
    });
    this.makeTabs();
  }
  protected override refr(): void {
    this.bindSubject(gd.warrior, gd.bag, gd.angler);
    this.fold();
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'cardFormation' || id === 'cardsInUse') this.updateInfo();
  }
  private fold(): void {
    this.sel_card.visible = this.showgrp.visible = false;
  }

  private updateInfo(): void {
    const fighters = gd.warrior.fighters();
    this.zslist.items = Array.from({ length: PLACES }, (_, i) => ({ card: fighters[i] }));
    const lists = fighters.flatMap((card, i) => {
      if (!card) return [];
      const all = [cm.item[card.itemId]?.[ItemCol.attributes], card.attribute, cm.cardStar[card.itemId]?.[card.star]?.attribute];
      return all.flatMap((one) => (one ? [i ? quarter(one) : one] : []));
    });
    const colour = Logic.getCol(PLAIN);
    const sum = CommonUtils.getNewAttr(lists.map((one) => CommonUtils.getAttributeBycareer(one, gd.player.career)));
    this.curData.markup = sum ? CommonUtils.getAttr(sum, { nameColor: colour, valueColor: colour, perLine: 2, padTo: 24 }) : '';
    this.txtData.markup = gd.warrior
      .getALLsuit()
      .map(({ name, describe }) => `${name}: ${describe}`)
      .join('<br>');
  }

  private fillSlot(index: number): void {
    this.setindex = index;
    this.sel_card.visible = true;
    const cards = gd.warrior.sortarr();
    this.szlist.items = cards;
    this.choose(cards[0]);
  }
  private choose(card: WarriorCard | undefined): void {
    this.chosen = card;
    for (const [i, one] of this.szlist.items.source.entries())
      (this.szlist.row(i) as WarriorSjRender | undefined)?.onClickBol(!!card && (one as WarriorCard).lid.equals(card.lid));
  }

  private get suits(): CardSuitRow[] {
    return Object.values(cm.cardSuit).flatMap((suit) => Object.values(suit ?? {}).flatMap((row) => row ?? []));
  }
  private makeTabs(): void {
    const most = Math.max(0, ...this.suits.filter(({ quality }) => quality === 1).map(({ star }) => star));
    for (let star = 1; star <= most; star++) {
      const tab = assign(new RadioButton(), {
        value: star,
        label: `${Logic.SectionToChinese(star)}星`,
        width: 64,
        height: 34,
        group: this.list_tab,
      });
      this.list_tab.addChild(tab);
    }
    this.list_tab.arrange();
    this.list_tab.selectedValue = 1;
  }
  private showSuits(): void {
    const kind = this.kinds.selectedValue || 1;
    this.showcardlist.items = this.suits.filter(({ quality, star }) => quality === kind && star === this.card_star);
  }
}
