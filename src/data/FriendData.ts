// Friends, recent contacts, enemies, the blacklist, and who wants to be friends.
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Friend } from '../net/modules/friend.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

export type Acquaintance = NonNullable<Payload<typeof Friend, 219009>[number]>;
/** By the number of the list. */
const LISTS = { 1: 'friendList', 2: 'zuijinList', 3: 'choudiList', 4: 'hmdList', 5: 'applyList' } as const;
/**
 * The list number in LISTS whose growth is announced separately, so it must stay in step with the
 * key of applyList there.
 */
const REQUESTS = 5;

export class FriendData extends DataBase<'friend'> {
  friendList: Acquaintance[] = [];
  zuijinList: Acquaintance[] = [];
  hmdList: Acquaintance[] = [];
  choudiList: Acquaintance[] = [];
  applyList: Acquaintance[] = [];
  /** Who was found by name, or could be asked. */
  found: Acquaintance[] = [];

  isFriend(uid: Long): boolean {
    // A uid is a Long object, so it is compared by value with equals; === would only compare
    // references.
    return this.friendList.some((one) => one.uid.equals(uid));
  }
  isInHeiMingDan(uid: Long): boolean {
    return this.hmdList.some((one) => one.uid.equals(uid));
  }
  isInChouDi(uid: Long): boolean {
    return this.choudiList.some((one) => one.uid.equals(uid));
  }
  setList({ type, list }: Payload<typeof Friend, 219002>): void {
    // The number comes from the server, so the cast proves nothing: a number outside 1 to 5 gives
    // undefined here and the message is dropped on the next line.
    const name = LISTS[type as keyof typeof LISTS];
    if (!name) return;
    // Must be measured before the list is replaced. With two requests held, a message with three
    // counts as growth, while one with two or fewer refreshes the list without a friendRequest.
    const grew = list.length > this[name].length;
    this[name] = present(list);
    this.sendNotif('friends', { type });
    if (type === REQUESTS && grew) this.sendNotif('friendRequest');
  }
  setFound(people: Payload<typeof Friend, 219009>): void {
    this.found = present(people);
    this.sendNotif('friendsFound');
  }
}
