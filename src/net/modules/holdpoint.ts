// The battle in which a place is held.
import { nothing, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Holdpoint = module({
  id: 148,
  name: 'HoldpointModel',
  requests: {},
  replies: {
    /** Until when it must be held, in server seconds. */
    148001: varint,
    148002: nothing,
  },
});
