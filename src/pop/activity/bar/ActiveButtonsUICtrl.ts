// The activity-button bar: round buttons beside the small map, one for each thing that goes on. All but the last can be folded away.
import { phonePage } from '../../../alert/BindMobileAlert.ts';
import { FirstChargeDialog2 } from '../../../alert/FirstChargeDialog.ts';
import type { Note } from '../../../data/notifications.ts';
import { assign } from '../../../engine/assign.ts';
import { TP } from '../../../engine/touch.ts';
import { activityRemindManager, clock, cm, gd, mStage, platformManager, uim } from '../../../globals.ts';
import { ButtonLine } from '../../../homeui/line/ButtonLine.ts';
import { RoundButton } from '../../../homeui/line/RoundButton.ts';
import { Growth, introduce } from '../../../homeui/NewButtons.ts';
import { announce } from '../../../homeui/NewsCard.ts';
import { place } from '../../../homeui/places.ts';
import { gameVars } from '../../../host/gameVars.ts';
import { partOf, skin } from '../../../kit/skin.ts';
import { skinned } from '../../../kit/skinned.ts';
import type { ActiveButtonRow } from '../../../tables/activities.ts';
import { ShowType } from '../../../tables/names/showTypes.ts';
import type { DailyActivityTimeRow } from '../../../tables/rules.ts';
import { tellNews } from '../../../ui/news.ts';
import { UIBase } from '../../../ui/UIBase.ts';
import { UIData } from '../../../ui/UIData.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';
import { Logic } from '../../../utils/Logic.ts';
import { splitNum } from '../../../utils/packed.ts';
import { ActiveAlertUtil } from './ActiveAlertUtil.ts';
import { ActiveButton, ButtonId } from './ActiveButton.ts';
import { ActiveButtonUtil } from './ActiveButtonUtil.ts';
import { ButtonTip } from './ButtonTip.ts';
import { OfferBubble } from './OfferBubble.ts';
import { Offers } from './Offers.ts';
import { runsNow } from './running.ts';

const [SHOW, REMOVE, REFRESH] = [6, 7, 8];
const PAUSE = 1000;

/** Progress after which everything is looked at again, a second after the last of them. */
const PROGRESS = new Set<Note>(['functionsOpened', 'level', 'playerRebirth', 'militaryRank', 'finalRewards']);
/** What single notifications do to single buttons: redraw them, look at their dot, or both. */
const REDRAWS: { [id in Note]?: number } = { crossBattleOpen: 82, castleLord: ButtonId.war };
const SIGN_IN = '728#108';
/** The tab of the boss window that lists the day's activities. */
const CALENDAR = '549#9';

/** Buttons that come and go with more than their conditions. */
const OWN: Record<number, () => boolean> = {
  9: () => !gd.fcm.statue,
  /** Until its gifts are claimed. */
  [ButtonId.firstCharge]: () => [1, 2, 3].some((day) => gd.recharge.firstGift(day) < 2),
  /** Until a phone is bound, where the operator has a page for it. */
  81: () => !gd.player.bindMobileState && !!phonePage(),
  [ButtonId.firstPurchase]: () => !gd.recharge.newFirstzhigou,
  [ButtonId.task]: () => gd.activity.checkTimeAndLongzhuang(),
};

/** Whose news may change a button. */
const SUBJECTS = [
  'player',
  'bag',
  'angler',
  'store',
  'recharge',
  'lilian',
  'activity',
  'xuanShang',
  'xunbao',
  'union',
  'surprise',
  'fcm',
  'honourbattle',
  'fuli',
  'arpgInst',
] as const;

const ActiveButtonsSkin = skin({ width: 384, height: 76 }, { line: partOf(ButtonLine)({ word: '活动' }), offers: partOf(Offers)() });

export class ActiveButtonsUICtrl extends skinned(UIBase, ActiveButtonsSkin) {
  isShow = true;
  readonly _btnsDic = new Map<number, ActiveButton>();
  private readonly btn_hideUp = new RoundButton();
  private toldOffer = false;
  private bubble: OfferBubble | null = null;
  /** The cards' daily reward announces itself once. */
  private isFirstYuekaTip = true;
  private readonly growth = new Growth();
  private updateAllTimer = 0;
  private foretold: { button: ActiveButton; next: DailyActivityTimeRow; alert: ActiveAlertUtil } | null = null;

  protected override myCreated(): void {
    this.btn_hideUp.on(TP, () => this.changeShowOrHide(!this.isShow));
    this.line.last = this.btn_hideUp;
    this.owns(this.offers.changed.on(() => this.place()));
    this.changeShowOrHide(gd.boss.actBtnState);
    this.listen(SHOW, REMOVE, REFRESH);
    platformManager.addBox(mStage.stageWidth, mStage.stageHeight, mStage);
  }
  protected override refr(): void {
    for (const name of SUBJECTS) this.bindSubject(gd[name]);
    this.offers.show();
    this.growth.rose();
    this.updateBtn();
  }
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id === REMOVE) this.remove(Number(payload));
    else if (id === SHOW || id === REFRESH) this.updateBtn(payload === undefined ? undefined : Number(payload));
  }
  override update(id: Note, payload?: unknown): void {
    if (PROGRESS.has(id)) this.refreshSoon();
    if (id === 'dots') this.checkAllButtonAngle();
    if (id === 'activityButtons' || id === 'guildJoined' || id === 'activityEnds' || id === 'activityGroup') this.updateBtn();
    if (id === 'firstChargeGifts') this.updateBtn(ButtonId.firstCharge);
    if (id === 'buttonDotOut') this.updateButtonEffect(payload as { id: number; bool: boolean });
    if (id === 'buttonsFold') this.changeShowOrHide(payload === true);
    if (id === 'timedTask') this.updateBtnTxt();
    if (id === 'bounties' && payload !== undefined) this.updateBtn(Number(payload));
    if (id === 'signInCalendar') for (const row of Object.values(cm.activebuttons)) if (row?.data === SIGN_IN) this.updateBtn(row.id);
    if (id === 'monthCardRewards') this.checkAllButtonTip();
    if (id === 'buttonBubbles') this.updateButtonTip(payload as { id: number; text: string });
    if (id === 'firstChargeAsked') tellNews(() => this.prompt());
    if (id === 'firstChargeBubble') this.showBubble();
    const redrawn = REDRAWS[id];
    if (redrawn) this.updateBtn(redrawn);
  }
  /** The button of the calendar announces what comes next today. */
  private foretell(): void {
    const button = [...this._btnsDic.values()].find(({ btnMsg }) => btnMsg.data === CALENDAR);
    const next = Object.values(cm.dailyActivityTime)
      .filter((row) => !!row?.reminder && !DateUtil.isAllDay(row) && DateUtil.getActivityForeshow(row, 1, true) > 0)
      .sort((a, b) => DateUtil.getActivityForeshow(a) - DateUtil.getActivityForeshow(b))[0];
    if (button === this.foretold?.button && next === this.foretold?.next) return;
    this.foretold?.alert.stops();
    const alert = new ActiveAlertUtil(button, next, (ms) => {
      this.foretell();
      activityRemindManager.checkNext(ms / 1000);
    });
    this.foretold = button && next ? { button, next, alert } : null;
    this.foretold?.alert.showInfo();
  }
  private refreshSoon(): void {
    clock.clear(this.updateAllTimer);
    this.updateAllTimer = this.after(PAUSE, () => {
      this.updateAllTimer = 0;
      const known = new Set(this._btnsDic.keys());
      this.updateBtn();
      this.updateBtnTxt();
      const added = [...this._btnsDic.values()].filter(({ btnMsg }) => !known.has(btnMsg.id));
      if (this.growth.rose())
        introduce(
          this,
          added.map(({ up, text, btnMsg }) => ({ picture: up, text, open: () => Logic.checkLinkOpen(btnMsg.data) })),
        );
    });
  }

  /** Shows, keeps or removes a button as things stand, or all of them. */
  updateBtn(id?: number): void {
    for (const row of id === undefined ? Object.values(cm.activebuttons) : [cm.activebuttons[id]]) {
      if (!row) continue;
      if (isOffered(row)) this.show1(row);
      else this.remove(row.id, false);
    }
    this.place();
    this.placeOfferTime();
    this.foretell();
    this.checkAllButtonTip();
  }
  private show1(row: ActiveButtonRow): void {
    const known = this._btnsDic.get(row.id);
    if (known) known.loadComplete();
    else {
      const button = new ActiveButton(row);
      button.owns(button.over.on(() => this.updateBtn()));
      this._btnsDic.set(row.id, button);
    }
    this.checkButtonAngle(row.id);
  }
  /** Week and month card: whoever has one and has not taken today's reward is told. */
  checkAllButtonTip(): void {
    const cards = Object.values(cm.activitys).find((row) => row?.showType === ShowType.cards);
    const id = cards ? ActiveButtonUtil.getActiveId(cards.group) : 0;
    if (!this.isFirstYuekaTip || !gd.angler.MonthCardHint || !this._btnsDic.has(id)) return;
    this.isFirstYuekaTip = false;
    gd.player.sendNotif('buttonBubbles', { id, text: '会员卡的每日奖励待领取' });
  }
  private updateButtonTip({ id, text }: { id: number; text: string }): void {
    const { btnMsg, up } = this._btnsDic.get(id) ?? {};
    if (!btnMsg || !up) return;
    const [opens = 0, ...args] = splitNum(btnMsg.data, '#');
    announce(this, () =>
      this._btnsDic.has(id) ? Object.assign(new ButtonTip(), { told: { picture: up, title: btnMsg.name, text, opens, args } }) : null,
    );
  }
  private remove(id: number, place = true): void {
    const gone = this._btnsDic.get(id);
    this._btnsDic.delete(id);
    if (gone && place) this.place();
    gone?.dispose();
    if (id === ButtonId.firstPurchase) this.bubble?.dispose();
  }
  private place(): void {
    const buttons = [...this._btnsDic.values()].sort(
      ({ btnMsg: a }, { btnMsg: b }) => a.group - b.group || (a.index ?? 0) - (b.index ?? 0) || a.id - b.id,
    );
    this.line.lay([...buttons, ...this.offers.buttons]);
  }

  checkAllButtonAngle(): void {
    for (const id of [...this._btnsDic.keys()]) this.checkButtonAngle(id);
    this.line.hint();
  }
  checkButtonAngle(id: number): void {
    const button = this._btnsDic.get(id);
    if (button) ActiveButtonUtil.specialOper3(button.btnMsg, button);
  }
  updateButtonEffect({ id, bool }: { id: number; bool: boolean }): void {
    this._btnsDic.get(id)?.showEffect(bool);
  }
  updateBtnTxt(): void {
    this._btnsDic.get(ButtonId.task)?.updateText();
  }
  /** The last button of the line stays. */
  changeShowOrHide(visible: boolean): void {
    this.isShow = gd.boss.actBtnState = visible;
    assign(this.btn_hideUp, { up: visible ? 'unfold' : 'fold', text: visible ? '收起' : '展开' });
    this.line.fold(!visible);
  }

  /** The button of the first charge, or else of the first purchase. */
  private get firstCharge(): ActiveButton | undefined {
    return this._btnsDic.get(ButtonId.firstCharge) ?? this._btnsDic.get(ButtonId.firstPurchase);
  }
  private prompt(): FirstChargeDialog2 | null {
    const { firstCharge } = this;
    if (!firstCharge || this.destroyed) return null;
    const prompt = this.addChild(new FirstChargeDialog2());
    // Whoever has paid already hears of the purchases.
    const charges = firstCharge.btnMsg.id === ButtonId.firstCharge && !gd.recharge.firstChargeState;
    prompt.show(new UIData(charges ? 1 : 2));
    return prompt;
  }
  /** Once: its button counts on. */
  private showBubble(): void {
    if (this.toldOffer || gd.recharge.DaoJiShitime <= 0) return;
    this.toldOffer = true;
    tellNews(() => {
      if (!this.firstCharge || this.destroyed) return null;
      this.bubble = this.addChild(new OfferBubble());
      this.bubble.show();
      this.bubble.owns(() => {
        this.bubble = null;
        if (this.inView) this.placeOfferTime();
      });
      this.placeOfferTime();
      return this.bubble;
    });
  }
  /** In the bubble, else on the button of the first purchase, on that of the first charge only without it. */
  private placeOfferTime(): void {
    const [charge, purchase] = [ButtonId.firstCharge, ButtonId.firstPurchase].map((id) => this._btnsDic.get(id));
    if (purchase) purchase.offerTime = !this.bubble;
    if (charge) charge.offerTime = !this.bubble && !purchase;
  }

  /** Some hosts have a menu of their own in that corner. */
  override onResize(width: number): void {
    const { isMARLO, isTEVRA, isSORN, adaptationMenuBtn } = gameVars;
    const fixed = Logic.isQuickGame() && !isTEVRA && !isSORN;
    const menu = !Logic.isMiniGame() ? 0 : fixed ? (isMARLO ? 226 : 186) : adaptationMenuBtn;
    const spot = place('activities');
    spot.width = Math.min(spot.width, width - menu - spot.x);
    this.line.stand(spot);
  }
}

/** Its window is there, it is for this player and channel, and what it leads to goes on. */
function isOffered(row: ActiveButtonRow): boolean {
  const [uiType = 0, group = 0] = splitNum(row.data, '#');
  if (!uim.has(uiType) || !Logic.checkCondition(row.showCondition)) return false;
  if (row.channel && row.channel !== Number(gameVars.channel)) return false;
  return (OWN[row.id]?.() ?? true) && runsNow(uiType, group);
}
