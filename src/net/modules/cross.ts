// Maps across servers.
import { module } from '../module.ts';

export const Cross = module({
  id: 213,
  name: 'CrossModel',
  requests: {
    send1: [],
    send4: [],
  },
  replies: {},
});
