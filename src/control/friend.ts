// Friends, and whom the player knows otherwise.
import { gd } from '../globals.ts';
import { Friend } from '../net/modules/friend.ts';
import { control } from './control.ts';

export const friendControl = control(Friend, {
  219002: (list) => gd.friend.setList(list),
  219009: (people) => gd.friend.setFound(people),
});
