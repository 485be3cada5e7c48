import { itemRows, material } from '../itemRow.ts';
import { SEED } from '../talentTree.ts';

export const rows = itemRows([material(SEED, '天赋种', 'plant-seed', 4, '种下去，就看你天天练什么。激活天赋树时使用。')]);
