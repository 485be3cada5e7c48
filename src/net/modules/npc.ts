// The NPC that calls bosses.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Npc = module({
  id: 221,
  name: 'NpcModel',
  requests: {
    /** button */
    send1: [varint],
  },
  replies: {},
});
