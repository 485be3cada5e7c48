// What divine treasures, divine weapons, sacred beasts and soul pets grow with.
import { itemRows, material } from '../itemRow.ts';

export const TREASURE_SAND = 93601;

export const rows = itemRows([material(TREASURE_SAND, '聚宝砂', 'dust-cloud', 4, '数得清的人都已经老了。提升神宝时使用。')]);
