import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { RankPanel } from './RankPanel.ts';
import type { RankPop } from './RankPop.ts';

test('whoever is looked at in a ranking stays so when somebody overtakes her', () => {
  const me = new Client();
  me.enter();
  const [first, second] = [me.meet('先到'), me.meet('后来')];
  first.say('UserModel.command', 'exp 1000000000');
  second.say('UserModel.command', 'exp 1000');
  me.wait(300);
  const window = me.open<RankPop>(UIType.rankings);
  me.wait(300);
  const { secondlist, txt_who } = window.gp_container.children[0] as RankPanel;
  const looked = () => [secondlist.selectedIndex, txt_who.text];
  const place = secondlist.items.source.findIndex((ranked) => ranked?.name === '先到');
  me.tap(secondlist.row(place) as Container);
  me.wait(300);
  expect(looked()).toEqual([place, '先到']);
  second.say('UserModel.command', 'exp 3000000000');
  // Until the ranking is made anew, and asked for again.
  me.wait(1_210_000, 10_000);
  expect(looked()).toEqual([place + 1, '先到']);
});
