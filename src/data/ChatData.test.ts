import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Chat } from '../net/modules/chat.ts';
import { Fcm } from '../net/modules/fcm.ts';
import { Capability } from '../shell/Capability.ts';
import { constants } from '../shell/constants.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';

const who = (id: number, name = `甲${id}`) => ({ sendUid: Long.from(id), sendName: name });
const texts = (data: Data, channel: number) => data.gd.chat.chatMsgDic[channel]?.map(({ content }) => content) ?? [];

test('lines go to their channel, to the one of all and to the main screen; the oldest make room', () => {
  const data = new Data();
  const heard = data.heard('chat');
  constants.CHAT_MSG_MAX_LEN = 3;
  for (let i = 0; i < 6; i++) data.receive(Chat, 6004, { type: 1, content: `${i}`, otherMsgBean: who(5) });
  data.receive(Chat, 6004, { type: 9, content: '营', otherMsgBean: who(5) });
  expect(texts(data, 1)).toEqual(['2', '3', '4', '5']);
  expect(texts(data, 0)).toEqual(['2', '3', '4', '5']);
  expect(data.gd.chat.chatArr.map(({ content }) => content)).toEqual(['3', '4', '5']);
  expect(heard.slice(-2)).toEqual(['chatMessage', 'channel9Message']);
});

test('who is blocked is not heard by players, the system always is', () => {
  const data = new Data();
  data.gd.friend.hmdList = [{ uid: Long.from(7), name: '', career: 1, level: 1, online: true, bean: undefined, extraBean: undefined }];
  data.gd.chat.banedPlayers = { 8: true };
  data.receive(Chat, 6004, { type: 100, content: '喂', otherMsgBean: who(8) });
  for (const type of [1, 4, 100, 3]) data.receive(Chat, 6004, { type, content: '喂', otherMsgBean: who(7) });
  expect(Object.keys(data.gd.chat.chatMsgDic)).toEqual(['0', '3']);
  expect(data.gd.chat.noticeSiliao).toBe(false);
});

test('the history goes before what has been said since, without what is known already', () => {
  const data = new Data();
  const line = (content: string) => ({ type: 1, content, otherMsgBean: who(5) });
  for (const content of ['C', 'D']) data.receive(Chat, 6004, line(content));
  data.receive(Chat, 6010, { pulledMsgs: ['A', 'B', 'C'].map(line) });
  data.receive(Chat, 6010, { pulledMsgs: [line('0')] });
  data.clock.step(2100);
  expect(texts(data, 1)).toEqual(['0', 'A', 'B', 'C', 'D']);
  expect(data.clock.pending).toBe(0);
  data.receive(Chat, 6013, 'C');
  data.receive(Chat, 6019, Long.from(6));
  expect(texts(data, 0)).toEqual(['0', 'A', 'B', 'D']);
  data.receive(Chat, 6019, Long.from(5));
  expect(texts(data, 0)).toEqual([]);
});

test('announcements are banners or lines; names in them are no markup', () => {
  const announce = { 5: { announce: '{u}夺得{c}', sychannel: '5#1', channel: '' }, 6: { announce: '{u}来了', sychannel: '99' } };
  const data = new Data({ announce });
  Capability.mobileUI = true;
  data.receive(Chat, 6008, ['5', '<u>甲', '青云']);
  expect(data.notices).toEqual([expect.stringContaining('&lt;u&gt;甲')]);
  expect(texts(data, 1)).toEqual(data.notices);
  data.receive(Chat, 6008, ['6', '乙', '4']);
  expect(texts(data, 4)).toEqual([expect.stringContaining('乙')]);
  data.receive(Chat, 6008, ['77']);
  expect(data.notices.at(-1)).toBe('公告id 77 不存在');
});

test('messages are read: emojis and items get their room, markup and codes that nobody offers stay text', () => {
  const { gd } = new Data({ item: { 500: { 0: 500, 1: 3, 2: '玉佩', 9: 2 } } });
  gd.player.uid = Long.from(1);
  const read = (content: string, more = {}) => {
    const emojis: [number, string][] = [];
    const items: number[] = [];
    const message = {
      type: 1,
      content,
      otherMsgBean: { ...who(2, '乙'), targetUid: Long.Zero, targetName: '', worldBossRank: 0, fakeVipLv: 0 },
    };
    const runs = ChatMessageParser.parser({ ...message, ...more }, emojis, items);
    return { text: runs.map(({ text }) => text.replace(/[\u00a0\u200b]+/g, '_')).join(''), emojis, items };
  };
  expect(read('好#012 <b>#999')).toEqual({ text: '乙：好_ <b>#999', emojis: [[3, '012']], items: [] });
  expect(read('看玉佩', { itemInfoBeans: [{ itemId: 500 }] })).toEqual({ text: '乙：看_玉佩', emojis: [], items: [3] });
  expect(read('在[翠谷(3,4)]').text).toBe('乙：在[翠谷(3,4)]');
  expect(ChatMessageParser.findLineAndOffset(3, ['乙： 好', '\u00a0\u00a0'], 16)).toEqual([0, 1]);
  expect(ChatMessageParser.findLineAndOffset(9, ['乙：好'], 16)).toBeUndefined();
});

test('warnings about hours of play come a second later, one at a time, and not to protected accounts', () => {
  const data = new Data({ lang: { 41: { text: '一小时' }, 42: { text: '两小时' } } });
  const heard = data.heard('fcm');
  data.receive(Fcm, 34003, 1);
  data.receive(Fcm, 34003, 2);
  data.clock.step(1000);
  expect(data.questions).toEqual(['两小时']);
  expect(data.windows).toEqual([527]);
  data.receive(Fcm, 34001, true);
  data.receive(Fcm, 34003, 1);
  data.clock.step(1000);
  expect(data.questions).toHaveLength(1);
  data.receive(Fcm, 34003, 0);
  expect(data.windows).toEqual([527, 527]);
  data.receive(Fcm, 34005, 1);
  expect(heard).toEqual(['minorsProtected', 'minorsProtected', 'minorsProtected', 'minorsProtected', 'minorsProtected', 'identityBound']);
});
