// What the tasks on the hunting field ask for, each where its beasts live.
import type { GoalRow } from '../../../src/tables/tasks.ts';
import { field } from '../../maps/field.ts';
import type { Rows } from '../../tables.ts';

export function hunt(id: number, monsterId: number, count: number, desc: string, map = field): GoalRow {
  const haunt = map.haunts.find((one) => one.monsterId === monsterId);
  if (!haunt) throw new Error(`monster ${monsterId} has no haunt on the field`);
  return { id, desc, count, monsterId, mapId: String(map.id), x: String(haunt.x), y: String(haunt.y) };
}
export const rows: Rows<'goals'> = {
  1: hunt(1, 101, 5, '在荒原南边狩猎'),
  2: hunt(2, 102, 8, '清理林边的野兽'),
  3: hunt(3, 103, 8, '夺回西边的旧营地'),
  4: hunt(4, 104, 10, '查明东边的吼声'),
  5: hunt(5, 105, 10, '走到风沙的尽头'),
  6: hunt(6, 110, 1, '唤醒沉睡者'),
  11: hunt(11, 102, 20, '今日巡猎'),
};
