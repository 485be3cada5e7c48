import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Gamepvp } from '../net/modules/gamepvp.ts';
import { Holdpoint } from '../net/modules/holdpoint.ts';
import { Stronghold } from '../net/modules/stronghold.ts';

test('fighters are known by their own and by their hero, once the player is on the map', () => {
  const run = new Data();
  const { honourbattle } = run.gd;
  const fight = {
    duplicateInfoBean: [
      { rid: Long.from(5), heroId: Long.from(6), name: '甲' },
      { rid: Long.from(7), name: '乙' },
    ],
  };
  run.receive(Gamepvp, 126021, fight);
  expect([honourbattle.wzzbFightInfo?.duplicateInfoBean.length, honourbattle.wzzbrolearr]).toEqual([2, {}]);
  Object.defineProperty(run.emIns, 'firstPlayer', { value: {} });
  run.receive(Gamepvp, 126021, fight);
  expect(Object.entries(honourbattle.wzzbrolearr).map(([id, one]) => id + one?.name)).toEqual(['5甲', '6甲', '7乙']);
});

test('the ranking finds the player in it, and its end opens the result', () => {
  const run = new Data();
  const { honourbattle, player } = run.gd;
  player.uid = Long.from(9);
  const entry = (rid: number, killCount: number) => ({ rid: Long.from(rid), killCount });
  run.receive(Stronghold, 144006, { playerInfoBeans: [entry(8, 1), entry(9, 4)] });
  expect([honourbattle.nowqzjdkillnum, Object.keys(honourbattle.qzjdrolearr), run.windows]).toEqual([4, ['8', '9'], []]);
  run.receive(Stronghold, 144006, { playerInfoBeans: [], end: true });
  expect([honourbattle.nowqzjdkillnum, run.windows]).toEqual([4, [753]]);
});

test('a bar that runs ends before the next one begins', () => {
  const run = new Data();
  const heard: unknown[] = [];
  run.gd.arpgInst.addObserver({ update: (id, payload) => heard.push(id, payload) });
  run.receive(Stronghold, 144010, { belong: 2, targetProcess: 8000, process: 3000 });
  expect(heard).toEqual([
    'captureBarEnds',
    undefined,
    'captureBar',
    expect.objectContaining({ totalTime: 8, limitTime: 5, typeStr: '镇压中' }),
  ]);
  heard.length = 0;
  run.gd.serv.servertime = 100_500;
  run.receive(Holdpoint, 148001, 130);
  expect(heard).toEqual(['holdBarEnds', undefined, 'holdBar', expect.objectContaining({ totalTime: 30, limitTime: 30 })]);
});
