import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Email } from '../friends/letters.ts';
import type { NewerBookPop } from './NewerBookPop.ts';

function play() {
  const me = new Client();
  me.enter();
  me.wait(300);
  return me;
}
function read() {
  const me = play();
  const book = me.open<NewerBookPop>(UIType.handbook);
  return { me, book, open: () => [book.txt_name.text, book.txt_number0.text] };
}

test('a new player finds the handbook in the first letter, and reads it from the first page to the last', () => {
  const me = play();
  const letters = me.open<NewerBookPop>(UIType.social).page as Email;
  letters.txt_desc.link.emit(letters.txt_desc.textFlow.find(({ link }) => link)?.link ?? '');
  me.wait(100);
  const book = me.game.uim.getUI(UIType.handbook) as NewerBookPop;
  const seen = new Set<string>();
  const links = new Set<string>();
  for (;;) {
    seen.add(book.txt_name.text);
    for (const { link } of [...book.txt_page0.textFlow, ...book.txt_page1.textFlow]) if (link) links.add(link);
    if (!book.btn_down.enabled) break;
    me.tap(book.btn_down);
  }
  expect(seen.size).toBe(Object.keys(me.game.cm.newerBook).length);
  const there = me.game.uim.bindingrelation;
  expect([...links].filter((link) => !there[Number(link.split('#')[0])])).toEqual([]);
  me.tap(book.btn_up);
  expect(book.btn_down.enabled).toBe(true);
});

test('titles and the menu lead to an entry, its links to windows', () => {
  const { me, open } = read();
  me.tap('成长');
  expect(open()).toEqual(['等级与转生', '1 / 2']);
  me.tap('身边的帮手');
  me.tap('守护');
  expect(open()).toEqual(['守护', '1 / 2']);
});

test('each tap on the search shows the next find, from the last page on to the first', () => {
  const { me, book, open } = read();
  book.txt_search.type('首领');
  const found = Array.from({ length: 4 }, () => {
    me.tap(book.btn_search);
    return open()[0];
  });
  expect(found).toEqual(['挑战首领', '好友与队伍', '商城与行商', '挑战首领']);
  book.txt_search.type('飞升');
  me.tap(book.btn_search);
  expect([open()[0], me.texts.includes('没有找到相关内容')]).toEqual(['挑战首领', true]);
});
