// Dragon-emperor equipment.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * Nested two deep in 137005: an entry of `fuLingInfoList` holds a list of these and one
 * `fightPower` for them together. 137007 spells the same five fields out flat, so a change here
 * has to be made there too.
 */
const spirit = record({ type: varint, xType: varint, level: varint, value: varint, maxValue: varint });
/**
 * Four replies share this shape, so only the message number tells them apart.
 */
const power = record({ roleType: varint, level: varint, fightPower: varint });

/**
 * 137001 brings a body's parts as nested lists, 137003 a single part found by `roleType` and
 * `index`.
 */
export const Dragonking = module({
  id: 137,
  name: 'DragonkingModel',
  requests: {
    /** body, part */
    raisePart: [2, varint, varint],
    ask: [4],
    /** body, part, element */
    empower: [6, varint, varint, varint],
    /** body */
    amplify: [9, varint],
    /** body */
    release: [12, varint],
    askElements: [14],
  },
  replies: {
    137001: record({
      roleType: varint,
      dragonKingInfoList: records(record({ dragonKingIndexInfo: records(record({ index: varint, level: varint })), fightPower: varint })),
    }),
    137003: record({ roleType: varint, index: varint, level: varint, fightPower: varint }),
    137005: record({ roleType: varint, fuLingInfoList: records(record({ fuLingIndexInfo: records(spirit), fightPower: varint })) }),
    137007: record({ roleType: varint, index: varint, xType: varint, level: varint, value: varint, maxValue: varint, fightPower: varint }),
    137008: power,
    137010: power,
    137011: power,
    137013: power,
  },
});
