// Marks on the map of the canyon.
import { module } from '../module.ts';

export const CanyonHegemony = module({
  id: 211,
  name: 'CanyonHegemonyModel',
  requests: {
    send13: [],
    send14: [],
  },
  replies: {},
});
