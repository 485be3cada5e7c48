// Asks before something that costs something, unless the player has agreed and doesn't want to be asked again.
import { alertDlgManager } from '../globals.ts';
import type { QuestionId } from '../tables/names/questions.ts';
import { fresh } from '../utils/fresh.ts';
import { Lang } from '../utils/Lang.ts';

/** A configured question, or a text. */
type Question = QuestionId | string;
/** The field that says whether to ask, for questions that are silenced together: `[gd.store, 'storeBuyShowAlert']`. */
type Flag<K extends string> = readonly [owner: { [field in NoInfer<K>]?: boolean }, field: K];
type Answers = (() => void) | { yes: () => void; no: () => void };

/** Of questions without a flag, until the next login. */
const asks = fresh((): Record<string, boolean> => ({}));

/** Its {0}, {1} … take the arguments, which may change without making it a new question. */
export function askOnce<K extends string>(
  question: Question | { ask: Question; flag?: Flag<K>; buttons?: readonly string[] },
  answers: Answers,
  ...args: (string | number)[]
): void {
  const { ask, flag, buttons } = typeof question === 'object' ? question : { ask: question };
  const [owner, field] = (flag ?? [asks, String(ask)]) as Flag<string>;
  const { yes, no } = typeof answers === 'function' ? { yes: answers, no: undefined } : answers;
  if (owner[field] === false) {
    yes();
    return;
  }
  const answered = (answer: string) => {
    if (answer === 'AGREE_SELECT') owner[field] = false;
    if (answer.startsWith('AGREE')) yes();
    else no?.();
  };
  if (typeof ask === 'number') alertDlgManager.showAlertById(ask, answered, args, true);
  else alertDlgManager.showAlert(Lang.get(ask, ...args), '提示', buttons, answered, true);
}
