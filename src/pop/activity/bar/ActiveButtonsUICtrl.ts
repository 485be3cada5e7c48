// The activity-button bar: round buttons beside the small map, one for each thing that goes on. The toggle folds them away.
import type { FederatedPointerEvent } from 'pixi.js';
import { phonePage } from '../../../alert/BindMobileAlert.ts';
import { FirstChargeDialog2 } from '../../../alert/FirstChargeDialog.ts';
import type { Note } from '../../../data/notifications.ts';
import { Box } from '../../../engine/box.ts';
import { TP } from '../../../engine/touch.ts';
import { activityRemindManager, clock, cm, gameEventCenter, gd, mStage, platformManager, uim } from '../../../globals.ts';
import { gameVars } from '../../../host/gameVars.ts';
import { Image } from '../../../kit/image.ts';
import { Label } from '../../../kit/label.ts';
import { skinned } from '../../../kit/skinned.ts';
import { Capability } from '../../../shell/Capability.ts';
import { Vars } from '../../../shell/Vars.ts';
import type { ActiveButtonRow } from '../../../tables/activities.ts';
import type { DailyActivityTimeRow } from '../../../tables/rules.ts';
import { UIBase } from '../../../ui/UIBase.ts';
import { UIData } from '../../../ui/UIData.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';
import { Html } from '../../../utils/Html.ts';
import { Logic } from '../../../utils/Logic.ts';
import { splitNum } from '../../../utils/packed.ts';
import { ActiveAlertUtil } from './ActiveAlertUtil.ts';
import { ActiveButton, ButtonId } from './ActiveButton.ts';
import { ActiveButtonsSkin } from './ActiveButtonsUICtrl.skin.ts';
import { ActiveButtonUtil } from './ActiveButtonUtil.ts';
import { runsNow } from './running.ts';

const [SHOW, REMOVE, REFRESH] = [6, 7, 8];
/** From button to button, and how many stand in a line before those of the next groups begin below. */
const PITCH = { x: 60, y: 70 };
const LINES = 2;
/** So many columns are free beside the target's bar; further ones give way to it. More than these would cover the player's head. */
const [FREE, MOST] = [4, 11];
/** How those stand that have no room in the lines: beside the main menu. */
const MORE = { columns: 4, x: 72, y: 76, edge: 14, right: -384 };
const FIRST = -106;
const OFFERS: readonly number[] = [ButtonId.firstPurchase, ButtonId.firstCharge];
const PAUSE = 1000;

/** Progress after which everything is looked at again, a second after the last of them. */
const PROGRESS = new Set<Note>(['functionsOpened', 'level', 'playerRebirth', 'militaryRank', 'finalRewards']);
/** What single notifications do to single buttons: redraw them, look at their dot, or both. */
const REDRAWS: { [id in Note]?: number } = { crossBattleOpen: 82 };
const DOTS: { [id in Note]?: number } = { huntStoreSeen: 69, huntDots: 69 };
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

export class ActiveButtonsUICtrl extends skinned(UIBase, ActiveButtonsSkin) {
  isShow = true;
  readonly _btnsDic = new Map<number, ActiveButton>();
  private updateAllTimer = 0;
  /** A target's bar stands at the upper edge. */
  private crowded = false;
  private foretold: { button: ActiveButton; next: DailyActivityTimeRow; alert: ActiveAlertUtil } | null = null;
  private bubble: { box: Box; text: Label } | null = null;
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      if (this.bubble) this.bubble.text.markup = Html.str(DateUtil.getTimeStrHMS(seconds), Html.New101);
    },
    () => {
      this.closeView();
      gd.player.checkShowFirstDialog(true);
    },
  );

  protected override myCreated(): void {
    this.btn_hideUp.pivot.set(44, 0);
    this.changeShowOrHide(gd.boss.actBtnState);
    this.btn_hideUp.on(TP, () => this.changeShowOrHide(!this.isShow));
    this.btn_more.pivot.set(22);
    this.btn_more.on(TP, () => {
      this.grp_more.visible = !this.grp_more.visible;
    });
    this.owns(
      mStage.on('pointerup', ({ target }: FederatedPointerEvent) => {
        if (target !== this.btn_more && target !== this.bg_more) this.grp_more.visible = false;
      }),
    );
    for (const event of [SHOW, REMOVE, REFRESH]) {
      gameEventCenter.addListener(event, this);
      this.owns(() => gameEventCenter.removeListener(event, this));
    }
    platformManager.addBox(mStage.stageWidth, mStage.stageHeight, mStage);
  }
  protected override refr(): void {
    for (const name of SUBJECTS) this.bindSubject(gd[name]);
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
    if (id === 'bestOneOpen') this.updateBtn(Capability.mobileUI ? 197 : 1022);
    if (id === 'signInCalendar') for (const row of Object.values(cm.activebuttons)) if (row?.data === SIGN_IN) this.updateBtn(row.id);
    if (id === 'firstChargeAsked') this.showPrompt();
    if (id === 'firstChargeBubble') this.showBubble();
    // Without a target with it the first only says that its bar is drawn anew.
    if ((id === 'target' && payload) || id === 'targetGone') this.makeRoom(id === 'target');
    const [redrawn, dot] = [REDRAWS[id], DOTS[id]];
    if (redrawn) this.updateBtn(redrawn);
    if (dot) this.checkButtonAngle(dot);
  }
  /** The button of the calendar announces what comes next today. */
  private foretell(): void {
    const button = [...this._btnsDic.values()].find(({ btnMsg }) => btnMsg.data === CALENDAR);
    const next = Object.values(cm.dailyActivityTime)
      .filter((row) => !!row?.reminder && DateUtil.getActivityForeshow(row, 1, true) > 0)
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
      this.updateBtn();
      this.updateBtnTxt();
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
    this.foretell();
  }
  private show1(row: ActiveButtonRow): void {
    const known = this._btnsDic.get(row.id);
    if (known) known.loadComplete();
    else {
      const button = new ActiveButton(row);
      this._btnsDic.set(row.id, button);
      this.btnGro0.addChild(button);
    }
    this.checkButtonAngle(row.id);
  }
  private remove(id: number, place = true): void {
    this._btnsDic.get(id)?.dispose();
    if (this._btnsDic.delete(id) && place) this.place();
  }
  /** From right to left, the first groups above. The offers of the first days have room on their left for what is said of them. */
  private place(): void {
    const buttons = [...this._btnsDic.values()].sort(
      ({ btnMsg: a }, { btnMsg: b }) => a.group - b.group || (a.index ?? 0) - (b.index ?? 0) || a.id - b.id,
    );
    const offers = buttons.filter(({ btnMsg }) => OFFERS.includes(btnMsg.id));
    const others = buttons.filter((button) => !offers.includes(button));
    const columns = Math.min(MOST - offers.length, Math.max(FREE, Math.ceil(others.length / LINES)));
    const room = others.length > columns * LINES ? columns * LINES - 1 : others.length;
    const put = (button: Box, column: number, line: number) => {
      button.position.set(FIRST - column * PITCH.x, line * PITCH.y);
      button.visible = !this.crowded || column < FREE;
    };
    for (const [i, button] of others.slice(0, room).entries()) {
      if (button.parent !== this.btnGro0) button.descVisible = true;
      this.btnGro0.addChildAt(button, 0);
      put(button, i % columns, Math.floor(i / columns));
    }
    const end = Math.min(columns, others.length);
    for (const [i, button] of offers.entries()) put(button, end + i, 0);
    put(this.btn_more, columns - 1, LINES - 1);
    this.placeMore(others.slice(room));
  }
  private placeMore(buttons: readonly ActiveButton[]): void {
    const { columns, x, y, edge, right } = MORE;
    const width = Math.min(columns, buttons.length) * x + 2 * edge;
    for (const name of [...this.names.children]) (name as Box).dispose();
    for (const [i, button] of buttons.entries()) {
      button.position.set(edge + x * ((i % columns) + 0.5), edge + 26 + y * Math.floor(i / columns));
      button.visible = true;
      button.descVisible = false;
      this.grp_more.addChild(button);
      const name = Object.assign(new Label(), { text: button.btnMsg.name, width: x, size: 13, align: 'center', color: Html.New160 });
      name.position.set(button.x - x / 2, button.y + 26);
      this.names.addChild(name);
    }
    Object.assign(this.bg_more, { width, height: Math.ceil(buttons.length / columns) * y + 2 * edge });
    this.grp_more.position.set(right - width, LINES * PITCH.y - 24);
    this.btn_more.visible &&= buttons.length > 0;
    this.showMoreHint();
  }
  private showMoreHint(): void {
    const hidden = [...this._btnsDic.values()].filter(({ parent }) => parent === this.grp_more);
    this.updateHint(
      this.btn_more,
      hidden.some(({ hinted }) => hinted),
      -2,
      4,
    );
  }
  private makeRoom(crowded: boolean): void {
    if (crowded === this.crowded) return;
    this.crowded = crowded;
    this.place();
  }

  checkAllButtonAngle(): void {
    for (const id of [...this._btnsDic.keys()]) this.checkButtonAngle(id);
    this.showMoreHint();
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
  changeShowOrHide(visible: boolean): void {
    this.isShow = gd.boss.actBtnState = visible;
    this.btnGro0.visible = visible;
    this.btn_hideUp.up = visible ? 'unfold' : 'fold';
  }

  /** The button of the first charge, or else of the first purchase. */
  private get firstCharge(): ActiveButton | undefined {
    return this._btnsDic.get(ButtonId.firstCharge) ?? this._btnsDic.get(ButtonId.firstPurchase);
  }
  private showPrompt(): void {
    const button = this.firstCharge;
    if (!button || this.btnGro0.children.some((child) => (child as Box).name === 'fct')) return;
    const prompt = this.btnGro0.addChild(Object.assign(new FirstChargeDialog2(), { name: 'fct' }));
    prompt.position.set(button.x - 230, button.y + 30);
    prompt.show(new UIData(button.btnMsg.id === ButtonId.firstCharge ? 1 : 2));
  }
  private showBubble(): void {
    const button = this.firstCharge;
    if (!button || this.bubble || gd.recharge.DaoJiShitime <= 0) return;
    const box = button.addChild(Object.assign(new Box(), { name: 'fc', width: 260, height: 90, x: -245, y: -20 }));
    const picture = box.addChild(
      Object.assign(new Image(), { source: 'resource/jpg/bg_rysc_02.png', touchEnabled: true, cursor: 'pointer' }),
    );
    picture.on(TP, () => {
      this.closeView();
      uim.show(UIType.firstPurchase);
    });
    const text = box.addChild(
      Object.assign(new Label(), { name: 'txt', x: 136, y: 36, width: 86, size: 13, align: 'center', color: Html.New160 }),
    );
    this.bubble = { box, text };
    button.descVisible = false;
    this.countdown.until(gd.recharge.offerEnds);
  }
  closeView(): void {
    this.countdown.stop();
    const button = this.firstCharge;
    if (this.bubble && !this.bubble.box.destroyed) this.bubble.box.dispose();
    this.bubble = null;
    if (button) button.descVisible = true;
  }

  override onResize(width: number): void {
    let x = width - mStage.safeRight - 142;
    if (Logic.isQuickGame()) x = width - (gameVars.isMARLO ? 226 : gameVars.isTEVRA || gameVars.isSORN ? gameVars.adaptationMenuBtn : 186);
    else if (Logic.isMiniGame()) x = width - gameVars.adaptationMenuBtn;
    if (Logic.isQuickGame() && !gameVars.isTEVRA && !gameVars.isSORN) this.btn_hideUp.y = gameVars.isMARLO ? 38 : 18;
    if (gameVars.isRK) this.btn_hideUp.y = 35;
    this.btn_hideUp.x = x;
    this.btnGro0.x = x + 15;
    this.y = mStage.safeTop;
  }
}

/** Its window is there, it is for this player and channel, and what it leads to goes on. */
function isOffered(row: ActiveButtonRow): boolean {
  const [uiType = 0, group = 0] = splitNum(row.data, '#');
  if (!uim.has(uiType) || !Logic.checkCondition(row.showCondition)) return false;
  if (row.channel && row.channel !== Number(Vars.$channel)) return false;
  return (OWN[row.id]?.() ?? true) && runsNow(uiType, group);
}
