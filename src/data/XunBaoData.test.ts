import { expect, test } from 'vitest';
import { itemRows, thing } from '../../sandbox/tables/itemRow.ts';
import { Data } from '../../test/data.ts';
import { Hunt } from '../net/modules/hunt.ts';

test('finds come newest first, without unknown things, by kind of hunt; milestones stay when none are told', () => {
  const data = new Data({ item: itemRows([thing(7, '玉佩', 'gem', 1, ''), thing(8, '铜镜', 'gem', 1, '')]) });
  const { xunbao } = data.gd;
  const heard = data.heard('xunbao');
  const found = (itemId: number) => ({ playerName: '甲', itemId, count: 1 });
  const equipHuntExtInfo = { drawRecord: [10], weekHuntCount: 12 };
  data.receive(Hunt, 11007, { type: 4, huntCount: 3, records: [found(7), found(99), found(8)], record: [found(7)], equipHuntExtInfo });
  data.receive(Hunt, 11007, { type: 1, huntCount: 4 });
  expect(heard.slice(0, 3)).toEqual(['huntsToday', 'huntRecords', 'secretRecords']);
  expect(xunbao.mibaoRecords[4]?.map(({ itemId }) => itemId)).toEqual([8, 7]);
  expect([xunbao.records, xunbao.dayCount, xunbao.equipRecord, xunbao.equipTime]).toEqual([[], 4, [10], 12]);
});
