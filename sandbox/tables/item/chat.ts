import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows } from '../itemRow.ts';

export const rows = itemRows([
  {
    id: 403,
    kind: ItemKind.item,
    name: '跨服喇叭',
    description: '对着它喊一声，所有服务器的人都听得见。',
    typeText: '道具',
    quality: 3,
    icon: 'ox-horn.3',
    groundIcon: 'ox-horn.3',
    stack: 999,
  },
]);
