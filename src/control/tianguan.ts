// The stages of the trials' pass.
import { gd } from '../globals.ts';
import { Tianguan } from '../net/modules/tianguan.ts';
import { control } from './control.ts';

export const tianguanControl = control(Tianguan, {
  174001: (stage) => gd.boss.setTianGuanData(stage),
  174004: (won) => gd.boss.dealTianGuanBossDrop(won),
});
