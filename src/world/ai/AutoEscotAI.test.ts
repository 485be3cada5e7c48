import { expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import { Long } from '../../net/Long.ts';

/** The player escorts the first monster in view as if it were its cart. */
function escort() {
  const me = new Client();
  const player = me.enter();
  // Somebody hunts there: its cart must live.
  for (const { life } of player.game.world.person(player).scene.monsters) life.hp = 1e6;
  me.wait(500);
  const { gd, emIns, cm } = me.game;
  const [cart] = Object.values(emIns.getAllMonster());
  const own = emIns.firstPlayer;
  if (!cart || !own) throw new Error('nobody is there');
  const goto = vi.spyOn(gd.map, 'gotoStagePoint');
  const apart = () => Math.max(...(['gridX', 'gridY'] as const).map((axis) => Math.abs(own.gameObject[axis] - cart.gameObject[axis])));
  return { me, gd, cm, cart, apart, goto };
}

test('the player keeps up with the cart in view, and stops when there is none', () => {
  const { me, gd, cart, apart } = escort();
  gd.yabiao.lid = cart.gameObject.id;
  expect(apart()).toBeGreaterThan(2);
  gd.arpgInst.setAutoFight(5);
  me.wait(12_000);
  expect(apart()).toBeLessThanOrEqual(2);
  gd.yabiao.lid = undefined;
  me.wait(1000);
  expect(gd.arpgInst.autoFightType).toBe(3);
});

test('the stick leads away from the cart, and whoever lets it go is soon back beside it', () => {
  const { me, gd, cart, apart } = escort();
  gd.yabiao.lid = cart.gameObject.id;
  gd.arpgInst.setAutoFight(5);
  me.wait(12_000);
  const steer = (direction: number, ms: number) => {
    me.game.gameSceneManager.curInstance?.moveByVirtual(direction);
    me.wait(ms);
    return apart();
  };
  const away = steer(6, 3000);
  expect(away).toBeGreaterThan(3);
  // The beast that stands for the cart is one to strike: she comes no nearer than that needs.
  expect(steer(-1, 4000)).toBeLessThan(away);
});

test.each([
  [1, 5279, 404],
  [2, 6077, 407],
])('a cart of kind %i out of view is looked for on map %i, else with its NPC', (kind, mapId, challenge) => {
  const { me, gd, cm, goto } = escort();
  Object.assign(cm, { bossTiaoZhan: { [challenge]: { id: challenge, deliver: '2' } } });
  Object.assign(gd.yabiao, { lid: Long.from(77), emsType: kind });
  gd.arpgInst.setAutoFight(5);
  me.wait(200);
  expect(goto).toHaveBeenLastCalledWith(50, 84);
  Object.assign(gd.yabiao, { carGridX: 7, carGridY: 8 });
  me.wait(200);
  expect(goto).toHaveBeenLastCalledWith(7, 8, mapId);
});
