import { expect, test } from 'vitest';
import { guildsOf } from '../../sandbox/guilds/guilds.ts';
import { Client } from '../../test/client.ts';
import { SettingId } from '../data/settings.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { Entity } from '../world/Entity.ts';
import type { H5HomeUIDownCtrl } from './H5HomeUIDownCtrl.ts';
import type { HomeUIVirtual } from './HomeUIVirtual.ts';
import type { H5Shortcutkey } from './keys/H5Shortcutkey.ts';
import type { MainUICtrlB } from './MainUICtrlB.ts';

const MOUNT = 2_800_407;
/** What a model is more than on foot. */
const TIGER = 20_000;
function play(veteran = false) {
  const me = new Client();
  const player = veteran ? me.enterVeteran() : me.enter();
  const main = me.open<MainUICtrlB>(UIType.mainScreen);
  me.wait(100);
  const { uim, emIns } = me.game;
  const bar = uim.getUI<H5HomeUIDownCtrl>(UIType.touchBar) as H5HomeUIDownCtrl;
  const key = (index: number) => bar.grp_control.skillBtnsDic[index] as H5Shortcutkey;
  const own = emIns.firstPlayer as Entity;
  const beast = own._entityAI?.findAttEnemy(own) as Entity;
  return { me, player, main, bar, key, own, beast, ...me.game };
}

test('one thumb walks while the other strikes', () => {
  const { me, key, own, gd, uim } = play(true);
  const used: number[] = [];
  gd.player.usehandyKey = (index) => void used.push(index);
  const stick = uim.getUI<HomeUIVirtual>(UIType.stick) as HomeUIVirtual;
  const cell = () => [own.gameObject.gridX, own.gameObject.gridY].join();
  const at = (part: { toGlobal(point: { x: number; y: number }): { x: number; y: number } }, x: number, y: number) =>
    part.toGlobal({ x, y });

  const rest = at(stick.grp_container, 0, 0);
  me.pointer('pointerdown', rest.x, rest.y, 1);
  me.pointer('pointermove', rest.x - 4, rest.y, 1);
  me.wait(500);
  const before = cell();
  me.pointer('pointermove', rest.x - 300, rest.y, 1);
  expect(stick.grp_ball.x).toBe(-stick.circleRadius);
  me.wait(300);
  const { x, y } = at(key(1), 36, 36);
  me.pointer('pointerdown', x, y, 2);
  expect(used).toEqual([1]);
  expect(key(1).scale.x).toBeLessThan(1);
  me.pointer('pointerup', x, y, 2);
  me.wait(700);
  const after = cell();
  expect(after).not.toBe(before);
  expect(stick.balldown).toBe(true);

  me.pointer('pointerup', 20, 20, 1);
  me.wait(100);
  // Some beast may draw her on; the stick does no more.
  expect([me.game.gameSceneManager.curInstance?.heading, stick.grp_ball.x]).toEqual([-1, 0]);
});

test('the large key strikes when it is tapped, and chooses a target when the finger is drawn away', () => {
  const { me, key, gd, own } = play();
  const used: number[] = [];
  gd.player.usehandyKey = (index) => void used.push(index);
  me.tap(key(0));
  expect(used).toEqual([0]);
  me.drag(key(0), 40, 30, 100);
  expect(used).toEqual([0]);
  expect(own._entityTargetId).toBeTruthy();
});

test('on the dial the other keys come into reach with a turn, which presses none', () => {
  const { me, key, bar, gd } = play(true);
  const used: number[] = [];
  gd.player.usehandyKey = (index) => void used.push(index);
  gd.player.changeSetting({ id: SettingId.skillDial, state: 1, state1: 0, value: 0, value2: 0 });
  expect(key(8).getBounds().x).toBeGreaterThan(1136);
  me.drag(key(3), -70, 70, 100);
  me.wait(400);
  // Any other setting leaves it turned.
  gd.player.changeSetting({ id: SettingId.names, state: 0, state1: 0, value: 0, value2: 0 });
  expect(bar.grp_control.grp_skills.rotation).toBe(-90);
  expect(key(8).getBounds().x).toBeLessThan(1064);
  expect(used).toEqual([]);
  me.tap(key(8));
  expect(used).toEqual([8]);
});

test('what was won flies to the bag, and flashes there unless a window is open', () => {
  const { me, itemEffects, zorlGame } = play();
  const flying = () => zorlGame.baseLayer.topLayer.children.length;
  const flashes = () => zorlGame.baseLayer.alerts.children.length;
  const won = { icon: 'broadsword', x: 300, y: 300 };
  itemEffects.add(won);
  itemEffects.add(won);
  itemEffects.clearTime2();
  expect(flying()).toBe(1);
  me.wait(850);
  expect([flying(), flashes()]).toEqual([0, 1]);
  me.open(UIType.settings);
  const before = [flying(), flashes()];
  itemEffects.add(won);
  me.wait(850);
  expect([flying(), flashes()]).toEqual(before);
});

test('a key cools down by itself, with all others, and tells the time left', () => {
  const { me, key, gd } = play(true);
  gd.skill.startCd(key(1).mid, 4000);
  expect(key(1).endcdTime).toBe(me.game.clock.now + 4000);
  // The common cool-down of 800 ms concerns the others.
  expect(key(2).endcdTime).toBe(me.game.clock.now + 800);
  gd.bag.sendNotif('bag', true);
  gd.skill.sendNotif('skills');
  expect(key(2).endcdTime).toBe(me.game.clock.now + 800);
  me.wait(1500);
  expect(key(1).cdText).toBe('2d5');
  expect(key(2).endcdTime).toBe(0);
  gd.skill.startCd(key(2).mid, 1000);
  expect(key(1).endcdTime).toBeGreaterThan(me.game.clock.now + 2000);
});

test('a full window hides the main screen with the scene, also what comes meanwhile, and brings all back', () => {
  const { me, beast, emIns, gameSceneManager } = play();
  const { name } = me.game.gd.map.config as { name: string };
  const shown = () => me.texts.join();
  me.open(UIType.social);
  expect(shown()).not.toContain(name);
  expect(gameSceneManager.roleLayer.visible).toBe(false);
  emIns.selectEntity(beast.uid);
  me.wait(100);
  expect(shown()).not.toContain('100%');
  me.game.uim.hide(UIType.social);
  expect(shown()).toContain(name);
  expect(shown()).toContain('100%');
  expect(gameSceneManager.roleLayer.visible).toBe(true);
});

test('the money stands on the title of a full window, and not on the chat that one of them opens', () => {
  const { me, gd } = play();
  gd.bag.coins = { 1: 7654, 2: 4321 };
  const seen = () => ['7654', '4321'].every((coins) => me.texts.includes(coins));
  me.open(UIType.social);
  expect(seen()).toBe(true);
  me.open(UIType.touchChat);
  expect(seen()).toBe(false);
});

test('for fingers a full window takes the whole height, and no more than the game has', () => {
  const { me } = play();
  const placed = () => {
    const window = me.open(UIType.social);
    const at = [window.y, Math.round(window.height * window.scaleY)];
    me.game.uim.hide(UIType.social);
    return at;
  };
  expect(placed()).toEqual([7, 626]);
  me.gameVars.gameHeight = 540;
  expect(placed()).toEqual([6, 528]);
});

test('the target is shown with its life; the hero is held to it and let go', () => {
  const { me, main, beast, emIns, net, gd } = play(true);
  net.HeroModel.ins().callOut(true);
  me.wait(100);
  emIns.selectEntity(beast.uid);
  me.wait(100);
  expect(me.texts).toContain(beast.gameObject.name);
  const lock = () => main.lockDes?.isLock;
  expect(lock()).toBe(false);
  me.tap(main.lockDes as NonNullable<typeof main.lockDes>);
  me.wait(100);
  expect(lock()).toBe(true);
  expect(gd.hero.heroAtkTargetId?.toString()).toBe(beast.uid);
  emIns.selectEntity();
  expect(main.lockDes).toBeNull();
  expect(me.texts).not.toContain('100%');
});

test('whoever is in a guild finds it, however young', () => {
  const { me, bar, net, player } = play();
  const finds = () => !!bar.grp_sysBtns.button('btn_union');
  const before = finds();
  net.UnionModel.ins().askToJoin(guildsOf(player.game).find(({ autoEnter }) => autoEnter)?.id);
  me.wait(100);
  expect([before, finds()]).toEqual([false, true]);
});

test('buttons appear with their windows and show their dots; the marker of automatic fighting is its switch', () => {
  const me = new Client();
  const windows = me.game.uim.bindingrelation;
  const StandIn = windows[UIType.rules] as NonNullable<(typeof windows)[number]>;
  for (const uiType of [541, 513]) windows[uiType] = StandIn;
  delete windows[506];
  me.enter();
  const { gd, uim } = me.game;
  gd.player.level = 22;
  me.open(UIType.mainScreen);
  me.wait(100);
  const bar = uim.getUI<H5HomeUIDownCtrl>(UIType.touchBar) as H5HomeUIDownCtrl;
  const button = (name: string) => bar.grp_sysBtns.button(name) as NonNullable<ReturnType<typeof bar.grp_sysBtns.button>>;
  expect(bar.grp_sysBtns.button('btn_union')).toBeUndefined();
  const dots = (name: string) => button(name).children.filter((child) => (child as { name?: string }).name === 'hint').length;
  gd.angler.forgeReinForce = 1;
  gd.angler.sendNotif('dots');
  expect(dots('btn_forge')).toBe(1);
  me.tap(bar.grp_sysBtns.line.btn_more);
  me.tap(button('btn_forge'));
  expect(uim.getUI(UIType.forge)).toBeDefined();
  uim.hide(UIType.forge);

  me.tap(bar.grp_auto);
  expect(gd.arpgInst.autoFightType).toBe(1);
  me.tap(bar.grp_auto);
  expect(gd.arpgInst.autoFightType).toBe(3);
});

test('a question about an event that was put aside stays as an icon, which asks again', () => {
  const { me, main, alertDlgManager, gd } = play();
  const ask = alertDlgManager.showAlertById(QuestionId.joinGodsWar);
  if (!ask) throw new Error('no question');
  ask.overtime = (gd.serv.servertime + me.game.clock.now) / 1000 + 10;
  me.tap(ask.btn_cancel);
  me.wait(300);
  const icon = () => main.luoyanchanIcon as NonNullable<typeof main.luoyanchanIcon>;
  me.tap(icon());
  me.wait(50);
  expect(main.luoyanchanIcon).toBeNull();
  expect(me.texts.join()).toContain('倒计时');
  me.tap('旁观');
  expect(icon()).not.toBeNull();
  me.wait(11_000);
  expect(main.luoyanchanIcon).toBeNull();
});

test('before a duel three seconds are counted in which nobody moves', () => {
  const { me, gd } = play();
  gd.arpgInst.tiantiTimeOut = true;
  gd.arpgInst.sendNotif('mapChanged');
  me.wait(2900);
  expect([gd.arpgInst.tiantiTimeOut, gd.arpgInst.autoFightType]).toEqual([true, 3]);
  me.wait(200);
  expect([gd.arpgInst.tiantiTimeOut, gd.arpgInst.autoFightType]).toEqual([false, 1]);
});

test('whoever wears a mount gets on it and off again, and others see it', () => {
  const { me, bar, own, gd, cm } = play(true);
  const other = me.meet('路人甲');
  const cloth = () => own.fighterObject.clothModel;
  const onFoot = cloth();
  type Look = { objType: number; equips: { equipIndex: number }[] };
  const seen = () => {
    const look = (other.heard(67021) as Look[]).findLast(({ objType }) => objType === 1);
    return look?.equips.some(({ equipIndex }) => equipIndex === 407);
  };
  expect(bar.btn_zq.visible).toBe(false);
  const mount = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === MOUNT) as NonNullable<(typeof gd.bag.bagDic)[string]>;
  gd.bag.wearEquip(cm.item[MOUNT], mount.lid, mount);
  me.wait(200);
  expect([bar.btn_zq.visible, cloth()]).toEqual([true, onFoot]);
  me.tap(bar.btn_zq);
  me.wait(200);
  expect([cloth(), seen()]).toEqual([TIGER + onFoot, true]);
  me.tap(bar.btn_zq);
  me.wait(200);
  expect([cloth(), seen()]).toEqual([onFoot, false]);
});

test('a mount of the wardrobe is ridden, too, without any among the equipment, in what one wears', () => {
  const { me, bar, own, gd } = play(true);
  const [WOLF, MODEL, ROBE] = [1901, 30_000, 1102];
  const cloth = () => own.fighterObject.clothModel;
  const onFoot = cloth();
  const other = me.meet('路人甲');
  me.game.net.TitleModel.ins().wear(WOLF, 1);
  me.wait(200);
  expect([gd.player.zuoqiId, bar.btn_zq.visible]).toEqual([WOLF, true]);
  me.tap(bar.btn_zq);
  me.wait(200);
  expect(cloth()).toBe(MODEL + onFoot);
  const looks = other.heard(67021) as { objType: number; equips: { equipIndex: number; itemId: number }[] }[];
  expect(looks.findLast(({ objType }) => objType === 1)?.equips).toContainEqual({ equipIndex: 407, itemId: 0 });
  me.game.net.TitleModel.ins().wear(ROBE, 1);
  me.wait(200);
  const inRobe = cloth() - MODEL;
  expect(inRobe).not.toBe(onFoot);
  me.game.net.TitleModel.ins().takeOff(WOLF, 1);
  me.wait(200);
  expect([bar.btn_zq.visible, cloth()]).toEqual([false, inRobe]);
});

test('the line of experience tells its figures one below the other', () => {
  const { me, bar } = play(true);
  me.tap(bar.grp_b1);
  me.wait(50);
  expect(me.texts.find((text) => text.includes('当前经验'))?.split('\n')).toHaveLength(3);
});
