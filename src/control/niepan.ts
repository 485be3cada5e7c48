// Soul refining of equipment slots.
import { gd } from '../globals.ts';
import { Niepan } from '../net/modules/niepan.ts';
import { control } from './control.ts';

export const niepanControl = control(Niepan, {
  95002(all) {
    gd.niepan.setNiePanInfo(all);
    gd.angler.checkForgeNirvanaAngler();
  },
  95003({ niePanBean, roleType }) {
    gd.niepan.setNiepanChangeInfo(niePanBean, roleType);
    gd.angler.checkForgeNirvanaAngler();
  },
  95004: (all) => gd.niepan.getZengfuInfo(all),
  95006: (change) => gd.niepan.updateZengfuInfo(change),
});
