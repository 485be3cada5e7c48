// Opens the modal questions; several can be open at once. The player's answer comes back through a function.
import { cm, gd, zorlGame } from '../globals.ts';
import type { QuestionId } from '../tables/names/questions.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Lang } from '../utils/Lang.ts';
import { AlertDialog, type AnswerHandler, EVENT, type Question } from './AlertDialog.ts';

const YES_NO = ['取 消', '确 定'];

/** Another player waits for a yes. `by` whom or for what: one answer to it is enough. */
export type Request = { by: string; text: string; answer: (agrees: boolean) => void };

export class AlertDlgManager {
  private open: AlertDialog[] = [];
  /** By title, then by who waits. */
  private readonly requests = new Map<string, Map<string, AlertDialog | null>>();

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
  /** All who wait for a yes to this: each is asked about once, and no longer than she waits. */
  showRequests(title: string, all: readonly Request[]): void {
    const known = this.requests.get(title) ?? new Map<string, AlertDialog | null>();
    for (const [by, dialog] of known) if (!all.some((one) => one.by === by)) dialog?.dispose();
    const show = ({ text, answer }: Request) =>
      this.creat({ text, title, buttons: ['拒 绝', '同 意'], answer: (given) => answer(given.startsWith('AGREE')) });
    this.requests.set(title, new Map(all.map((one) => [one.by, known.get(one.by) ?? show(one)])));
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
