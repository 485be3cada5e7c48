// Divine weapons.
import { bool, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenwu = module({
  id: 188,
  name: 'ShenwuModel',
  requests: {
    /** recipe */
    send1: [varint],
    /** weapon, special piece */
    send3: [long, long],
    /** weapon */
    send5: [long],
    /** weapon */
    send7: [long],
  },
  replies: {
    188002: bool,
    188004: bool,
    188006: bool,
    188008: bool,
  },
});
