import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Bourse } from '../net/modules/bourse.ts';

test('the hint of the guild is told when it changes, and limits stay until a list has none', () => {
  const data = new Data();
  const { gd } = data;
  const heard = data.heard('paimai');
  for (const state of [1, 1, 2, 2]) data.receive(Bourse, 131020, state);
  expect(heard).toEqual(['guildAuction', 'guildAuction']);
  data.receive(Bourse, 131025, [{ itemId: 7, count: 2 }]);
  data.receive(Bourse, 131025, [{ itemId: 8, count: 3 }]);
  expect(gd.paimai.LimitSmelt).toEqual({ 7: 2, 8: 3 });
  data.receive(Bourse, 131025, []);
  expect(gd.paimai.LimitSmelt).toEqual({});
});

test('the shared auction is open strictly between its two times', () => {
  const { gd } = new Data({ global: { 28610: { value: '100#200' } } });
  const open = [100, 101, 199, 200].map((now) => {
    gd.serv.servertime = now * 1000;
    gd.paimai.checkKFPaimai();
    return gd.paimai.open_kf;
  });
  expect(open).toEqual([false, true, true, false]);
});
