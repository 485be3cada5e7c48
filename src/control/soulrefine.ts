// Soul refining of items.
import { gd } from '../globals.ts';
import { Soulrefine } from '../net/modules/soulrefine.ts';
import { control } from './control.ts';

export const soulRefineControl = control(Soulrefine, { 180002: (worked) => gd.forge.onSoulResult(worked) });
