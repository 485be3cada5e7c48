import { expect, test } from 'vitest';
import { requestFrame } from './module.ts';
import { Bag } from './modules/bag.ts';
import { Fight } from './modules/fight.ts';
import { Store } from './modules/store.ts';
import { Repeats } from './repeats.ts';

test('the same request again counts once, until it is answered or half a second has gone', () => {
  const repeats = new Repeats();
  const buy = (count: number) => requestFrame(Store, 'refresh', [111, count]);
  const dropped = (frame: Uint8Array, now: number) => repeats.isRepeated(frame, now);
  expect([dropped(buy(1), 0), dropped(buy(1), 200), dropped(buy(2), 250), dropped(buy(2), 800)]).toEqual([false, true, false, false]);
  repeats.answered(Bag.id * 1000 + 2, 850);
  expect(dropped(buy(2), 900)).toBe(false);
  // A loop sends many at once, and fighters strike as often as they can.
  const strike = requestFrame(Fight, 'cast', []);
  expect([dropped(buy(2), 900), dropped(strike, 900), dropped(strike, 901)]).toEqual([false, false, false]);
});

test('what comes before the answer to a request, or right behind it, has to do with it', () => {
  const repeats = new Repeats();
  const tap = 1000;
  expect(repeats.isAnswering(tap, 1100)).toBe(false);
  repeats.isRepeated(requestFrame(Fight, 'cast', []), 1100);
  expect(repeats.isAnswering(tap, 1100)).toBe(false);
  repeats.isRepeated(requestFrame(Store, 'refresh', [111, 1]), 1200);
  expect([repeats.isAnswering(tap, 1500), repeats.isAnswering(1300, 1500)]).toEqual([true, false]);
  repeats.answered(Store.id * 1000 + 1, 1600);
  expect([repeats.isAnswering(tap, 1600), repeats.isAnswering(tap, 1800)]).toEqual([true, false]);
});
