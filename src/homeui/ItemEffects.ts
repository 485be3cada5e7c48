import { ease } from '../engine/ease.ts';
import { clock, zorlGame } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { Logic } from '../utils/Logic.ts';
import { GlobelUtil } from './GlobelUtil.ts';

const ITEMS = 8;
const SIZE = 48;
/** Several that start together follow one another. */
const GAP = 90;
const FLIGHT = 650;

/** The icon is column 19 of the item's row; the place is one of the stage. */
export type Won = { icon: string; x: number; y: number };

export class ItemEffects {
  private waiting: Won[] = [];
  private timer = 0;

  add(won: Won): void {
    this.waiting.push(won);
    if (!this.timer) this.next();
  }
  /** Those that have not started yet stay where they are. */
  clearTime2(): void {
    clock.clear(this.timer);
    this.timer = 0;
    this.waiting = [];
  }
  private next(): void {
    const won = this.waiting.shift();
    this.timer = won ? clock.after(GAP, () => this.next()) : 0;
    if (won) this.fly(won);
  }
  private fly({ icon, x, y }: Won): void {
    const image = Object.assign(new Image(), { source: ResUrl.url(icon, ITEMS), width: SIZE, height: SIZE, pivot: SIZE / 2, x, y });
    zorlGame.baseLayer.topLayer.addChild(image);
    clock
      .tween(image)
      .to({ scaleX: 1.25, scaleY: 1.25, y: y - 24 }, 140, ease.quadOut)
      .to({ ...GlobelUtil.pointsDic.bag, scaleX: 0.5, scaleY: 0.5 }, FLIGHT, ease.quadIn)
      .call(() => this.tweenEnd(image));
  }
  /** It has arrived: a flash tells so, unless a window is open. */
  tweenEnd(image: Image, showFont = true): void {
    image.dispose();
    const { popLayer, storyLayer } = zorlGame.baseLayer;
    if (showFont && !popLayer.children.length && !storyLayer.children.length)
      Logic.showFontEffect('qianghua', 250, zorlGame.getStageHeight() - 328, 0.5);
  }
}
