// War spirits.
import { gd } from '../globals.ts';
import { Zhanling } from '../net/modules/zhanling.ts';
import { control } from './control.ts';

export const zhanlingControl = control(Zhanling, {
  196002: (change) => gd.zhanling.updateZhanlingInfo(change),
  196003: (all) => gd.zhanling.getZhanlingInfo(all),
  196005: (change) => gd.zhanling.updateZhanlingTfInfo(change),
  196006: (all) => gd.zhanling.getZhanlingTianfuInfo(all),
});
