import { ItemKind } from '../../../src/tables/items.ts';
import { UIType } from '../../../src/ui/uiTypes.ts';
import { EYES, eyeId, SAND } from '../arrayEyes.ts';
import { itemRows, material } from '../itemRow.ts';

const TIERS = [
  { name: '星辉', quality: 3, power: 90, attributes: '1#150|6#8|7#18' },
  { name: '曜天', quality: 5, power: 210, attributes: '1#340|6#20|7#44' },
];
export const rows = itemRows([
  material(SAND, '淬阵砂', 'powder', 4, '从废弃的古阵里扫出来的。熔炼阵眼时使用。', { link: `1#${UIType.formations}#1` }),
  ...TIERS.flatMap(({ name: tier, quality, ...look }, at) =>
    Object.entries(EYES).map(([slot, [name, icon]]) => ({
      id: eyeId(at + 1, Number(slot)),
      kind: ItemKind.equipment,
      name: `${tier}·${name}`,
      typeText: '阵眼',
      description: '阵有眼，才看得见来敌。',
      icon: `${icon}.${quality}`,
      groundIcon: `${icon}.${quality}`,
      ...{ quality, stack: 1, slot: Number(slot), rank: at + 1, needLevel: 60, insurable: 1, ...look },
    })),
  ),
]);
