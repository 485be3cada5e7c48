// The offer of the first hour introduces itself; then its button counts on.
import { TP } from '../../../engine/touch.ts';
import { gd, uim } from '../../../globals.ts';
import { closeNews, NEWS, NewsBase } from '../../../homeui/NewsCard.ts';
import { image, label, skin } from '../../../kit/skin.ts';
import { skinned } from '../../../kit/skinned.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';

const OfferBubbleSkin = skin(NEWS, {
  picture: image('resource/jpg/bg_rysc_02.png', { ...NEWS, touchEnabled: true, cursor: 'pointer' }),
  txt_time: label('', { y: 58, width: NEWS.width, size: 15, align: 'center', color: 'good' }),
  btn_close: closeNews(),
});
export class OfferBubble extends skinned(NewsBase, OfferBubbleSkin) {
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      this.txt_time.text = DateUtil.getTimeStrHMS(seconds);
    },
    () => {
      this.putAway();
      gd.player.checkShowFirstDialog(true);
    },
  );

  protected override myCreated(): void {
    super.myCreated();
    this.picture.on(TP, () => {
      this.putAway();
      uim.show(UIType.firstPurchase);
    });
    this.countdown.until(gd.recharge.offerEnds);
  }
}
