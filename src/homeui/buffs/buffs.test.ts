import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';

const [PATTERN, LARGE_POTION] = [305, 3005];
test('a buff with a cool-down stands among the others as long as its piece is worn, and keeps what it tells of', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.buffs);
  me.wait(300);
  const { gd, net } = me.game;
  const shows = () => me.texts.includes('风龙之息');
  const wear = (lid?: Long) => {
    net.EquipModel.ins().wear(1, lid, PATTERN);
    me.wait(300);
    return shows();
  };
  expect(shows()).toBe(true);
  const lid = gd.player.equipInfo[PATTERN]?.lid;
  expect([wear(), wear(lid)]).toEqual([false, true]);
  // So does what the platform grants.
  net.PlatformgiftModel.ins().claim(1102);
  me.wait(300);
  expect(me.texts).toContain('平台护佑');
  // It rests first.
  const left = () => {
    player.game.world.person(player).life.hp = 10;
    gd.bag.sendReqUseItem(1, LARGE_POTION);
    me.wait(2000);
    return gd.bag.getCount(LARGE_POTION);
  };
  const had = gd.bag.getCount(LARGE_POTION);
  expect(left()).toBe(had - 1);
  me.wait(60_000);
  expect(left()).toBe(had - 1);
  expect(gd.player.spBuff[60]?.cdTime).toBeGreaterThan(0);
});
