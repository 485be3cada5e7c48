// Asks before something that costs something, unless the player has agreed and doesn't want to be asked again.
import { alertDlgManager } from '../globals.ts';
import { fresh } from '../utils/fresh.ts';
import { Lang } from '../utils/Lang.ts';

/** Until the next login. */
const agreed = fresh((): Record<string, boolean> => ({}));

/** The question is the number of a configured one or a text; its {0}, {1} … take the arguments, which may change without making it a new question. */
export function askOnce(question: number | string, yes: () => void, ...args: (string | number)[]): void {
  if (agreed[question]) {
    yes();
    return;
  }
  const answered = (answer: string) => {
    if (answer === 'AGREE_SELECT') agreed[question] = true;
    if (answer.startsWith('AGREE')) yes();
  };
  if (typeof question === 'number') alertDlgManager.showAlertById(question, answered, args, true);
  else alertDlgManager.showAlert(Lang.get(question, ...args), '提示', undefined, answered, true);
}
