// Gifts and memberships of host platforms.
import { assign } from '../engine/assign.ts';
import { gameEventCenter, gd } from '../globals.ts';
import { Platformgift } from '../net/modules/platformgift.ts';
import { control } from './control.ts';

/** The button of the activity bar that shows whether a gift waits. */
const BUTTON = 10020;

export const platformgiftControl = control(Platformgift, {
  139001(pages) {
    gd.operData.getOperRewardInfo(pages);
    gd.angler.checkOperHint();
  },
  139003(gift) {
    gd.operData.changeOperRewardInfo(gift);
    gd.angler.checkOperHint();
    gameEventCenter.dispatcher(8, BUTTON);
  },
  139004(member) {
    gd.operData.getOperLv(member);
    gd.angler.checkOperHint();
  },
  139006(times) {
    gd.operData.getOperOnlineTime(times);
    gd.angler.checkOperHint();
  },
  139008: (buffId) => gd.operData.getOperBuff(buffId),
  139009({ level, extra, normalLevel }) {
    assign(gd.operData, { operLv: level, operVipExtra: extra, operNormalLv: normalLevel });
  },
  139010(pages) {
    gd.operData.getOperRewardInfo(pages);
    gd.angler.checkOperHint();
  },
  139012(gift) {
    gd.operData.changeOperRewardInfo(gift);
    gd.angler.checkOperHint();
  },
  139018: ({ level, exp }) => gd.operData.setFerro(level, exp),
});
