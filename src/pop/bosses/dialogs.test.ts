import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BossPromptDialog } from './dialogs.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('the bosses of a map are listed with the time until they are back, and a tap leads to one and into the fight', () => {
  const { me, player, gd, net, uim, cm, emIns } = start();
  const boss = player.game.world.person(player).scene.monsters.find(({ beast }) => beast.leads);
  if (!boss) throw new Error('no boss on the map');
  me.open(UIType.bossDetails);
  net.MapModel.ins().askBossTimes(gd.map.curMapId);
  me.wait(100);
  me.find('已复活');
  const named = `${boss.name} ${cm.getMonsterConfig(boss.beast.look.id)?.showLevel}级`;
  me.find(named);
  boss.life.hp = 0;
  boss.fell(player.game.world.person(player));
  net.MapModel.ins().askBossTimes(gd.map.curMapId);
  me.wait(1100);
  expect(me.texts.filter((text) => /^\d\d:\d\d:\d\d$/.test(text)).length).toBe(1);

  // Neither the beasts on the way nor a task hold her up, and no window hides the road.
  me.open(UIType.mainScreen);
  const windows = [UIType.store, UIType.rankings, UIType.bossDetails];
  for (const uiType of windows) me.open(uiType);
  gd.arpgInst.setAutoFight(1);
  me.wait(500);
  me.tap(named);
  expect(windows.map((uiType) => uim.getUI(uiType))).toEqual([undefined, undefined, undefined]);
  const { x, y } = cm.monzdxl[gd.map.curMapId]?.[boss.beast.look.id] ?? { x: 0, y: 0 };
  const far = () => {
    const { gridX = 0, gridY = 0 } = emIns.firstPlayer?.gameObject ?? {};
    return Math.max(Math.abs(gridX - x), Math.abs(gridY - y));
  };
  expect(far()).toBeGreaterThan(10);
  gd.task.sendNotif('taskWalksOn');
  for (let second = 0; second < 60 && gd.arpgInst.autoFightType !== 1; second++) me.wait(1000);
  expect([far() <= 2, gd.arpgInst.findMonsterid]).toEqual([true, boss.beast.look.id]);
});

test('whoever would be led to one far above her is asked first', () => {
  const me = new Client();
  me.enter();
  const { net, gd, emIns } = me.game;
  me.open(UIType.bossDetails);
  net.MapModel.ins().askBossTimes(gd.map.curMapId);
  me.wait(100);
  me.tap('沉睡者·赤鳞 50级');
  const goes = () => !!emIns.firstPlayer?.pathArr?.length;
  expect([goes(), me.texts.includes('沉睡者·赤鳞有50级，远比你强。仍要前往？')]).toEqual([false, true]);
  me.tap('确 定');
  expect(goes()).toBe(true);
});

test('of several bosses that are back the greatest is shown', () => {
  const { me, gd, cm, uim } = start();
  const row = (id: number, monsterId: number, nbValue: number) => ({
    mapcfg: { id, mapType: 99, monsterId, nbValue },
    dieState: 0,
    surplusNum: 1,
  });
  gd.boss.arpgBossInfoDic = { 1: row(1, 101, 5), 2: row(2, 102, 5), 3: row(3, 103, 9) };
  const shown = (mapId: number) => {
    me.open<BossPromptDialog>(UIType.bossPrompt, new UIData(mapId, 1));
    return gd.boss.mapPlayId;
  };
  expect([1, 2, 3, 1].map(shown)).toEqual([1, 1, 3, 3]);
  me.find(`${cm.getMonsterConfig(103)?.name}已复活`);
  me.tap('前往挑战');
  expect([uim.getUI(UIType.bossPrompt), gd.boss.mapPlayId]).toEqual([undefined, 0]);
});
