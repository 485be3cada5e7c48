import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { NpcNewFunction } from './NpcNewFunction.ts';

/** Talks to somebody with that row, in a dialog of that kind. */
function talk(me: Client, dialog: number, row: Partial<NpcRow>): void {
  me.game.npcDialogManager.showTips(dialog, { id: 1, name: '路人', model: 6001, ...row });
  me.wait(50);
}
const said = (me: Client, ...words: string[]) => words.filter((word) => me.texts.some((text) => text.includes(word)));

test('sent to an NPC, the player walks there, talks, and is taken to another map', () => {
  const me = new Client();
  me.enter();
  const { gd, emIns, uim } = me.game;
  const [hunter] = Object.values(emIns.getAllNpc()).filter((npc) => npc.npcObject.config?.little === '猎户');
  if (!hunter) throw new Error('nobody is there');
  gd.arpgInst.findNPCid = hunter.npcObject.mapnpcid;
  gd.map.gotoStagePoint(hunter.gameObject.gridX, hunter.gameObject.gridY);
  me.wait(3000);
  me.tap('东边和北边');
  me.wait(50);
  me.tap('东边石林');
  me.wait(500);
  expect(said(me, '等级达到25级')).toHaveLength(1);
  me.tap('返回');
  me.wait(50);
  me.tap('回镇上歇脚');
  me.wait(1000);
  expect([gd.map.curMapId, said(me, '猎户头子'), uim.getUI(226)?.visible ?? true]).toEqual([1, [], true]);
});

test('an NPC answers what its row holds texts for', () => {
  const me = new Client();
  talk(me, 4, { depiction: '甲&乙&丙', button: '&问乙&问丙', deliver: '2#99999' });
  expect(said(me, '退出', '甲', '问乙', '问丙', '荒原猎场', '返回')).toEqual(['退出', '甲', '问乙', '问丙', '荒原猎场']);
  me.tap('问丙');
  me.wait(50);
  expect(said(me, '甲', '丙', '问乙', '返回')).toEqual(['丙', '返回']);
  me.tap('返回');
  me.wait(50);
  me.tap('退出');
  expect([said(me, '路人', '甲'), me.game.clock.pending]).toEqual([[], 0]);
});

test('teleports show and rooms open by their conditions', () => {
  const me = new Client();
  const { cm, gd } = me.game;
  const row = cm.deliver[3];
  if (row) row.showCondition = '10010';
  gd.player.level = 9;
  talk(me, 18, { deliver: '2#3' });
  expect(said(me, '荒原猎场', '林边兽径')).toEqual(['荒原猎场']);
  gd.player.level = 10;
  gd.player.sendNotif(35);
  expect(said(me, '荒原猎场', '林边兽径')).toEqual(['荒原猎场', '林边兽径']);
});

test('the weekly hunt tells its step, or that it is over', () => {
  const me = new Client();
  const { cm, gd } = me.game;
  Object.assign(cm, { yishoutiaozhan: { 7: { id: 7, ring: 2, rank: 3 } } });
  gd.weeklyBoss.taskData = { cfgId: 6, state: 1 };
  const row = { little: '异兽', depiction: '{0}。', button: '接受#商店' };
  talk(me, 25, row);
  expect(said(me, '当前第2环第3个任务', '接受', '商店')).toEqual(['当前第2环第3个任务', '接受']);
  gd.weeklyBoss.taskData = { cfgId: 7, state: 1 };
  talk(me, 25, row);
  expect(said(me, '本周任务已完成', '接受')).toEqual(['本周任务已完成']);
});

test('the healer heals for nothing once a minute, and at once for a price that rises', () => {
  const me = new Client();
  const player = me.enter();
  const { cm, gd, emIns } = me.game;
  const person = player.game.world.person(player);
  const hurt = () => {
    person.life.hp = 1;
  };
  const healer = Object.values(cm.npc).find((row) => row?.little === '治疗');
  const window = me.open<NpcNewFunction>(UIType.npcFunction, new UIData(healer));
  hurt();
  me.tap(window.btn_cure0);
  me.wait(100);
  expect([person.life.hp, window.time > 58]).toEqual([person.most.hp, true]);
  hurt();
  me.tap(window.btn_cure0);
  me.wait(100);
  expect([person.life.hp, said(me, '60秒内只能治疗一次')]).toEqual([1, ['60秒内只能治疗一次']]);
  const gold = gd.bag.getCount(1);
  me.tap(window.btn_cure1);
  me.wait(100);
  me.tap('付 钱');
  me.wait(100);
  expect([person.life.hp, gold - gd.bag.getCount(1), gd.cure.curetimes]).toEqual([person.most.hp, 200, 1]);
  expect(emIns.firstPlayer?.fighterObject.truehp).toBe(person.most.hp);
});
