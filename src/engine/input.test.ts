import '../../test/renderer.ts';
import { type Container, type FederatedPointerEvent, Text } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { bind } from '../globals.ts';
import { Clock } from './clock.ts';
import { TextInput } from './input.ts';
import { Stage } from './stage.ts';

let stage: Stage;
let input: TextInput;
let log: unknown[];
beforeEach(() => {
  stage = new Stage();
  bind({ clock: new Clock(), mStage: stage });
  log = [];
  TextInput.editor = { open: () => log.push('open'), close: () => log.push('close') };
  input = Object.assign(new TextInput(), { x: 10, y: 10, width: 200, height: 36, prompt: '名字', limit: 4 });
  input.change.on((text) => log.push(text));
  input.focusChange.on((on) => log.push(on ? 'focus' : 'blur'));
  stage.root.addChild(input as Container);
});
const shown = () => input.children.find((child) => child instanceof Text)?.text;
const press = (x: number, y: number) => stage.boundary.dispatch.emit('pointerdown', { global: { x, y } } as FederatedPointerEvent);

test('typing is cut to the limit, told once a change, and shown as written', () => {
  expect(shown()).toBe('名字');
  for (const text of ['<b>', '<b>', '😀<b>张三', '一\n二\u0001']) input.type(text);
  expect(log).toEqual(['<b>', '😀<b>', '一 二']);
  expect([input.text, shown()]).toEqual(['一 二', '一 二']);
  input.text = 'set by the game';
  expect(log).toHaveLength(3);
  input.masked = true;
  input.text = '密码😀';
  expect(shown()).toBe('●●●');
});

test.each([
  [{ proposal: true }, ['张三', '李四', '王五']],
  [{ keys: 'numeric' }, ['1', '5000', '999']],
] as const)('what was proposed makes way for what is typed, what she typed herself does not: %j', (kind, [first, own, next]) => {
  Object.assign(input, kind);
  const makesWay = (text: string) => {
    input.text = text;
    return input.makesWay;
  };
  const proposed = makesWay(first);
  input.type(own);
  expect([proposed, makesWay(own), makesWay(next)]).toEqual([true, false, true]);
});

test('a press elsewhere leaves the field, one inside does not; what may not be touched takes no focus', () => {
  input.emit('pointertap', {} as never);
  press(20, 20);
  expect(input.focused).toBe(true);
  press(300, 20);
  press(300, 20);
  input.touchEnabled = false;
  input.focus();
  expect(log).toEqual(['open', 'focus', 'close', 'blur']);
});

test('a window that closes takes the field along', () => {
  input.focus();
  input.dispose();
  press(300, 20);
  expect(log).toEqual(['open', 'focus', 'close']);
});
