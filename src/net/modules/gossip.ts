// The eight trigrams that the player wears.
import { record } from '../fields.ts';
import { module } from '../module.ts';
import { wornChanges, wornPieces } from './items.ts';

export const Gossip = module({
  id: 231,
  name: 'GossipModel',
  requests: {},
  replies: { 231001: record({ equipList: wornPieces }), 231002: record({ equipChange: wornChanges }) },
});
