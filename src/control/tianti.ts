// The ladder.
import { gd } from '../globals.ts';
import { Tianti } from '../net/modules/tianti.ts';
import { UIType } from '../ui/uiTypes.ts';
import { showResult } from '../ui/wayBack.ts';
import { control } from './control.ts';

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
  77009: (result) => showResult(UIType.ladderResult, result),
});
