// A question that the player answers by a button.
import { TP } from '../engine/touch.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { AlertDialogSkin } from './AlertDialog.skin.ts';

/** The button; with `_SELECT` the box "don't ask again" was ticked. */
export type Answer = 'AGREE' | 'AGREE_SELECT' | 'CANCEL' | 'CANCEL_SELECT' | 'CLOSE' | 'CLOSE_SELECT';
export type AnswerHandler = (answer: Answer) => void;
export type Question = { text: string; title: string; buttons: readonly string[]; answer: AnswerHandler | undefined; offerSkip: boolean };

export class AlertDialog extends skinned(PopUpBase, AlertDialogSkin) {
  protected override modal = true;

  ask({ text, title, buttons, answer, offerSkip }: Question): void {
    this.show();
    this.txt_title.text = title;
    this.txt_decs.markup = text;
    const [first = '确 定', second] = buttons;
    this.btn_cancel.visible = second !== undefined;
    this.btn_cancel.label = first;
    this.btn_agree.label = second ?? first;
    if (second === undefined) this.btn_agree.x = (this.width - this.btn_agree.width) / 2;
    this.checkbox.visible = offerSkip;
    const close = (button: 'AGREE' | 'CANCEL' | 'CLOSE') => () => {
      const given: Answer = this.checkbox.selected ? `${button}_SELECT` : button;
      this.dispose();
      answer?.(given);
    };
    this.btn_agree.on(TP, close('AGREE'));
    this.btn_cancel.on(TP, close('CANCEL'));
    this.btn_close.on(TP, close('CLOSE'));
  }
}
