// The hero companion.
import type { Long } from '../net/Long.ts';
import { DataBase } from './DataBase.ts';

export class HeroData extends DataBase<'hero'> {
  /** Absent or zero without a hero at one's side. */
  uid: Long | undefined;
}
