// The ladder.
import { module } from '../module.ts';

export const Tianti = module({
  id: 77,
  name: 'TiantiModel',
  requests: {
    send1: [],
    send3: [],
    send5: [],
    send7: [],
  },
  replies: {},
});
