// The book of monsters.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Illustration = module({
  id: 76,
  name: 'IllustrationModel',
  requests: {
    /** body, row */
    send2: [varint, varint],
    /** group */
    send6: [varint],
  },
  replies: {},
});
