// Maps across servers.
import { gd } from '../globals.ts';
import { Cross } from '../net/modules/cross.ts';
import { control } from './control.ts';

export const crossControl = control(Cross, {
  213002(open) {
    gd.kuafu.iskuafu = open;
    gd.kuafu.sendNotif('sharedMaps');
  },
});
