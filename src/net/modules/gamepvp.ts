// Matches across servers.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Gamepvp = module({
  id: 126,
  name: 'GamepvpModel',
  requests: {
    /** play */
    send1: [varint],
    send3: [],
    send23: [varint],
    send30: [],
  },
  replies: {},
});
