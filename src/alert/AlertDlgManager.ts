// Opens the modal questions; several can be open at once. The player's answer comes back through a function.
import { cm, gd, zorlGame } from '../globals.ts';
import type { QuestionId } from '../tables/names/questions.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Lang } from '../utils/Lang.ts';
import { AlertDialog, type AnswerHandler, EVENT, type Question } from './AlertDialog.ts';

const YES_NO = ['取 消', '确 定'];
/** No question of the tables. */
const REQUEST = 0;

export class AlertDlgManager {
  private open: AlertDialog[] = [];

  /** The buttons from left to right: cancel and agree, or a single one. `offerSkip` shows the box "don't ask again". Nothing is shown once the game has ended for good. */
  showAlert(text: string, title = '', buttons: readonly string[] = YES_NO, answer?: AnswerHandler, offerSkip = false): AlertDialog | null {
    return this.creat({ text, title, buttons, answer, offerSkip });
  }
  /** A configured question; its {0}, {1} … take the arguments. `cost` ("id#n") shows what agreeing costs. */
  showAlertById(
    id: QuestionId,
    answer?: AnswerHandler,
    args: readonly (string | number)[] = [],
    offerSkip = false,
    cost?: string,
  ): AlertDialog | null {
    // A second tap asks nothing new.
    const same = this.open.find((one) => one.parent && one.asks(id, args));
    if (same) return same;
    const row = cm.tipsBox[id];
    if (!row) console.error(`there is no question ${id}`);
    const buttons = row?.buttons?.split('#') ?? YES_NO;
    return this.creat({ id, args, text: Lang.get(row?.zhushi ?? '', ...args), title: '提示', buttons, answer, offerSkip, cost });
  }
  /** Another player asks for a yes. Told again, as after a lost connection, it takes the place of what was asked there, `by` whom or what. */
  showRequest(text: string, title: string, answer: (agrees: boolean) => void, by = text): AlertDialog | null {
    const request = { id: REQUEST, args: [by] };
    this.open.find((one) => one.parent && one.asks(request.id, request.args))?.dispose();
    return this.creat({ ...request, text, title, buttons: ['拒 绝', '同 意'], answer: (given) => answer(given.startsWith('AGREE')) });
  }
  /** It has answered itself, also where only its icon is left. */
  withdraw(id: QuestionId): void {
    this.open.find((one) => one.parent && one.asks(id, []))?.dispose();
    if (id === EVENT) gd.activity.sendNotif('alertCountdown', { show: 0 });
  }
  creat(question: Question): AlertDialog | null {
    if (zorlGame.dinghaoing) return null;
    const dialog = new AlertDialog();
    zorlGame.baseLayer.getLayerByUIType(UIType.alerts).addChild(dialog);
    dialog.ask(question);
    this.open = [...this.open.filter((one) => one.parent), dialog];
    return dialog;
  }
}
