// The groups of thunder-god equipment, and what of them belongs to a role.
import { gd } from '../../globals.ts';
import { byRole } from '../../utils/byRole.ts';
import { careerPart } from '../../utils/packed.ts';

const NAMES = ['斗神', '天神', '炎神', '武圣', '雷神'];
export const groupName = (group: number): string => NAMES[group - 1] ?? '';
export const ofCareer = (attribute: string | undefined, role: number): string =>
  careerPart(attribute, byRole(role, gd.player, gd.hero).career);
