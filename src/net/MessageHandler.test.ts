import { afterEach, expect, test, vi } from 'vitest';
import { Input } from './Input.ts';
import { MessageHandler } from './MessageHandler.ts';
import { replyFrame } from './module.ts';
import { Alchemy } from './modules/alchemy.ts';
import { createNet, modules } from './net.ts';

afterEach(() => vi.restoreAllMocks());
const setUp = () => {
  const handler = new MessageHandler();
  const net = createNet(() => {}, handler);
  const receive = (frame: Uint8Array) => handler.receive(new Input(frame).readInt(), new Input(frame, 4));
  return { model: net.AlchemyModel.ins(), receive };
};
const good = replyFrame(Alchemy, 203004, { roleType: 1, type: 2, level: 3 });

test('a bad message is dropped whole and told once; the next one counts', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { model, receive } = setUp();
  const heard: unknown[] = [];
  model.addObserver({ update: (id, payload) => heard.push(id, payload) });
  for (const frame of [good.subarray(0, 6), good.subarray(0, 5), Uint8Array.of(0, 0, 0, 9), good]) receive(frame);
  expect(heard).toEqual([203004, { roleType: 1, type: 2, level: 3 }]);
  expect(error.mock.calls.map(([text]) => text)).toEqual(['message 203004 dropped:', 'message 9 dropped:']);
});

test('observers hear in the order of joining, once each, also behind one that fails', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { model, receive } = setUp();
  const heard: string[] = [];
  const late = { update: () => heard.push('late') };
  const first = {
    update: () => {
      heard.push('first');
      model.addObserver(late);
      throw new Error('broken');
    },
  };
  const second = { update: () => heard.push('second') };
  for (const observer of [first, second, first]) model.addObserver(observer);
  receive(good);
  expect(heard).toEqual(['first', 'second']);
});

test('every module has a number and a name of its own', () => {
  const taken = (of: 'id' | 'name') => modules.map((one) => one[of]).filter((one, i, all) => all.indexOf(one) !== i);
  expect([taken('id'), taken('name')]).toEqual([[], []]);
});
