// Who comes when a spell calls.
import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';

const row = (id: number, name: string, model: number): MonsterRow => ({ id, name, type: MonsterKind.plain, model, head: `${model}` });
export const summoned = { fox: row(201, '灵狐', 4105), dragon: row(202, '骨龙', 4110), double: row(203, '分身', 9211) };
