// Letters: mail, and the pages of the treasured manual.
import { ncm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Email } from '../net/modules/email.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

export type Letter = NonNullable<Payload<typeof Email, 228002>[number]>;
export const LetterKind = { mail: 1, manual: 2 } as const;
export const LetterState = { unread: 0, read: 1, taken: 2 } as const;

export class EmailData extends DataBase<'email'> {
  private letters: Letter[] = [];

  setLetters(letters: Payload<typeof Email, 228002>): void {
    const known = new Set(this.letters.map(({ id }) => id.toString()));
    this.letters = present(letters);
    // Prizes come by letter, too; those that lay there at login have their dot.
    const came = known.size ? this.letters.filter((one) => !known.has(one.id.toString()) && this.waits(one)) : [];
    if (came.length) ncm.mention(came.map(({ title }) => `收到信件：${title}`));
    this.sendNotif('letters');
  }
  /** The newest first. */
  lettersOf(kind: number): Letter[] {
    return this.letters.filter((one) => one.kind === kind).sort((a, b) => b.time - a.time);
  }
  /** It was not read, or its things still lie in it. */
  waits({ state, items }: Letter): boolean {
    return state === LetterState.unread || (!!items && state !== LetterState.taken);
  }
  hasWaiting(kind: number): boolean {
    return this.letters.some((one) => one.kind === kind && this.waits(one));
  }
}
