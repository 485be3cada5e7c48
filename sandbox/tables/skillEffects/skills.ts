// What skills show: on the caster, flying, and where they land. The numbers are those of sandbox/art/effects.ts.
import type { SkillEffectRow } from '../../../src/tables/looks.ts';
import type { Rows } from '../../tables.ts';

const [FRONT, GROUND] = [1, 0];
type More = Partial<SkillEffectRow>;
const caster = (effect: number, more: More = {}): SkillEffectRow => ({ type: 0, effect, pos: FRONT, ...more });
const target = (effect: number, more: More = {}): SkillEffectRow => ({ type: 1, effect, pos: FRONT, ...more });
const flies = (effect: number, more: More = {}): SkillEffectRow => ({ type: 2, effect, pos: FRONT, ...more });
/** Blades and blows meet the body, not the feet. */
const CHEST = -42;
const blade = (effect: number, more: More = {}) => target(effect, { y: CHEST, sound: 21, ...more });
const HIT = 10006;

export const rows: Rows<'skillEffects'> = {
  10101: [target(HIT, { y: CHEST, sound: 20 })],
  11011: [blade(10001), target(HIT, { y: CHEST, delaytime: 90 })],
  11031: [blade(12001), target(12006, { y: CHEST, delaytime: 90 })],
  11041: [caster(10022, { y: -30, sound: 6 })],
  11051: [target(14006, { y: CHEST, sound: 20 })],
  11061: [blade(15001, { scale: 130, sound: 22 }), target(15014, { pos: GROUND, delaytime: 100, scale: 60 })],
  11071: [blade(16001, { scale: 130 }), target(16006, { y: CHEST, delaytime: 90, scale: 140 })],
  11081: [blade(17001, { scale: 180 }), target(16003, { delaytime: 120, sound: 23 })],
  11091: [target(13006, { y: CHEST })],
  11101: [blade(15001, { scale: 150 }), target(15006, { y: CHEST, delaytime: 60, scale: 150 })],
  11801: [caster(12022, { y: -30 }), target(10012, { sound: 24 })],

  12011: [flies(10002, { sound: 22 }), target(15006, { y: CHEST, scale: 130 })],
  12021: [target(10003, { sound: 23 })],
  12031: [caster(10026, { y: -20, sound: 25 })],
  12051: [target(10014, { pos: GROUND, sound: 22 })],
  12081: [target(10012, { sound: 24 })],
  12131: [target(13003, { scale: 130, sound: 23 }), target(13006, { y: CHEST, delaytime: 120 })],
  12141: [target(10013, { sound: 22 })],
  12151: [caster(13026, { y: -20 })],
  12161: [caster(12026, { y: -20 })],
  12201: [target(10012, { scale: 130, sound: 24 })],

  13011: [flies(10024, { sound: 25 }), target(16006, { y: CHEST, scale: 120 })],
  13021: [target(11006, { y: CHEST, sound: 25 })],
  13031: [target(10004, { sound: 25 })],
  13041: [caster(12004, { sound: 25 })],
  13051: [caster(16004, { sound: 25 })],
  13061: [caster(14026, { y: -20, sound: 25 })],
  13071: [caster(16005, { sound: 25 })],
  13081: [target(12022, { y: -30, sound: 21 })],
  13141: [caster(13026, { y: -20, sound: 25 })],
  13201: [target(13014, { pos: GROUND, sound: 22 })],

  14031: [caster(13004, { sound: 25 })],
  15001: [caster(17005, { sound: 25 })],

  45011: [target(10003, { scale: 170, sound: 23 }), target(12003, { scale: 140, delaytime: 150 })],
  45021: [target(10012, { scale: 130, sound: 24 }), target(16003, { delaytime: 200 })],
  45031: [target(11014, { scale: 130, pos: GROUND, sound: 22 }), target(10013, { scale: 120 })],
  45041: [blade(15001, { scale: 260 }), target(15014, { pos: GROUND, delaytime: 120 })],
  45051: [target(10013, { scale: 160, sound: 22 })],
  45061: [target(16012, { scale: 150, sound: 24 })],
};
