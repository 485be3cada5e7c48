// The healer.
import { bool, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Cure = module({
  id: 215,
  name: 'CureModel',
  requests: {
    /** 0 */
    healFree: [2, varint],
  },
  replies: {
    /** When the next free cure is to be had, in server seconds; today's paid ones; whether to ask before the next. */
    215001: record({ freeAt: varint, times: varint, quick: bool }),
  },
});
