import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { AnimationPlayer } from '../../world/animation/AnimationPlayer.ts';
import { Part } from '../../world/animation/SkinSorts.ts';
import type { WarriorSjPop, WarriorSxPop } from './growth.ts';
import type { WarriorPop } from './WarriorPop.ts';
import type { WarriorZbPop } from './WarriorZbPop.ts';
import type { WarriorZzPop } from './WarriorZzPop.ts';

function start(touch = false) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(300);
  const window = me.open<WarriorPop>(UIType.warriors);
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(200);
  };
  const page = <P>(name: string) => {
    tap([...name].join('\n'));
    return window.page as unknown as P;
  };
  return { me, gd: me.game.gd, window, tap, page };
}

test('cards that belong together do more when all of them fight', () => {
  const { gd, window, tap } = start();
  const page = window.page as unknown as WarriorZzPop;
  expect(page.txtData.text).toBe('');
  tap(page.zslist.row(1) as never);
  const at = page.szlist.items.source.findIndex((card) => card?.itemId === 5004);
  tap(page.szlist.row(at) as never);
  tap(page.btn_sure);
  expect(gd.warrior.fighters().map((card) => card?.itemId)).toEqual([5001, 5004, undefined, undefined, undefined]);
  expect(page.txtData.text).toContain('义薄云天');
});

test('by touch a card of the line-up explains itself, and two taps choose another', () => {
  const { me, window, tap } = start(true);
  const page = window.page as unknown as WarriorZzPop;
  const first = () => page.zslist.row(0) as never;
  tap(first());
  expect([page.sel_card.visible, me.texts.includes('横刀立马，义字当头。')]).toEqual([false, false]);
  me.wait(300);
  expect([page.sel_card.visible, me.texts.includes('横刀立马，义字当头。')]).toEqual([false, true]);
  me.game.tipsManager.closeTip();
  tap(first());
  tap(first());
  expect(page.sel_card.visible).toBe(true);
});

test('a card rises by levels and by stars, and a reset gives back what the levels took', () => {
  const { me, gd, tap, page } = start();
  const levels = page<WarriorSjPop>('战将升级');
  const souls = () => gd.bag.getCount(48);
  const before = souls();
  tap(levels.btn_sj);
  const { level, lid } = levels.now_war.data as unknown as { level: number; lid: object };
  expect([level, souls() < before]).toEqual([2, true]);
  tap(levels.btn_cz);
  tap('确 定');
  expect([gd.bag.warriorCardList[String(lid)]?.level, souls(), levels.txt_num.text]).toEqual([1, before, '将魂 X 40']);
  me.wait(2700);
  expect(levels.recover_grp.visible).toBe(true);
  me.wait(400);
  expect(levels.recover_grp.visible).toBe(false);

  const stars = page<WarriorSxPop>('战将升星');
  const step = () => (stars.now_war.data as { star: number }).star;
  const now = step();
  tap(stars.btn_sj);
  expect(step()).toBe(now + 1);
});

test('whoever leads with a card keeps its robe from the first wearing on', () => {
  const { gd, tap, page } = start();
  const equipment = page<WarriorZbPop>('战将装备');
  tap(equipment.btn_fs);
  expect([gd.player.fashionId, gd.fame.titleDic[1161]?.timeout, equipment.btn_fs.label]).toEqual([1161, 0, '外观已穿戴']);
  gd.player.fashionId = 0;
  gd.fame.sendNotif('wardrobeLost');
  tap(equipment.btn_fs);
  expect(gd.player.fashionId).toBe(1161);
});

test('the one who wears the robe holds the weapon that the wardrobe lays over the own', () => {
  const { me, page } = start();
  const held = (weapon: number) => {
    me.game.gd.player.weaponId = weapon;
    page('战将助战');
    const figure = page<WarriorZbPop>('战将装备').animalGro.children.at(-1) as unknown as AnimationPlayer;
    return figure.getDataSet(Part.weapon)?.model;
  };
  expect(held(1201)).not.toBe(held(0));
});
