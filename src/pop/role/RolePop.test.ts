import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { BagEquipRender, Cell } from '../../controls/BagEquipRender.ts';
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import type { Box } from '../../engine/box.ts';
import type { NameMovieClip } from '../../engine/movie.ts';
import type { List } from '../../kit/list.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagPop } from '../bag/BagPop.ts';
import type { LongWenAlert } from './LongWenAlert.ts';
import type { OtherRolePop } from './OtherRolePop.ts';
import type { RolePop } from './RolePop.ts';
import type { RolePop_jn } from './RolePop_jn.ts';
import type { RolePop_zb } from './RolePop_zb.ts';
import type { RolePop_zt } from './RolePop_zt.ts';
import type { RolePopFashion } from './RolePopFashion.ts';

const WEAPON = 1;
const NECKLACE = 8;
const HAT = 401;
const HELMET = 4;
const FIRE = 511;

function start(touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const cellOf = (list: List<Cell>, slot: number) => {
    const at = list.items.source.findIndex((piece) => piece?.index === slot);
    return list.row(at) as BagEquipRender;
  };
  const twice = (part: Parameters<Client['tap']>[0]) => {
    me.tap(part);
    me.wait(100);
    me.tap(part);
    me.wait(500);
  };
  /** From the bag onto a part. */
  const wear = (itemSlot: number, onto: Box) => {
    const record = gd.bag.equipList.find(({ itemId }) => me.game.cm.item[itemId]?.[23] === itemSlot);
    if (!record) throw new Error(`nothing for slot ${itemSlot} in the bag`);
    const bag = me.open<BagPop>(UIType.bag, new UIData(undefined, Math.floor(record.gridIndex / 48)));
    const from = bag.itemList.row(record.gridIndex % 48) as BagEquipRender;
    const [a, b] = [from.getGlobalPosition(), onto.getGlobalPosition()];
    me.drag(from, b.x - a.x, b.y - a.y);
    me.wait(400);
    return record.itemId;
  };
  /** Effects over everything: a suit has become complete. */
  const shown: string[] = [];
  me.game.zorlGame.baseLayer.alerts.on('childAdded', (clip) => shown.push((clip as NameMovieClip).source));
  return { me, gd, uim, cellOf, twice, wear, shown };
}

test('two taps take a piece off, one shows it, and dragged from the bag it is worn again', () => {
  const { me, gd, cellOf, twice, wear } = start();
  const page = me.open<RolePop>(UIType.character).page as RolePop_zb;
  me.tap(cellOf(page.list_equip, NECKLACE));
  me.wait(500);
  expect(me.texts).toContain('卸 下');
  me.pointer('pointerdown', 700, 620);
  const worn = gd.player.equipInfo[NECKLACE]?.itemId;
  twice(cellOf(page.list_equip, NECKLACE));
  expect([gd.player.equipInfo[NECKLACE], cellOf(page.list_equip, NECKLACE).data?.isNull]).toEqual([undefined, true]);
  const other = wear(NECKLACE, cellOf(page.list_equip, NECKLACE));
  expect([gd.player.equipInfo[NECKLACE]?.itemId, cellOf(page.list_equip, NECKLACE).data?.itemId]).toEqual([other, other]);
  expect(worn).toBeTruthy();
  // What the figure shows has no cell.
  for (const slot of [WEAPON, HELMET]) expect(wear(slot, page.main)).toBe(gd.player.equipInfo[slot]?.itemId);
});

test('on the head the uppermost piece comes off first; the wardrobe shows what the player wants', () => {
  const { me, gd, twice, wear, shown } = start();
  const page = me.open<RolePop>(UIType.character).page as RolePop_zb;
  twice(page.grp_head);
  expect([gd.player.equipInfo[HAT], gd.player.equipInfo[HELMET]?.index, shown]).toEqual([undefined, HELMET, []]);
  wear(HAT, page.main);
  expect([gd.player.equipInfo[HAT]?.index, shown]).toEqual([HAT, ['suitEff']]);
  me.tap(page.ckb_cloth);
  me.wait(200);
  expect([page.ckb_weapon.selected, page.ckb_cloth.selected, gd.player.settingDic[SettingId.shownWear]?.state1]).toEqual([false, true, 1]);
});

test('with a mouse: the head shows its pieces side by side, and a weapon is carried from the figure to the bag', () => {
  const { me, gd, cellOf, twice } = start(false);
  const page = me.open<RolePop>(UIType.character).page as RolePop_zb;
  twice(cellOf(page.list_equip, NECKLACE));
  expect([gd.player.equipInfo[NECKLACE], me.game.dragManager._touchStatus]).toEqual([undefined, false]);
  const bag = me.open<BagPop>(UIType.bag);
  const { x, y } = page.grp_head.toGlobal({ x: 40, y: 30 });
  me.pointer('pointermove', x, y);
  expect(me.texts).toEqual(expect.arrayContaining(['破军战盔', '夜行面巾', '青竹斗笠']));
  me.tap(page.grp_arm);
  me.wait(500);
  expect(me.game.dragManager._touchStatus).toBe(true);
  me.tap(bag.itemList.row(3) as BagEquipRender);
  me.wait(300);
  expect(gd.player.equipInfo[WEAPON]).toBeUndefined();
  // And back again.
  const sword = bag.itemList.items.source.findIndex((item) => item?.config?.[23] === WEAPON);
  me.tap(bag.itemList.row(sword) as BagEquipRender);
  me.wait(500);
  me.tap(page.grp_arm);
  me.wait(500);
  expect([gd.player.equipInfo[WEAPON]?.index, me.game.dragManager._touchStatus]).toEqual([WEAPON, false]);
});

test('the hero has pages of its own, and its small windows close when the role changes', () => {
  const { me, gd, uim } = start();
  const window = me.open<RolePop>(UIType.character);
  me.tap('神 器');
  me.wait(50);
  expect(uim.getUI(UIType.artifacts)).toBeDefined();
  me.tap('英\n雄');
  me.wait(50);
  expect([uim.getUI(UIType.artifacts), window.txt_name.text]).toEqual([undefined, `英雄(${gd.player.roleName})`]);
  me.tap('状\n态');
  me.wait(50);
  expect(me.texts).toEqual(expect.arrayContaining(['切割', `${gd.hero.reinLevel}转${gd.hero.level}级`]));
  me.game.net.JunxianModel.ins().promote(2);
  me.wait(200);
  expect(me.texts).toContain('伍长');
  me.tap('属\n性');
  me.wait(50);
  const life = gd.hero.attribute[1];
  expect(me.texts).toContain(`0/${life}`);
  me.game.net.HeroModel.ins().callOut(true);
  me.wait(2500);
  expect(me.texts).toContain(`${life}/${life}`);
  me.game.net.HeroModel.ins().callOut(false);
  me.wait(500);
  expect(me.texts).toContain(`0/${life}`);
});

test('a combined skill is chosen, and skills lie where the player wants them', () => {
  const { me, uim } = start();
  const page = me.open<RolePop>(UIType.character, new UIData(undefined, 3)).page as RolePop_jn;
  const all = page.skills.items.source;
  expect([all.at(-1)?.isHeji, all.filter(({ isHeji }) => isHeji).length]).toEqual([true, 1]);
  me.tap(page.btn_keys);
  me.wait(50);
  expect(me.texts).toContain('将技能拖到右侧按键上');
  expect(uim.getUI(UIType.character)?.visible).toBe(false);
});

test('the strange fire stays; other special pieces are worn in their windows', () => {
  const { me, gd, cellOf, wear, shown } = start();
  const page = me.open<RolePop>(UIType.character, new UIData(undefined, 4)).page as RolePopFashion;
  const told: string[] = [];
  me.game.ncm.err = (text) => told.push(text);
  for (let taps = 0; taps < 3; taps++) {
    me.tap(cellOf(page.yh_equip, FIRE) as never);
    me.wait(100);
  }
  expect(told).toEqual(['该装备无法穿脱!', '该装备无法穿脱!']);
  expect(gd.player.equipInfo[FIRE]).toBeDefined();

  const patterns = me.open<LongWenAlert>(UIType.dragonPatterns);
  expect([patterns.line4.visible, patterns.line5.visible, patterns.grp_eff.children.length]).toEqual([true, false, 0]);
  wear(306, cellOf(patterns.list_equip, 306));
  expect([patterns.line5.visible, patterns.grp_eff.children.length, shown]).toEqual([true, 1, ['suitEff']]);
  me.tap(patterns.btn_attr);
  expect(me.texts).toContain('主角符石属性加成统计：');
});

test('whoever puts on a special ring is shown its page', () => {
  const { me, gd, twice } = start();
  const window = me.open<RolePop>(UIType.character);
  const RING = 2_800_043;
  me.game.net.UserModel.ins().command(`item ${RING} 1`);
  me.wait(200);
  const { gridIndex = 0 } = gd.bag.equipList.find(({ itemId }) => itemId === RING) ?? {};
  const bag = me.open<BagPop>(UIType.bag, new UIData(undefined, Math.floor(gridIndex / 48)));
  twice(bag.itemList.row(gridIndex % 48) as BagEquipRender);
  expect([gd.player.equipInfo[43]?.itemId, window.currSelectRadioIndex]).toEqual([RING, 4]);
});

test('another player: the first look at the hero asks the server, later ones do not', () => {
  const { me, gd, uim } = start();
  const sent: unknown[] = [];
  const { ChatModel } = me.game.net;
  ChatModel.ins().addObserver({ update: (id: Note | number, reply) => id === 6007 && sent.push((reply as { roleType: number }).roleType) });
  me.open(UIType.rankings);
  me.wait(200);
  me.tap('沈醉花荫');
  me.wait(200);
  me.tap('查 看');
  me.wait(300);
  const view = uim.getUI<OtherRolePop>(UIType.otherPlayer);
  expect(view?.txt_name.text).toBe('沈醉花荫');
  sent.length = 0;
  for (const side of [1, 0, 1]) {
    me.tap(view?.btnRadioGrp?.children[side] as Container);
    me.wait(200);
  }
  expect([sent, view?.txt_name.text, view?.heroType]).toEqual([[2], '沈醉花荫的英雄', 2]);
  uim.hide(UIType.rankings);
  expect([uim.getUI(UIType.otherPlayer), gd.player.otherPlayer, gd.hero.otherHero]).toEqual([undefined, undefined, undefined]);
});

test('whoever is looked up is shown, though the next look-up follows at once; small windows leave the view free', () => {
  const { me, gd, uim } = start();
  me.open(UIType.rankings);
  me.wait(200);
  me.tap('剑吹雪');
  me.wait(200);
  me.tap('查 看');
  me.tap('沈醉花荫');
  me.wait(300);
  const view = uim.getUI<OtherRolePop>(UIType.otherPlayer) as OtherRolePop;
  expect(view.txt_name.text).toBe('剑吹雪');
  me.tap('特\n戒');
  me.wait(50);
  me.tap('破 魔');
  expect([UIType.otherPomo, UIType.rankings].map((window) => uim.getUI(window)?.visible)).toEqual([true, true]);
  expect(gd.jianzhen.otherJianZhenIndexInfo.filter((sword) => sword?.awakeLevel)).toHaveLength(7);
  me.tap(view.btnRadioGrp?.children[1] as Container);
  me.wait(200);
  expect(view.txt_name.text).toBe('剑吹雪的英雄');
  me.tap('状\n态');
  me.wait(50);
  const lines = (view.page as RolePop_zt).lines.items.source.map(({ text }) => text);
  expect([lines[2], lines[6]]).not.toEqual(expect.arrayContaining(['未解锁']));
  expect(lines[2]).not.toBe('无名');

  me.tap('装\n备');
  me.wait(50);
  me.tap('神 器');
  me.wait(50);
  const small = uim.getUI(UIType.otherArtifacts) as OtherRolePop;
  expect(small.x).toBeGreaterThanOrEqual(view.x + view.width);
  expect(small.x + small.width).toBeLessThanOrEqual(1136);
});
