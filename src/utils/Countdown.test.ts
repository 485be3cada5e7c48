import { expect, test } from 'vitest';
import { Box } from '../engine/box.ts';
import { Clock } from '../engine/clock.ts';
import { bind } from '../globals.ts';
import { Countdown } from './Countdown.ts';

test('a countdown rounds up, takes a new end, says once that it is over and stops with its owner', () => {
  const clock = new Clock();
  bind({ clock, gd: { serv: { servertime: 0 } } as never });
  const owner = new Box();
  const heard: (number | string)[] = [];
  const left = new Countdown(
    owner,
    (seconds) => heard.push(seconds),
    () => heard.push('over'),
  );
  clock.step(300);
  left.until(9);
  left.until(2.5);
  for (let frame = 0; frame < 40; frame++) clock.step(100);
  expect(heard).toEqual([9, 3, 2, 1, 0, 'over']);
  left.until(100);
  owner.dispose();
  expect(clock.pending).toBe(0);
});
