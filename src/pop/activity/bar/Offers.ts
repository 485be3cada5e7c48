// Two offers that run out, as buttons of the activity bar: the rush of the first days, and the gift that follows it.
import type { Note } from '../../../data/notifications.ts';
import { isOffered } from '../../../data/offered.ts';
import { assign } from '../../../engine/assign.ts';
import { Signal } from '../../../engine/signal.ts';
import { TP } from '../../../engine/touch.ts';
import { cm, gd, uim } from '../../../globals.ts';
import { grownTo } from '../../../homeui/growth.ts';
import { RoundButton, shortTime } from '../../../homeui/line/RoundButton.ts';
import { loopEffect } from '../../../ui/loopEffect.ts';
import { tellNews } from '../../../ui/news.ts';
import { UIBase } from '../../../ui/UIBase.ts';
import { UIData } from '../../../ui/UIData.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';

const RUSH = { activity: 550, window: UIType.limitedGifts } as const;
const GIFT = { group: 568, window: UIType.superGifts } as const;
/** The player's growth and guild, activities and titles: whatever a condition may ask, and the goals themselves. */
const CHANGED = new Set<Note>([
  'level',
  'rebirth',
  'guildJoined',
  'activityGroup',
  'activityGoal',
  'goalProgress',
  'activityEnds',
  'wornTitles',
]);

export class Offers extends UIBase {
  /** Other buttons than before. */
  readonly changed = new Signal();
  readonly btn_xsjx = assign(new RoundButton(), { name: 'btn_xsjx', text: '限时惊喜', up: 'btn_xsjx', visible: false });
  readonly btn_czhl = assign(new RoundButton(), { name: 'btn_czhl', text: '超值豪礼', up: 'btn_czhl', visible: false });
  /** The gift that can be had, 0 for none. */
  SuperGiftId = 0;
  private readonly countdown = new Countdown(
    this,
    (left) => {
      this.btn_xsjx.told = left ? shortTime(left) : '';
    },
    () => this.showOffers(),
  );

  get buttons(): RoundButton[] {
    return [this.btn_xsjx, this.btn_czhl].filter(({ visible }) => visible);
  }
  protected override myCreated(): void {
    this.btn_xsjx.on(TP, () => uim.show(RUSH.window));
    this.btn_czhl.on(TP, () => uim.show(GIFT.window, new UIData(undefined, this.SuperGiftId)));
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.activity, gd.fame);
    this.showOffers();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.showOffers();
  }

  private showOffers(): void {
    const { activity } = gd;
    const { btn_xsjx, btn_czhl } = this;
    const [before] = this.buttons;
    const sells = grownTo('offers');
    const end = Object.values(activity.conditionActivity).find((one) => one?.activityId === RUSH.activity)?.endTime ?? 0;
    const runs = !end || end > DateUtil.serverNow() / 1000;
    const rushes = runs && isOffered(cm.activitys[RUSH.activity]) && activity.hasOpenGoals(RUSH.activity);
    btn_xsjx.visible = sells && rushes && uim.has(RUSH.window);
    this.SuperGiftId =
      Object.values(cm.activitys).find((row) => row?.group === GIFT.group && isOffered(row) && activity.hasOpenGoals(row.id))?.id ?? 0;
    btn_czhl.visible = sells && !rushes && !!this.SuperGiftId && uim.has(GIFT.window);

    btn_xsjx.hint(activity.hasReward(RUSH.activity));
    btn_czhl.hint(activity.hasReward(this.SuperGiftId));
    loopEffect(btn_czhl, 'superGiftEff', btn_czhl.visible, -8, -8);
    this.countdown.stop();
    btn_xsjx.told = '';
    if (btn_xsjx.visible && end) this.countdown.until(end);
    if (before !== this.buttons[0]) this.changed.emit();
    // It introduces itself once.
    if (!btn_xsjx.visible || activity.xsjxShow) return;
    activity.xsjxShow = true;
    tellNews({ picture: 'btn_xsjx', title: '限时惊喜', text: '错过不再有，点击查看', opens: RUSH.window });
  }
}
