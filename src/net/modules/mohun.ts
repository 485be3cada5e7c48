// Transfer of demon souls.
import { bool, long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Mohun = module({
  id: 186,
  name: 'MohunModel',
  requests: {
    /** body, two instances */
    enchant: [1, varint, long, long],
    /** instance */
    disenchant: [3, long],
  },
  replies: {
    186002: record({ roleType: varint, result: bool }),
    186004: bool,
  },
});
