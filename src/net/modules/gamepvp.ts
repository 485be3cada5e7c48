// Matches across servers.
import { long, record, records, text, varint } from '../fields.ts';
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
  replies: {
    /** Who fights in the contest, each with the hero's id, zero for none. */
    126021: record({ duplicateInfoBean: records(record({ rid: long, heroId: long, name: text, camp: varint })) }),
    126027: record({ PvpTeamBean: records(record({ teamId: varint, name: text, count: varint, power: long })) }),
  },
});
