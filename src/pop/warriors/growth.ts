// Cards rise here: by levels, or by stars along ten points. The owned ones stand at the left.
import type { Note } from '../../data/notifications.ts';
import type { WarriorCard } from '../../data/WarriorData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, clock, cm, gd, net } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { cardFace, WarriorSjRender } from './CardFace.ts';

const POINTS = 10;
/** Seconds for which the panel of returned things stands. */
const STAYS = 3;
const [MIDDLE, RIGHT] = [446, 594];
const COLUMN = 125;
const column = { width: COLUMN, lineHeight: 26, size: 14 } as const;
const GrowthSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller(
      { width: 428, height: 460 },
      { zjlist: list(WarriorSjRender, { columns: 3, gap: 10, virtual: false, empty: '暂无战将' }) },
    ),
    bg: image('cell', { x: MIDDLE - 4, width: 848 - MIDDLE + 4, height: 460, grid: 8 }),
    now_war: cardFace({ x: MIDDLE + 8, y: 16 }),
    txt_now: label('当前', { x: RIGHT, y: 16, size: 16, color: 'heading' }),
    txt_then: label('提升后', { x: RIGHT + COLUMN, y: 16, size: 16, color: 'heading' }),
    curData: label('', { x: RIGHT, y: 44, ...column }),
    nextData: label('', { x: RIGHT + COLUMN, y: 44, ...column }),
    points: group({ x: MIDDLE + 34, y: 246, columns: POINTS, gap: 10, visible: false }, {}),
    txt_max: label('已达最高等级', { x: MIDDLE, y: 300, width: 398, align: 'center', color: 'good' }),
    btn_sj: button('升 级', { main: true, x: MIDDLE + 126, y: 396, width: 150, height: 44 }),
    btn_cz: button('重 置', { x: MIDDLE + 12, y: 400, width: 90 }),
    img_desc: button('规 则', { x: 848 - 102, y: 400, width: 90 }),
    recover_grp: group(
      { x: 264, y: 110, width: 320, height: 240, visible: false },
      {
        bg_recover: image('panel', { width: 320, height: 240, grid: 48, touchEnabled: true }),
        txt_title: label('重置返还', { y: 16, width: 320, align: 'center', size: 18, color: 'heading' }),
        txt_num: label('', { x: 24, y: 56, width: 272, align: 'center', lineHeight: 26 }),
        txt_time: label('', { y: 204, width: 320, align: 'center', color: 'quiet' }),
        recover_img: button('', { x: 276, y: 8, width: 32, height: 32, up: 'btn-close' }),
      },
    ),
  },
);

/** What a card has, gets and costs next; without a next step there is no `next`. */
type Step = { now: string; next?: string | undefined; cost?: string | undefined };
const levelOf = ({ attribute, nextAttribute, cost }: WarriorCard): Step => ({ now: attribute, next: nextAttribute, cost });
function starOf({ itemId, star }: WarriorCard): Step {
  const [now, next] = [cm.cardStar[itemId]?.[star], cm.cardStar[itemId]?.[star + 1]];
  return { now: now?.attribute ?? '', next: next?.attribute, cost: now?.cost };
}
/** Whether some card could take such a step now. */
const someRise = (stepOf: (card: WarriorCard) => Step) => () =>
  gd.warrior.sortarr().some((card) => {
    const { next, cost } = stepOf(card);
    return !!next && !!cost && Logic.checkCostItems(cost);
  });
export const levelsRise = someRise(levelOf);
export const starsRise = someRise(starOf);

abstract class CardGrowth extends skinned(UIBase, GrowthSkin) {
  protected chosen: WarriorCard | undefined;
  private lastlid: Long | undefined;
  protected abstract readonly rules: TextId;
  protected abstract readonly stepOf: (card: WarriorCard) => Step;
  protected abstract raise(lid: Long): void;

  protected override myCreated(): void {
    this.zjlist.itemTap.on((card) => {
      this.lastlid = (card as WarriorCard).lid;
      this.choose(card as WarriorCard);
    });
    this.btn_sj.on(TP, () => this.chosen && this.raise(this.chosen.lid));
    this.img_desc.on(TP, () => showRules(this.rules));
  }
  protected override refr(): void {
    this.bindSubject(gd.warrior, gd.bag, gd.angler);
    this.recover_grp.visible = false;
    this.updateInfo(true);
  }
  override update(id: Note, _payload?: unknown): void {
    if (id === 'cardsInUse') this.updateInfo(false);
  }
  private updateInfo(first: boolean): void {
    const cards = gd.warrior.sortarr();
    this.zjlist.items = cards;
    this.choose((!first && this.lastlid && cards.find(({ lid }) => lid.equals(this.lastlid as Long))) || cards[0]);
  }
  protected choose(card: WarriorCard | undefined): void {
    this.chosen = card;
    this.now_war.data = card;
    for (const [i, one] of this.zjlist.items.source.entries())
      (this.zjlist.row(i) as WarriorSjRender | undefined)?.onClickBol(!!card && (one as WarriorCard).lid.equals(card.lid));
    const { now = '', next, cost } = card ? this.stepOf(card) : {};
    this.curData.markup = CommonUtils.getAttr(now);
    this.nextData.markup = next ? CommonUtils.getAttr(next, { isCur: false }) : '';
    this.txt_max.visible = !!card && !next;
    this.btn_sj.visible = !!next;
    this.btn_sj.enabled = !!cost;
    this.addUseConsumption(next && cost ? { cost, addbol: true } : null, MIDDLE + 126, 356);
  }
}

export class WarriorSjPop extends CardGrowth {
  protected readonly rules = TextId.warriorLevels;
  protected readonly stepOf = levelOf;
  private left = 0;
  private countdown = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_cz.on(TP, () => this.reset());
    this.recover_img.on(TP, () => this.fold());
  }
  override update(id: Note, payload?: unknown): void {
    // Before the record is replaced it still tells what a reset gives back.
    if (id === 'cardReset') this.showRefund();
    super.update(id, payload);
  }
  protected override choose(card: WarriorCard | undefined): void {
    if (card?.resetCost) this.refund = card.resetCost;
    super.choose(card);
    this.btn_cz.visible = !!card?.attribute;
  }
  private refund = '';
  protected raise(lid: Long): void {
    net.CardstarModel.ins().raiseLevel(lid);
  }
  private reset(): void {
    const { chosen } = this;
    const [[itemId, count] = [0, 0]] = pairs(cm.global[GlobalId.warriorReset]?.value);
    const price = `${Logic.priceName(itemId)}*${count}`;
    if (chosen)
      alertDlgManager.showAlertById(
        QuestionId.resetWarrior,
        (answer) => answer.startsWith('AGREE') && net.CardstarModel.ins().resetCard(chosen.lid),
        [price],
      );
  }
  private showRefund(): void {
    const lines = pairs(this.refund).flatMap(([id, count]) => (cm.item[id] ? [`${cm.item[id]?.[ItemCol.name]} X ${count}`] : []));
    this.txt_num.text = lines.join('\n');
    this.fold();
    this.recover_grp.visible = true;
    this.left = STAYS + 1;
    this.tick();
    this.countdown = this.every(1000, () => this.tick());
  }
  private tick(): void {
    this.left--;
    this.txt_time.text = `(${this.left})`;
    if (this.left <= 0) this.fold();
  }
  private fold(): void {
    clock.clear(this.countdown);
    this.recover_grp.visible = false;
  }
}

const starPoint = (lit: boolean) => assign(new Image(), { source: lit ? 'sq_act' : 'sq_unact', width: 24, height: 24 });
export class WarriorSxPop extends CardGrowth {
  protected readonly rules = TextId.warriorStars;
  protected readonly stepOf = starOf;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_sj.label = '升 星';
    this.btn_cz.visible = false;
    this.points.visible = true;
  }
  protected override choose(card: WarriorCard | undefined): void {
    super.choose(card);
    const lit = card ? (cm.cardStar[card.itemId]?.[card.star]?.point ?? 0) : 0;
    for (const old of [...this.points.children] as Image[]) old.dispose();
    for (let i = 0; i < POINTS; i++) this.points.addChild(starPoint(i < lit));
    this.points.arrange();
  }
  protected raise(lid: Long): void {
    net.CardstarModel.ins().raiseStar(lid);
  }
}
