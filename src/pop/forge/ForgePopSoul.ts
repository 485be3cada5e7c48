// Soul refining: a soul is called into the piece; incense makes it come more surely.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { ALTAR, pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, uim } from '../../globals.ts';
import { label, list } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

/** As much incense goes into one attempt. */
const PLACES = 3;
const CERTAIN = 10_000;
/** The list handles taps on its cells itself. */
const OWN_TAPS = 11;

export class ForgeSoulTargetEquip extends PieceRow {
  protected override note(): string {
    const { refineSoulLevel } = this.data;
    return refineSoulLevel ? Html.str(`炼魂${refineSoulLevel}级`, 'good') : super.note();
  }
}
/** Incense of the bag; a tap adds one. */
class ForgeSoulCostRender extends BagEquipRender {}
/** Incense that goes into the attempt; a tap takes it back. */
class ForgeSoulSelectRender extends BagEquipRender {}

const ForgePopSoulSkin = pieceSkin(ForgeSoulTargetEquip, '炼 魂', {
  txt_cost: label('提高成功率', { x: 20, y: 60, size: 14, color: 'quiet' }),
  list_cost: list(ForgeSoulCostRender, { x: 104, y: 44, columns: 2, gap: 8 }),
  txt_select: label('已放入', { x: 288, y: 60, size: 14, color: 'quiet' }),
  list_select: list(ForgeSoulSelectRender, { x: 344, y: 44, columns: PLACES, gap: 8 }),
  txt_tip: label('', { y: 314, width: ALTAR.width, align: 'center', size: 14 }),
});

export class ForgePopSoul extends skinned(PiecePage, ForgePopSoulSkin) {
  static readonly PAGE_EQUIPPED = ForgeData.PAGE_EQUIPPED;
  static readonly PAGE_INVENTORY = ForgeData.PAGE_INVENTORY;
  /** What raises the chance, by item. */
  private readonly _chanceEnhanceMap = cm.lianhunItem;
  private added: number[] = [];
  /** One attempt at a time: the answer doesn't say for which piece it is. */
  private readonly answer = new Awaited(this);

  protected override myCreated(): void {
    super.myCreated();
    this.upBtn.on(TP, () => this.refine());
    this.btn_question.on(TP, () => this.showRules(TextId.soulForging));
    this.list_cost.itemTap.on((one) => this.add(one?.itemId ?? 0));
    this.list_select.itemTap.on((_, at) => {
      this.added.splice(at, 1);
      this.updateChance();
    });
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isSoulForgeAble(piece);
  }
  protected override choose(): void {
    this.added = [];
    super.choose();
  }
  private get next() {
    const { chosen } = this;
    return cm.lianhun[chosen?.config?.[ItemCol.slot] ?? 0]?.[(chosen?.refineSoulLevel ?? 0) + 1];
  }
  protected override updaAttr(): void {
    const { chosen, next } = this;
    const now = cm.lianhun[chosen?.config?.[ItemCol.slot] ?? 0]?.[chosen?.refineSoulLevel ?? 0];
    this.compare(now?.attribute, next?.attribute);
    this.upBtn.enabled = !!next;
    this.updateChance();
    this.updateCost();
  }
  private updateCost(): void {
    const { next } = this;
    this.addUseConsumption(next && { cost: next.cost, addbol: true }, 222, 348);
    this.updateUIEff(this.upBtn, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }

  private get chance(): number {
    return this.added.reduce((sum, id) => sum + (this._chanceEnhanceMap[id]?.chance ?? 0), this.next?.chance ?? 0);
  }
  private updateChance(): void {
    const left = (id: number) => gd.bag.getCount(id, { merge: true }) - this.added.filter((one) => one === id).length;
    const incense = Object.keys(this._chanceEnhanceMap).map(Number);
    this.list_cost.items = incense.map((itemId) => ({ itemId, count: left(itemId), showRect: !left(itemId), from: OWN_TAPS }));
    this.list_select.items = Array.from({ length: PLACES }, (_, at) => {
      const itemId = this.added[at];
      return itemId ? { itemId, from: OWN_TAPS } : { isNull: true };
    });
    this.txt_chance.markup = this.next ? `成功率：${Html.str(`${Math.min(this.chance, CERTAIN) / 100}%`, 'heading')}` : '';
    this.txt_tip.text = this.next ? '炼魂等级越高，强星上限越高' : '';
  }
  private add(itemId: number): void {
    if (gd.bag.getCount(itemId, { merge: true }) <= this.added.filter((one) => one === itemId).length) this.onTouchAdd();
    else if (this.chance >= CERTAIN) ncm.err('成功率已达100%');
    else if (this.added.length < PLACES) {
      this.added.push(itemId);
      this.updateChance();
    }
  }
  /** Where incense comes from. */
  private onTouchAdd(): void {
    uim.show(UIType.itemSources, new UIData(undefined, Number(Object.keys(this._chanceEnhanceMap)[0])));
  }
  private refine(): void {
    const { chosen, radioSelect: page, heroType, answer } = this;
    if (!chosen || answer.waits) return;
    answer.begin();
    gd.forge.refineSoul(page, chosen, heroType, this.added);
  }

  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'soulRefined') this.changed(payload === true);
    else if (id === 'bag' && this.radioSelect === ForgeData.PAGE_INVENTORY) this.updateInfo();
    else if (id === 'bag') {
      this.updateChance();
      this.updateCost();
    }
  }
  private changed(worked: boolean): void {
    this.answer.end();
    this.added = [];
    this.updateInfo();
    this.playResult(worked, ['soulSuccess', 'soulFailure']);
  }
}
