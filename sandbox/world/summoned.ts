// Who comes when a spell calls.
import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';

const { pet, summoned: called } = MonsterKind;
const row = (id: number, name: string, model: number, type: number, says: string): MonsterRow => ({
  ...{ id, name, type, model, head: `${model}`, says },
});
const doubts = '你说，我们谁是真的？&我刚想说这句。';
export const summoned = {
  fox: row(201, '灵狐', 4105, pet, '又要干活？&那边有兔子的味道。&尾巴，别踩。'),
  dragon: row(202, '骨龙', 4110, pet, '三百年了，还是这么吵。&冷。&打完叫我，我再睡会儿。'),
  hisDouble: row(203, '分身', 9211, called, doubts),
  herDouble: row(204, '分身', 9212, called, doubts),
};
