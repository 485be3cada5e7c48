// Thunder-god equipment.
import { long, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const power = record({ level: varint, fightPower: varint });

export const Leishenequip = module({
  id: 93,
  name: 'LeishenequipModel',
  requests: {
    /** body, part, group, 1 with a piece or 2 without, piece */
    raisePart: [2, varint, varint, varint, varint, long],
    /** body, group */
    amplify: [9, varint, varint],
  },
  replies: {
    93001: record({
      roleType: varint,
      group: varint,
      leiShenInfoList: records(record({ leiShenIndexInfo: records(record({ index: varint, level: varint })), fightPower: varint })),
    }),
    93003: record({ roleType: varint, index: varint, group: varint, level: varint, fightPower: varint }),
    93004: records(record({ lianLeiIndexInfo: records(record({ type: varint, xType: varint, level: varint })), fightPower: varint })),
    93006: record({ index: varint, xType: varint, level: varint, fightPower: varint }),
    93008: record({ roleType: varint, leiShenZengFuInfo: records(record({ group: varint, level: varint, fightPower: varint })) }),
    93010: record({ roleType: varint, level: varint, fightPower: varint, group: varint }),
    93011: power,
    93013: power,
  },
});
