import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { LingQi, LingQiPop } from './LingQi.ts';

test('spirit weapons wake in turn, and the page goes on to the next', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<LingQiPop>(UIType.spiritPower).page as LingQi;
  const seen = () => [page.txt_name.text, page.sq_icon2.source];
  expect(seen()).toEqual(['赤焰旗', 'sq_unact']);
  me.tap('九龙鼎');
  me.tap(page.btn_jihuo);
  expect(me.texts).toContain('请先激活前一件灵器');
  me.tap('赤焰旗');
  me.tap(page.btn_jihuo);
  me.wait(200);
  expect(seen()).toEqual(['紫金铃', 'sq_act']);
  me.tap(page.downBtn);
  me.wait(400);
  me.tap('混元伞');
  // Meanwhile the server tells of all of them again.
  me.wait(31_000, 100);
  expect(page.txt_name.text).toBe('混元伞');
});
