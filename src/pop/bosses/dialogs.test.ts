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

test('the bosses of a map are listed with the time until they are back, and a tap leads to them', () => {
  const { me, player, gd, net } = start();
  const boss = player.game.world.person(player).scene.monsters.find(({ beast }) => beast.leads);
  if (!boss) throw new Error('no boss on the map');
  me.open(UIType.bossDetails);
  net.MapModel.ins().askBossTimes(gd.map.curMapId);
  me.wait(100);
  me.find('已复活');
  boss.life.hp = 0;
  boss.fell(player.game.world.person(player));
  net.MapModel.ins().askBossTimes(gd.map.curMapId);
  me.wait(1100);
  expect(me.texts.filter((text) => /^\d\d:\d\d:\d\d$/.test(text)).length).toBe(1);
  const walks: number[][] = [];
  gd.map.gotoStagePoint = (x, y) => walks.push([x, y]);
  me.tap(boss.name);
  expect(walks.length).toBe(1);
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
