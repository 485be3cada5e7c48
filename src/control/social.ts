// Friends, letters and gifts for live streams.
import { gd } from '../globals.ts';
import { Anchor } from '../net/modules/anchor.ts';
import { Email } from '../net/modules/email.ts';
import { Friend } from '../net/modules/friend.ts';
import { control } from './control.ts';

export const friendControl = control(Friend, {
  219002: (list) => gd.friend.setList(list),
  219009: (people) => gd.friend.setFound(people),
});
export const emailControl = control(Email, {
  228002(letters) {
    gd.email.setLetters(letters);
    gd.angler.checkEmailRead();
  },
});
export const anchorControl = control(Anchor, {
  208002(flag) {
    gd.liveassist.isAnchor = !!flag;
  },
  208003: (info) => gd.liveassist.setLiveAssistInfo(info),
});
