// Gifts for live streams.
import { gd } from '../globals.ts';
import { Anchor } from '../net/modules/anchor.ts';
import { control } from './control.ts';

export const anchorControl = control(Anchor, {
  208002(flag) {
    gd.liveassist.isAnchor = !!flag;
  },
  208003: (info) => gd.liveassist.setLiveAssistInfo(info),
});
