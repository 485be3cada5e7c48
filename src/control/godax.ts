// The god axe.
import { gd } from '../globals.ts';
import { Godax } from '../net/modules/godax.ts';
import { control } from './control.ts';

export const godAxeControl = control(Godax, {
  62002: (axe) => gd.trea.setFutou(axe),
  62003: (axe) => gd.trea.setFutou(axe),
});
