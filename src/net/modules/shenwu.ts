// Divine weapons.
import { bool, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenwu = module({
  id: 188,
  name: 'ShenwuModel',
  requests: {
    /** recipe */
    forge: [1, varint],
    /** weapon, special piece */
    infuse: [3, long, long],
    /** weapon */
    refine: [5, long],
    /** weapon */
    raiseSoul: [7, long],
  },
  replies: {
    188002: bool,
    188004: bool,
    188006: bool,
    188008: bool,
  },
});
