import type { Long } from '../net/Long.ts';
import { DataBase } from './DataBase.ts';

type Acquaintance = { uid: Long };
export class AsuramData extends DataBase<'asuram'> {
  /** Who asks to join the faction. */
  asuramApplyList: Acquaintance[] = [];
}
