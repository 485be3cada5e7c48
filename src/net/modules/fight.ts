// Combat in the scene.
import { bool, long, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * Already wrapped in `records`, so 69003 and 69007 use it directly as the list of targets, each
 * with its own cell.
 */
const pushed = records(record({ targetId: long, x: varint, y: varint }));

/**
 * One 69002 can hurt several targets: `hurtList` has its own `targetId` in every entry, apart from
 * the one at the top. Hit points travel as `long` there and in 69004, and must not be narrowed to
 * `varint`. In `cast` the cell is sent even when the target is zero.
 */
export const Fight = module({
  id: 69,
  name: 'FightModel',
  requests: {
    /** skill, target or zero, cell */
    cast: [1, varint, long, varint, varint],
    /** automatic fighting is on */
    tellAutoFight: [14, bool],
  },
  replies: {
    69002: record({
      attackerId: long,
      skillId: varint,
      level: varint,
      targetId: long,
      x: varint,
      y: varint,
      hurtList: records(record({ targetId: long, hp: long, hurt: long, type: varint })),
    }),
    69003: record({ attackerId: long, x: varint, y: varint, targetList: pushed }),
    69004: record({ lid: long, inner: varint, mp: varint, mpType: varint, hp: long, hpType: varint }),
    /** `left` in milliseconds */
    69005: record({ skillId: varint, left: varint }),
    69006: record({ lid: long, killer: long }),
    /** Thrown back by the attacker. */
    69007: record({ attackerId: long, targetList: pushed }),
    69009: record({ lid: long, inner: varint }),
    /** Drawn or shifted to a cell. */
    69013: record({ lid: long, x: varint, y: varint }),
    69015: varint,
    69016: record({
      curAnger: varint,
      angerTop: varint,
      curRoundAngerTop: varint,
      eachAddAnger: varint,
      recoverAngerFullTime: long,
    }),
    69017: record({ lid: long, dunCount: varint, maxCount: varint }),
  },
});
