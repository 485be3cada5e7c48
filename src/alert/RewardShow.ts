// What a reward holds, and whether it can be claimed.
import { rewardList } from '../controls/cells.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, net } from '../globals.ts';
import { button, image, label, scroller } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { fitPrizes } from '../ui/fitPrizes.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';

const State = { short: 0, ready: 1, claimed: 2 } as const;
/** Rewards of the day's trials, rows of `cm.dailyReward`. */
const TRIALS = 3;
const DRAWN = new Set<Note>(['dailyRewards', 'rankRewards']);

const RewardShowSkin = popSkin(
  { title: '奖励预览', width: 440, height: 240 },
  {
    scro: scroller({ x: 32, y: 70, width: 376, height: 84 }, { rewards: rewardList({ columns: 5, gap: 18 }) }),
    btn_get: button('领 取', { x: 160, y: 180 }),
    txt_state: label('', { y: 188, width: 440, align: 'center', color: 'quiet' }),
    img_ylq: image('img_ylq', { x: 184, y: 164, width: 72, height: 64 }),
  },
);
/** The arguments: reward, state, row, and where it comes from. */
export class RewardShow extends skinned(PopUpBase, RewardShowSkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => net.DailyactiveModel.ins().claim(this.opd.num(2) ?? 0));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.lilian);
    this.rewards.items = BoxUtil.getItemOrBox(this.opd.args[0] as string);
    fitPrizes(this, this.scro, this.rewards, 220);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (!DRAWN.has(id)) return;
    const { visible: couldClaim } = this.btn_get;
    this.updateInfo();
    if (couldClaim && this.state === State.claimed) this.closeUI();
  }
  private get state(): number {
    const id = this.opd.num(2) ?? 0;
    const row = cm.dailyReward[id];
    if (this.opd.num(3) !== TRIALS || !row) return this.opd.num(1) ?? State.short;
    if (gd.lilian.dailyPoint < row.needPoints) return State.short;
    return gd.lilian.dailyRewards[id] ? State.claimed : State.ready;
  }
  private updateInfo(): void {
    const { state } = this;
    this.btn_get.visible = state === State.ready && this.opd.num(3) === TRIALS;
    this.img_ylq.visible = state === State.claimed;
    this.txt_state.text = state === State.short ? '积分不足，暂不可领取' : '';
  }
}
