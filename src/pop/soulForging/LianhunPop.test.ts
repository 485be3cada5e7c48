import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { LianhunPanel } from './LianhunPanel.ts';
import type { LianhunPop } from './LianhunPop.ts';

test('a slot rises with its legend, the signs turn, and the hero has legends of her own', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<LianhunPop>(UIType.soulForging).page as LianhunPanel;
  const places = () => [page.grp1, page.grp2, page.grp3].map(({ x }) => x);
  expect([page.txt_cur.text, page.btn_up.enabled, places()]).toEqual(['', false, [446, 334, 562]]);
  me.tap(page.pieces.row(0) as never);
  expect([page.txt_cur.text.includes('传说·凡境'), places()]).toEqual([true, [446, 334, 562]]);
  const attack = gd.player.attribute[5] ?? 0;
  me.tap(page.btn_up);
  me.wait(900);
  expect([gd.niepan.gainOf(1, 1), places(), page.pieces.selectedIndex]).toEqual([4, [334, 562, 446], 0]);
  expect(gd.player.attribute[5]).toBeGreaterThan(attack);
  me.tap('英\n雄');
  me.wait(100);
  expect([page.txt_cur.text, page.btn_up.enabled]).toEqual(['', false]);
});
