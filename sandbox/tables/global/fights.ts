import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';
import { STAND_IN } from '../monster/standIn.ts';
import { DOUBLES } from '../skillSpecial/combined.ts';
import { rows as looks } from '../title/wardrobe.ts';

/** Robes that cover hat and weapon, a man's and a woman's. */
const ROBES = Object.values(looks).flatMap(({ roles, model }) => (roles === 2 ? model.split('/') : []));
const CRYSTAL = 213;

export const rows: Rows<'global'> = {
  [GlobalId.newcomerLevel]: { value: '20' },
  [GlobalId.simpleMonster]: { value: String(STAND_IN) },
  [GlobalId.borderNotices]: { value: '1' },
  [GlobalId.wholeBodies]: { value: ROBES.join('#') },
  [GlobalId.combinedSkillItem]: { value: '40301' },
  /** It shines by itself and needs no mark to be seen. */
  [GlobalId.plainGathering]: { value: String(CRYSTAL) },
  [GlobalId.laterSkillCasts]: { value: '10001' },
  [GlobalId.lastSkillCasts]: { value: '10001' },
  [GlobalId.toldSkillEffects]: { value: Object.keys(DOUBLES).join('#') },
};
