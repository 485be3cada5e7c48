import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { FirstChargeDialog } from './FirstChargeDialog.ts';
import type { ErweiPayAlert2, RechargeAlert } from './paying.ts';

const goods = { id: 1, name: '60灵符', money: 6, cost: '3061#1', cost2: '3041#5' };
function start(veteran = true) {
  const me = new Client();
  if (veteran) me.enterVeteran();
  else me.enter();
  me.wait(300);
  return { me, ...me.game };
}

test('a recharge is paid with the items that are offered in place of money', () => {
  const { me, gd, uim } = start();
  me.open(UIType.rechargeByItem, new UIData({ rcfg: goods, type: 2 }));
  me.find('当前充值可消耗精铁石代替');
  const dialog = me.open<RechargeAlert>(UIType.rechargeByItem, new UIData({ rcfg: goods, type: 1 }));
  const [vouchers, money] = [gd.bag.getCount(3061), gd.bag.money];
  me.tap(dialog.btn_cancel);
  me.wait(100);
  expect([gd.bag.getCount(3061), gd.bag.money, uim.getUI(UIType.rechargeByItem)]).toEqual([vouchers - 1, money + 60, undefined]);
});

test('the first charge opens a gift a day', () => {
  const { me, gd, cm, net } = start(false);
  const dialog = me.open<FirstChargeDialog>(UIType.firstCharge);
  expect([dialog.btn_cz.visible, dialog.btn_get.visible]).toEqual([true, false]);
  net.PlatformModel.ins().order(1, '');
  me.wait(100);
  expect([dialog.btn_cz.visible, dialog.btn_get.visible, gd.angler.first_charge]).toEqual([false, true, 1]);
  me.tap(dialog.btn_get);
  me.wait(100);
  expect([gd.bag.getCount(3032), gd.recharge.firstGift(1), gd.angler.first_charge]).toEqual([2, 2, 0]);
  me.tap('第二天');
  me.find('第2天可领取');
  expect(cm.firstCharge[3]).toBeDefined();
});

test('the payment code is drawn from a good answer only', () => {
  const { me } = start();
  const dialog = me.open<ErweiPayAlert2>(UIType.payByCodeDetails, new UIData(goods));
  for (const reply of ['', '<html>', '{"errno":1,"data":{"url":"x"}}', '{"errno":0}', 'null']) {
    dialog.onBackfunc31(reply);
    expect([reply, dialog.txt_state.text, dialog.gro.getLocalBounds().width]).toEqual([reply, '获取支付码失败，请稍后再试', 0]);
  }
  dialog.onBackfunc31('{"errno":0,"data":{"url":"https://pay.example/order/1"}}');
  expect([dialog.txt_state.text, dialog.gro.getLocalBounds().width]).toEqual(['', 200]);
});
