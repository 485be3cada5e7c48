import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Entity } from '../../world/Entity.ts';
import type { MonsterObject } from '../../world/GameObject.ts';
import type { BloodMainView } from './BloodMainView.ts';
import type { BossBloodView } from './BossBloodView.ts';

function play() {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(100);
  const { emIns, uim, gd } = me.game;
  const select = (entity: Entity | undefined) => {
    emIns.selectEntity(entity?.uid);
    me.wait(300);
    return uim.getUI<BloodMainView>(UIType.targetBar)?.ui as BossBloodView;
  };
  return { me, player, emIns, uim, gd, select };
}

test('a player met on the map is looked up by a tap on her bar', () => {
  const { me, emIns, uim, select } = play();
  const { x = 0, y = 0 } = emIns.firstPlayer ?? {};
  // The nearest, lest she walks out of the picture.
  const [other] = Object.values(emIns.getAllPlayer())
    .filter((one) => one !== emIns.firstPlayer)
    .sort((a, b) => Math.hypot(a.x - x, a.y - y) - Math.hypot(b.x - x, b.y - y));
  const bar = select(other);
  me.tap(bar.img_bg);
  me.wait(50);
  me.tap('查看信息');
  me.wait(200);
  expect(uim.getUI(UIType.otherPlayer)).toBeDefined();
  expect(me.texts).toContain(other?.gameObject.name);
  uim.hide(UIType.otherPlayer);
  me.tap(bar.btn_close);
  expect(emIns.firstPlayer?._entityTargetId).toBeFalsy();
});

test('a leader shows what it may leave, and warns shortly before it recovers', () => {
  const { me, player, emIns, gd, select } = play();
  const { scene, spot } = player.game.world.person(player);
  const leader = scene.call(111, spot);
  Object.assign(leader ?? {}, { think: () => {} });
  me.wait(100);
  const beast = emIns.getEntity(String(leader?.id)) as Entity;
  const record = beast.gameObject as MonsterObject;
  record.config = { ...(record.config as NonNullable<typeof record.config>), bossDrop: '3001#3002', fightRec: '1#60' };
  const seconds = () => Math.floor((gd.serv.servertime + me.game.clock.now) / 1000);
  const warns = (left: number) => {
    record.nextRecoverHpTime = seconds() + left;
    bar.setHeadiInfo();
    return bar.remind_grp.visible;
  };
  const bar = select(beast);
  expect([warns(30), warns(61), warns(0)]).toEqual([true, false, false]);
  me.tap(bar.img_look);
  expect([bar.item_grp.visible, bar.items.items.length]).toEqual([true, 2]);
  me.pointer('pointerdown', 560, 400);
  me.pointer('pointerup', 560, 400);
  me.wait(50);
  expect(bar.item_grp.visible).toBe(false);
});

test('whoever comes back to a leader that she has hurt sees when it will be well again', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { world } = player.game;
  const { net, emIns, gd } = me.game;
  me.open(UIType.mainScreen);
  net.MapModel.ins().enter(4);
  me.wait(800);
  const { scene } = world.person(player);
  const leader = scene.monsters.find(({ beast }) => beast.leads);
  leader?.lose(1000, world.person(player));
  world.travel(player, { mapId: 2, x: 58, y: 16 });
  me.wait(800);
  // Once a blow that he had begun is over he forgets her, and rests.
  leader?.think(player.game.now + 10_000);
  Object.assign(leader ?? {}, { think: () => {} });
  net.MapModel.ins().enter(4);
  me.wait(800);
  // While she fights on he doesn't recover.
  gd.arpgInst.setAutoFight();
  emIns.selectEntity(leader?.id.toString());
  me.read('秒后首领将恢复全部生命', 15_000);
});

test('whoever comes back into a fight sees how her foe fares', () => {
  const me = new Client();
  me.enterVeteran();
  const { emIns, uim } = me.game;
  const [beast] = Object.values(emIns.getAllMonster());
  emIns.selectEntity(beast?.uid);
  me.open(UIType.mainScreen);
  expect(uim.getUI<BloodMainView>(UIType.targetBar)?.ui?.txt_name.text).toBe(beast?.gameObject.name);
});
