// The siege across servers.
import { module } from '../module.ts';

export const PvpTalmor = module({
  id: 149,
  name: 'PvpTalmorModel',
  requests: {
    send10: [],
  },
  replies: {},
});
