// Teams.
import { long } from '../fields.ts';
import { module } from '../module.ts';

export const Group = module({
  id: 101,
  name: 'GroupModel',
  requests: {
    /** who invited */
    send14: [long],
  },
  replies: {},
});
