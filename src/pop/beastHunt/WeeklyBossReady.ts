// Whether one is ready for the hunt; without an answer it closes.
import { TP } from '../../engine/touch.ts';
import { clock, cm, net } from '../../globals.ts';
import { button, label, progressBar } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const SECONDS = 10;
const [YES, NO] = [1, 2];
const SIZE = { width: 420, height: 230 };
const WeeklyBossReadySkin = popSkin(
  { title: '准备确认', ...SIZE },
  {
    txt_desc: label('', { x: 20, y: 66, width: SIZE.width - 40, align: 'center', size: 17 }),
    bar: progressBar({ x: 60, y: 112, width: 300, height: 16, maximum: SECONDS }),
    txt_time: label('', { y: 132, width: SIZE.width, align: 'center', size: 15 }),
    btn_no: button('拒 绝', { x: 54, y: 168, width: 140, height: 42 }),
    btn_yes: button('同 意', { main: true, x: 226, y: 168, width: 140, height: 42 }),
  },
);
export class WeeklyBossReady extends skinned(PopUpBase, WeeklyBossReadySkin) {
  static readonly traits = { leadsToMap: true } as const;
  private left = 0;
  private timer = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_yes.on(TP, () => this.answer(YES));
    this.btn_no.on(TP, () => this.answer(NO));
  }
  private get asked(): { duplicateId: number; teamId?: Long } {
    return this.opd.data as { duplicateId: number; teamId?: Long };
  }
  protected override refr(): void {
    super.refr();
    const row = Object.values(cm.yishoutiaozhan).find((one) => one?.duplicate === this.asked.duplicateId);
    const rank = Html.str(`【任务${Logic.SectionToChinese(row?.rank ?? 0)}】`, 'bad');
    this.txt_desc.markup = `是否前往 ${Html.str(row?.name ?? '', 'good')}${rank}`;
    clock.clear(this.timer);
    clock.stopTweens(this.bar);
    this.left = SECONDS;
    this.bar.value = SECONDS;
    clock.tween(this.bar).to({ value: 0 }, SECONDS * 1000);
    this.txt_time.text = `${this.left}秒`;
    this.timer = this.every(1000, () => {
      this.left--;
      this.txt_time.text = `${this.left}秒`;
      if (this.left <= 0) this.closeUI();
    });
  }
  private answer(answer: number): void {
    const { duplicateId, teamId } = this.asked;
    if (teamId) net.WeektaskModel.ins().answer(duplicateId, teamId, answer);
    this.closeUI();
  }
}
