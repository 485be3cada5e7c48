// Instances and trials.
import { present } from '../data/present.ts';
import { assign } from '../engine/assign.ts';
import { gd, ncm } from '../globals.ts';
import { Duplicate } from '../net/modules/duplicate.ts';
import { UIType } from '../ui/uiTypes.ts';
import { showResult } from '../ui/wayBack.ts';
import { control } from './control.ts';

export const duplicateControl = control(Duplicate, {
  71001({ duplicateId, createTime }) {
    assign(gd.arpgInst, { cfgId: duplicateId || undefined, createTime });
    gd.arpgInst.sendNotif('scenePlay');
    ncm.hidekfyjTime(!!duplicateId);
  },
  71005(count) {
    gd.boss.updateDuplicateCount(count);
    gd.angler.checkPersonalBossHint();
  },
  71006(all) {
    gd.boss.setDuplicateCounts(all);
    gd.angler.checkPersonalBossHint();
  },
  71010: (result) => showResult(UIType.fightResult, result),
  71080: (left) => gd.arpgInst.setBeastsLeft(left),
  71081: (state) => gd.arpgInst.setDefence(state),
  71082: (left) => gd.arpgInst.updateZombieHunter({ left }),
  71061: (floor) => gd.boss.setGmTreasureFuli(floor),
  71063: (floors) => gd.boss.setGmTreasure(floors),
  71064: () => gd.arpgInst.sendNotif('nextMagicFloor'),
  71065: (thrown) => gd.arpgInst.onLLTDiceResult(thrown),
  71066: (tower) => gd.arpgInst.updateLLT(tower),
  71069: (wheel) => gd.arpgInst.updateLLTCircle({ ...wheel, dialList: present(wheel.dialList), isRotate: false }),
  71070: (wheel) => gd.arpgInst.updateLLTCircle({ ...wheel, dialList: present(wheel.dialList), isRotate: true }),
});
