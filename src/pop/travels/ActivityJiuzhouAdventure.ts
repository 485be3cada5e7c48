// The adventure: dice lead a piece round the board; what happens there is up to the server, and sometimes to the player.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { ease } from '../../engine/ease.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, clock, cm, gd, ncm, net } from '../../globals.ts';
import type { Image } from '../../kit/image.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityRow, TravelGroundRow, TravelRewardRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import type { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { showRules } from '../../ui/showRules.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { ActivityJiuzhouAdventureSkin, BAR, PLACES } from './ActivityJiuzhouAdventure.skin.ts';
import { cellOf } from './rows.ts';

const [COMMON, WISH] = [1, 2];
const FACE = 60;
const ROUNDS = 3;
const [ROLL, PAUSE, STEP] = [3000, 600, 400];
/** Rewards along the way; behind them stand the choices of the lap's end. */
const ON_WAY = 3;
type Rolled = { plugNum: number; tianping: boolean; type: number };

export class ActivityJiuzhouAdventure extends skinned(PopUpBase, ActivityJiuzhouAdventureSkin) {
  private actMsg: ActivityRow | undefined;
  /** A roll is shown. */
  private moving = false;
  private readonly roll = new Awaited(this);
  private stays = false;
  private steps = 0;
  /** What lies on the last place is told once the piece stands there. */
  private tell = () => {};
  private place = 1;
  private timer = 0;
  private cfg: TravelGroundRow | undefined;
  private readonly left = new Countdown(this, (seconds) => {
    if (this.actMsg) this.txt_left.text = ActivityTimeUtil.leftOf(seconds, this.actMsg);
  });

  protected override myCreated(): void {
    super.myCreated();
    this.img_dial.pivot.set(this.img_dial.width / 2);
    this.img_dial0.pivot.set(this.img_dial0.width / 2);
    for (const [dial, die, roll] of [
      [this.img_dial, this.btn_common, () => this.rollCommon()],
      [this.img_dial0, this.btn_wish, () => this.askEvent() || this.toggleWishes()],
    ] as const) {
      dial.on('pointerdown', () => this.press(die, true));
      for (const lift of ['pointerup', 'pointerupoutside'] as const) dial.on(lift, () => this.press(die, false));
      dial.on(TP, roll);
    }
    this.btn_wished.on(TP, () => this.rollWished());
    this.btn_close_wishes.on(TP, () => this.toggleWishes(false));
    this.btn_box.on(TP, () => this.toggleChoice());
    this.btn_close_choice.on(TP, () => this.toggleChoice(false));
    this.btn_choice.on(TP, () => this.takeChoice());
    this.btn_laps.on(TP, () => this.toggleLaps());
    this.btn_close_laps.on(TP, () => this.toggleLaps());
    this.btn_cancel.on(TP, () => this.answer(false));
    this.btn_agree.on(TP, () => this.agree());
    this.img_desc.on(TP, () => showRules(TextId.adventure));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.bag);
    this.actMsg = gd.activity.checkAdventureOpen() ? gd.activity.adventure.curAdCfg : undefined;
    if (!this.actMsg) return;
    untilEnd(this.left, this.actMsg);
    this.showItems();
    this.showDice();
    this.updateInfor();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bag') this.showDice();
    if (id === 'adventureBoard') this.updateInfor();
    if (id === 'adventureRoll') this.rolled(payload as Rolled);
  }
  private press(die: Image, down: boolean): void {
    die.source = down ? 'adv_tx1' : 'adv_tx';
  }

  // The board

  private get ground(): TravelGroundRow[] {
    return Object.values(cm.travelground[this.actMsg?.id ?? 0] ?? {}) as TravelGroundRow[];
  }
  private showItems(): void {
    for (const cell of [...this.cells.children]) (cell as Box).dispose();
    for (const [i, { reward }] of this.ground.slice(0, PLACES.length).entries()) {
      const [[itemId, count] = [0, 0]] = pairs(reward);
      const cell = this.cells.addChild(assign(new BagEquipRender(), PLACES[i] ?? {}));
      cell.data = { itemId, count };
    }
  }
  private showDice(): void {
    const dice = splitNum(this.actMsg?.param, '#');
    for (const [i, text] of [this.txt_common, this.txt_wish].entries()) {
      const die = dice[i] ?? 0;
      const left = gd.bag.getCount(die, { merge: true });
      text.text = `${cm.item[die]?.[ItemCol.name] ?? ''}\n剩余数量：${left}`;
      this.updateHint(i ? this.btn_wish : this.btn_common, left > 0);
    }
  }
  private updateInfor(): void {
    const info = gd.activity.adventure.adventureInfor;
    if (!info || this.moving) return;
    this.place = info.curIndex;
    this.img_piece.position.set(...this.standing(this.place));
    this.updateDownReward();
    this.askEvent();
  }
  private standing(place: number): [x: number, y: number] {
    const { x, y } = PLACES[place - 1] ?? { x: 0, y: 0 };
    return [x + 12, y + 9];
  }

  // Dice

  private rollCommon(): void {
    if (this.askEvent() || this.busy) return;
    this.roll.begin();
    net.ActivityModel.ins().rollAdventure(COMMON, 0);
  }
  private toggleWishes(open = !this.grp_wishes.visible): void {
    this.grp_wishes.visible = open;
    this.numbers.selectedValue = 0;
  }
  private rollWished(): void {
    if (this.busy) return;
    const wished = this.numbers.selectedValue;
    if (!wished) {
      ncm.err('请选择想要的点数！');
      return;
    }
    this.roll.begin();
    net.ActivityModel.ins().rollAdventure(WISH, wished);
    this.toggleWishes(false);
  }
  private get busy(): boolean {
    return this.moving || this.roll.waits;
  }
  private rolled({ plugNum, tianping, type }: Rolled): void {
    const dial = type === COMMON ? this.img_dial : this.img_dial0;
    this.roll.end();
    this.moving = true;
    this.tell = this.owns(ncm.keepBack());
    const face = 360 + (plugNum - 1) * FACE;
    this.stays = tianping;
    this.steps = plugNum;
    if (this.btn_check.selected) {
      dial.rotation = face;
      this.walkSoon();
      return;
    }
    dial.rotation %= 360;
    this.img_dial.touchEnabled = false;
    clock
      .tween(dial)
      .to({ rotation: ROUNDS * 360 + face }, ROLL, ease.cubicInOut)
      .call(() => {
        this.img_dial.touchEnabled = true;
        this.walkSoon();
      });
  }
  private walkSoon(): void {
    clock.clear(this.timer);
    this.timer = this.after(PAUSE, () => {
      if (this.stays) this.arrive();
      else this.step();
    });
  }
  private arrive(): void {
    this.stays = this.moving = false;
    this.tell();
    this.updateDownReward();
  }
  private step(): void {
    if (this.steps <= 0) {
      this.arrive();
      this.askEvent();
      return;
    }
    this.steps--;
    this.place = (this.place % PLACES.length) + 1;
    const [x, y] = this.standing(this.place);
    clock
      .tween(this.img_piece)
      .to({ x, y }, STEP)
      .call(() => this.step());
  }

  // Events

  /** Whether the player still has to answer one. */
  private askEvent(): boolean {
    const event = gd.activity.adventure.adventureInfor?.curEvent;
    const row = event ? (cm.travelground[this.actMsg?.id ?? 0]?.[event] as TravelGroundRow | undefined) : undefined;
    if (!row?.type) return false;
    const text = cm.tipsBox[splitNum(row.tipsid, '#')[0] ?? 0];
    const [cancel = '', agree = ''] = text?.buttons?.split('#') ?? [];
    const ends = row.type === 3;
    this.cfg = row;
    this.grp_event.visible = true;
    this.img_event.source = `adv_evt${row.type}`;
    this.txt_event.markup = text?.zhushi;
    this.btn_cancel.label = cancel;
    this.btn_agree.label = agree;
    this.btn_agree.visible = !ends;
    this.btn_cancel.x = ends ? 170 : 84;
    return true;
  }
  private agree(): void {
    const question = splitNum(this.cfg?.tipsid, '#')[1];
    if (question) alertDlgManager.showAlertById(question as QuestionId, (answer) => answer === 'AGREE' && this.answer(true));
  }
  private answer(accepted: boolean): void {
    if (this.cfg) net.ActivityModel.ins().answerEncounter(this.cfg.id, accepted);
    this.grp_event.visible = false;
  }

  // Rewards

  private lapRows(lap: number): TravelRewardRow[] {
    return Object.values(cm.travelreward[this.actMsg?.id ?? 0]?.[lap] ?? {}) as TravelRewardRow[];
  }
  private updateDownReward(): void {
    const { totalPace = 0, curWheel = 1, rewardBoxList = [] } = gd.activity.adventure.adventureInfor ?? {};
    const rows = this.lapRows(curWheel);
    const last = rows.slice(ON_WAY);
    const goal = rows[ON_WAY + 1]?.point;
    const reached = last.some(({ point }) => point <= totalPace);
    const taken = last.some(({ id, point }) => point <= totalPace && rewardBoxList.includes(id));
    this.txt_lap.text = `第${curWheel}轮`;
    this.txt_pace.text = `${totalPace}步`;
    this.list_bar.items = rows.slice(0, ON_WAY);
    if (goal) {
      this.txt_goal.text = goal;
      this.img_bar.width = BAR * Math.min(1, totalPace / goal);
      this.img_bar.visible = totalPace > 0;
    }
    this.btn_box.source = taken ? 'adv_bg3' : 'adv_bg4';
    this.img_boxTaken.visible = taken;
    loopEffect(this, 'checkIn', reached && !taken, 768, 404);
    this.updateUIEff(this.btn_choice, reached && !taken ? UIEffect.BUTTON_EFF_RED : null);
    const chosen = this.list_choice.selectedIndex;
    this.list_choice.items = last.map((row) => ({ ...cellOf(row), extraValue: [row.id] }));
    this.list_choice.selectedIndex = chosen;
  }
  private toggleChoice(open = !this.grp_choice.visible): void {
    this.grp_choice.visible = open && this.list_choice.items.length > 0;
    this.list_choice.selectedIndex = -1;
  }
  private takeChoice(): void {
    const id = this.list_choice.selectedItem?.extraValue?.[0];
    if (!id) {
      ncm.err('请先选取奖励！');
      return;
    }
    net.ActivityModel.ins().claimLaps(id);
    this.toggleChoice(false);
  }
  private toggleLaps(): void {
    const open = !this.grp_laps.visible;
    this.grp_laps.visible = open;
    this.btn_laps.source = open ? 'adv_bg3' : 'adv_bg2';
    if (!open) return;
    const laps = Object.keys(cm.travelreward[this.actMsg?.id ?? 0] ?? {});
    this.list_laps.items = laps.map((lap) => this.lapRows(Number(lap)).slice(ON_WAY));
  }
}
