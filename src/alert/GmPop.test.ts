import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { GmPop } from './GmPop.ts';

function start() {
  const me = new Client();
  me.gameVars.debug = true;
  me.enterVeteran();
  me.wait(200);
  const window = me.open<GmPop>(UIType.console);
  const { uim, gd } = me.game;
  const opened: number[] = [];
  uim.show = (uiType) => {
    opened.push(uiType);
    return null;
  };
  const press = (...keys: string[]) => {
    for (const key of keys) window.onPCKeyHandler({ key });
    return opened.splice(0);
  };
  return { me, gd, window, press };
}

test('digits and Escape open a window by its number', () => {
  const { gd, window, press } = start();
  let prompts = 0;
  gd.player.addObserver({ update: (id) => (prompts += Number(id === 'firstChargeAsked')) });
  const typed = (text: string) => {
    window.input.type(text);
    return press('Escape');
  };
  expect([typed('520'), typed('518'), press('Escape'), typed('ab')]).toEqual([[520], [518], [], []]);
  expect(prompts).toBe(4);
});

test('commands reach the server, and come back from the history', () => {
  const { me, gd, window, press } = start();
  const had = gd.bag.getCount(3041);
  for (const command of ['exp 1', 'nonsense', 'item 3041 7']) {
    window.input.text = command;
    press('Enter');
  }
  me.wait(100);
  expect(gd.bag.getCount(3041)).toBe(had + 7);
  const walk = (...keys: string[]) =>
    keys.map((key) => {
      press(key);
      return window.input.text;
    });
  expect(walk('ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown', 'ArrowDown', 'ArrowDown')).toEqual([
    'item 3041 7',
    'nonsense',
    'exp 1',
    'exp 1',
    'nonsense',
    'item 3041 7',
    'item 3041 7',
  ]);
});

test('pages for players have no console', () => {
  const me = new Client();
  me.open(UIType.console);
  me.wait(50);
  expect(me.game.uim.getUI(UIType.console)).toBeUndefined();
});
