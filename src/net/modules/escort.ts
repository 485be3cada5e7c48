// Escorts.
import { long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Escort = module({
  id: 105,
  name: 'EscortModel',
  requests: {
    /** Chooses a cart: its row, 1 here or 2 across servers, 0; or 0, 0, 1 for the good one that arrives at once. */
    chooseCart: [5, varint, varint, varint],
    start: [8],
    /** 1 here, 2 across servers */
    ask: [9, varint],
  },
  replies: {
    /** Escorts done and allowed today; the row of the cart that is or was on its way, and its cell, with a zero `lid` for none. */
    105002: record({ type: varint, count: varint, maxCount: varint, carId: varint, lid: long, x: varint, y: varint }),
    /** 1 it arrived, 0 it was lost */
    105003: record({ result: varint, isDouble: varint, type: varint }),
    /** Carts robbed across servers today. */
    105010: varint,
  },
});
