import { expect, test } from 'vitest';
import { itemRow } from '../../../sandbox/tables/itemRow.ts';
import { lackOf } from './needs.ts';

test.each([
  [{ needLevel: 60 }, 59, 0, '等级不足'],
  [{ needLevel: 60 }, 60, 0, undefined],
  [{ needLevel: 60, slot: 3 }, 55, 0, undefined],
  [{ needRebirth: 12 }, 200, 11, '转生等级不足'],
  [{ needLevel: 60, needRebirth: 12 }, 10, 12, undefined],
  [{ needLevel: 60, needRebirth: 12 }, 60, 0, undefined],
  [{ needLevel: 60, needRebirth: 12 }, 10, 0, '等级不足'],
  [{ needLevel: 60, needRebirth: 12, extraAttributes: '1#5' }, 1, 0, undefined],
])('%o at level %i and rebirth %i: %s', (needs, level, rebirth, lack) => {
  expect(lackOf(itemRow({ id: 1, kind: 2, name: '', ...needs }), { level, rebirth, eased: 5 })).toBe(lack);
});
