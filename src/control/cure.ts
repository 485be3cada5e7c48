// The healer.
import { gd } from '../globals.ts';
import { Cure } from '../net/modules/cure.ts';
import { control } from './control.ts';

export const cureControl = control(Cure, { 215001: (cure) => gd.cure.setCure(cure) });
