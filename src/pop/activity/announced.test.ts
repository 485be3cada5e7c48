import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from './ActivityPop.ts';

afterEach(() => void vi.useRealTimers());
function enter(hour: number, minute: number) {
  vi.useFakeTimers({ now: new Date(2030, 4, 6, hour, minute, 55), toFake: ['Date'] });
  const me = new Client();
  const player = me.enterVeteran();
  me.game.gd.activity.checkReqActivityData();
  return { me, player, ...me.game };
}

test('at half past a leader comes from outside, and all who may go there are told, also when it has fallen', () => {
  const { me, player, gd } = enter(12, 29);
  const [other, newcomer] = [me.meet('路人甲'), me.meet('路人乙')];
  other.player.role.level = 50;
  expect(gd.activity.specialActivityBossAlive).toBe(false);
  me.wait(6000);
  const born = gd.activity.specialActivityBossBornTime;
  expect(gd.activity.specialActivityBossAlive).toBe(true);
  const { world } = player.game;
  const person = world.person(player);
  const raider = world.sceneOf(2).monsters.find(({ beast }) => beast.look.id === 191);
  raider?.lose(raider.life.hp, person);
  raider?.fell(person);
  me.wait(100);
  expect([raider?.dead, gd.activity.specialActivityBossAlive, other.heard(4017), newcomer.heard(4017)]).toEqual([
    true,
    false,
    [born, 0],
    [],
  ]);
});

test('at the full hour a shop opens for a while: its tab comes and goes with it', () => {
  const { me, gd } = enter(12, 59);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 83));
  expect(window.btnIndex).not.toContain(2381);
  me.wait(6000);
  expect([window.btnIndex.includes(2381), window.radioDic.get(2381)?.label]).toEqual([true, '整点集市']);
  gd.activity.updateType14Info([{ activityId: 2381, endTime: Math.floor((me.server?.now ?? 0) / 1000) + 2 }]);
  me.wait(2500);
  expect(window.btnIndex).not.toContain(2381);
});
