// Star arms and enchants, which are built into equipment, and warrior cards.
import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows } from '../itemRow.ts';

export const rows = itemRows([
  {
    id: 2900101,
    kind: ItemKind.equipment,
    name: '天狼星刃',
    description: '陨铁所铸，夜里会朝着天狼星的方向微微发颤。可融合到武器上。',
    typeText: '星武',
    subKind: 999,
    quality: 5,
    slot: 1,
    needLevel: 80,
    power: 600,
    attributes: '4#120|5#260&92#120|93#260&94#120|95#260',
    model: '8910',
    icon: 'winged-sword.5',
    groundIcon: 'winged-sword.5',
    dropEffect: 5,
    stack: 1,
  },
  {
    id: 2900201,
    kind: ItemKind.item,
    name: '烈魂符',
    description: '符中封着一缕不肯散去的战意。可为装备附魔。',
    typeText: '附魔',
    quality: 4,
    icon: 'rune-stone.4',
    groundIcon: 'rune-stone.4',
    stack: 1,
  },
]);
