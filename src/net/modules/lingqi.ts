// Spirit weapons, woken one after the other.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/** `state` 0 asleep, 1 next to wake, 2 awake. */
const spirit = record({ id: varint, state: varint });

export const Lingqi = module({
  id: 230,
  name: 'LingqiModel',
  requests: {
    /** spirit */
    raise: [1, varint],
  },
  replies: {
    230002: records(spirit),
    /** The one that woke, and all. */
    230003: record({ id: varint, list: records(spirit) }),
  },
});
