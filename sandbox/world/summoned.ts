// Who comes when a spell calls.
import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';

const { pet, summoned: called } = MonsterKind;
const row = (id: number, name: string, model: number, type: number): MonsterRow => ({ id, name, type, model, head: `${model}` });
export const summoned = { fox: row(201, '灵狐', 4105, pet), dragon: row(202, '骨龙', 4110, pet), double: row(203, '分身', 9211, called) };
