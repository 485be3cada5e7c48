// The god axe.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

const axe = record({ godAxId: varint, fightValue: varint });

/**
 * Nothing is requested here; both replies bring the same shape.
 */
export const Godax = module({
  id: 62,
  name: 'GodaxModel',
  requests: {},
  replies: {
    62002: axe,
    62003: axe,
  },
});
