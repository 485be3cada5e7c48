// The beast-taming manual.
import { bool } from '../fields.ts';
import { module } from '../module.ts';

export const Yushoupu = module({
  id: 227,
  name: 'YushoupuModel',
  requests: {
    activate: [2],
  },
  replies: {
    /** Whether it is active. */
    227001: bool,
  },
});
