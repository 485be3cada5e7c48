// The siege across servers.
import { module } from '../module.ts';

export const PvpTalmor = module({
  id: 149,
  name: 'PvpTalmorModel',
  requests: {
    match: [10],
  },
  replies: {},
});
