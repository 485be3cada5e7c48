// Weekly boss tasks and their teams.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Weektask = module({
  id: 190,
  name: 'WeektaskModel',
  requests: {
    /** step */
    send1: [varint],
    /** instance */
    send3: [varint],
    /** instance, team */
    send5: [varint, long],
    /** instance */
    send7: [varint],
    /** instance */
    send8: [varint],
    /** 0 guild or 1 world, instance, team */
    send9: [varint, varint, long],
    /** instance, team, member */
    send10: [varint, long, long],
    /** instance, team */
    send11: [varint, long],
    /** instance, team */
    send13: [varint, long],
    send14: [],
    /** instance, team, 1 yes or 2 no */
    send19: [varint, long, varint],
  },
  replies: {},
});
