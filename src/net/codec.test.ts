import { expect, test } from 'vitest';
import { type AnyField, bool, byte, list, long, nothing, optional, record, records, text, varint } from './fields.ts';
import { Input } from './Input.ts';
import { Long } from './Long.ts';
import { type Module, requestFrame, requestId } from './module.ts';
import { Country } from './modules/country.ts';
import { Devour } from './modules/devour.ts';
import { Killgod } from './modules/killgod.ts';
import { Role } from './modules/role.ts';
import { Title } from './modules/title.ts';
import { modules } from './net.ts';
import { Output } from './Output.ts';

const bytes = (field: AnyField, value: unknown) => {
  const out = new Output();
  field.write(out, value);
  return out.written;
};
const back = (field: AnyField, value: unknown) => {
  const input = new Input(bytes(field, value));
  const read = field.read(input);
  expect(input.left).toBe(0);
  return read;
};

test.each([0, -1, 63, 64, -64, -65, 8191, 8192, 2 ** 31, -(2 ** 31) - 1, 2 ** 53 - 1, 1 - 2 ** 53, 2 ** 53, -(2 ** 53)])(
  'the number %d comes back',
  (value) => expect(back(varint, value)).toBe(value),
);
test.each(['0', '-1', '9007199254740993', '9223372036854775807', '-9223372036854775808'])('the long %s keeps all its bits', (value) => {
  const read = back(long, Long.parse(value)) as Long;
  expect(read.toString()).toBe(value);
  expect(read.equals(Long.parse(value))).toBe(true);
});
test('halves of a long are cut to 32 bits', () => {
  expect(new Long(2 ** 32 + 5, 2 ** 32).toString()).toBe('5');
  expect(Long.from(-3).toString()).toBe('-3');
  expect(Long.Zero.equals(Long.create(0, 0)) && back(long, undefined).isZero()).toBe(true);
});
test.each(['', '风清扬', '\ufeff<b>𠮷&</b>', 'x'.repeat(3000)])('a text comes back as it was', (value) => {
  expect(back(text, value)).toBe(value);
});
test.each([Number.NaN, Number.POSITIVE_INFINITY, 2 ** 54])('%d is no number for a message', (value) => {
  expect(() => bytes(varint, value)).toThrow('does not fit');
});

const soul = record({ type: varint, params: list(text) });
const nested = record({ list: records(soul), bean: optional(soul), last: varint });
test('absent records leave everything after them in its place', () => {
  const value = { list: [{ type: 1, params: [] }, null, { type: 3, params: ['甲', ''] }], bean: null, last: 7 };
  expect(back(nested, value)).toEqual({
    list: [{ type: 1, params: [] }, undefined, { type: 3, params: ['甲', ''] }],
    bean: undefined,
    last: 7,
  });
  expect(back(nested, undefined)).toEqual({ list: [], bean: undefined, last: 0 });
  expect(back(nothing, undefined)).toBeUndefined();
});
test('a message cut short anywhere throws', () => {
  const whole = bytes(nested, { list: [{ type: 300, params: ['甲乙'] }], bean: { type: -5, params: ['丙'] }, last: 100_000 });
  for (let length = 0; length < whole.length; length++) expect(() => nested.read(new Input(whole.subarray(0, length)))).toThrow(RangeError);
});
test.each([
  ['a list longer than the rest', list(long), [255, 255, 0, 0]],
  ['a text longer than the rest', text, [126, 65]],
  ['a text of negative length', text, [1, 65]],
  ['a number that never ends', varint, new Array(40).fill(255)],
])('%s is refused', (_, field, raw) => {
  expect(() => (field as AnyField).read(new Input(Uint8Array.from(raw as number[])))).toThrow(RangeError);
});

test('requests: number of the operation, then the fields; what is absent is zero', () => {
  expect([...requestFrame(Devour, 'devour', [[{ itemId: 1, count: 2 }, undefined]])]).toEqual([0, 2, 241, 233, 0, 2, 1, 2, 4, 0]);
  expect([...requestFrame(Devour, 'devour', [])]).toEqual([0, 2, 241, 233, 0, 0]);
  expect([...requestFrame(Devour, 'raise', ['anything'])]).toEqual([0, 2, 241, 235]);
  // A setting's absent parts keep what the server has.
  expect([...requestFrame(Role, 'keepSetting', [5, true, undefined, -1, 0])]).toEqual([0, 0, 31, 87, 10, 2, 1, 1, 0]);
});
test.each([
  ['an absent record alone is no payload', Country.replies[201019], [0], undefined],
  ['an emptied slot', Killgod.replies[187001], [1, 4, 0, 2], { killGodBean: { equipIndex: 2, changeEquip: undefined }, objType: 1 }],
  ['two lists, the first ending in an absent record', Title.replies[33005], [0, 1, 0, 0, 0], { titleList: [undefined], HeroTitleList: [] }],
])('%s', (_, field, raw, payload) => {
  expect(field.read(new Input(Uint8Array.from(raw)))).toEqual(payload);
});
test('bytes and flags', () => {
  expect(back(list(byte), [0, 200, 255])).toEqual([0, 200, 255]);
  expect(back(list(bool), [true, false])).toEqual([true, false]);
});

test('no number stands for a request and a reply', () => {
  const asked = modules.flatMap((module: Module) => Object.keys(module.requests).map((name) => requestId(module, name)));
  expect(asked.filter((id) => modules.some(({ replies }) => id in replies))).toEqual([]);
});
