import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';

test('in the starting town everybody fights alone for four minutes, and the best win most', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, net, uim } = me.game;
  me.open(UIType.mainScreen);
  const before = gd.map.curMapId;
  net.MapModel.ins().enter(418);
  me.wait(1000);
  expect(gd.map.curMapId).toBe(418);
  const own = player.game.world.person(player);
  const { scene } = own;
  expect([scene.people.size, [...scene.people].every((one) => one === own || own.mayHurt(one))]).toEqual([6, true]);
  me.find('起始镇乱战剩余时间：');
  const foe = [...scene.people].find((one) => one !== own && !one.dead);
  if (!foe) throw new Error('nobody to fight');
  foe.lose(1e9, own);
  scene.bury([foe], own);
  me.wait(100);
  me.find('积分：10');

  Object.assign(scene.round ?? {}, { until: scene.game.now + 4000 });
  me.wait(5500);
  me.find('名次：');
  me.tap('离 开');
  me.wait(500);
  expect([gd.map.curMapId, uim.getUI(UIType.fightResult)]).toEqual([before, undefined]);
  expect(me.texts.some((text) => text.includes('剩余时间'))).toBe(false);
});
