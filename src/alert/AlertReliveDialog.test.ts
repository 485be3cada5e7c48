import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Fight } from '../net/modules/fight.ts';
import type { MapRow } from '../tables/maps.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { AlertDialog } from './AlertDialog.ts';
import type { AlertReliveDialog } from './AlertReliveDialog.ts';

/** The player has died on a map of that kind. */
function die(canBuyRelive: number, leftFreeReliveCount = 0, money = 100) {
  const me = new Client();
  const { gd, net, uim, cm } = me.game;
  const asked: number[] = [];
  const model = Object.create(net.MapModel.ins(), { revive: { value: (way: number) => asked.push(way) } });
  net.MapModel.ins = () => model;
  gd.map.config = { ...(Object.values(cm.map)[0] as MapRow), canBuyRelive, hereReliveCost: '10#5#30' };
  gd.bag.coins = { 2: money };
  const fall = () =>
    model.sendNotif(67018, { dieCount: 1, killerName: '荒原狼', autoReliveTime: 5000, leftFreeReliveCount, currentDieCount: 0 });
  fall();
  me.wait(50);
  return { me, asked, model, fall, open: () => uim.getUI(UIType.relive) !== undefined };
}

test('the player comes back in town or on the spot, for free, for money or by waiting', () => {
  const paid = die(1);
  expect(paid.me.texts).toEqual(expect.arrayContaining(['你被【荒原狼】击败了', '5', '15']));
  paid.me.tap('原地复活');
  paid.me.tap('回城复活');
  expect(paid.asked).toEqual([2, 1]);

  const free = die(1, 2, 0);
  free.me.find('免费(2次)');
  free.me.tap('原地复活');
  expect(free.asked).toEqual([2]);

  const poor = die(1, 0, 14);
  poor.me.tap('原地复活');
  expect(poor.asked).toEqual([]);
  // It steps aside for the shop, which lies below it.
  const isSeen = () => poor.me.texts.includes('回城复活');
  poor.me.tap((poor.me.game.zorlGame.baseLayer.alerts.children.at(-1) as AlertDialog).btn_agree);
  poor.me.wait(200);
  expect([!!poor.me.game.uim.getUI(UIType.store), isSeen()]).toEqual([true, false]);
  poor.me.game.uim.hide(UIType.store);
  poor.me.wait(200);
  expect(isSeen()).toBe(true);

  const waiting = die(0);
  waiting.me.wait(5100);
  expect(waiting.asked).toEqual([1]);

  const byItself = die(4);
  expect(byItself.me.texts).not.toContain('回城复活');
  byItself.me.wait(5100);
  expect(byItself.asked).toEqual([]);

  // Whoever only waits may close it and watch; the others choose.
  for (const [kind, stays] of [[1, true] as const, [4, false] as const]) {
    const { me, asked, open } = die(kind);
    me.game.mStage.key('keydown', { key: 'Escape', keyCode: 27, ctrlKey: false, shiftKey: false });
    expect([asked, open()]).toEqual([[], stays]);
  }
});

test('a touch or a key that was meant for the fight, just as she falls, leaves the choice open', () => {
  const { me, model, fall, open } = die(1);
  const again = (act: () => void) => {
    model.sendNotif(67019, { lid: me.game.gd.player.uid });
    me.wait(1000);
    fall();
    act();
    me.wait(50);
    return open();
  };
  const touch = () => {
    for (const type of ['pointerdown', 'pointerup']) me.pointer(type, 1000, 500);
  };
  const leave = () => me.game.mStage.key('keydown', { key: 'Escape', keyCode: 27, ctrlKey: false, shiftKey: false });
  expect([again(touch), again(leave)]).toEqual([true, true]);
});

test('Enter takes what is free and spends no 灵符', () => {
  const press = ({ me }: ReturnType<typeof die>) =>
    me.game.mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  const paid = die(1);
  press(paid);
  expect(paid.asked).toEqual([]);
  // Where the golden button leads to town, the price belongs to the other one.
  const { btn_agree, btn_cancel } = paid.me.game.uim.getUI<AlertReliveDialog>(UIType.relive) as AlertReliveDialog;
  btn_agree.main = false;
  btn_cancel.main = true;
  press(paid);
  expect(paid.asked).toEqual([1]);
  const free = die(1, 2, 0);
  press(free);
  expect(free.asked).toEqual([2]);
});

test('the dialog goes when the player is alive again or the connection is lost', () => {
  const { me, model, open } = die(1);
  model.sendNotif(67019, { lid: { equals: () => false } });
  expect(open()).toBe(true);
  model.sendNotif(67019, { lid: me.game.gd.player.uid });
  expect(open()).toBe(false);
  const lost = die(1);
  lost.me.game.gameEventCenter.dispatcher(2);
  expect(lost.open()).toBe(false);
});

test.each([
  ['one blow', '回城复活', 1],
  ['the last of many', '原地复活', 0.5],
])('after %s has felled her the golden button is %s', (_how, golden, share) => {
  const me = new Client();
  const player = me.enter();
  player.game.world.travel(player, { mapId: 2, x: 62, y: 74 });
  me.wait(300);
  const person = player.game.world.person(player);
  const { scene } = person;
  const dragon = scene.call(110, person.spot);
  if (!dragon) throw new Error('there is no dragon');
  Object.assign(dragon, { think: () => {} });
  const own = me.game.emIns.firstPlayer?.fighterObject;
  if (own) own.truehp = own.maxHp * share;
  const hurtList = scene.hurt(dragon, [person], 1e6);
  scene.tell(Fight, 69002, { attackerId: dragon.id, skillId: 10101, level: 1, targetId: person.id, ...person.spot, hurtList });
  scene.bury([person], dragon);
  me.wait(300);
  const dialog = me.game.uim.getUI<AlertReliveDialog>(UIType.relive);
  expect([dialog?.btn_cancel, dialog?.btn_agree].flatMap((button) => (button?.isGolden ? button.label : []))).toEqual([golden]);
});

test('whoever was felled by one blow is led back to town, also when it is told again after a lost connection', () => {
  const { me, fall } = die(1);
  const { gd, clock, uim } = me.game;
  const leadsToTown = () => uim.getUI<AlertReliveDialog>(UIType.relive)?.btn_cancel.main;
  gd.arpgInst.wellAt = clock.now;
  fall();
  const before = leadsToTown();
  me.wait(7000);
  fall();
  expect([before, leadsToTown()]).toEqual([true, true]);
});
