// The fight of the guilds.
import { module } from '../module.ts';

export const Wnfc = module({
  id: 226,
  name: 'WnfcModel',
  requests: {
    send5: [],
  },
  replies: {},
});
