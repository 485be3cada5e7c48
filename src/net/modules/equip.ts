// Worn equipment and its enhancement.
import { bool, long, nothing, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { attributes, worn, wornChanges } from './items.ts';

/** New attributes of a piece, which hold once they are kept. */
const washed = record({ lid: long, roleType: varint, jiPinBean: optional(attributes) });

export const Equip = module({
  id: 13,
  name: 'EquipModel',
  requests: {
    /** body, instance or zero to take off, slot */
    wear: [3, varint, long, varint],
    /** body, owner, slot, instance, pass attributes on */
    wearFor: [17, varint, long, varint, long, bool],
    /** instance, 0 worn or 1 in the bag, automatic purchase, slot, chance bought, its units, body */
    raiseStar: [25, long, varint, varint, varint, bool, varint, varint],
    /** old instance, new instance, 1, 0, absent, choice, body */
    inherit: [27, long, long, varint, varint, varint, varint, varint],
    /** instance, kind, 0 */
    refine: [31, long, varint, varint],
    /** page, instance, slot, body */
    wash: [33, varint, long, varint, varint],
    /** instance, body */
    saveWashing: [35, long, varint],
  },
  replies: {
    /** Every slot; an empty one has item id 0. */
    13001: record({ type: varint, fightPower: varint, equipList: records(worn) }),
    13005: record({ type: varint, fightPower: varint, equipChange: wornChanges }),
    /** An item that the server wants shown. */
    13015: record({ itemId: varint }),
    /** Stars of a worn piece (type 0) or of one in the bag; `success` 1, failure 2. */
    13026: record({
      type: varint,
      roleType: varint,
      index: varint,
      lid: long,
      itemStarBean: optional(record({ level: varint })),
      success: varint,
    }),
    /** The refining level of a worn piece, or with index 0 of one in the bag. */
    13032: record({ index: varint, lid: long, level: varint }),
    /** One piece has inherited from another. */
    13028: nothing,
    /** Washing: a result that waits, and one that was kept. */
    13034: washed,
    13036: washed,
    /** Magic seals are open. */
    13019: bool,
    /** Ornaments: all and changes. */
    13020: record({ type: varint, fightPower: varint, equipList: records(worn) }),
    13021: record({ type: varint, fightPower: varint, equipChange: wornChanges }),
    /** Pieces of the sacred beasts: changes of one (`type`), and all. */
    13023: record({ roleType: varint, type: varint, equipChange: wornChanges }),
    13024: record({ roleType: varint, fightPower: varint, equipList: records(worn) }),
    /** Artifacts: changes and all. */
    13037: record({ type: varint, fightPower: varint, equipChange: wornChanges }),
    13038: record({ type: varint, fightPower: varint, equipList: records(worn) }),
    /** What the hero's capacity piece holds. */
    13039: record({ index: varint, curAnger: varint }),
    /** Pomo pieces: changes and all. */
    13040: record({ type: varint, fightPower: varint, equipChange: wornChanges }),
    13041: record({ type: varint, fightPower: varint, equipList: records(worn) }),
  },
});
