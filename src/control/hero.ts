// The hero companion.
import { gd } from '../globals.ts';
import { Hero } from '../net/modules/hero.ts';
import { control } from './control.ts';

export const heroControl = control(Hero, {
  22001: (hero) => gd.hero.setBaseInfo(hero),
  22004: (state) => gd.hero.updateFightstate(state),
  22007: (mode) => gd.hero.updateMsstate(mode),
  22009: (target) => {
    gd.hero.heroAtkTargetId = target;
    gd.hero.sendNotif('heroTarget');
  },
});
