import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { Play } from '../../net/modules/play.ts';
import type { MapRow } from '../../tables/maps.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ShenMoTime } from './ShenMoTime.ts';

function open(seconds: number, state = 2) {
  const me = new Client();
  me.enter();
  me.wait(300);
  const { gd, clock, uim } = me.game;
  // Early in a second of the server, whatever the time of day.
  me.wait(1100 - ((gd.serv.servertime + clock.now) % 1000));
  gd.map.config = { ...(gd.map.config as MapRow), cls: 88 };
  Object.assign(gd.arpgInst, { shenmostate: state, shenmosytime: Math.floor((gd.serv.servertime + clock.now) / 1000) + seconds });
  const window = me.open<ShenMoTime>(UIType.godsWarCountdown);
  return { me, window, isOpen: () => !!uim.getUI(UIType.godsWarCountdown) };
}

test('when the countdown to the war has run out, a tap leads there', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  player.send(Play, 73026, undefined);
  me.wait(50);
  me.game.gd.serv.servertime += 5 * 60_000;
  // Older news comes first.
  me.wait(33_000);
  me.tap('已经开战');
  me.wait(500);
  expect(me.game.gd.map.config?.cls).toBe(88);
});

test('the last seconds are counted down, then the war has begun', () => {
  const { me, window, isOpen } = open(271);
  const shown = () => [window.txt_count.visible && window.txt_count.text, window.img_begun.visible];
  expect(shown()).toEqual(['1', false]);
  me.wait(1000);
  expect(shown()).toEqual(['0', false]);
  me.wait(1000);
  expect(shown()).toEqual([false, true]);
  me.wait(2100);
  expect(isOpen()).toBe(false);
});

test.each([
  ['too late', 270, 2],
  ['no war', 900, 1],
])('%s: it closes at once', (_, seconds, state) => {
  expect(open(seconds, state).isOpen()).toBe(false);
});
