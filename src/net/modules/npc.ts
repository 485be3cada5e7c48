// The NPC that calls bosses.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Npc = module({
  id: 221,
  name: 'NpcModel',
  requests: {
    /** button */
    callBoss: [1, varint],
  },
  replies: {},
});
