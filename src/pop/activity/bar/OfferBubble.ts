// The offer of the first hour introduces itself; then its button counts on.
import { TP } from '../../../engine/touch.ts';
import { gd, uim } from '../../../globals.ts';
import { place } from '../../../homeui/places.ts';
import { image, label, skin } from '../../../kit/skin.ts';
import { skinned } from '../../../kit/skinned.ts';
import { UIBase } from '../../../ui/UIBase.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';

const STAYS = 15_000;
const OfferBubbleSkin = skin(
  { width: 260, height: 90 },
  {
    picture: image('resource/jpg/bg_rysc_02.png', { width: 260, height: 90 }),
    txt_time: label('', { x: 136, y: 36, width: 86, size: 13, align: 'center', color: 0x01f801 }),
  },
);
export class OfferBubble extends skinned(UIBase, OfferBubbleSkin) {
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      this.txt_time.text = DateUtil.getTimeStrHMS(seconds);
    },
    () => {
      this.dispose();
      gd.player.checkShowFirstDialog(true);
    },
  );

  protected override myCreated(): void {
    this.touchEnabled = true;
    this.cursor = 'pointer';
    this.on(TP, () => {
      this.dispose();
      uim.show(UIType.firstPurchase);
    });
    this.after(STAYS, () => this.dispose());
    this.countdown.until(gd.recharge.offerEnds);
  }
  override onResize(): void {
    this.position.copyFrom(place('news'));
  }
}
