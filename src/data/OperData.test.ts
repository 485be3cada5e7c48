import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { gameVars } from '../host/gameVars.ts';
import { Platformgift } from '../net/modules/platformgift.ts';
import type { HalcorRewardRow } from '../tables/activities.ts';

type Case = { name: string; page: number; gift?: Partial<HalcorRewardRow>; channel?: string; level?: number; tier?: number; dot: boolean };
const cases: Case[] = [
  { name: 'a gift that waits', page: 1, dot: true },
  { name: 'an entry that only leads somewhere', page: 43, gift: { name: '充值加赠' }, dot: false },
  { name: 'a gift for the box client', page: 1, gift: { register: 1 }, dot: false },
  { name: 'a tier that is not reached', page: 44, gift: { goal: 6 }, tier: 1, dot: false },
  { name: 'a tier below the own one, whose code is higher', page: 46, gift: { goal: 4 }, tier: 1, dot: true },
  { name: 'a gift by level', page: 8, gift: { level: 3 }, level: 2, dot: false },
  { name: 'a level within the range', page: 8, gift: { levels: '3#5' }, level: 4, dot: true },
  { name: 'a level past the only one', page: 8, gift: { levels: '3#3' }, level: 4, dot: false },
  { name: 'a channel where the state alone counts', page: 8, gift: { level: 9 }, channel: '6', dot: true },
  { name: "another channel's gift", page: 1, gift: { channel: '7' }, dot: false },
];
test.each(cases)('$name: a dot is $dot', ({ page, gift, channel = '0', level = 0, tier = 0, dot }) => {
  const row = { id: 1, group: page, channel: `${channel}#99`, name: '礼包', reward: '', ...gift };
  const goals = { 4: { id: 4, desc: '', count: 1, param: '4' }, 6: { id: 6, desc: '', count: 1, param: '6' } };
  const run = new Data({ halcorReward: { 1: row }, goals, supervip: { 1: { channel: Number(channel), icon4: `99&${page}` } } });
  gameVars.channel = channel;
  run.receive(Platformgift, 139009, { level, extra: 0, normalLevel: 0 });
  run.receive(Platformgift, 139018, { level: tier, exp: 0 });
  run.receive(Platformgift, 139001, [{ page, gifts: [{ giftId: 1, status: 1 }] }]);
  const { operData } = run.gd;
  expect([operData.checkHintByGroup(page), operData.checkOperHint(3)]).toEqual([dot, dot]);
});

test('of several claims in a row the last one is sent, a second later', () => {
  const run = new Data();
  run.gd.operData.sendLQCorbRewardMsg(1);
  run.clock.step(300);
  run.gd.operData.sendLQCorbRewardMsg(2);
  run.clock.step(999);
  expect([run.sent, run.notices]).toEqual([[], ['操作频繁！！！']]);
  run.clock.step(2);
  expect(run.sent).toEqual([['PlatformgiftModel.claimGift', 2]]);
});
