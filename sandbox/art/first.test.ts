import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { UIType } from '../../src/ui/uiTypes.ts';
import { Client } from '../../test/client.ts';

const pictures = (at: Container): string[] =>
  at.visible ? [...('whenLoaded' in at && 'source' in at ? [String(at.source)] : []), ...at.children.flatMap(pictures)] : [];

test('what the main screen shows a newcomer is loaded before the game begins', () => {
  const me = new Client();
  // No beast comes along to be fought.
  me.toOpenGround(me.enter());
  me.open(UIType.mainScreen);
  me.wait(1000);
  const { groups } = JSON.parse(new TextDecoder().decode(me.file('data/default.res.json')));
  const shown = pictures(me.game.mStage.root);
  expect(shown).toContain('btn_bag');
  expect(shown.filter((name) => name && !groups.game.includes(name))).toEqual([]);
});
