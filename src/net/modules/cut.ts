// The hero's cutting level.
import { module } from '../module.ts';

export const Cut = module({
  id: 216,
  name: 'CutModel',
  requests: {
    send4: [],
  },
  replies: {},
});
