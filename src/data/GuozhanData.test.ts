import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { gameVars } from '../host/gameVars.ts';
import { Long } from '../net/Long.ts';
import { Country } from '../net/modules/country.ts';

const NOW = 10_000;
const NEWS = 239;
const HOURS = { beginTimes: NOW, attendEndTimes: NOW + 300, selectCampBeginTimes: NOW + 900, selectCampEndTimes: NOW + 1200 };
function at(second: number, platform = '7') {
  const run = new Data({ global: { 50009: { value: '3#7' } } });
  run.gd.serv.servertime = second * 1000;
  gameVars.platform = platform;
  return run;
}

test.each([
  ['signing up runs', NOW + 10, false, '7', [NEWS], [NEWS]],
  ['not on this platform', NOW + 10, false, '8', [], []],
  ['it lies ahead', NOW - 60, false, '7', [], [NEWS]],
  ['missed, so no camp to choose', NOW + 600, false, '7', [], []],
  ['signed up, the camps open later', NOW + 600, true, '7', [], [NEWS]],
  ['the camps are open', NOW + 1000, true, '7', [NEWS], [NEWS]],
  ['all is over', NOW + 1300, true, '7', [], []],
] as const)('%s', (_, second, hasAttend, platform, atOnce, later) => {
  const run = at(second, platform);
  run.receive(Country, 201002, { ...HOURS, hasAttend });
  expect(run.windows).toEqual(atOnce);
  run.clock.step(300_000);
  expect(run.windows).toEqual(later);
});

test('whoever comes back before the same war isn’t told again', () => {
  const told = () => {
    const run = at(NOW + 10);
    run.receive(Country, 201002, HOURS);
    return run.windows;
  };
  expect([told(), told()]).toEqual([[NEWS], []]);
});

test('a new message replaces what was planned', () => {
  const run = at(NOW - 60);
  run.receive(Country, 201002, HOURS);
  run.receive(Country, 201002, { beginTimes: NOW + 5000, attendEndTimes: NOW + 6000 });
  run.clock.step(120_000);
  expect(run.windows).toEqual([]);
});

test('offices change hands one by one', () => {
  const run = at(NOW);
  const member = (rid: number, po: number) => ({ rid: Long.from(rid), po });
  run.receive(Country, 201010, { ca: 2, playerList: [member(1, 1), member(2, 4), member(3, 6)] });
  const heard = run.heard('guozhan');
  run.receive(Country, 201012, { rid1: Long.from(3), po1: 4 });
  run.receive(Country, 201012, { rid1: Long.from(9), po1: 5, rid2: Long.from(2), po2: 6 });
  expect(run.gd.guozhan.myCampList.map(({ po }) => po)).toEqual([1, 6, 4]);
  expect([run.gd.guozhan.KingUid?.toNumber(), heard]).toEqual([1, ['warOffices', 'warOffices']]);
});

test.each([
  [20, 0],
  [60, 30],
])('%i seconds before the end the last ones are counted %i seconds later', (before, later) => {
  const battle = { id: 1, activityType: 44, startTime: 60, overTime: 120 };
  const run = new Data({ dailyActivityTime: { 1: battle } });
  Object.assign(run.gd.serv, { openDay: 1, servertime: (7200 - before) * 1000 });
  run.gd.guozhan.calCurEndTime();
  for (let second = 0; second < later; second++) {
    expect(run.windows).toEqual([]);
    run.clock.step(1000);
  }
  expect(run.windows).toEqual([325]);
  expect(run.gd.guozhan.endTimeid).toBe(0);
});
