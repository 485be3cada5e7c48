import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { RulesPop } from './RulesPop.ts';

test('the rules window shows a configured text and closes by its button', () => {
  const me = new Client();
  const window = me.open<RulesPop>(UIType.rules, new UIData(1009));
  expect(me.texts.join()).toContain('击倒宫门前的石像');
  me.tap(window.btn_close);
  expect(me.game.uim.getUI(UIType.rules)).toBeUndefined();
  expect(me.game.clock.pending).toBe(0);
});
