// Guardians.
import { gd } from '../globals.ts';
import { Shouhu } from '../net/modules/shouhu.ts';
import { control } from './control.ts';

export const shouHuControl = control(Shouhu, {
  19001: (all) => {
    gd.shouhu.setShouHuInfo(all);
    gd.angler.checkShouHuLvlUp();
  },
  19003: (change) => {
    gd.shouhu.updateShouHuInfo(change);
    gd.angler.checkShouHuLvlUp();
  },
  19005: (change) => {
    gd.shouhu.UpdateShouHuTalent(change);
    gd.angler.checkShouHuTFLvlUp();
  },
  19007: (type) => gd.shouhu.updateShouHuHH(type),
});
