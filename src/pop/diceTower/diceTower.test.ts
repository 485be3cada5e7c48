import { expect, test, vi } from 'vitest';
import { tellDice } from '../../../sandbox/towers/diceTower.ts';
import { Client } from '../../../test/client.ts';
import type { Box } from '../../engine/box.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { floorAfter, tierPrice } from '../../utils/rules/diceTower.ts';
import type { LingLongTaCircle } from './LingLongTaCircle.ts';
import type { LingLongTaTouziChoose } from './LingLongTaTouziChoose.ts';

test.each([
  ['1#0&3#20&5#50', [0, 0, 20, 20, 50, 50]],
  // Nothing is said of the first one.
  ['2#10', [0, 10, 10, 10, 10, 10]],
])('dice at %s', (tiers, prices) => {
  expect(prices.map((_, bought) => tierPrice(tiers, bought))).toEqual(prices);
});
test('the way up ends on top, and the next begins at the foot', () => {
  expect([floorAfter(1, 6), floorAfter(98, 5), floorAfter(100, 4)]).toEqual([7, 100, 4]);
});

test('a die tells the floor that it leads to, also when that is known before it lies still', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  me.open(UIType.mainScreen);
  me.game.net.DuplicateModel.ins().enter(110048);
  me.wait(3000);
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.2);
  me.tap(uim.getUI<LingLongTaTouziChoose>(UIType.towerInvestment)?.grp_common as Box);
  me.wait(100);
  chance.mockRestore();
  tellDice(player);
  me.wait(100);
  expect([gd.arpgInst.lltData?.curTower, uim.getUI(UIType.diceTower)]).toEqual([50, undefined]);
  me.read('使用骰子掷出2,进入50层');
  me.wait(3000);
  expect([gd.arpgInst.cfgId, !!uim.getUI(UIType.diceTower)]).toEqual([110050, true]);
});

test('into the tower, up to the wheel by a golden die, and one prize from it', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  me.open(UIType.mainScreen);
  me.open(UIType.diceTower);
  // The task with an end has just announced itself.
  uim.hide(UIType.stageAlert);
  // It is open at the leader whom one will meet next.
  me.find('试炼·石像');
  expect(uim.getUI<PopCommon>(UIType.diceTower)?.page).toMatchObject({ floor: 60 });
  me.tap('进入玲珑塔');
  me.wait(3000);
  expect(gd.arpgInst).toMatchObject({ cfgId: 110048, lltData: { curTower: 48, leftCount: 3 } });
  const bar = uim.getUI<LingLongTaTouziChoose>(UIType.towerInvestment);
  if (!bar) throw new Error('there are no dice');
  me.tap(bar.grp_golden);
  me.tap('确定');
  me.tap(bar.face2);
  me.wait(3000);
  expect(gd.arpgInst.cfgId).toBe(110050);
  // The wheel opens by itself.
  const wheel = uim.getUI<PopCommon>(UIType.diceTower)?.page as LingLongTaCircle;
  me.tap(wheel.btn_start);
  me.wait(8000);
  expect(gd.arpgInst.lltCircle).toMatchObject({ count: 1 });
  expect(gd.arpgInst.lltCircle?.dialList.filter(({ state }) => state)).toHaveLength(1);
  // The dice below know what it has cost.
  me.find(`${gd.bag.getCount(2)}/`);
  // A throw whose way up a lost connection has cut off.
  me.wait(5000);
  uim.hide(UIType.diceTower);
  me.tap(uim.getUI<LingLongTaTouziChoose>(UIType.towerInvestment)?.grp_common as Box);
  me.wait(200);
  me.game.netManager.disconnect();
  me.wait(5000);
  me.game.netManager.reconnect();
  me.wait(1000);
  expect(gd.arpgInst.cfgId).toBe(gd.arpgInst.lltData?.curDuplicateId);
  expect(gd.arpgInst.cfgId).toBeGreaterThan(110050);
});
