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
  repeats.answered(Bag.id * 1000 + 2);
  expect(dropped(buy(2), 900)).toBe(false);
  // A loop sends many at once, and fighters strike as often as they can.
  const strike = requestFrame(Fight, 'cast', []);
  expect([dropped(buy(2), 900), dropped(strike, 900), dropped(strike, 901)]).toEqual([false, false, false]);
});
