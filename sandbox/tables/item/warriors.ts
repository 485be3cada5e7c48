import { ItemKind } from '../../../src/tables/items.ts';
import { byCareer } from '../../roles/lines.ts';
import { itemRows, material } from '../itemRow.ts';
import { clothOf, figureOf, pieces, STARDUST, warriors } from '../warriors.ts';

export const rows = itemRows([
  material(STARDUST, '将星', 'star-medal', 4, '夜里抬头，最亮的那颗。战将升星时使用。'),
  ...warriors.map(({ id, name, icon, quality, words, gains }) => ({
    ...{
      id,
      kind: ItemKind.card,
      name: `${name}卡`,
      description: words,
      typeText: '战将卡',
      quality,
      stack: 99,
      icon: `${icon}.${quality - 57}`,
    },
    ...{ cardModel: figureOf(id), slot: quality - 59, useParam: String(clothOf(id)), attributes: byCareer(gains) },
  })),
  ...pieces.map(({ id, slot, name, icon, tier, attributes }) => ({
    ...{ id, kind: ItemKind.equipment, name, description: '战将穿什么，你就强什么。', typeText: '战将装备', quality: 2 + tier, stack: 1 },
    ...{ icon: `${icon}.${2 + tier}`, groundIcon: `${icon}.${2 + tier}`, slot, attributes, power: 60 * (tier + 1) },
  })),
]);
