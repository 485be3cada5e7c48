// Star arms and enchants, which are built into equipment, healing stones, and pieces that ask for a rebirth, for one of two things, or for nothing.
import { ItemKind } from '../../../src/tables/items.ts';
import { GREAT_HEALING_STONE, HEALING_STONE } from '../../roles/healing.ts';
import { itemRows, type Named } from '../itemRow.ts';

const rare = (id: number, slot: number, name: string, icon: string, typeText: string, attributes: string, more: Partial<Named>): Named => ({
  id,
  kind: ItemKind.equipment,
  name,
  typeText,
  slot,
  attributes,
  quality: 5,
  power: 420,
  icon: `${icon}.5`,
  groundIcon: `${icon}.5`,
  insurable: 1,
  stack: 1,
  recycleYield: '1#9000',
  dropEffect: 5,
  ...more,
});

/** Worn like a pendant. */
const healing = (id: number, name: string, icon: string, quality: number, needLevel: number, description: string): Named => ({
  ...{ id, kind: ItemKind.equipment, name, typeText: '玉佩', slot: 403, quality, needLevel, description, stack: 1 },
  ...{ icon: `${icon}.${quality}`, groundIcon: `${icon}.${quality}`, attributes: `1#${needLevel * 2}`, power: needLevel },
});

export const rows = itemRows([
  healing(HEALING_STONE, '回春玉', 'mineral-heart', 2, 20, '玉色越淡，人越精神。佩戴时不断恢复生命和法力，玉中药力用尽为止。'),
  healing(
    GREAT_HEALING_STONE,
    '长春玉',
    'mineral-heart',
    4,
    60,
    '戴它的人老得慢，据说是没空老。佩戴时不断恢复生命和法力，玉中药力用尽为止。',
  ),
  rare(2900111, 2, '无尘镯', 'bracer', '手镯', '6#50|7#100', {
    needLevel: 200,
    extraAttributes: '1#1200|7#30',
    description: '不问来处，不问深浅，伸手便能戴上。',
  }),
  rare(2900112, 3, '三生戒', 'skull-ring', '戒指', '4#52|5#104&92#52|93#104&94#52|95#104', {
    needLevel: 120,
    needRebirth: 23,
    description: '走过百二十级的长路，或是重活过两回，都认得它。',
  }),
  rare(2900113, 7, '登仙履', 'wingfoot', '靴子', '1#520|20#52|21#104', {
    needRebirth: 34,
    description: '三世为人，脚下才有云。',
  }),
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
    icon: 'talisman-魂.4',
    groundIcon: 'talisman-魂.4',
    stack: 1,
  },
]);
