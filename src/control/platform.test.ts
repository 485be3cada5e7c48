import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Long } from '../net/Long.ts';
import { Platform } from '../net/modules/platform.ts';
import { Role } from '../net/modules/role.ts';

test('an order goes to the page’s own payment, else to the program around it; each new level is told', () => {
  const me = new Client();
  const player = me.enter('阿青');
  const order = { cp_trade_sn: 'a1', money: 6, level: 1, money_type: 'CNY', goods_id: '2211', time: 5, sign: 'x' };
  const heard: object[] = [];
  const pay = () => {
    player.send(Platform, 44002, order);
    me.wait(100);
  };
  me.page.payOrder = undefined;
  pay();
  expect(me.texts.join()).toContain('暂未开放');
  me.page.apiPay = (told) => heard.push(told);
  pay();
  expect(heard.splice(0)).toEqual([expect.objectContaining({ orderId: 'a1', money: 6, goodsId: '2211', roleName: '阿青', name: '周卡' })]);
  me.page.payOrder = (told) => heard.push(told);
  me.page.apiRoleLevel = ({ level }) => heard.push({ level });
  pay();
  player.send(Role, 8004, { roleType: 1, curLevel: 2, curExp: Long.from(0), levelPower: 1 });
  me.wait(100);
  expect(heard).toEqual([{ ...order, name: '周卡' }, { level: 2 }]);
});
