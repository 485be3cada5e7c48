import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ShouHu_lv } from './ShouHu_lv.ts';
import type { ShouHuPop } from './ShouHuPop.ts';

const FEATHER = 91607;

test('a guardian is woken, rises by itself up to the next stage, and learns', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<ShouHuPop>(UIType.guardians, new UIData(undefined, 0, 2)).page as ShouHu_lv;
  me.tap(page.img_tf);
  expect([page.btn_uplevel.label, uim.getUI(UIType.guardianTalent)]).toEqual(['激 活', undefined]);
  me.tap(page.btn_uplevel);
  me.wait(200);
  expect([gd.shouhu.rowOf(2), gd.bag.getCount(FEATHER), page.btn_uplevel.label]).toMatchObject([{ level: 1, xlevel: 1 }, 100, '升 级']);

  me.tap(page.cbox_auto);
  me.tap(page.btn_uplevel);
  expect(page.btn_uplevel.label).toBe('停 止');
  me.wait(5000);
  expect([gd.shouhu.rowOf(2), page.btn_uplevel.label]).toMatchObject([{ level: 2, xlevel: 1 }, '升 级']);

  me.tap(page.img_tf);
  me.wait(100);
  me.tap((uim.getUI(UIType.guardianTalent) as unknown as { btn_lvlup: ShouHu_lv['btn_uplevel'] }).btn_lvlup);
  me.wait(200);
  expect(gd.shouhu.shouhulist[2]).toMatchObject({ talentId: 50022, skillIds: [13051, 13071] });
});

test('there is one form at a time: a guardian ends that of a soul pet, and everybody sees it', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, emIns, net } = me.game;
  const other = me.meet('路人甲');
  net.SoulPetModel.ins().show(1);
  me.wait(100);
  expect(gd.soulPet.curType).toBe(1);
  const page = me.open<ShouHuPop>(UIType.guardians).page as ShouHu_lv;
  const look = () => [page.btn_hh.label, emIns.firstPlayer?.fighterObject.bianshenModel, gd.soulPet.curType];
  me.tap(page.btn_hh);
  me.wait(100);
  expect(look()).toEqual(['收 回', 4102, 0]);
  expect(other.heard(70002).length).toBeGreaterThan(0);
  me.tap(page.btn_hh);
  me.wait(100);
  expect(look()).toEqual(['化 形', 0, 0]);
});

test('with a mouse: the talent of a guardian that sleeps tells what it will do', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  me.enterVeteran();
  me.wait(300);
  const page = me.open<ShouHuPop>(UIType.guardians, new UIData(undefined, 0, 2)).page as ShouHu_lv;
  const { x, y } = page.img_tf.getBounds();
  me.pointer('pointermove', x + 9, y + 9);
  me.find(me.game.cm.buff[50021]?.name ?? '?');
});
