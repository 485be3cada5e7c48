import { expect, test } from 'vitest';
import { freshen } from '../utils/fresh.ts';
import { gameVars } from './gameVars.ts';
import { page as here } from './page.ts';
import { installReports } from './reports.ts';

test('the program around the page is told each report by its code; without one nothing is offered that it would answer', () => {
  freshen();
  installReports();
  expect([here.apiPay, here.openOnlineKf, here.openZB]).toEqual([undefined, undefined, undefined]);
  const sent: [string, unknown][] = [];
  here.call = (code, text) => void sent.push([code, JSON.parse(text)]);
  gameVars.serverName = '一区';
  installReports();
  const role = { serverId: 1, roleId: '', roleName: '阿青' };
  here.apiCreateRoleBtnClick?.({ ...role, level: 1 });
  here.apiPay?.({ ...role, roleId: '7', goodsId: 'gold.60', money: 6, name: '60元宝', orderId: 'a1' });
  expect(sent).toEqual([
    ['1004', { roleName: '阿青', roleId: '无', serverName: '一区' }],
    ['1007', { roleId: '7', sid: 1, id: 'gold.60', rmb: 6, orderId: 'a1', roleName: '阿青', serverName: '一区', name: '60元宝' }],
  ]);
  freshen();
});
