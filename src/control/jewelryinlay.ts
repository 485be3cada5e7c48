// Gems.
import { gd } from '../globals.ts';
import { Jewelryinlay } from '../net/modules/jewelryinlay.ts';
import { control } from './control.ts';

export const baoshiControl = control(Jewelryinlay, {
  112003(gems) {
    gd.baoshi.changeWearData(gems);
    gd.angler.checkBaoshiHint();
  },
  112004: ({ jewelryBeans, roleType }) => gd.baoshi.initWearData(jewelryBeans, roleType),
  112006(sockets) {
    gd.baoshi.changOpenIngData(sockets);
    gd.angler.checkBaoshiHint();
  },
  112007: ({ grooveBeans, roleType }) => gd.baoshi.initOpenIngData(grooveBeans, roleType),
});
