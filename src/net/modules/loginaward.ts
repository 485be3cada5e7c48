// Rewards for the days on which one came.
import { list, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Loginaward = module({
  id: 2,
  name: 'LoginawardModel',
  requests: {},
  replies: { 2002: record({ loginDay: varint, rewardList: list(varint) }) },
});
