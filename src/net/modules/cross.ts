// Maps across servers.
import { bool } from '../fields.ts';
import { module } from '../module.ts';

export const Cross = module({
  id: 213,
  name: 'CrossModel',
  requests: {
    send1: [],
    send4: [],
  },
  /** The maps that several servers share can be reached. */
  replies: { 213002: bool },
});
