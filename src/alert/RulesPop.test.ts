import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';

test('the rules window shows a configured text and closes by its button', () => {
  const me = new Client();
  me.game.uim.show(749, new UIData(1009));
  me.wait(20);
  expect(me.texts.join()).toContain('点击地面行走');
  me.tap('×');
  expect(me.game.uim.getUI(749)).toBeUndefined();
  expect(me.game.clock.pending).toBe(0);
});
