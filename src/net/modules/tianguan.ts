// The stages of the trials' pass.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Tianguan = module({
  id: 174,
  name: 'TianguanModel',
  requests: {},
  /** The stage that the player has come to, and how often today it can still be cleared in full. */
  replies: { 174001: record({ storey: varint, leftCount: varint }) },
});
