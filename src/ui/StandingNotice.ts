// A banner that stands until its event: what is coming, and how long it still takes.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { BANNER } from '../homeui/places.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';

export class StandingNotice extends Box {
  private readonly text = assign(new Label(), { ...BANNER, align: 'center', valign: 'middle', size: 13, lineHeight: 15, color: 'heading' });

  constructor() {
    super();
    assign(this as StandingNotice, { ...BANNER, touchChildren: false });
  }
  protected override createChildren(): void {
    this.addChild(assign(new Image(), { ...BANNER, source: 'notice' }), this.text);
  }
  /** Without an end, in server seconds, it only tells. */
  show(text: string, end: number, over: () => void): void {
    this.text.text = text;
    if (!end) return;
    const draw = (seconds: number) => {
      this.text.text = `${text}\n${DateUtil.getTimeLeft(seconds)}`;
    };
    new Countdown(this, draw, over).until(end);
  }
}
