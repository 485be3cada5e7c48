// Records the screen, on hosts that can: one tap starts, the next ends and offers to share.
import { TP } from '../engine/touch.ts';
import { alertDlgManager, platformManager, secondTimerUtil } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';

const State = { idle: 0, recording: 1, ended: 2 } as const;
type State = (typeof State)[keyof typeof State];

const RecordSkin = skin(
  { width: 92, height: 28 },
  { img_lp: image('', { width: 28, height: 28 }), txt_lpTime: label('', { x: 32, height: 28, valign: 'middle', size: 13 }) },
);

export class RecordButton extends skinned(UIBase, RecordSkin) {
  private state: State = State.idle;
  /** The one-second task of the clock, and the seconds recorded so far. */
  private lpTimer = 0;
  private lpMiaoCount = 0;

  protected override myCreated(): void {
    this.touchEnabled = true;
    this.on(TP, () => this.onControlLuPing());
    this.owns(() => this.hideLPTime());
  }
  protected override refr(): void {
    this.visible = !!page.startRecord;
    this.changeLPStatus(this.state);
  }
  onControlLuPing(): void {
    const before = this.state;
    if (before === State.idle) {
      platformManager.startRecord(
        () => this.changeLPStatus(State.recording),
        () => this.changeLPStatus(State.ended),
      );
      return;
    }
    this.changeLPStatus(State.idle);
    if (before === State.recording) platformManager.stopRecord(() => this.showShareLPTips());
    else this.showShareLPTips();
  }
  private changeLPStatus(state: State): void {
    if (this.destroyed) return;
    this.state = state;
    this.img_lp.source = gameVars.lpUseLocalRes ? `img/y_btn_lz${state}.png` : `y_btn_lz${state}`;
    if (state === State.recording) this.showLPTime();
    else this.hideLPTime();
  }
  private showLPTime(): void {
    this.hideLPTime();
    this.updateLPTimer();
    this.lpTimer = secondTimerUtil.addSecondTask(() => this.updateLPTimer());
  }
  private hideLPTime(): void {
    secondTimerUtil.removeTask(this.lpTimer);
    this.lpMiaoCount = 0;
    if (!this.destroyed) this.txt_lpTime.text = '';
  }
  private updateLPTimer(): void {
    const seconds = ++this.lpMiaoCount;
    this.txt_lpTime.text = [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
  }
  private showShareLPTips(): void {
    alertDlgManager.showAlert('精彩时刻已生成，是否立即分享给好友？', '录屏分享', ['重新录制', '分享'], (answer) => {
      if (answer === 'AGREE') platformManager.videoShare();
      else if (answer === 'CANCEL' && !this.destroyed) this.onControlLuPing();
    });
  }
}
