// A buff's icon with its cool-down; a tap tells what it does.
import { TP } from '../../engine/touch.ts';
import { tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { CdSweep } from '../keys/CdSweep.ts';
import type { Buff } from './ownBuffs.ts';

const SIZE = 34;
const TEXT_TIP = 5;
const YEAR = 365;
const DAY = 86_400;

/** So long that nobody will see its end. */
export const showforever = (seconds: number): boolean => Math.floor(seconds / DAY) > YEAR;
/** What is left of it, nothing for one without an end. */
export function leftText({ endTime = 0 }: Buff): string {
  const left = Math.ceil(endTime - DateUtil.serverNow() / 1000);
  if (!endTime || left <= 0) return '';
  return showforever(left) ? '永久' : DateUtil.getLeftTimeStr3(left);
}

const BuffInfoSkin = skin(
  { width: SIZE, height: SIZE },
  {
    img_bg: image('tip-plate', { width: SIZE, height: SIZE, grid: 8 }),
    img_icon: image('', { x: 3, y: 3, width: SIZE - 6, height: SIZE - 6 }),
  },
);
export class BuffInfoItem extends skinned(Renderer<Buff>, BuffInfoSkin) {
  private readonly sweep = new CdSweep(SIZE / 2);

  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    this.sweep.position.set(SIZE / 2);
    this.addChild(this.sweep);
    this.on(TP, ({ global }) => {
      const { name, text } = this.data;
      const lines = [Html.str(name, 'heading'), text, leftText(this.data)].filter(Boolean);
      tipsManager.showTips(TEXT_TIP, lines.join('<br>'), undefined, global.x, global.y);
    });
  }
  protected override dataChanged(): void {
    this.img_icon.source = this.data.icon || 'skill/aura';
    this.checkCDInfo();
  }
  private checkCDInfo(): void {
    const { cdTime = 0, fullCd = 0 } = this.data;
    const left = Math.ceil(cdTime - DateUtil.serverNow() / 1000);
    if (left > 0 && fullCd > 0) this.sweep.run(left * 1000, left / fullCd);
    else this.sweep.stop();
  }
}
