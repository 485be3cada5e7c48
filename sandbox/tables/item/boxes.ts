// Boxes with a choice or by chance, and treasure maps.
import { ItemKind } from '../../../src/tables/items.ts';
import { UseType } from '../../bag/effects.ts';
import { itemRows } from '../itemRow.ts';

const thing = (id: number, name: string, icon: string, quality: number, useType: number, useParam: string, description: string) => ({
  id,
  kind: ItemKind.item,
  name,
  description,
  typeText: useType === UseType.treasureMap ? '藏宝图' : '宝箱',
  quality,
  stack: 99,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  useType,
  useParam,
});
/** Whoever doesn't open it in time has had it. */
export const DEW_BOX = 39059;
export const rows = itemRows([
  thing(
    39051,
    '心愿礼盒',
    'present',
    4,
    UseType.giftBox,
    '3008#3;3031#2;3041#80;3042#20;3044#3;3045#20;2000403#1',
    '打开之前，先想好想要什么。',
  ),
  {
    ...thing(39052, '麒麟宝匣', 'chest', 5, UseType.choiceBox, '3044#10;3045#50;3008#20;2000403#1', '匣上麒麟只肯点一次头。任选其一。'),
    stack: 1,
  },
  {
    ...thing(
      DEW_BOX,
      '朝露宝匣',
      'open-treasure-chest',
      4,
      UseType.choiceBox,
      '3044#2;3042#12;3045#8;3031#2',
      '里面的东西像露水，留不过一天。到期之前，任选其一。',
    ),
    stack: 1,
  },
  thing(
    39053,
    '迷雾宝箱',
    'locked-box',
    3,
    UseType.randomBox,
    '3005#3;3006#3;3041#10;3042#5;3043#10;3031#1;3044#1;3045#5;3007#2;1#5000;3022#2;3008#1',
    '摇一摇有响声，听不出是什么。',
  ),
  thing(39054, '幸运转盘', 'cartwheel', 4, UseType.wheel, '2#10;2#20;2#50;2#88;2#188;2#388;2#666;2#888', '轻轻一转，好运自来。'),
  thing(39055, '泛黄的藏宝图', 'treasure-map', 3, UseType.treasureMap, '2#54#82', '墨迹淡了，叉号还清楚：荒原猎场，营地边上。'),
  thing(39056, '渔夫的藏宝图', 'treasure-map', 4, UseType.treasureMap, '1#37#30', '背面写着：就在镇上，别挖错了地方。'),
]);
