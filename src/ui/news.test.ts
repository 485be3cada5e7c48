import { expect, test } from 'vitest';
import { Client, clashes } from '../../test/client.ts';
import { UIType } from './uiTypes.ts';

/** A newcomer on the main screen, and what tries to reach her by itself. */
function start(touch: boolean) {
  const me = new Client();
  me.capability.mobileUI = touch;
  const player = me.enter();
  me.open(UIType.mainScreen);
  me.game.mStage.resize(1136, 640);
  me.wait(1000);
  const { gd, emIns, ncm } = me.game;
  let level = 1;
  const TEXTS = { card: '贵族等级提升', line: '林子里安静下来了。', hint: '打怪所得' };
  return {
    ...{ me, gd, ncm },
    rise: () => {
      level++;
      gd.goalVipData.initData([{ level, isReceivePrize: 0, fakeVipGoalBean: [] }]);
    },
    seen: () => Object.entries(TEXTS).flatMap(([name, text]) => (me.texts.some((one) => one.includes(text)) ? [name] : [])),
    /** Exchanges a blow with 赤鳞, who then stands there. */
    fight: () => {
      const person = player.game.world.person(player);
      const leader = person.scene.call(110, person.spot);
      if (!leader) throw new Error('there are no dragons');
      Object.assign(leader, { think: () => {} });
      me.wait(200);
      const entity = emIns.getEntity(String(leader.id));
      if (entity) gd.arpgInst.exchangeBlows(entity);
      expect(gd.arpgInst.fightsLeader).toBe(true);
    },
  };
}

test.each([true, false])('cards and the story’s lines share the place of news, one after the other (touch: %s)', (touch) => {
  const { me, ncm, rise, seen } = start(touch);
  rise();
  ncm.announce(5, '林子里安静下来了。');
  rise();
  me.wait(14_000);
  expect(seen()).toEqual(['card']);
  me.wait(1500);
  expect(seen()).toEqual(['line']);
  const { top, bottom } = me.find('林子里安静下来了。').getBounds();
  expect([top > 90, bottom < 128]).toEqual([true, true]);
  me.wait(5500);
  expect(seen()).toEqual(['card']);
});

test('a wide screen has room for both', () => {
  const { me, ncm, rise, seen } = start(true);
  me.game.mStage.resize(1385, 640);
  rise();
  ncm.announce(5, '林子里安静下来了。翠谷的灯一直亮着，在七十级等你。');
  me.wait(1000);
  expect(seen()).toEqual(['card', 'line']);
  expect(clashes(me.game)).toEqual([]);
});

test('in a fight with a leader the story is told, but cards and hints wait, and come afterwards one by one', () => {
  const { me, gd, ncm, rise, seen, fight } = start(true);
  rise();
  me.wait(3000);
  expect(seen()).toEqual(['card']);
  fight();
  gd.task.sendNotif('guide', 300);
  ncm.announce(5, '林子里安静下来了。');
  me.wait(1000);
  expect(seen()).toEqual(['line']);
  me.wait(13_000);
  expect(seen()).toEqual([]);
  me.wait(2000);
  expect(seen()).toEqual(['hint']);
  me.tap(me.game.guim.target ?? '');
  me.wait(500);
  me.game.uim.hide(UIType.bag);
  me.wait(2000);
  expect(seen()).toEqual(['card']);
});

test('a hint that waits for the end of a hunt keeps no card from coming', () => {
  const { me, gd, rise, seen } = start(true);
  gd.arpgInst.setAutoFight(1);
  gd.task.sendNotif('guide', 300);
  me.wait(1000);
  rise();
  me.wait(4000);
  expect(seen()).toEqual(['card']);
});

test('a tap that comes just too late for a card doesn’t send the player off', () => {
  const { me, rise, seen } = start(true);
  rise();
  me.wait(100);
  const { x, y } = me.find('贵族等级提升').getBounds();
  for (let i = 0; i < 200 && seen().length; i++) me.wait(100);
  const cell = () => {
    const { gridX, gridY } = me.game.emIns.firstPlayer?.gameObject ?? {};
    return `${gridX} ${gridY}`;
  };
  const before = cell();
  const tap = () => {
    for (const type of ['pointerdown', 'pointerup']) me.pointer(type, x, y);
    me.wait(1000);
    return cell() !== before;
  };
  expect([tap(), tap()]).toEqual([false, true]);
});

test('no card comes in a lair', () => {
  const { me, gd, rise, seen } = start(true);
  gd.arpgInst.cfgId = 6001;
  rise();
  me.wait(2000);
  expect(seen()).toEqual([]);
  gd.arpgInst.cfgId = undefined;
  me.wait(2000);
  expect(seen()).toEqual(['card']);
});

test('the time of a card stands still while a window lies over it', () => {
  const { me, rise, seen } = start(true);
  me.game.mStage.resize(1385, 640);
  me.open(UIType.welfare);
  rise();
  me.wait(20_000);
  me.game.uim.hide(UIType.welfare);
  me.wait(12_000);
  expect(seen()).toEqual(['card']);
  me.wait(4000);
  expect(seen()).toEqual([]);
});
