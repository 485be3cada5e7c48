// Goals that give VIP levels.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const goal = record({ goalId: varint, curCount: varint, isDone: varint });

export const Newfakevip = module({
  id: 92,
  name: 'NewfakevipModel',
  requests: {
    /** level */
    claim: [3, varint],
  },
  replies: {
    92002: record({
      fakeVipList: records(record({ level: varint, fakeVipGoalBean: records(goal), isReceivePrize: varint })),
      hasUseItemCount: varint,
    }),
    92004: record({ level: varint, isReceivePrize: varint }),
    92005: record({ level: varint, fakeVipGoalBean: optional(goal) }),
    92006: record({ lockLevel: varint, completeNum: varint, duplicateLeftCount: varint }),
  },
});
