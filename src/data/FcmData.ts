// The protection of minors: what the server says of the account, and its warnings about hours of play.

import type { AlertDialog } from '../alert/AlertDialog.ts';
import { alertDlgManager, clock, cm, gameEventCenter, uim } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { GlobalId } from '../tables/names/global.ts';
import { TextId } from '../tables/names/texts.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Lang } from '../utils/Lang.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

/** A warning comes a second after its message. */
const DELAY = 1000;
/** The weekly hours of minors: on some channels there is nothing more to say. */
const WEEKLY_HOURS = TextId.weeklyHours;

/** The activity button that offers the window for binding an identity. */
const BINDING = 580;
const REDRAW = 8;

export class FcmData extends DataBase<'fcm'> {
  /** The account is known to the rules: it gets no warnings. */
  statue = false;
  fcmOpen = false;
  /** The last warning's code. */
  time = 0;
  /** Texts of `cm.lang` by code. */
  readonly timeLangArr: { readonly [code: number]: TextId } = {
    1: TextId.oneHourOnline,
    2: TextId.twoHoursOnline,
    3: TextId.threeHoursOnline,
    4: TextId.fourHoursOnline,
    5: TextId.fiveHoursOnline,
    6: TextId.identityForChat,
    7: WEEKLY_HOURS,
  };
  alert: AlertDialog | null = null;
  bindIdentityState = 0;
  isAdult = 0;
  private waiting = 0;

  settime(code: number): void {
    this.time = code;
    if (code <= 0) {
      uim.show(UIType.realName);
      return;
    }
    const text = this.timeLangArr[code];
    if (this.statue || !text) return;
    this.alert?.dispose();
    this.alert = null;
    clock.clear(this.waiting);
    this.waiting = clock.after(DELAY, () => this.warn(text));
  }
  private warn(text: TextId): void {
    const only = text === WEEKLY_HOURS && splitNum(cm.global[GlobalId.hoursOnlyChannels]?.value, '#').includes(Number(gameVars.qudao));
    const buttons = only || !uim.has(UIType.realName) ? ['我知道了'] : ['我知道了', '前往认证'];
    this.alert = alertDlgManager.showAlert(Lang.getId(text), '提示', buttons, (answer) => {
      this.alert = null;
      if (buttons.length > 1 && answer === 'AGREE') uim.show(UIType.realName);
    });
  }

  changeBindIdentityState(state: number): void {
    this.bindIdentityState = state;
    this.sendNotif('identityBound', state);
    const button = Object.values(cm.activebuttons).find(
      (row) => row && splitNum(row.data, '#')[0] === BINDING && row.channel === Number(gameVars.channel),
    );
    if (button) gameEventCenter.dispatcher(REDRAW, button.id);
  }
}
