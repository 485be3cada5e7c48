// The ladder.
import { clock, gd, uim } from '../globals.ts';
import { Tianti } from '../net/modules/tianti.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

/** The last blow is seen before the result. */
const LAST_BLOW = 1000;

export const tiantiControl = control(Tianti, {
  77002(info) {
    gd.tianti.setTiantiInfo(info);
    gd.angler.checkTianTiData();
  },
  77004: (match) => gd.tianti.setEnemyInfo(match),
  77006() {
    gd.tianti.updataTimes();
    gd.angler.checkTianTiData();
  },
  77008: (leaders) => gd.tianti.setRweardInfo(leaders),
  77009(result) {
    if (uim.has(UIType.ladderResult)) clock.after(LAST_BLOW, () => uim.show(UIType.ladderResult, new UIData(result)));
  },
});
