// Tempering: the level of a slot, whatever is worn there.
import { dressOf } from '../../controls/dress.ts';
import { type ReinForceVo, reinForceVo } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { audioManager, cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { RefineSuitRow } from '../../tables/forge.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { NewForgePop_jlSkin } from './NewForgePop_jl.skin.ts';
import { pictureOf, protection, temperingOf } from './tempering.ts';

const TAP_SOUND = 100;
const WORKED = 2000;
/** The blow falls a little later. */
const BLOW = 200;
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 401, 402, 403, 404, 405, 406];
const FULL = '已满级';

export class NewForgePop_jl extends skinned(UIBase, NewForgePop_jlSkin) {
  /** The chosen slot by its place, -1 for none. */
  private selectIndex = -1;
  private ifProtect = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.lists.itemTap.on(() => audioManager.playSound(TAP_SOUND));
    this.lists.choice.on((slot) => this.selectItem(slot));
    this.upBtn.on(TP, () => this.temper());
    this.checkGro.on(TP, () => {
      this.ifProtect = 1 - this.ifProtect;
      this.ckb_protect.selected = this.ifProtect === 1;
    });
    this.Btn_question.on(TP, () => showRules(TextId.tempering));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.forge, gd.bag);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.selectIndex = -1;
    this.figure.dress(dressOf(true, this.heroType));
    this.draw();
    this.selectItem(this.equipList[0]);
    this.updaAttr();
  }
  private get equipList(): ReinForceVo[] {
    const known = gd.forge.refinesOf(this.heroType);
    return SLOTS.map((slot) => known[slot] ?? reinForceVo(slot, 0, 0, this.heroType)).sort((a, b) => a.cindex - b.cindex);
  }
  private get vo(): ReinForceVo | undefined {
    return this.equipList.find(({ cindex }) => cindex === this.selectIndex);
  }
  private draw(): void {
    this.lists.items = this.equipList;
    this.markChosen();
    this.showSuitAttr();
  }
  private markChosen(): void {
    this.lists.selectedIndex = this.equipList.findIndex(({ cindex }) => cindex === this.selectIndex);
  }
  /** A slot that is not open yet tells what it asks, and the choice stays. */
  private selectItem(slot: ReinForceVo | undefined): void {
    if (!slot || slot.cindex === this.selectIndex) return;
    const { next } = temperingOf(slot.index, this.heroType);
    if (!slot.level && next && !next.isOpen) ncm.err(next.asks);
    else this.selectIndex = slot.cindex;
    this.markChosen();
    this.updaAttr();
  }

  private updaAttr(): void {
    const { vo, heroType } = this;
    const { level, now, next } = temperingOf(vo?.index ?? 0, heroType);
    const isHero = heroType === 2;
    const tight = (text: string) => text.replaceAll('　　', '  ');
    this.img_cur.source = this.img_next.source = vo ? pictureOf(vo.cindex, heroType) : '';
    this.img_arrow.visible = !!vo;
    this.txt_part.text = vo ? Logic.getPosName(vo.index) : '';
    this.txt_none.text = vo ? '' : (temperingOf(SLOTS[0] ?? 0, heroType).next?.asks ?? '');
    this.txt_level.text = vo ? `+${level}` : '';
    this.txt_levelnext.text = vo ? `+${next ? level + 1 : level}` : '';
    const zero = CommonUtils.getZeroAttr(next?.attribute, (isHero ? gd.hero : gd.player).career);
    this.txt_attr0.markup = tight(
      CommonUtils.getAttr(now?.attribute ?? zero, { isHero, nameColor: Logic.getCol(228), valueColor: Logic.getCol(228) }),
    );
    this.txt_attr1.markup = next
      ? tight(CommonUtils.getAttr(next.attribute, { isHero, isCur: false, nameColor: Logic.getCol(228) }))
      : vo
        ? FULL
        : '';
    this.txt_chance.markup = vo ? `成功率：${Html.str(`${next ? next.chance / 100 : 100}%`, 'heading')}` : '';
    this.updaCost();
  }
  private updaCost(): void {
    const { vo, heroType } = this;
    const next = vo && temperingOf(vo.index, heroType).next;
    this.addUseConsumption(next && { cost: next.cost, addbol: true }, 606, 300);
    this.txt_cost.markup = vo && !next ? Html.str(FULL, Logic.getCol(49)) : '';
    this.checkGro.visible = !!next?.charm;
    if (next?.charm) this.txt_protect.markup = protection(next.charm);
    this.upBtn.enabled = !!next;
    this.updateUIEff(this.upBtn, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private temper(): void {
    const { vo, heroType, ifProtect } = this;
    if (!vo) return;
    const isSafe = ifProtect && temperingOf(vo.index, heroType).next?.charm;
    net.RefineModel.ins().refine(heroType, vo.index, isSafe ? 1 : 0);
  }

  /** The suit that all slots have reached, or the first one that they haven't; and the one after it. */
  private showSuitAttr(): void {
    const suits = Object.values(cm.refineSuit).filter((suit) => suit !== undefined);
    const lowest = Math.min(...this.equipList.map(({ level }) => level));
    const reached = suits.findLastIndex(({ level }) => level <= lowest);
    const [now, next] = reached < 0 ? [suits[0], suits[1]] : [suits[reached], suits[reached + 1] ?? suits[reached]];
    this.txt_cur.markup = this.headOf(now);
    this.txt_nextSuit.markup = this.headOf(next);
    this.curList.items = this.linesOf(now, reached < 0 ? 50 : 46);
    this.nextList.items = this.linesOf(next, 50);
  }
  private headOf(suit: RefineSuitRow | undefined): string {
    if (!suit) return '';
    const slots = splitNum(suit.equipSlot, '#');
    const known = gd.forge.refinesOf(this.heroType);
    const done = slots.filter((slot) => (known[slot]?.level ?? 0) >= suit.level).length;
    return `${suit.name} ${Html.met(`(${done}/${slots.length})`, done === slots.length)}`;
  }
  private linesOf(suit: RefineSuitRow | undefined, valueStyle: number) {
    const look = { isHero: this.heroType === 2, nameColor: Logic.getCol(46), valueColor: Logic.getCol(valueStyle) };
    return CommonUtils.getZSAttr(suit?.attribute, look);
  }

  override update(id: Note, payload?: unknown): void {
    if (id === 'bag') {
      this.lists.items = this.equipList;
      this.markChosen();
      this.updaCost();
    } else if (id === 'temperings') this.draw();
    else if (id === 'tempered') {
      this.draw();
      this.updaAttr();
      this.after(BLOW, () => this.playResult((payload as { result: number }).result === 1));
    }
  }
  private playResult(worked: boolean): void {
    if (worked) audioManager.playSound(WORKED);
    else tellFailure('淬炼失败');
    CommonUtils.showonceEffect(worked ? 'clSuc_eff' : 'clFail_eff', this, 124, 25);
  }
}
