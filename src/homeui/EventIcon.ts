// An event that goes on while the player does something else: its icon counts down, a tap leads back.
import { TP } from '../engine/touch.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';

const SIZE = 64;
const EventIconSkin = skin(
  { width: SIZE, height: SIZE + 18 },
  {
    img_icon: image('', { width: SIZE, height: SIZE }),
    txt_time: label('', { y: SIZE, width: SIZE, align: 'center', size: 13 }),
  },
);
export class EventIcon extends skinned(UIBase, EventIconSkin) {
  private readonly countdown = new Countdown(
    this,
    (left) => {
      this.txt_time.text = DateUtil.getTimeLeft(left);
    },
    () => this.over(),
  );
  private over = () => {};

  /** `end` in server seconds; without one it stays until it is taken away. */
  tell(picture: string, tap: () => void, end = 0, over = () => {}): void {
    this.img_icon.source = picture;
    this.touchEnabled = true;
    this.removeAllListeners(TP);
    this.on(TP, tap);
    this.over = over;
    if (end) this.countdown.until(end);
  }
}
