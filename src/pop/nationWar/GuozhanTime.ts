// The last seconds of the battle, counted over the map.
import { clock, gd, ncm } from '../../globals.ts';
import { BANNER } from '../../homeui/places.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { DateUtil } from '../../utils/DateUtil.ts';

const GuozhanTimeSkin = skin(BANNER, {
  bg: image('glass', { ...BANNER, grid: 8 }),
  txt_head: label('国战即将结束', { x: 10, height: BANNER.height, valign: 'middle', size: 15, color: 'heading' }),
  txt_time: label('', {
    x: 104,
    width: 56,
    height: BANNER.height,
    align: 'right',
    valign: 'middle',
    size: 24,
    bold: true,
    color: 0xff6b4a,
  }),
});
export class GuozhanTime extends skinned(UIBase, GuozhanTimeSkin) {
  static readonly traits = { isPrompt: true } as const;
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
  override onResize(): void {
    ncm.stands(this);
  }
}
