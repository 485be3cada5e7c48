// The gifts of one page of the platform's privileges, each with its own button.
import { GiftPage, GiftState, giftsOf } from '../../data/OperData.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { HalcorRewardRow } from '../../tables/activities.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';
import { channel, listLook } from './channels.ts';
import { claim, lacking, PAGE, PAGE_TOP, PrivilegePage, privilegeSkin, toPlatform } from './PrivilegePage.ts';

/** Their gifts wait for a time online. */
const ONLINE = [9, 53, 57];
/** Until when it waits, in server seconds; 0 for what can be claimed at any time. */
function waitsUntil({ id, group }: HalcorRewardRow): number {
  const until = gd.operData.operOnlineTime[id] ?? 0;
  return gd.operData.getRewardState(group, id) === GiftState.unmet && until * 1000 > DateUtil.serverNow() ? until : 0;
}
const inTime = (seconds: number): string => (seconds > 0 ? `${DateUtil.getLeftTimeStr6(seconds)}后可领取` : '');

class GiftRow extends OfferRow<HalcorRewardRow> {
  protected readonly mayWait: boolean = false;
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_note.text = inTime(seconds);
    },
    () => net.PlatformgiftModel.ins().askOnline(),
  );

  protected override dataChanged(): void {
    super.dataChanged();
    const until = waitsUntil(this.data);
    if (until) this.left.until(until);
    else this.left.stop();
  }
  protected offer(gift: HalcorRewardRow): Offer {
    const { id, group, name, reward } = gift;
    const state = gd.operData.getRewardState(group, id);
    const unmet = gd.operData.needsBox(gift)
      ? { label: '下载盒子', go: toPlatform }
      : { label: '领 取', ...(channel().leads && { go: () => this.claimOutside(id) }) };
    const note = state === GiftState.unmet ? inTime(Math.ceil(waitsUntil(gift) - DateUtil.serverNow() / 1000)) || lacking(gift) : '';
    return { text: name, note, rewards: reward, state, unmet, claim: () => claim(id, this.mayWait) };
  }
  /** The platform decides; its page tells the rest. */
  private claimOutside(giftId: number): void {
    claim(giftId);
    toPlatform();
  }
}
/** Where claims may wait for a second. */
class WaitingRow extends GiftRow {
  protected override readonly mayWait = true;
}

const GiftListSkin = privilegeSkin({
  btn_share: button('分 享', { x: 452, y: 12, width: 120, main: true }),
  scro: scroller({ y: PAGE_TOP, width: PAGE.width, height: PAGE.height - PAGE_TOP }, { gifts: list<HalcorRewardRow>(GiftRow, { gap: 6 }) }),
});
export class GiftListPage extends skinned(PrivilegePage, GiftListSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_share.on(TP, () => gd.operData.share());
  }
  protected override refr(): void {
    super.refr();
    this.btn_share.visible = this.group === GiftPage.share;
    if (ONLINE.includes(this.group)) net.PlatformgiftModel.ins().askOnline();
  }
  protected look() {
    return listLook(this.group);
  }
  protected draw(): void {
    this.gifts.items = giftsOf(this.group);
  }
}
/** Daily gifts, and all of the Pq hall. */
export class WaitingGiftListPage extends GiftListPage {
  protected override myCreated(): void {
    super.myCreated();
    this.gifts.itemRenderer = WaitingRow;
  }
}
