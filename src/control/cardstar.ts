// Warrior cards: their levels, stars, line-up and equipment.
import { gd } from '../globals.ts';
import { Cardstar } from '../net/modules/cardstar.ts';
import { control } from './control.ts';

export const cardStarControl = control(Cardstar, {
  202003: (card) => gd.bag.changeCardlist(card),
  202004: (all) => gd.player.setCardEquip(all),
  202005: (piece) => gd.player.changeCardEquip(piece),
  202006: (cards) => gd.bag.setCardlist(cards),
  202008: (cards) => gd.warrior.lineUp(cards),
  202010(card) {
    gd.bag.changeCardlist(card);
    gd.warrior.sendNotif('cardReset', card);
  },
});
