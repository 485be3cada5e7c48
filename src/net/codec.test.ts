import { expect, test } from 'vitest';
import { Input } from './Input.ts';
import { Long } from './Long.ts';
import { Bag } from './modules/bag.ts';
import { Output } from './Output.ts';

test.each([0, 1, -1, 63, 64, -64, -65, 8191, 8192, 2 ** 31, -(2 ** 31), 2 ** 53, -(2 ** 53), 2 ** 53 - 1, 1 - 2 ** 53])(
  'varint %d',
  (value) => {
    const out = new Output();
    out.writeVarInt(value);
    const input = new Input(out.written);
    expect(input.readVarInt()).toBe(value);
    expect(input.left).toBe(0);
  },
);

test('a bag message', () => {
  const out = new Output();
  Bag.replies[10003].write(out, {
    action: 1,
    itemList: [{ lid: new Long(7, 7), itemId: 5 }, null],
    removedIdList: [Long.from(2 ** 40 + 3)],
  });
  const read = Bag.replies[10003].read(new Input(out.written));
  expect(read.itemList[0]?.lid.toString()).toBe('30064771079');
  expect(read.itemList[1]).toBeUndefined();
  expect(read.removedIdList[0]?.toString()).toBe(String(2 ** 40 + 3));
});
