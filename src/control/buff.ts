// Buffs of everybody in view, and the icons of one's own.
import { gd } from '../globals.ts';
import { Buff } from '../net/modules/buff.ts';
import { control } from './control.ts';
import { onMap } from './onMap.ts';

const PLAYER = 1;
export const buffControl = control(Buff, {
  70001: onMap((map, buff) => map.removeBuff(buff)),
  70002: onMap((map, buff) => map.addBuff(buff)),
  70003: onMap((map, buff) => map.addBuff(buff)),
  70004({ buffIdList, heroBuffIdList }) {
    for (const id of buffIdList) gd.arpgInst.addShowBuff(id);
    for (const id of heroBuffIdList) gd.arpgInst.addShowHeroBuff(id);
  },
  70005: ({ objType, buffId }) => (objType === PLAYER ? gd.arpgInst.addShowBuff(buffId) : gd.arpgInst.addShowHeroBuff(buffId)),
  70006: ({ objType, buffId }) => (objType === PLAYER ? gd.arpgInst.removeShowBuff(buffId) : gd.arpgInst.removeShowHeroBuff(buffId)),
  70007: onMap((map, buff) => map.addOnceBuff(buff)),
});
