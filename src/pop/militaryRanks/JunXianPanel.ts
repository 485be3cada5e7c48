// Military ranks: the own one between its neighbours, what the next gives and asks.
import { nowAndNext } from '../../controls/nowAndNext.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { emblem, type FenghaoRender, rankCard } from './FenghaoRender.ts';

const MOVES = 500;
/** The talents are shown from this rank on. */
const TALENTS_FROM = 5;
/** By the distance from the rank in the middle. */
const PLACES: Record<number, { x: number; y: number; scaleX: number; scaleY: number }> = Object.fromEntries(
  [
    [-2, 5, 136, 0],
    [-1, 32, 150, 0.8],
    [0, 183, 164, 1],
    [1, 359, 150, 0.8],
    [2, 411, 136, 0],
  ].map(([away = 0, x = 0, y = 0, scale = 0]) => [away, { x, y: y - 60, scaleX: scale, scaleY: scale }]),
);
const RIGHT = 500;
const WIDE = 848 - RIGHT;
const column = { width: 150, lineHeight: 28 } as const;

const JunXianSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: RIGHT - 16, height: 460, grid: 8 }),
    img_fhIcon: image('', { x: 212, y: 14, width: 56, height: 56 }),
    img_fhWord: image('', { x: 182, y: 68 }),
    grp_fh: group(
      { width: RIGHT - 16, height: 260, y: 60 },
      { fhRender0: rankCard(), fhRender1: rankCard(), fhRender2: rankCard(), fhRender3: rankCard() },
    ),
    btn_left: button('', { x: 150, y: 330, width: 40, height: 40, up: 'img_left', grid: 0 }),
    btn_right: button('', { x: 290, y: 330, width: 40, height: 40, up: 'img_right', grid: 0 }),
    img_wjh: image('large/podium', { x: 192, y: 120, width: 96, height: 96 }),
    txt_wjh: label('尚未获得封号', { y: 236, width: RIGHT - 16, align: 'center', color: 'quiet' }),
    effectGro: group({}, {}),
    btn_desc: button('规 则', { x: 20, y: 408, width: 90 }),
    btn_tf: button('天 赋', { x: RIGHT - 126, y: 408, width: 90 }),
    bg_side: image('cell', { x: RIGHT, width: WIDE, height: 460, grid: 8 }),
    txt_now: label('当前', { x: RIGHT + 24, y: 24, size: 17, color: 'heading' }),
    txt_then: label('晋升后', { x: RIGHT + 184, y: 24, size: 17, color: 'heading' }),
    curList: label('', { x: RIGHT + 24, y: 60, ...column }),
    nextList: label('', { x: RIGHT + 184, y: 60, ...column }),
    txt_why: label('', { x: RIGHT, y: 340, width: WIDE, align: 'center', color: 0xff3b30 }),
    txt_full: label('已达最高封号', { x: RIGHT, y: 350, width: WIDE, align: 'center', color: 'good' }),
    btn_active: button('晋 升', { main: true, x: RIGHT + 99, y: 392, width: 150, height: 44 }),
  },
);

export class JunXianPanel extends skinned(UIBase, JunXianSkin) {
  private _curShowLv = 0;
  /** The timer at the end of a movement, 0 while nothing moves. */
  private _starMove = 0;

  private get isHero(): boolean {
    return this.heroType === 2;
  }
  private get rank(): number {
    return byRole(this.heroType, gd.lilian.junxian_lev, gd.lilian.herojunxian_lv);
  }
  private get cards(): FenghaoRender[] {
    return [this.fhRender0, this.fhRender1, this.fhRender2, this.fhRender3];
  }
  /** Every rank has one of the four cards. */
  private card(rank: number): FenghaoRender {
    const { cards } = this;
    return cards[(rank + cards.length) % cards.length] as FenghaoRender;
  }

  protected override myCreated(): void {
    this.btn_left.on(TP, () => this.moveFh(-1));
    this.btn_right.on(TP, () => this.moveFh(1));
    this.btn_active.on(TP, () => net.JunxianModel.ins().promote(this.heroType));
    this.btn_desc.on(TP, () => showRules(TextId.militaryRanks));
    this.btn_tf.visible = uim.has(UIType.talents);
    this.btn_tf.on(TP, () => uim.show(UIType.talents, new UIData(this.heroType)));
  }
  protected override refr(): void {
    this.bindSubject(gd.lilian, gd.angler, gd.bag);
    this.btnChangeHero();
  }
  override update(id: Note): void {
    if (id === 'militaryRank') {
      CommonUtils.burst('upgradeSuccess', this.effectGro, 242, 220);
      this.updateInfo();
    }
    if (id === 'bag') this.updateCost();
    if (id === 'dots') this.showTalentDot();
  }
  /** The rank that one looks at stays. */
  protected override conditionsChanged(): void {
    this.updateCost();
  }
  override btnChangeHero(): void {
    this.updateInfo();
    this.showTalentDot();
  }

  private updateInfo(): void {
    const { rank } = this;
    clock.clear(this._starMove);
    for (const card of this.cards) clock.stopTweens(card);
    this._starMove = 0;
    this._curShowLv = rank;
    this.grp_fh.visible = rank > 0;
    this.txt_wjh.visible = this.img_wjh.visible = rank === 0;
    for (const away of [2, -1, 1, 0]) this.place(rank + away, away);
    this.showMiddle();
    this.updateCost();
    nowAndNext([this.curList, this.nextList], this.heroType, cm.junxian[rank], cm.junxian[rank + 1], '已达最高封号');
  }
  private place(rank: number, away: number): FenghaoRender | null {
    const [card, row] = [this.card(rank), cm.junxian[rank]];
    const isThere = !!row && rank > 0;
    if (isThere) {
      card.m_herotype = this.heroType;
      card.data = row;
    }
    assign(card, { ...PLACES[away], ...(!isThere && { scaleX: 0, scaleY: 0 }) });
    return isThere ? card : null;
  }
  private showMiddle(): void {
    const shown = this._curShowLv;
    const { career } = byRole(this.heroType, gd.player, gd.hero);
    this.btn_left.visible = this.leadsTo(shown - 1);
    this.btn_right.visible = this.leadsTo(shown + 1);
    this.img_fhIcon.source = shown ? emblem(shown) : '';
    this.img_fhWord.source = shown ? `word_fenghaozy_${career - 1}_${String(shown).padStart(2, '0')}` : '';
    this.img_fhWord.whenLoaded(() => {
      this.img_fhWord.x = (RIGHT - 16 - this.img_fhWord.width) / 2;
    });
  }
  /** Nobody looks further than one rank above the own. */
  private leadsTo(rank: number): boolean {
    return this.rank > 0 && rank > 0 && !!cm.junxian[rank] && rank <= this.rank + 1;
  }
  private moveFh(direction: 1 | -1): void {
    const next = this._curShowLv + direction;
    if (this._starMove || !this.leadsTo(next)) return;
    this.place(next + direction, 2 * direction);
    for (const away of [-1, 0, 1, 2 * direction]) {
      const rank = this._curShowLv + away;
      if (rank > 0 && cm.junxian[rank]) clock.tween(this.card(rank)).to(PLACES[away - direction] ?? {}, MOVES);
    }
    this._starMove = this.after(MOVES, () => {
      this._starMove = 0;
      this._curShowLv = next;
      this.showMiddle();
    });
  }

  private updateCost(): void {
    const row = cm.junxian[this.rank];
    const cost = this.isHero ? row?.cost1 : row?.cost;
    const condition = this.isHero ? row?.condition1 : row?.condition;
    const met = Logic.checkCondition(condition);
    this.txt_full.visible = !cost;
    this.btn_active.enabled = !!cost;
    this.txt_why.text = cost && !met ? Logic.getDiscontentCondition(condition) : '';
    this.addUseConsumption(cost ? { cost, needShowAll: true, addbol: true } : null, RIGHT + 99, 326, met);
    this.updateUIEff(this.btn_active, cost && met && Logic.checkCostItems(cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private showTalentDot(): void {
    const waits = this.isHero ? gd.angler.skill_tf_hero : gd.angler.skill_tf;
    this.updateHint(this.btn_tf, waits === 1 && this._curShowLv >= TALENTS_FROM, 10, -1);
  }
}
