// The divine treasure.
import { gd } from '../globals.ts';
import { Shenbao } from '../net/modules/shenbao.ts';
import { control } from './control.ts';

export const shenbaoControl = control(Shenbao, { 200002: (info) => gd.shenbao.setInfo(info) });
