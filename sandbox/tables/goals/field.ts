// What tasks ask for, each where its beasts live.
import type { GoalRow } from '../../../src/tables/tasks.ts';
import { field } from '../../maps/field.ts';
import type { Rows } from '../../tables.ts';

export function hunt(id: number, monsterId: number, count: number, desc: string, map = field): GoalRow {
  const haunt = map.haunts.find((one) => one.monsterId === monsterId);
  if (!haunt) throw new Error(`monster ${monsterId} has no haunt on the field`);
  return { id, desc, count, monsterId, mapId: String(map.id), x: String(haunt.x), y: String(haunt.y) };
}
export const rows: Rows<'goals'> = {
  11: hunt(11, 102, 20, '猎取灰狼'),
};
