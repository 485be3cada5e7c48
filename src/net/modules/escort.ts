// Escorts.
import { long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

/** How an escort ends: struck down, there, or alone on the road. */
export const EscortResult = { robbed: 0, arrived: 1, left: 2 } as const;
export type EscortResult = (typeof EscortResult)[keyof typeof EscortResult];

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
    /** `result`: an `EscortResult` */
    105003: record({ result: varint, isDouble: varint, type: varint }),
    /** Carts robbed across servers today. */
    105010: varint,
  },
});
