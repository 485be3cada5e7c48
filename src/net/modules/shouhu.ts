// Guardians.
import { list, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const guardian = record({ type: varint, shouHuId: varint, talentId: varint, skillIds: list(varint) });

export const Shouhu = module({
  id: 19,
  name: 'ShouhuModel',
  requests: {
    /** guardian, 0 */
    raise: [2, varint, varint],
    /** guardian */
    raiseTalent: [4, varint],
    /** guardian */
    transform: [6, varint],
  },
  replies: {
    19001: record({ shouHuList: records(guardian), hhType: varint, totalPower: varint }),
    19003: record({ shouHu: optional(guardian), totalPower: varint }),
    19005: record({ type: varint, talentId: varint, totalPower: varint }),
    19007: varint,
  },
});
