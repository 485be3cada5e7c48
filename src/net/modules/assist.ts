// Help for members of the guild.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Assist = module({
  id: 209,
  name: 'AssistModel',
  requests: {
    /** who asks, map, monster or zero, kind */
    help: [1, long, varint, long, varint],
  },
  replies: {},
});
