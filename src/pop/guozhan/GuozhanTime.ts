// The last seconds of the battle, counted over the map.
import { clock, gd } from '../../globals.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { DateUtil } from '../../utils/DateUtil.ts';

const SIZE = { width: 240, height: 76 };
const GuozhanTimeSkin = skin(SIZE, {
  bg: image('glass', { ...SIZE, grid: 8 }),
  txt_head: label('国战即将结束', { y: 8, width: SIZE.width, align: 'center', size: 15, color: 0xf7d187 }),
  txt_time: label('', { y: 26, width: SIZE.width, align: 'center', size: 36, bold: true, color: 0xff6b4a }),
});
export class GuozhanTime extends skinned(UIBase, GuozhanTimeSkin) {
  private timer = 0;

  protected override refr(): void {
    clock.clear(this.timer);
    this.timer = this.every(300, () => this.showTime());
    this.showTime();
  }
  private showTime(): void {
    const left = gd.guozhan.curEndTime - DateUtil.serverNow();
    this.txt_time.text = Math.max(0, Math.floor(left / 1000));
    if (left < 0) this.closeUI();
  }
  override onResize(stageWidth: number): void {
    this.position.set(Math.floor((stageWidth - this.width) / 2), 100);
  }
}
