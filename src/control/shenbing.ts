// Divine weapons of fragments, and composing what they are made of.
import { gd } from '../globals.ts';
import { Shenbing } from '../net/modules/shenbing.ts';
import { control } from './control.ts';

export const shenbingControl = control(Shenbing, {
  222001: (all) => gd.shenbing.setInfo(all),
  222002: (weapon) => gd.shenbing.changeZhan(weapon),
  222003: (fragment) => gd.shenbing.changeFragmen(fragment),
});
