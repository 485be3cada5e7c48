// The race on the fairy island.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Fairyisland = module({
  id: 197,
  name: 'FairyislandModel',
  requests: {
    /** reward */
    send3: [varint],
  },
  replies: {},
});
