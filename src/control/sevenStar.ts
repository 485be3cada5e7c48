// The seven-star sword array.
import { gd } from '../globals.ts';
import { SevenStar } from '../net/modules/sevenStar.ts';
import { control } from './control.ts';

export const jianZhenControl = control(SevenStar, {
  142002({ bean, roleType }) {
    gd.jianzhen.updateJianZhenEquipInfo(bean, roleType);
    gd.angler.checkZJlHint();
  },
  142003({ beans, roleType }) {
    gd.jianzhen.setInfo(beans, roleType);
    gd.angler.checkZJlHint();
  },
});
