// A row of a list of rewards: what is asked, what it gives, and the button that claims it or leads to where it is earned.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import { TP } from '../../engine/touch.ts';
import { Renderer } from '../../kit/renderer.ts';
import { Scroller } from '../../kit/scroller.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { widen } from '../../ui/widen.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

export type Offer = {
  /** With the game's font tags; the second line is smaller. */
  text: string;
  note?: string;
  /** "item#count&item#count", or a box. */
  rewards: string;
  /** 0 not met, 1 to be claimed, 2 claimed. */
  state: number;
  claim: () => void;
  /** The button while it is not met: it leads somewhere, or only says why not. */
  unmet?: { label: string; go?: () => void };
  /** The button while it can be claimed, and afterwards: without a text a stamp takes its place. */
  ready?: string;
  done?: string;
};

/** As wide as it was made; in a scroller it is as wide as that, with room for the bar. */
const width = 704;
const BAR = 16;
/** Rewards beside the text, or, when `tall`, in a line of their own. */
export const offerSkin = ({ tall = false } = {}) =>
  skin(
    { width, height: tall ? 116 : 76 },
    {
      bg: image('cell', { width, height: tall ? 116 : 76, grid: 8 }),
      txt_goal: label('', tall ? { x: 16, y: 10, width: width - 300 } : { x: 16, y: 14, width: 250, height: 26 }),
      txt_note: label('', {
        ...(tall ? { x: width - 276, y: 12, width: 260, align: 'right' as const } : { x: 16, y: 42, width: 250 }),
        size: 14,
        color: 'quiet',
      }),
      rewards: rewardList(tall ? { x: 16, y: 44 } : { x: 280, y: 8 }),
      btn_get: button('', { x: width - 124, y: tall ? 56 : 20, width: 108 }),
      img_ylq: image('com_txt_ylq', { x: width - 108, y: tall ? 40 : 4 }),
    },
  );

const Row: new <T>() => InstanceType<ReturnType<typeof make>> & Renderer<T> = make() as never;
function make() {
  return skinned(Renderer, offerSkin());
}

export abstract class OfferRow<T> extends Row<T> {
  protected abstract offer(item: T): Offer;
  private current: Offer | null = null;

  protected override createChildren(): void {
    super.createChildren();
    const view = this.parent?.parent?.parent;
    if (view instanceof Scroller) widen(this, view.width - BAR);
    this.btn_get.on(TP, () => {
      if (this.current?.state === Reward.ready) this.current.claim();
      else this.current?.unmet?.go?.();
    });
  }
  protected override dataChanged(): void {
    const offer = this.offer(this.data);
    const { state, unmet, ready = '领 取', done = '已领取' } = offer;
    this.current = offer;
    this.txt_goal.markup = offer.text;
    this.txt_note.markup = offer.note;
    // Where the note would stand below it, a text without one is in the middle.
    if (this.txt_note.x === this.txt_goal.x) this.txt_goal.y = offer.note ? 14 : (this.height - this.txt_goal.textHeight) >> 1;
    this.rewards.items = BoxUtil.getItemOrBox(offer.rewards);
    this.btn_get.label = [unmet?.label ?? '未达成', ready, done][state] ?? '';
    this.btn_get.visible = state !== Reward.claimed || done !== '';
    this.img_ylq.visible = !this.btn_get.visible;
    this.btn_get.enabled = state === Reward.ready || (state === Reward.unmet && !!unmet?.go);
    updateGlow(this.btn_get, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
