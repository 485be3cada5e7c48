import { expect, test, vi } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Notice } from '../net/modules/notice.ts';
import { Role } from '../net/modules/role.ts';
import { constants } from '../shell/constants.ts';
import { Entity } from '../world/Entity.ts';
import { FighterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import { SettingId } from './settings.ts';

const POTIONS = [1, 2, 3, 4, 5, 6, 7, 8];
/** The twin of the last of them. */
const BOUND = 18;
/** A fighter of 100 life and magic, with all items of `bag` at hand and the settings on. */
function fighter(bag: number[], settings: Partial<typeof SettingId>) {
  const items = Object.fromEntries([...POTIONS, 20, 30, 40].map((id) => [id, { 0: id, 1: 3, 2: '' }]));
  const data = new Data({ item: { ...items, [BOUND]: { 0: BOUND, 1: 3, 2: '', 14: 8 } } });
  constants.chiyaoItem = [POTIONS, [20], [30], [40]];
  constants.chiyaoCD = [1000, 1000, 5000, 5000];
  const { gd, emIns } = data;
  vi.spyOn(gd.bag, 'getCount').mockImplementation((id) => Number(bag.includes(id)));
  data.receive(
    Role,
    8008,
    Object.entries(settings).map(([id, value]) => ({ id: SettingId[id as keyof typeof SettingId], state: 1, value })),
  );
  const record = Object.assign(new FighterObject(), { truehp: 100, maxHp: 100, trueMp: 100, maxMp: 100 });
  emIns.firstPlayer = new Entity(Long.from(1), EntityType.PLAYER);
  emIns.firstPlayer.gameObject = record;
  gd.arpgInst.issafe = false;
  const used = () => data.sent.splice(0).map(([, , item]) => item);
  const hurt = (truehp: number, trueMp = 100) => {
    Object.assign(record, { truehp, trueMp });
    gd.setting.checkHp3();
    return used();
  };
  return { data, gd, hurt };
}

test('the best potion that is switched on and held, and its bound twin first', () => {
  const { gd } = fighter([6, 7], { potion2: 0, potion6: 0, potion8: 0 });
  expect(gd.setting.getYaoItemid()).toBe(6);
  gd.bag.itemList.push({ itemId: BOUND } as (typeof gd.bag.itemList)[number]);
  expect(gd.setting.getYaoItemid()).toBe(BOUND);
  constants.chiyaoItem = [[]];
  expect(gd.setting.getYaoItemid()).toBe(0);
});

test('potions are drunk when life or magic fall, not faster than they may be', () => {
  const { data, hurt } = fighter([1, 20], { potion1: 0, instantLife: 30, instantMagic: 20 });
  data.clock.step(10);
  expect([hurt(90), hurt(80), hurt(70), hurt(20)]).toEqual([[], [1], [], [20]]);
  data.clock.step(1000);
  expect([hurt(90, 15), hurt(0)]).toEqual([[20, 1], []]);
});

test('nobody reads why a potion was refused that was drunk by itself', () => {
  const { data, hurt } = fighter([1], { potion1: 0 });
  data.clock.step(10);
  expect(hurt(80)).toEqual([1]);
  for (let i = 0; i < 2; i++) data.receive(Notice, 7002, '生命和法力都已充盈');
  expect(data.notices).toEqual(['生命和法力都已充盈']);
});

test('stones take the player away from danger, but not out of a safe place', () => {
  const { data, gd, hurt } = fighter([30, 40], { randomStone: 40, returnStone: 10 });
  data.clock.step(10);
  expect([hurt(30), hurt(5)]).toEqual([[30], []]);
  data.clock.step(5000);
  gd.arpgInst.issafe = true;
  expect(hurt(5)).toEqual([]);
  gd.arpgInst.issafe = false;
  expect(hurt(5)).toEqual([40]);
});

test('without potions the player is reminded once', () => {
  const { data, hurt } = fighter([], { potion1: 0 });
  const ids = data.heard('setting');
  hurt(50);
  hurt(40);
  expect(ids).toEqual(['potionsOut']);
});

test('the hero is taken back when its life falls, and again only when it falls further', () => {
  const { data, gd } = fighter([], { takeHeroBack: 30 });
  data.emIns.firstHero = new Entity(Long.from(2), EntityType.HERO);
  Object.assign(gd.hero, { hpMax: 100, fightstate: true });
  const asked = (hp: number, told = true) => {
    Object.assign(gd.hero, { hp, isNewFightstate: told || gd.hero.isNewFightstate });
    gd.setting.checkHeroAutoTakeBack();
    return data.sent.splice(0).length;
  };
  expect([asked(50), asked(20), asked(10, false), asked(20), asked(15), asked(31), asked(25)]).toEqual([0, 1, 0, 0, 1, 0, 1]);
});

test('who may pick up a drop', () => {
  const { data, gd } = fighter([], {});
  gd.player.uid = Long.from(1);
  gd.serv.servertime = 130_000;
  const drop = (owner: number) => ({ ownerId: Long.from(owner), dropTime: 100, protectedTime: 30_000, dropdata: { 0: 1, 1: 3, 2: '' } });
  const may = () => [1, 0, 2].map((owner) => gd.setting.checkPick(drop(owner)));
  expect(may()).toEqual([true, true, false]);
  data.clock.step(1000);
  data.receive(Role, 8024, { id: SettingId.leaveFreeGoods, state: 1 });
  expect(may()).toEqual([true, false, true]);
});
