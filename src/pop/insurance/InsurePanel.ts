// Insures pieces of one group of slots, or takes their insurance back.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { itemName } from '../../controls/itemName.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { InsurePanelSkin } from './InsurePanel.skin.ts';

/** Slots of each group, which is also a key of `cm.cover`. */
const GROUPS: Record<number, readonly [from: number, to: number]> = { 1: [1, 10], 2: [159, 170], 3: [41, 54] };
/** Insurances, and whatever either role wears. */
const REDRAWS = new Set<Note>(['pieceInsured', 'insuranceRemoved', 'worn', 'heroWorn', 'artifactsWorn', 'heroArtifactsWorn', 'zodiacWorn']);
/** The list sorts taps out itself. */
const FROM = 10;

/** What can be done: the words of each, its question, and the request. */
const STATES = {
  1: {
    words: '选择要投保的装备',
    button: '投 保',
    other: '已投保装备',
    desc: '投保后，死亡时不会掉落该装备。',
    ask: 'tips',
    question: QuestionId.insure,
    request: (role: number, lid: Long) => net.InsureequipModel.ins().insure(role, lid),
  },
  2: {
    words: '已投保的装备',
    button: '解除投保',
    other: '返回投保',
    desc: '解除投保后，装备可以交易和丢弃。',
    ask: 'tips1',
    question: QuestionId.endInsurance,
    request: (role: number, lid: Long) => net.InsureequipModel.ins().release(role, lid),
  },
} as const;

abstract class InsurePanel extends skinned(UIBase, InsurePanelSkin) {
  protected abstract readonly curGro: number;
  private InsureState: 1 | 2 = 1;

  private get curItem(): Cell {
    return this.items.selectedItem;
  }
  protected override myCreated(): void {
    this.items.itemTap.on(() => this.updateCost());
    this.change_state.on(TP, () => {
      this.InsureState = this.InsureState === 1 ? 2 : 1;
      this.updateInfo();
    });
    this.btn_buy1.on(TP, () => this.act());
    this.img_desc.on(TP, () => showRules(TextId.insurance));
  }
  protected override refr(): void {
    this.bindSubject(gd.insure, gd.bag, gd.player, gd.hero);
    this.updateInfo();
  }
  override btnChangeHero(): void {
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'pieceInsured') CommonUtils.showonceEffect('insureEff', this, this.cell.x - 90, this.cell.y - 90);
    if (REDRAWS.has(id)) this.updateInfo();
    if (id === 'bag') this.updateCost();
  }

  /** Worn pieces first, by slot, then those of the bag. */
  private updateInfo(): void {
    const { InsureState: state, heroType } = this;
    const [from, to] = GROUPS[this.curGro] ?? [0, 0];
    const wants = ({ itemId = 0, lid }: Partial<GridData>): boolean => {
      if (!lid) return false;
      return state === 2 ? gd.insure.isInsureEquip(lid) : !gd.insure.isInsureEquip(lid) && !!cm.item[itemId]?.[ItemCol.insurable];
    };
    const cell = (piece: Partial<GridData>, param: string): GridData =>
      assign(GridFactory.createEquipGridVoBag(piece.itemId ?? 0, piece.lid, 1, FROM, piece as object), { param });
    const worn = Object.entries(byRole(heroType, gd.player, gd.hero).equipInfo).filter(
      ([slot, piece]) => Number(slot) >= from && Number(slot) <= to && wants(piece),
    );
    const stored = gd.bag.equipList.filter((piece) => {
      const slot = cm.item[piece.itemId]?.[ItemCol.slot] ?? 0;
      return slot >= from && slot <= to && wants(piece);
    });
    this.items.items = [...worn.map(([, piece]) => cell(piece, '穿')), ...stored.map((piece) => cell(piece, state === 2 ? '保' : ''))];
    this.img_cells.visible = this.items.items.length > 0;
    const { words, button, other, desc } = STATES[state];
    this.insure_words.text = words;
    this.change_state.label = other;
    this.txt_desc.text = desc;
    this.btn_buy1.label = button;
    this.updateCost();
  }
  private get cost(): [itemId: number, count: number] | undefined {
    const [cost] = pairs(cm.cover[this.curGro]?.[this.curItem?.itemId ?? 0]?.cost);
    return cost && cm.item[cost[0]] ? cost : undefined;
  }
  private updateCost(): void {
    const { curItem, cost, InsureState: state } = this;
    this.btn_buy1.enabled = !!curItem && (state === 2 || !!cost);
    this.cell.data = curItem ? { ...curItem, selected: false } : { isNull: true };
    assign(this.txt_name, curItem ? itemName(curItem.itemId) : { text: '请选择装备', color: 'quiet' });
    this.cost1.markup = '';
    if (curItem && cost && state === 1) {
      const [id, count] = cost;
      CommonUtils.showCostInfo0(Logic.priceName(id), gd.bag.getCount(id, { merge: true }), count, this.cost1);
    }
    const back = curItem && state === 2 ? cm.cover[this.curGro]?.[curItem.itemId ?? 0]?.costReturn : undefined;
    this.addUseConsumption(back ? { cost: back, refund: true } : null, this.btn_buy1.x + 28, 332);
  }

  private act(): void {
    const { curItem, cost, InsureState } = this;
    const { ask, question, request: send } = STATES[InsureState];
    const lid = curItem?.lid;
    if (!lid) return;
    const request = () => send(this.heroType, lid);
    const args = InsureState === 1 && cost ? [cost[1], Logic.priceName(cost[0])] : [];
    askOnce({ ask: question, flag: [gd.insure, ask] }, request, ...args);
  }
}
export class InsureEquipment extends InsurePanel {
  protected readonly curGro = 1;
}
export class InsureArtifacts extends InsurePanel {
  protected readonly curGro = 2;
}
export class InsureRings extends InsurePanel {
  protected readonly curGro = 3;
}
