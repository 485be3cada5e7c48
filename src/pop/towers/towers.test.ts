import { expect, test } from 'vitest';
import type { Player } from '../../../sandbox/game/Player.ts';
import { Client } from '../../../test/client.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { GmTreasurePanel, GmTreasureRender } from './GmTreasurePop.ts';

const start = () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
};
/** The only beast there falls. */
function win(player: Player): void {
  const person = player.game.world.person(player);
  const beasts = person.scene.monsters;
  for (const one of beasts) one.lose(1e9, person);
  person.scene.bury(beasts, person);
}

test('a floor of the magic tower takes its keys, and gives its prize once', () => {
  const { me, player, gd, uim } = start();
  const { floors } = me.open<PopCommon>(UIType.magicTower).page as GmTreasurePanel;
  me.wait(300);
  me.find('您当前已成功挑战至第【0】关 剩余魔塔密匙【20】');
  // Whoever would rather not pay is asked again, whatever was ticked.
  for (const answer of ['取 消', '确 定']) {
    me.tap((floors.row(0) as GmTreasureRender).btn_go);
    me.wait(100);
    me.tap('不再提示');
    me.tap(answer);
  }
  me.wait(500);
  expect([gd.arpgInst.cfgId, gd.bag.getCount(3000845, { merge: true })]).toEqual([37001, 19]);
  win(player);
  me.wait(500);
  uim.show(UIType.magicTowerPrizes);
  me.wait(300);
  expect([gd.boss.gmTreasureGuan, me.texts]).toEqual([1, expect.arrayContaining(['再挑战5关可掉落所有大奖'])]);
});

test('the floor with the welfare is marked, gives it once, and then the reminder goes', () => {
  const { me, player, gd, uim } = start();
  const { floors } = me.open<PopCommon>(UIType.magicTower).page as GmTreasurePanel;
  me.wait(300);
  expect([gd.boss.gmTreasureFuli, (floors.row(0) as GmTreasureRender).img_fuli.visible]).toEqual([37001, true]);
  uim.hide(UIType.magicTower);
  const before = gd.bag.getCount(3041, { merge: true });
  for (let times = 0; times < 2; times++) {
    me.game.net.DuplicateModel.ins().enter(37001);
    me.wait(500);
    win(player);
    me.wait(500);
    me.game.net.DuplicateModel.ins().leave();
    me.wait(500);
  }
  expect([gd.boss.gmTreasureFuli, gd.bag.getCount(3041, { merge: true }) - before]).toEqual([0, 20]);
});

test('the trial tower opens at the stage that was reached; a quick fight brings three stars', () => {
  const { me, player, gd, uim } = start();
  uim.show(UIType.trialTower);
  me.wait(300);
  me.find('第11关');
  me.find('今日三星通关次数：5/5');
  me.tap('第三重试炼');
  me.wait(100);
  expect(me.texts).toEqual(expect.arrayContaining(['等级达到90级后开启']));
  me.tap('开始挑战');
  me.wait(500);
  expect(gd.arpgInst.cfgId).toBe(61001);
  win(player);
  me.wait(500);
  expect(gd.boss.tianGuanData).toMatchObject({ storey: 12, leftCount: 4 });
  expect(gd.boss.tianGuanData?.stars.at(-1)).toBe(3);
  // From there on to the next, or out and back to the page, when what lies there is picked up.
  me.wait(10_500);
  me.find('第11关　★★★');
  me.tap('下一关');
  me.wait(500);
  expect([gd.arpgInst.cfgId, player.game.world.person(player).scene.monsters.some(({ dead }) => !dead)]).toEqual([61001, true]);
  win(player);
  me.wait(11_000);
  me.find('第12关');
  me.tap('离 开');
  me.wait(500);
  expect([gd.arpgInst.cfgId, !!uim.getUI(UIType.trialTower)]).toEqual([undefined, true]);
  me.find('第13关');
});
