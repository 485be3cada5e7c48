// The beast-taming manual.
import { gd } from '../globals.ts';
import { Yushoupu } from '../net/modules/yushoupu.ts';
import { control } from './control.ts';

export const yushoupuControl = control(Yushoupu, {
  227001: (active) => gd.yabiao.activateManual(active),
});
