// Opens the modal questions; several can be open at once. The player's answer comes back through a function.
import { cm, zorlGame } from '../globals.ts';
import { Lang } from '../utils/Lang.ts';
import { AlertDialog, type AnswerHandler } from './AlertDialog.ts';

export class AlertDlgManager {
  /** The buttons from left to right: cancel and agree, or a single one. `offerSkip` shows the box "don't ask again". Nothing is shown once the game has ended for good. */
  showAlert(
    text: string,
    title = '',
    buttons: readonly string[] = ['取 消', '确 定'],
    answer?: AnswerHandler,
    offerSkip = false,
  ): AlertDialog | null {
    if (zorlGame.dinghaoing) return null;
    const dialog = new AlertDialog();
    zorlGame.baseLayer.getLayerByUIType(2001).addChild(dialog);
    dialog.ask({ text, title, buttons, answer, offerSkip });
    return dialog;
  }
  /** A configured question; its {0}, {1} … take the arguments. */
  showAlertById(id: number, answer?: AnswerHandler, args: readonly (string | number)[] = [], offerSkip = false): AlertDialog | null {
    const row = cm.tipsBox[id];
    return this.showAlert(Lang.get(row?.zhushi ?? '', ...args), '', row?.buttons?.split('#'), answer, offerSkip);
  }
}
