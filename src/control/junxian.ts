// Military rank.
import { gd } from '../globals.ts';
import { Junxian } from '../net/modules/junxian.ts';
import { control } from './control.ts';

export const rankControl = control(Junxian, {
  59002(rank) {
    gd.lilian.updateJueXian(rank);
    gd.angler.checkJunXianAngler();
  },
  59003(rank) {
    gd.lilian.setJunXianInfo(rank);
    gd.angler.checkJunXianAngler();
  },
});
