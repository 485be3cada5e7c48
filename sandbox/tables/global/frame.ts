import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';
import { DOUBLES } from '../skillSpecial/combined.ts';

export const rows: Rows<'global'> = {
  [GlobalId.potions]: { value: '3002#3004#3006#3001#3003#3005#3007#3008|3011|3021|3022' },
  [GlobalId.potionPauses]: { value: '8000#30000#30000#30000' },
  [GlobalId.potionPacks]: { value: '3001#3003#3005#3007|3002#3004#3006#3008' },
  [GlobalId.plainBodies]: { value: '9111#9211#9311' },
  [GlobalId.combinedSkillBuffs]: { value: Object.keys(DOUBLES).join('#') },
  [GlobalId.careerCooldowns]: { value: '800#1000#1000' },
};
