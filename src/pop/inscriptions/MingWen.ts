// Inscriptions in the holes of a piece: a hole is unlocked, takes an inscription, and may give it back.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { ALTAR, pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { HOLES, INSCRIPTION } from '../../data/MingWenData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net, uim } from '../../globals.ts';
import { button, group, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { gemSocket } from '../gems/BaoshiRender.ts';

const MAIN = 10;
/** Hundredths of a per cent that each bought unit adds to taking out. */
export const UNIT = 1000;

class MingWenRow extends PieceRow {
  protected override note(): string {
    const own = gd.mingwen.checkHaveMingWen(this.data);
    return own ? `铭文 ${own}枚` : '未镶嵌铭文';
  }
  protected override ready(): boolean {
    return gd.mingwen.checkXiangQianHint(this.data);
  }
}
class MingWenIcon extends BagEquipRender {
  protected override readonly framed = true;
}
const wide = { width: ALTAR.width, align: 'center' } as const;
const MingWenSkin = pieceSkin(MingWenRow, '解锁孔位', {
  icon0: gemSocket({ x: 146, y: 140 }),
  icon1: gemSocket({ x: 256, y: 140 }),
  icon2: gemSocket({ x: 366, y: 140 }),
  itemGro: group(
    { x: 60, y: 228 },
    {
      itemScro: scroller(
        { width: 452, height: 64, horizontal: true, vertical: false },
        { itemList: list(MingWenIcon, { columns: Number.POSITIVE_INFINITY, gap: 6, empty: '背包中没有铭文' }) },
      ),
      btn_left: button('', { x: -36, y: 14, width: 32, height: 32, up: 'btn_left' }),
      btn_right: button('', { x: 456, y: 14, width: 32, height: 32, up: 'btn_right' }),
    },
  ),
  txt_desc: label('', { ...wide, y: 300, lineHeight: 22 }),
  txt_gailv: label('', { ...wide, y: 326 }),
  btn_add: button('', { width: 24, height: 24, up: 'btn-add' }),
});

export class MingWen extends skinned(PiecePage, MingWenSkin) {
  /** The chosen hole, from 0. */
  private hole = 0;
  private get icons() {
    return [this.icon0, this.icon1, this.icon2];
  }

  protected override myCreated(): void {
    super.myCreated();
    this.item.y = 56;
    for (const part of [this.txt_now, this.txt_next, this.txt_no0, this.txt_no, this.img_arrow, this.grp_eff]) part.visible = false;
    for (const [at, icon] of this.icons.entries()) icon.on(TP, () => this.showSelectIcon(at));
    this.itemList.itemTap.on(() => this.describe());
    this.btn_left.on(TP, () => this.itemScro.glide({ scrollH: Math.max(0, this.itemScro.scrollH - 66) }, 200));
    this.btn_right.on(TP, () => this.itemScro.glide({ scrollH: Math.min(this.itemScro.maxH, this.itemScro.scrollH + 66) }, 200));
    this.itemScro.scroll.on(() => this.scrollChange());
    this.btn_add.on(TP, () => uim.show(UIType.inscriptionChance, new UIData(this.inscription)));
    this.bgGrp.on(TP, () => {
      if (gd.mingwen.ChaiJieBuyGailvLock) return;
      this.clearBuynum();
      this.showSelectIcon(this.hole);
    });
    this.btn_question.on(TP, () => this.showRules(TextId.inscriptions));
    this.upBtn.on(TP, () => this.act());
    this.owns(() => this.clearBuynum());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.mingwen);
  }
  override btnChangeHero(): void {
    this.onSelected(this.radioSelect);
  }
  protected override fits(piece: Piece): boolean {
    const slot = cm.item[piece.itemId ?? 0]?.[ItemCol.slot] ?? 0;
    return slot >= 1 && slot <= MAIN;
  }
  private clearBuynum(): void {
    assign(gd.mingwen, { ChaiJieBuyGailv: 0, ChaiJieBuyGailvSelectNum: 0 });
  }
  private beanOf(hole: number) {
    const name = HOLES[hole];
    return name && this.chosen?.mingWenListBean?.[name];
  }
  private get inscription() {
    return cm.mingwen[this.beanOf(this.hole)?.mingWenId ?? 0];
  }

  protected override choose(): void {
    this.clearBuynum();
    this.hole = 0;
    super.choose();
  }
  protected override updaAttr(): void {
    this.compare(undefined, undefined);
    for (const part of [this.txt_no0, this.txt_no, this.img_arrow]) part.visible = false;
    for (const [at, icon] of this.icons.entries()) {
      const bean = this.beanOf(at);
      icon.data = bean?.mingWenId ? { itemId: bean.mingWenId, from: 10 } : { isNull: true };
      icon.locked = !bean;
    }
    this.showSelectIcon(this.hole);
  }
  private showSelectIcon(hole: number): void {
    this.hole = hole;
    const bean = this.beanOf(hole);
    const { inscription: row } = this;
    const isEmpty = !!bean && !bean.mingWenId;
    for (const [at, icon] of this.icons.entries()) icon.selected = at === hole;
    this.itemGro.visible = isEmpty;
    this.txt_gailv.visible = !!row;
    this.btn_add.visible = !!row?.probabilityCost;
    this.upBtn.label = !bean ? '解锁孔位' : isEmpty ? '铭文镶嵌' : '拆卸铭文';
    this.upBtn.enabled = !!this.chosen;
    const cost = bean ? row?.cost : cm.global[GlobalId.inscriptionHoles]?.value.split('|')[hole];
    this.addUseConsumption(cost && this.chosen ? { cost } : null, 222, 356);
    if (!bean) this.txt_desc.markup = this.chosen ? '当前铭文孔位未解锁' : '';
    if (row) {
      const bought = gd.mingwen.ChaiJieBuyGailvSelectNum * UNIT;
      this.txt_desc.markup = row.tips;
      this.txt_gailv.markup = `拆卸成功率：${(row.probability ?? 10_000) / 100}%${bought ? Html.str(` +${bought / 100}%`, 'good') : ''}`;
      this.txt_gailv.followedBy(this.btn_add);
    }
    if (isEmpty) this.listInscriptions();
  }
  private listInscriptions(): void {
    const own = gd.bag.MingwenList.filter(({ mingWenId }) => cm.item[mingWenId]?.[ItemCol.useType] === INSCRIPTION);
    this.itemList.items = own.map(({ mingWenId, lid }): Partial<GridData> => ({ itemId: mingWenId, lid, from: 10 }));
    if (own.length && !this.itemList.selectedItem) this.itemList.selectedIndex = 0;
    this.scrollChange();
    this.describe();
  }
  private scrollChange(): void {
    this.btn_left.visible = this.itemScro.scrollH > 0;
    this.btn_right.visible = this.itemScro.scrollH < this.itemScro.maxH;
  }
  private describe(): void {
    this.txt_desc.markup = cm.mingwen[this.itemList.selectedItem?.itemId ?? 0]?.tips;
  }

  private act(): void {
    const { chosen, heroType, radioSelect } = this;
    if (!chosen) {
      ncm.err('当前没有选中装备');
      return;
    }
    const isWorn = radioSelect === ForgeData.PAGE_EQUIPPED;
    const slot = isWorn ? (chosen.index ?? 0) : 0;
    const piece = [heroType, isWorn ? 0 : 1, slot, chosen.lid ?? Long.Zero] as const;
    const hole = this.hole + 1;
    const model = net.MingwenModel.ins();
    const bean = this.beanOf(this.hole);
    if (!bean) model.openHole(...piece, hole);
    else if (bean.mingWenId) model.takeOut(...piece, hole, gd.mingwen.ChaiJieBuyGailv, gd.mingwen.ChaiJieBuyGailvSelectNum);
    else {
      const inscription = this.itemList.selectedItem?.itemId;
      if (!inscription) {
        ncm.err('当前没有选中要镶嵌的铭文');
        return;
      }
      const set = () => model.set(...piece, inscription, hole);
      const reason = gd.mingwen.checkActiveEffect(heroType, inscription, hole, undefined, slot);
      if (reason > 0) alertDlgManager.showAlertById(QuestionId.sameInscription, (answer) => answer === 'AGREE' && set(), [reason]);
      else set();
    }
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'inscriptionTakenOut') {
      this.clearBuynum();
      this.playResult(payload === true, ['soulSucEff', 'failureEff']);
    }
    if (id === 'chanceBought') this.showSelectIcon(this.hole);
    if (id === 'bag' || id === 'inscriptionBag' || id === 'inscriptionTakenOut') this.updateInfo();
  }
}
