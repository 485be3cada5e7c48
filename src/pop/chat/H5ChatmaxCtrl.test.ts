import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Label } from '../../kit/label.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ChatMinCtrl } from './ChatMinCtrl.ts';
import type { ChatPagePanel } from './ChatPagePanel.ts';
import type { H5ChatmaxCtrl } from './H5ChatmaxCtrl.ts';
import type { PlayerMenu } from './PlayerMenu.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  const chat = me.open<H5ChatmaxCtrl>(UIType.touchChat);
  me.wait(500);
  const say = (text: string) => {
    chat.txt_input.type(text);
    me.tap(chat.btn_send);
    me.wait(200);
  };
  return { me, player, chat, say, ...me.game };
}

test('two players talk: to everybody, then in private; what they write is plain text', () => {
  const { me, player, chat, say, gd, uim } = start();
  const other = me.meet('路人甲');
  say('<b>你好</b> #012');
  expect(other.heard(6004)).toMatchObject([{ type: 1, content: '<b>你好</b> #012', otherMsgBean: { sendName: player.role.name } }]);
  expect(me.texts.some((text) => text.includes('<b>你好</b>'))).toBe(true);
  expect(chat.txt_input.text).toBe('');

  // The button counts down until she may speak again.
  expect(chat.btn_send.enabled).toBe(false);
  expect(Number(chat.btn_send.label)).toBeGreaterThan(8);
  me.wait(11_000);
  expect(chat.btn_send.label).toBe('发送');

  uim.hide(UIType.touchChat);
  other.say('ChatModel.say', player.role.id, 100, '在吗？', [], []);
  me.wait(200);
  expect(gd.chat.noticeSiliao).toBe(true);
  me.open(UIType.touchChat, new UIData(undefined, 3, 100));
  me.wait(500);
  expect(gd.chat.noticeSiliao).toBe(false);
  const again = uim.getUI<H5ChatmaxCtrl>(UIType.touchChat) as H5ChatmaxCtrl;
  // Her name is a link, behind that of the channel.
  const { x, y } = again.list_msg.row(0)?.getGlobalPosition() ?? { x: 0, y: 0 };
  for (const touch of ['pointerdown', 'pointerup']) me.pointer(touch, x + 80, y + 12);
  me.wait(100);
  me.tap(uim.getUI<PlayerMenu>(UIType.playerMenu)?.actions.children[1] as never);
  me.wait(500);
  expect(gd.chat.talkToName).toBe('路人甲');
  again.txt_input.type('在的');
  me.tap(again.btn_send);
  me.wait(200);
  expect(other.heard(6004).at(-1)).toMatchObject({ type: 100, content: '在的' });
  expect(me.texts.some((text) => text.includes('你对路人甲说：在的'))).toBe(true);
});

test('the people of the world answer a call for company, and are heard of now and then', () => {
  const { me, player, say, gd } = start();
  const heard = (channel: number) => (gd.chat.chatMsgDic[channel] ?? []).map(({ content }) => content);
  say('有人一起去围剿吗');
  me.wait(6000);
  expect(heard(1).at(-2)).toBe('有人一起去围剿吗');

  // On the field others hunt, too.
  player.game.world.travel(player, { mapId: 2, x: 50, y: 70 });
  me.wait(500);
  const { scene } = player.game.world.person(player);
  const [leader] = scene.monsters.filter(({ beast }) => beast.leads);
  const [stroller] = [...scene.people].filter((one) => one.player !== player);
  if (!leader || !stroller) throw new Error('nobody hunts');
  leader.lose(1e9, stroller);
  scene.bury([leader], stroller);
  me.wait(100);
  expect(heard(3).filter((text) => text.includes(`击败了${leader.name}`))).toHaveLength(1);

  const known = () => heard(1).length + heard(3).length;
  const last = known();
  for (let second = 0; second < 7 * 60; second++) me.server?.clock.step(1000);
  me.wait(100);
  expect(known()).toBeGreaterThan(last);
});

test('a line that only the server refuses comes back to be mended', () => {
  const { me, player, chat, say } = start();
  const other = me.meet('路人甲');
  const id = other.player.role.id;
  other.leave();
  Object.assign(me.game.gd.chat, { talkToId: id, talkToName: '路人甲' });
  me.open(UIType.touchChat, new UIData(undefined, 3, 100));
  say('在吗？');
  me.find('对方不在线');
  expect(chat.txt_input.text).toBe('在吗？');
  expect(player.game.players.size).toBe(1);
});

test('what is being written goes along to another channel, and waits while the window is closed', () => {
  const { me, chat, uim } = start();
  chat.txt_input.type('谁去');
  me.tap(chat.radio_union);
  expect(chat.txt_input.text).toBe('谁去');
  chat.txt_input.type('谁去打狼');
  uim.hide(UIType.touchChat);
  expect(me.open<H5ChatmaxCtrl>(UIType.touchChat).txt_input.text).toBe('谁去打狼');
});

test('the team is heard on the main screen; whoever comes back reads what she has said and heard', () => {
  const { me, player, net, gd } = start();
  const other = me.meet('路人甲');
  net.GroupModel.ins().invite(other.player.role.id);
  me.wait(100);
  other.say('GroupModel.accept', player.role.id);
  other.say('ChatModel.say', null, 5, '往东走', [], []);
  me.wait(100);
  expect(gd.chat.chatArr.at(-1)).toMatchObject({ type: 5, content: '往东走' });
  net.ChatModel.ins().say(other.player.role.id, 100, '好', [], []);
  me.wait(100);
  player.game.enter(other.player);
  const [{ pulledMsgs }] = other.heard(6010) as [{ pulledMsgs: { content: string }[] }];
  expect(pulledMsgs.slice(-2).map(({ content }) => content)).toEqual(['往东走', '好']);
});

test('an emoji joins the text, a piece is shown at once', () => {
  const { me, chat, uim } = start();
  const other = me.meet('路人甲');
  me.tap(chat.btn_emoji);
  me.wait(100);
  const pages = uim.getUI<ChatPagePanel>(UIType.chatPages) as ChatPagePanel;
  me.tap(pages.list_emoji.row(3) as never);
  expect(chat.txt_input.text).toBe('#003');
  me.tap(chat.btn_bag);
  me.wait(100);
  const piece = pages.list_bag.items.source[0];
  me.tap(pages.list_bag.row(0) as never);
  me.wait(200);
  expect(pages.grpPageIsShow).toBe(false);
  expect(other.heard(6004)).toMatchObject([{ itemInfoBeans: [{ itemId: piece?.itemId }] }]);
});

test('system lines have a strip of their own; whoever reads further up is not disturbed', () => {
  const { me, chat } = start();
  me.wait(1500);
  const say = (content: string, type = 1) => me.game.gd.chat.onRecivedMsg({ type, content });
  for (let i = 0; i < 30; i++) say(`第${i}句`);
  say('即将维护', 3);
  me.wait(100);
  expect(chat.list_sys.items.source.at(-1)?.content).toBe('即将维护');
  expect(chat.list_msg.items.source.at(-1)?.content).toBe('第29句');
  chat.scroller.scrollV = 0;
  say('新的');
  me.wait(100);
  expect(chat.list_msg.items.source.at(-1)?.content).toBe('第29句');
  me.tap('有新消息');
  me.wait(100);
  expect(chat.list_msg.items.source.at(-1)?.content).toBe('新的');
  for (let i = 0; i < 30; i++) say(`获得第${i}件`, 3);
  me.wait(100);
  const last = chat.scroller_sys.scrollV;
  chat.scroller_sys.scrollV = 10;
  say('又获得一件', 3);
  me.wait(100);
  expect([last > 10, chat.scroller_sys.scrollV]).toEqual([true, 10]);
});

test('who comes back before anything new is said reads the last lines on the main screen', () => {
  const me = new Client();
  me.enterVeteran();
  me.game.gd.chat.chatArr = [];
  me.open(UIType.chatLines);
  me.wait(1500);
  expect(me.texts.filter((text) => text.startsWith('[世界]')).length).toBeGreaterThan(0);
});

test('the strip shows emojis, too; a line too long for it ends before one', () => {
  const { me, say, uim } = start();
  say('#012'.repeat(15));
  uim.hide(UIType.touchChat);
  const { list_msg } = me.open<ChatMinCtrl>(UIType.chatLines);
  const [text, ...emojis] = list_msg.row(list_msg.items.length - 1)?.children ?? [];
  expect((text as Label).text).toMatch(/：\u00a0+…$/);
  const { right } = (text as Label).getBounds();
  expect([emojis.length > 5, emojis.every((one) => one.getBounds().right < right)]).toEqual([true, true]);
});
