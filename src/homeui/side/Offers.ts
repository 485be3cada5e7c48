// Offers beside the side panel that run out: the rush of the first days, and the gift that follows it.

import type { Note } from '../../data/notifications.ts';
import { isOffered } from '../../data/offered.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';

const RUSH = { activity: 550, window: UIType.limitedGifts } as const;
const GIFT = { group: 568, window: UIType.superGifts } as const;
/** The player's rebirth and guild, activities, titles and spirits: whatever a condition may ask, and the goals themselves. */
const CHANGED = new Set<Note>([
  'rebirth',
  'guildJoined',
  'activityGroup',
  'activityGoal',
  'goalProgress',
  'activityEnds',
  'wornTitles',
  'spiritCosts',
]);
const SIZE = 48;
const offer = { width: SIZE, height: SIZE + 14, touchEnabled: true };
const caption = { x: -10, y: SIZE - 4, width: SIZE + 20, align: 'center', size: 12 } as const;

const OffersSkin = skin(
  { width: 2 * SIZE + 16, height: SIZE + 14 },
  {
    row: group(
      { columns: Number.POSITIVE_INFINITY, gap: 16 },
      {
        xsjxGro: group(offer, {
          img_xsjx: image('btn_xsjx', { width: SIZE, height: SIZE }),
          txt_time: label('', { ...caption, color: 0x01f801 }),
        }),
        czhlGro: group(offer, { img_czhl: image('btn_czhl', { width: SIZE, height: SIZE }), txt_czhl: label('超值豪礼', caption) }),
      },
    ),
  },
);
export class Offers extends skinned(UIBase, OffersSkin) {
  /** The gift that can be had, 0 for none. */
  SuperGiftId = 0;
  private readonly countdown = new Countdown(
    this,
    (left) => {
      this.txt_time.text = DateUtil.getTimeStrHMS(left);
    },
    () => this.showOffers(),
  );

  protected override myCreated(): void {
    this.xsjxGro.on(TP, () => uim.show(RUSH.window));
    this.czhlGro.on(TP, () => uim.show(GIFT.window, new UIData(undefined, this.SuperGiftId)));
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.activity, gd.fame, gd.lingqi);
    this.showOffers();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.showOffers();
  }

  private showOffers(): void {
    const { activity } = gd;
    const sells = !gameVars.banshu;
    const end = Object.values(activity.conditionActivity).find((one) => one?.activityId === RUSH.activity)?.endTime ?? 0;
    const runs = !end || end > DateUtil.serverNow() / 1000;
    const rushes = runs && isOffered(cm.activitys[RUSH.activity]) && activity.hasOpenGoals(RUSH.activity);
    this.xsjxGro.visible = sells && rushes && uim.has(RUSH.window);
    this.SuperGiftId =
      Object.values(cm.activitys).find((row) => row?.group === GIFT.group && isOffered(row) && activity.hasOpenGoals(row.id))?.id ?? 0;
    this.czhlGro.visible = sells && !rushes && !!this.SuperGiftId && uim.has(GIFT.window);
    this.row.arrange();

    this.updateHint(this.xsjxGro, activity.hasReward(RUSH.activity));
    this.updateHint(this.czhlGro, activity.hasReward(this.SuperGiftId));
    loopEffect(this.czhlGro, 'superGiftEff', this.czhlGro.visible, -40, -40);
    this.countdown.stop();
    this.txt_time.text = '';
    if (this.xsjxGro.visible && end) this.countdown.until(end);
    // It introduces itself once.
    if (!this.xsjxGro.visible || activity.xsjxShow) return;
    activity.xsjxShow = true;
    uim.show(RUSH.window);
  }
}
