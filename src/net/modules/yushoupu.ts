// The beast-taming manual.
import { module } from '../module.ts';

export const Yushoupu = module({
  id: 227,
  name: 'YushoupuModel',
  requests: {
    send2: [],
  },
  replies: {},
});
