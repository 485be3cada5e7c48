// Soul refining of items.
import { bool } from '../fields.ts';
import { module } from '../module.ts';

export const Soulrefine = module({
  id: 180,
  name: 'SoulrefineModel',
  requests: {},
  replies: {
    180002: bool,
  },
});
