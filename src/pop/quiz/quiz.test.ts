import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { DaTi } from './DaTi.ts';

const ANSWERS: Record<string, string> = {
  草原: '4',
  钥匙: '寻宝钥匙',
  玲珑: '100',
  沉睡: '打架',
  战士: '道士',
  龙珠: '7',
  麻屋子: '花生',
};

test('in the yard of the guilds the right answer brings a point and a dish', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, net, uim } = me.game;
  me.open(UIType.mainScreen);
  net.UnionModel.ins().goHome();
  me.wait(4000);
  const window = uim.getUI<DaTi>(UIType.quiz);
  if (!window) throw new Error('there is no quiz');
  // Some questions are too hard for this test.
  const known = () => Object.entries(ANSWERS).find(([words]) => gd.union.quiz?.question.includes(words));
  for (let i = 0; i < 8 && !known(); i++) me.wait(24_000);
  window.txt_answer.text = '不知道';
  me.tap(window.btn_send);
  me.wait(500);
  // Too soon after the last one it stays in its field.
  window.txt_answer.text = known()?.[1] ?? '';
  me.tap(window.btn_send);
  me.wait(3000);
  me.tap(window.btn_send);
  me.wait(500);
  expect([gd.union.quizFood, gd.union.quizRanks]).toEqual([1, [{ name: gd.player.roleName, score: 1 }]]);
  // Who closes it is left alone.
  me.tap(window.btn_close);
  me.wait(24_000);
  expect(uim.getUI(UIType.quiz)).toBeUndefined();
});
