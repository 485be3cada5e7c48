// A question that the player answers by a button.
import { TP } from '../engine/touch.ts';
import { alertDlgManager, gd, mStage, zorlGame } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { AlertDialogSkin } from './AlertDialog.skin.ts';
import { column } from './column.ts';

/** The button; with `_SELECT` the box "don't ask again" was ticked. */
export type Answer = 'AGREE' | 'AGREE_SELECT' | 'CANCEL' | 'CANCEL_SELECT' | 'CLOSE' | 'CLOSE_SELECT';
export type AnswerHandler = (answer: Answer) => void;
export type Question = {
  text: string;
  title: string;
  /** From left to right: cancel and agree, or a single one that agrees. */
  buttons: readonly string[];
  answer?: AnswerHandler | undefined;
  /** Shows the box "don't ask again". */
  offerSkip?: boolean;
  /** "id#n": what agreeing costs. */
  cost?: string | undefined;
  /** The number of a configured question, and what was filled in. */
  id?: number;
  args?: readonly (string | number)[];
};

/** Its event goes on without an answer: the main screen keeps an icon for it. */
export const EVENT = QuestionId.joinGodsWar;
const GAP = 12;

export class AlertDialog extends skinned(PopUpBase, AlertDialogSkin) {
  protected override modal = true;
  private nowid = 0;
  private end = 0;
  private question: Question | undefined;
  private readonly countdown = new Countdown(this, (seconds) => {
    this.txt_overtime.text = `倒计时:${seconds}s`;
  });

  /** Whether it is this very question. */
  asks(id: number, args: readonly (string | number)[]): boolean {
    return this.question?.id === id && String(this.question.args) === String(args);
  }
  ask(question: Question): void {
    const { text, title, buttons, answer, offerSkip = false, cost, id = 0 } = question;
    this.question = question;
    this.show();
    this.nowid = id;
    this.txt_title.text = title;
    this.titleBg.visible = title !== '';
    this.txt_decs.markup = text;
    const [first = '确 定', second] = buttons;
    this.btn_cancel.visible = second !== undefined;
    this.btn_cancel.label = first;
    this.btn_agree.label = second ?? first;
    if (second === undefined) this.btn_agree.x = (this.width - this.btn_agree.width) / 2;
    this.checkbox.visible = offerSkip;
    this.group_cost.visible = !!cost;
    if (cost) this.group_cost.data = { cost };
    this.arrange();

    const close = (button: 'AGREE' | 'CANCEL' | 'CLOSE') => () => {
      const given: Answer = this.checkbox.selected ? `${button}_SELECT` : button;
      if (button !== 'AGREE') this.lycShow();
      this.dispose();
      answer?.(given);
    };
    this.btn_agree.on(TP, close('AGREE'));
    this.btn_cancel.on(TP, close('CANCEL'));
    this.btn_close.on(TP, close('CLOSE'));
  }
  /** Until then, in server seconds, the player can answer. */
  get overtime(): number {
    return this.end;
  }
  set overtime(end: number) {
    this.end = end;
    this.txt_overtime.visible = true;
    this.countdown.until(end);
    this.arrange();
  }
  /** Leaves the rest of the countdown to the main screen. */
  lycShow(): void {
    const { question, end } = this;
    const left = Math.floor(end - DateUtil.serverNow() / 1000);
    const again = () => {
      const dialog = question && alertDlgManager.creat(question);
      if (dialog) dialog.overtime = end;
    };
    if (this.nowid === EVENT && left > 0) gd.activity.sendNotif('alertCountdown', { show: 1, nowovertime: left, again });
  }

  /** One below the other, as far as they are there. */
  private arrange(): void {
    const { txt_decs, group_cost, txt_overtime, checkbox, btn_agree, btn_cancel, bg } = this;
    const text = Math.max(48, txt_decs.textHeight);
    txt_decs.y = 56 + (text - txt_decs.textHeight) / 2;
    const y = column(this.width, 56 + text + GAP, GAP, [group_cost, txt_overtime, checkbox]) + 4;
    btn_agree.y = btn_cancel.y = y;
    this.height = bg.height = y + btn_agree.height + 20;
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
}
