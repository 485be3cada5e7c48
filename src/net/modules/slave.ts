// Orders for the pet.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Slave = module({
  id: 224,
  name: 'SlaveModel',
  requests: {
    /** 1 follow, 2 fight, 3 lock, 4 rest */
    order: [1, varint],
  },
  replies: {},
});
