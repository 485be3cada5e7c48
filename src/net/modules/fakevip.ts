// The hub of goals that give VIP levels. Its replies are laid out as those of the goals of divine weapons.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { goal } from './newfakevip.ts';

export const Fakevip = module({
  id: 218,
  name: 'FakevipModel',
  requests: {
    /** level */
    claim: [3, varint],
  },
  replies: {
    218002: records(record({ level: varint, isReceivePrize: varint, fakeVipGoalBean: records(goal) })),
    218004: record({ level: varint, isReceivePrize: varint }),
    218005: record({ level: varint, fakeVipGoalBean: optional(goal) }),
  },
});
