// Opens the modal questions; several can be open at once. The player's answer comes back through a function.

/** The button; with `_SELECT` the box "don't ask again" was ticked. */
export type Answer = 'AGREE' | 'AGREE_SELECT' | 'CANCEL' | 'CANCEL_SELECT' | 'CLOSE_SELECT';
export type AnswerHandler = (answer: Answer) => void;

export class AlertDlgManager {
  /** The buttons from left to right: cancel and agree, or a single one. */
  showAlert(_text: string, _title: string, _buttons?: readonly string[], _answer?: AnswerHandler): void {}
  /** A configured question; its {0}, {1} … take the arguments. */
  showAlertById(_id: number, _answer?: AnswerHandler, _args: readonly (string | number)[] = []): void {}
}
