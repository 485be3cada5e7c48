// The small signs of the main screen: danger, luck, stored experience, free cells, full rage.
import { expect, test } from 'vitest';
import { Bag } from '../../sandbox/bag/Bag.ts';
import type { Player } from '../../sandbox/game/Player.ts';
import { Client } from '../../test/client.ts';
import type { StoreBuyItemAlert } from '../alert/StoreBuyItemAlert.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { H5HomeUIDownCtrl } from './H5HomeUIDownCtrl.ts';
import type { MainUICtrlB } from './MainUICtrlB.ts';

function play() {
  const me = new Client();
  const player = me.enterVeteran();
  const main = me.open<MainUICtrlB>(UIType.mainScreen);
  me.wait(300);
  const bar = me.game.uim.getUI(UIType.touchBar) as H5HomeUIDownCtrl;
  return { me, player, main, bar, ...me.game };
}
function use(me: Client, player: Player, itemId: number, count = 1): void {
  const bag = new Bag(player);
  bag.give(itemId, count);
  bag.tell();
  me.wait(100);
  me.game.gd.bag.sendReqUseItem(count, itemId);
  me.wait(200);
}

test('the edges of the screen warn while little life is left, and take no taps', () => {
  const { me, main, player, gd } = play();
  // Nobody drinks.
  Object.assign(gd.bag, { sendReqUseItem() {} });
  const edge = main.children[0] as unknown as { visible: boolean; eventMode: string };
  const person = player.game.world.person(player);
  const hurt = (share: number) => {
    person.life.hp = Math.floor(person.most.hp * share);
    person.tellLife();
    me.wait(100);
    return [edge.visible, edge.eventMode];
  };
  expect(edge.visible).toBe(false);
  expect(hurt(0.1)).toEqual([true, 'passive']);
  expect(hurt(0.9)).toEqual([false, 'passive']);
});

test('a charm brings luck to every map, and its plate tells what that does', () => {
  const { me, player, main, gd } = play();
  expect(main.up.luck.visible).toBe(false);
  use(me, player, 8238);
  expect(main.up.luck.visible).toBe(true);
  gd.map.gotoStagePoint(30, 30, 1);
  me.wait(3000);
  expect([gd.map.curMapId, main.up.luck.visible]).toEqual([1, true]);
  me.tap(main.up.luck.bg);
  me.wait(100);
  me.find('首领留下的东西多出两成');
});

test('the store of experience fills by a tenth for each item, and no further', () => {
  const { me, player, bar, gd, uim } = play();
  expect([bar.grp_expMedal.txt_full.text, gd.expMedal.getNumToFull()]).toEqual(['经验池\n6%', 10]);
  use(me, player, 8236, 3);
  expect([bar.grp_expMedal.txt_full.text, gd.expMedal.getNumToFull()]).toEqual(['经验池\n36%', 7]);
  use(me, player, 8237, 9);
  expect([bar.grp_expMedal.txt_full.text, gd.bag.getCount(8237)]).toEqual(['经验池\n100%', 2]);
  me.tap(bar.grp_expMedal.btn_expMedalAdd);
  me.wait(100);
  me.find('勋章经验');
  me.tap((uim.getUI(UIType.buyItem) as StoreBuyItemAlert).buyBtn);
  me.wait(100);
  expect(gd.bag.getCount(8236)).toBe(1);
});
