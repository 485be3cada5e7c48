// Whom the boards send one after: the greater ones stand on the board of leaders, the others are for slaying demons.
import { field } from '../maps/field.ts';
import type { SampleMap } from '../maps/types.ts';
import { war } from '../maps/war.ts';

export type Quarry = { monsterId: number; count: number; name: string; place: string; map?: SampleMap };
export const LEADERS: readonly Quarry[] = [
  { monsterId: 111, count: 1, name: '狼嚎谷中', place: '击败谷中的狼王' },
  { monsterId: 112, count: 1, name: '镇岳之石', place: '击碎台上的石魁' },
  { monsterId: 115, count: 1, name: '千丝万缕', place: '烧掉洞里的蛛网' },
  { monsterId: 104, count: 15, name: '石林清道', place: '清出石林的小路' },
  { monsterId: 105, count: 15, name: '风沙止步', place: '守住风沙的尽头' },
  { monsterId: 106, count: 20, name: '旧日军阵', place: '打散神魔战场的军阵', map: war },
  { monsterId: 107, count: 12, name: '阵前夺旗', place: '夺回阵前的战旗', map: war },
  { monsterId: 110, count: 1, name: '惊醒沉睡者', place: '与沉睡者一战' },
].map((one) => ({ map: field, ...one }));
export const DEMONS: readonly Quarry[] = [
  { monsterId: 102, count: 10, name: '林边魔影', place: '除去林边的魔物' },
  { monsterId: 103, count: 10, name: '旧营亡魂', place: '超度旧营的亡魂' },
  { monsterId: 104, count: 10, name: '石心入魔', place: '震碎入魔的石心' },
  { monsterId: 105, count: 10, name: '沙底毒窟', place: '清剿沙底的毒窟' },
];
/** Their goals have the same numbers. */
export const taskOf = { leader: (at: number) => 3001 + at, demon: (at: number) => 2001 + at };
