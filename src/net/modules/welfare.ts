// Codes and daily sign-in.
import { bool, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Welfare = module({
  id: 27,
  name: 'WelfareModel',
  requests: {
    /** code, true */
    send3: [text, bool],
    /** tab */
    send5: [varint],
  },
  replies: {},
});
