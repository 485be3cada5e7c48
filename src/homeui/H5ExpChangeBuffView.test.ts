import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { H5ExpChangeBuffView } from './H5ExpChangeBuffView.ts';

const INCENSE = 3046;

test('while incense burns experience comes by itself, and flies to its line', () => {
  const me = new Client();
  me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(100);
  const { gd, uim, net } = me.game;
  net.BagModel.ins().use(1, INCENSE, undefined, 0);
  me.wait(100);
  const view = uim.getUI<H5ExpChangeBuffView>(UIType.experienceBuff) as H5ExpChangeBuffView;
  expect(me.texts).toContain('经验加成');
  const before = gd.player.exp.toNumber();
  me.wait(10_100);
  expect(gd.player.exp.toNumber()).toBeGreaterThan(before);
  // The next one is announced two seconds before it comes.
  me.wait(7500);
  expect(view.expGro.children).toHaveLength(0);
  me.wait(700);
  expect(view.expGro.children).toHaveLength(1);
  me.wait(300_000);
  expect(uim.getUI(UIType.experienceBuff)).toBeUndefined();
});
