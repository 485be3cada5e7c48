import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { KillRoleListAlert } from './KillRoleListAlert.ts';
import type { KuafuChatAlert } from './KuafuChatAlert.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('a horn carries a message to everybody; emojis fit in as long as there is room', () => {
  const { me, gd, uim } = start();
  const dialog = me.open<KuafuChatAlert>(UIType.horn);
  me.tap(dialog.btn_emoji);
  const emoji = () => dialog.list_emoji.itemTap.emit({ emojiName: '007' }, 0);
  dialog.txt_input.type('山'.repeat(34));
  emoji();
  expect(dialog.txt_input.text).toBe(`${'山'.repeat(34)}#007`);
  emoji();
  me.find('字符已达上限！');
  expect(dialog.txt_input.text.length).toBe(38);
  const horns = gd.bag.getCount(403);
  me.tap(dialog.btn_enter);
  me.wait(200);
  expect([gd.bag.getCount(403), uim.getUI(UIType.horn), gd.chat.chatMsgDic[8]?.at(-1)?.content.length]).toEqual([horns - 1, undefined, 38]);
});

test('the list of targets holds the living around, and a tap picks one', () => {
  const { me, emIns } = start();
  const window = me.open<KillRoleListAlert>(UIType.targets);
  const names = () => window.list.items.source.map(({ name }) => name);
  const others = names();
  expect(others).not.toContain(me.game.gd.player.roleName);
  const [first] = Object.values(emIns.getAllPlayer()).filter((one) => one !== emIns.firstPlayer);
  if (first) {
    first.fighterObject.isDead = true;
    me.wait(1100);
    expect(names().length).toBe(others.length - 1);
  }
  me.tap(window.btn_monster);
  const [beast] = window.list.items.source;
  if (!beast) throw new Error('no beast around');
  me.tap(beast.name);
  expect(emIns.lastSelect).toBe(beast.uid);
  me.game.uim.hide(UIType.targets);
  me.open<KillRoleListAlert>(UIType.targets);
  expect(me.game.gd.player.killMonsterSet).toBe(true);
});

test('a reward of the day tells whether it can be claimed', () => {
  const { me, gd, cm } = start();
  Object.assign(cm, { dailyReward: { 4: { id: 4, type: 1, needPoints: 50, reward: '3031#1', startTime: 1, overTime: 99 } } });
  me.open(UIType.rewardList, new UIData(undefined, '3031#1', 1, 4, 3));
  me.find('积分不足');
  gd.lilian.dailyPoint = 50;
  gd.lilian.sendNotif('dailyRewards');
  me.find('领 取');
});
