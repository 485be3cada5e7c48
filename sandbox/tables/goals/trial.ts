// What the rebirth trials ask for: star points, and hunts on the field.
import type { GoalRow } from '../../../src/tables/tasks.ts';
import { field } from '../../maps/field.ts';
import { HUNTS } from '../../roles/trial.ts';
import type { Rows } from '../../tables.ts';
import { beasts } from '../../world/beasts.ts';

export const starGoal = 20100;
export const huntGoal = (monsterId: number): number => 20000 + monsterId;

const hunt = ([monsterId, count]: (typeof HUNTS)[number]): GoalRow => {
  const haunt = field.haunts.find((one) => one.monsterId === monsterId);
  const name = beasts.find(({ look }) => look.id === monsterId)?.look.name ?? '';
  return {
    id: huntGoal(monsterId),
    desc: `击败${name}`,
    goInfo: `在荒原上击败|${name}`,
    count,
    monsterId,
    mapId: String(field.id),
    x: String(haunt?.x ?? 0),
    y: String(haunt?.y ?? 0),
  };
};
export const rows: Rows<'goals'> = {
  [starGoal]: { id: starGoal, desc: '点亮星位', goInfo: '点亮|星位{0}', count: 10 },
  ...Object.fromEntries(HUNTS.map((one) => [huntGoal(one[0]), hunt(one)])),
};
