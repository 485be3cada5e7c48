// Treasure books: the one in use, what was dug with it, and how many can still be opened today.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { CangBaoTu } from '../net/modules/cangBaoTu.ts';
import { MonsterKind, type MonsterRow } from '../tables/monsters.ts';
import type { Entity } from '../world/Entity.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

type Dig = Payload<typeof CangBaoTu, 88001>;
export type DigPrize = NonNullable<Dig['prizes'][number]>;

export class CangBaoTuData extends DataBase<'cangbaotu'> {
  /** The treasure book in use, the places dug with it, and what lies there. */
  bookItemid?: number | undefined;
  bookDugIndexs: number[] = [];
  prizes: DigPrize[] = [];
  /** Books that can still be opened today. */
  cbtLeftCount = 0;
  private hasDug = false;

  setDig({ bookItemid, bookDugIndexs, prizes }: Dig): void {
    assign(this as CangBaoTuData, { bookItemid, bookDugIndexs, prizes: present(prizes) });
    this.sendNotif('dig');
    gd.arpgInst.sendNotif('shovel', true);
    if (!this.hasDug) gd.arpgInst.sendNotif('firstShovel');
    this.hasDug = true;
  }
  setLeft(books: number): void {
    this.cbtLeftCount = books;
    this.sendNotif('books');
  }
  /** Whether something can be gathered or dug up now: 1 says so. */
  checkCanPick(config: MonsterRow, { fighterObject }: Entity): number {
    return config.type === MonsterKind.gathering && !fighterObject.isDead ? 1 : 0;
  }
  /** What the next dig costs, "id#n"; the first one is free. */
  get nextCost(): string | undefined {
    return cm.baotucost[this.bookItemid ?? 0]?.[this.bookDugIndexs.length + 1]?.cost;
  }
  /** The player has left the map: nothing is being dug up. */
  clear(): void {
    if (this.bookItemid !== undefined) gd.arpgInst.sendNotif('shovel', false);
    this.bookItemid = undefined;
    this.bookDugIndexs = [];
    this.prizes = [];
  }
}
