import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

/** The robe that covers hat and weapon, a man's and a woman's. */
const ROBE = '9251#9252';
const CRYSTAL = 213;

export const rows: Rows<'global'> = {
  [GlobalId.newcomerLevel]: { value: '20' },
  [GlobalId.simpleMonster]: { value: '101' },
  [GlobalId.borderNotices]: { value: '1' },
  [GlobalId.wholeBodies]: { value: ROBE },
  [GlobalId.combinedSkillItem]: { value: '40301' },
  /** It shines by itself and needs no mark to be seen. */
  [GlobalId.plainGathering]: { value: String(CRYSTAL) },
  [GlobalId.laterSkillCasts]: { value: '10001' },
  [GlobalId.lastSkillCasts]: { value: '10001' },
  [GlobalId.toldSkillEffects]: { value: '' },
};
