// Red envelopes.
import { gd } from '../globals.ts';
import { Hongbao } from '../net/modules/hongbao.ts';
import { control } from './control.ts';

export const hongbaoControl = control(Hongbao, { 63003: (envelope) => gd.hongbao.upinfo(envelope) });
