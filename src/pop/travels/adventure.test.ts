import { expect, test } from 'vitest';
import { tellTravels } from '../../../sandbox/answers/travels.ts';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { PLACES } from './ActivityJiuzhouAdventure.skin.ts';
import type { ActivityJiuzhouAdventure } from './ActivityJiuzhouAdventure.ts';

function play() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const window = me.open<ActivityJiuzhouAdventure>(UIType.adventure);
  const standsOn = () => PLACES.findIndex(({ x, y }) => x + 12 === window.img_piece.x && y + 9 === window.img_piece.y) + 1;
  return { me, player, window, standsOn, ...me.game };
}

test('a wished number leads there step by step; what happens there is answered before the next roll', () => {
  const { me, window, standsOn, gd } = play();
  me.tap(window.btn_wish);
  me.tap(window.btn_wished);
  expect(me.texts).toContain('请选择想要的点数！');
  me.tap(window.btn_close_wishes);
  me.tap(window.btn_laps);
  me.tap(window.btn_close_laps);
  expect([window.grp_wishes.visible, window.grp_laps.visible]).toEqual([false, false]);
  const wish = (number: 4 | 5) => {
    me.tap(window.btn_wish);
    me.tap(window[`number${number}`]);
    me.tap(window.btn_wished);
    me.wait(3000 + 600 - 100);
  };
  const won = () => me.texts.some((text) => text.startsWith('获得'));
  wish(4);
  expect([standsOn(), won()]).toEqual([1, false]);
  me.wait(4 * 400 + 200);
  expect(won()).toBe(true);
  expect([standsOn(), gd.activity.adventure.adventureInfor?.totalPace]).toEqual([5, 4]);
  // A chest stands there: it asks again instead of rolling.
  me.tap(window.btn_cancel);
  me.wait(100);
  expect(gd.activity.adventure.adventureInfor?.curEvent).toBe(0);
  gd.activity.adventure.adventureInfor = {
    ...gd.activity.adventure.adventureInfor,
    curEvent: 5,
  } as typeof gd.activity.adventure.adventureInfor;
  me.tap(window.how_common);
  expect(window.grp_event.visible).toBe(true);
});

test('without the animation the piece sets out at once, round the corner of the board too', () => {
  const { me, window, standsOn, gd } = play();
  Object.assign(gd.activity.adventure.adventureInfor ?? {}, { curIndex: 31 });
  gd.activity.sendNotif('adventureBoard');
  window.btn_check.selected = true;
  gd.activity.updateAdventure({ curIndex: 2, curEvent: 0, totalPace: 3, plugNum: 3, type: 1 });
  me.wait(600 + 3 * 400 + 100);
  expect(standsOn()).toBe(2);
});

test('the end of a lap gives one reward of several, and the next lap begins', () => {
  const { me, player, window, gd } = play();
  player.role.parts.travels = { at: 9, event: 0, pace: 41, lap: 1, onWay: [], boxes: [] };
  tellTravels(player);
  me.wait(100);
  me.tap(window.btn_box);
  me.tap(window.btn_choice);
  expect(me.texts).toContain('请先选取奖励！');
  const chests = gd.bag.getCount(3032);
  me.tap(window.list_choice.row(1) ?? window);
  // One from the way is claimed meanwhile: the choice stays.
  me.tap(window.list_bar.row(0) ?? window);
  me.wait(100);
  me.tap(window.btn_choice);
  me.wait(100);
  expect(gd.bag.getCount(3032) - chests).toBe(2);
  expect(gd.activity.adventure.adventureInfor).toMatchObject({ curWheel: 2, totalPace: 0, paceRewardList: [] });
});

test('every roll locks the dice until it is answered or refused; after the last lap the player rolls on', () => {
  const { me, player, window, gd } = play();
  const [end, last] = [105, 3];
  const rewards = [0, 1, 2].map((at) => 240_200 + last * 10 + at);
  // From here no face of the die leads to an event.
  player.role.parts.travels = { at: 29, event: 0, pace: end, lap: last, onWay: rewards, boxes: [] };
  tellTravels(player);
  me.wait(100);
  expect(gd.activity.checkAdventureHint()).toBe(true);
  me.tap(window.btn_common);
  me.wait(100);
  expect(me.texts).toContain('请先领取本轮的终点奖励');
  me.tap(window.btn_box);
  me.tap(window.list_choice.row(0) ?? window);
  me.tap(window.btn_choice);
  me.wait(600);
  window.btn_check.selected = true;
  const dice = gd.bag.getCount(93951, { merge: true });
  for (let i = 0; i < 2; i++) me.tap(window.btn_common);
  me.wait(100);
  expect(dice - gd.bag.getCount(93951, { merge: true })).toBe(1);
  me.wait(6000);
  expect(gd.activity.adventure.adventureInfor?.totalPace).toBeGreaterThan(end);
  // Whoever has none left reads where there are more.
  const bag = new Bag(player);
  bag.take(93951, bag.count(93951));
  bag.tell();
  me.tap(window.btn_common);
  me.wait(100);
  expect(me.texts).toEqual(expect.arrayContaining(['获取途径', '商城']));
});
