// Herbs, ore and fallen leaders: a tap leads there, three seconds later it is in the bag.
import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { Entity } from './Entity.ts';

const [LOTUS, TREASURE_MAP] = [93405, 39055];
const ON_MAP = 8;
/** Some steps away from the first such thing or beast. */
function near(monsterId: number, steps = 3) {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { world } = player.game;
  const { scene } = world.person(player);
  // Nobody disturbs.
  for (const one of scene.monsters) one.busyUntil = Number.POSITIVE_INFINITY;
  const one = scene.monsters.find(({ beast, dead }) => beast.look.id === monsterId && !dead) as (typeof scene.monsters)[0];
  world.travel(player, { mapId: scene.map.id, ...scene.freeNear(one.spot, steps) });
  me.wait(500);
  const { emIns, gd, gameSceneManager: view } = me.game;
  const entity = () => emIns.getEntity(one.id.toString());
  const tap = ({ x, y } = entity() as Entity) => {
    const at = [(x + view.scrollX) * view.curscale, (y - 12 + view.scrollY) * view.curscale] as const;
    me.pointer('pointerdown', ...at);
    me.pointer('pointerup', ...at);
  };
  const until = (holds: () => unknown) => {
    for (let i = 0; i < 100 && !holds(); i++) me.wait(100);
    expect(holds()).toBeTruthy();
  };
  const works = () => !!gd.arpgInst.miningTargetUid;
  /** Somebody may walk by just where the finger falls: then it taps again. */
  const begin = () => {
    for (let i = 0; i < 5 && !works(); i++) {
      tap();
      for (let tenth = 0; tenth < 50 && !works(); tenth++) me.wait(100);
    }
    expect(works()).toBe(true);
  };
  return { me, player, one, gd, emIns, entity, tap, begin, until, person: world.person(player), works };
}

test('a tap on a herb leads beside it; after three seconds it is in the bag, and a minute later another one stands there', () => {
  const { me, one, gd, entity, begin, until, works } = near(211);
  const had = gd.bag.getCount(LOTUS, { merge: true });
  begin();
  me.wait(2500);
  expect([works(), gd.bag.getCount(LOTUS, { merge: true })]).toEqual([true, had]);
  until(() => !works() && !entity());
  expect(gd.bag.getCount(LOTUS, { merge: true })).toBe(had + 1);
  me.wait(60_000);
  expect([one.dead, !!entity()]).toEqual([false, true]);
});

test.each([
  [
    'a second tap',
    ({ me, tap, works }: ReturnType<typeof near>) => {
      for (let i = 0; i < 5 && works(); i++) {
        tap();
        me.wait(200);
      }
    },
  ],
  ['a step', ({ gd, person: { spot } }: ReturnType<typeof near>) => gd.map.gotoStagePoint(spot.x + 3, spot.y)],
  ['a strike', ({ emIns }: ReturnType<typeof near>) => emIns.firstPlayer?._entityAI?.shiftAttack(0, 0)],
])('%s breaks off, and one is free to go', (_what, breakOff) => {
  const it = near(211);
  const had = it.gd.bag.getCount(LOTUS, { merge: true });
  it.begin();
  it.me.wait(1000);
  breakOff(it);
  it.me.wait(200);
  expect(it.works()).toBe(false);
  it.me.wait(4000);
  expect([it.one.dead, it.gd.bag.getCount(LOTUS, { merge: true }), it.emIns.firstPlayer?.isMove]).toEqual([false, had, false]);
});

test('the ring goes on when the connection is lost for a moment, and ends with the work', () => {
  const { me, gd, begin, until, works } = near(211);
  me.game.gameStateManager.changeGameState(ON_MAP);
  me.open(UIType.mainScreen);
  const had = gd.bag.getCount(LOTUS, { merge: true });
  begin();
  me.game.netManager.giveUp();
  const rings = () => [works(), me.texts.includes('采集中')];
  me.wait(1500);
  expect([me.game.zorlGame.connection.reconnectActivate, ...rings()]).toEqual([false, true, true]);
  until(() => !works());
  expect([...rings(), gd.bag.getCount(LOTUS, { merge: true })]).toEqual([false, false, had + 1]);
});

test.each([5, 20])('a herb %i steps away is gathered, though the connection is lost on the way', (steps) => {
  const { me, gd, emIns, entity } = near(211, steps);
  me.game.gameStateManager.changeGameState(ON_MAP);
  const had = gd.bag.getCount(LOTUS, { merge: true });
  emIns.firstPlayer?._entityAI?.workAt(entity() as Entity);
  me.wait(300);
  me.game.netManager.giveUp();
  me.wait(12_000);
  expect([gd.bag.getCount(LOTUS, { merge: true }) - had, gd.arpgInst.miningTargetUid]).toEqual([1, undefined]);
});

test('whoever gathers when the connection is lost digs for no treasure there, though its map is open', () => {
  const { me, gd, begin } = near(211);
  me.game.gameStateManager.changeGameState(ON_MAP);
  me.open(UIType.mainScreen);
  const map = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === TREASURE_MAP);
  begin();
  gd.bag.sendReqUseItem(1, TREASURE_MAP, 0, map?.lid);
  me.wait(2500);
  me.game.netManager.giveUp();
  me.wait(2000);
  expect([me.texts.includes('挖宝中'), !!me.game.uim.getUI(UIType.treasureMap)]).toEqual([false, true]);
});

test('ore of the field counts among the digs of the day', () => {
  const { gd, begin, until, works } = near(212);
  const dug = () => gd.lilian.dailydic[4]?.progress;
  const before = dug();
  begin();
  until(() => !works());
  expect([before, dug()]).toEqual([1, 2]);
});

test('a full bag says so and ends the work', () => {
  const { me, one, player, gd, until, begin } = near(212, 1);
  Object.assign(player.role.parts.bag as object, { cells: 0, items: [] });
  begin();
  until(() => me.texts.some((text) => text.includes('背包已满')));
  expect([one.dead, gd.arpgInst.miningTargetUid]).toEqual([false, undefined]);
});

test('whoever owned a fallen leader searches it once', () => {
  const { me, one, person, entity, tap, begin, gd } = near(111);
  one.lose(one.life.hp, person);
  person.scene.bury([one], person);
  me.wait(300);
  expect(entity()?.fighterObject.canSearchCorpse).toBe(true);
  gd.arpgInst.cjLimitDay = 9999;
  tap();
  me.wait(1000);
  expect(gd.arpgInst.miningTargetUid).toBeUndefined();
  gd.arpgInst.cjLimitDay = 0;
  const held = () => JSON.stringify(person.player.role.parts.bag);
  begin();
  const before = held();
  me.wait(3100);
  expect(held()).not.toBe(before);
  expect(entity()?.fighterObject.canSearchCorpse).toBe(false);
  me.wait(17_000);
  expect(entity()).toBeUndefined();
});
