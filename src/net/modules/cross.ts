// Maps across servers.
import { bool } from '../fields.ts';
import { module } from '../module.ts';

export const Cross = module({
  id: 213,
  name: 'CrossModel',
  requests: {
    ask: [1],
    askOpen: [4],
  },
  /** The maps that several servers share can be reached. */
  replies: { 213002: bool },
});
