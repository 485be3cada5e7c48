import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock, Pass } from './clock.ts';
import { ease } from './ease.ts';

let clock: Clock;
let log: unknown[];
const note = (what: unknown) => () => void log.push(what);
beforeEach(() => {
  clock = new Clock();
  log = [];
});
afterEach(() => void vi.restoreAllMocks());
const frames = (n: number, ms = 20) => {
  for (let i = 0; i < n; i++) clock.step(ms);
};

test('timers that fall due in one frame run in the order of their time, at their time', () => {
  clock.after(30, () => log.push(['b', clock.now]));
  clock.after(10, () => log.push(['a', clock.now]));
  clock.after(20, () => clock.after(5, () => log.push(['nested', clock.now])));
  clock.step(100);
  expect(log).toEqual([
    ['a', 10],
    ['nested', 25],
    ['b', 30],
  ]);
});

test('a hundred thousand timers hold nobody up: each runs in its turn, but for those that were cleared', () => {
  const started = performance.now();
  const due = Array.from({ length: 100_000 }, (_, i) => 1 + ((i * 7919) % 50_021));
  const handles = due.map((ms) => clock.after(ms, () => log.push(ms)));
  for (let i = 0; i < handles.length; i += 2) clock.clear(handles[i] ?? 0);
  clock.step(50_021);
  expect(log).toEqual(due.filter((_, i) => i % 2).sort((a, b) => a - b));
  expect(clock.pending).toBe(0);
  expect(performance.now() - started).toBeLessThan(5000);
});

test('a timer of four weeks runs on its day', () => {
  const weeks = 28 * 86_400_000;
  clock.after(weeks, note('now'));
  clock.step(weeks - 1);
  expect(log).toEqual([]);
  clock.step(1);
  expect(log).toEqual(['now']);
});

test('an interval keeps its beat, and a stall of an hour costs one run', () => {
  clock.every(50, () => log.push(clock.now));
  frames(10);
  expect(log).toEqual([50, 100, 150, 200]);
  clock.step(3_600_000);
  expect(log).toHaveLength(5);
  frames(5);
  expect(log).toHaveLength(7);
});

test('cleared timers stay silent, also when another one of the same frame clears them; 0 is no timer', () => {
  const first = clock.after(10, () => clock.clear(second));
  const second = clock.after(20, note('second'));
  const beat = clock.every(10, () => {
    log.push('beat');
    clock.clear(beat);
  });
  const next = clock.next(note('next'));
  clock.clear(next);
  clock.clear(0);
  frames(5);
  clock.clear(first);
  expect(log).toEqual(['beat']);
  expect(clock.pending).toBe(0);
});

test('a timer that sets itself again without delay, and `next`, leave the frame alone', () => {
  const again = () => {
    log.push(clock.now);
    clock.after(0, again);
  };
  again();
  clock.step(5);
  expect(log).toEqual([0, 1, 2, 3, 4, 5]);
  log = [];
  const next = () => {
    log.push('next');
    clock.next(next);
  };
  clock.next(next);
  clock.step(5);
  expect(log.filter((it) => it === 'next')).toHaveLength(1);
});

test('logic ticks come every 100 ms on average, once after a stall, and tell the true time between', () => {
  clock.logic.add((ms) => void log.push(ms));
  frames(50, 21);
  expect(log).toHaveLength(10);
  clock.step(3500);
  frames(5, 21);
  expect(log).toHaveLength(12);
  const told = (log as number[]).reduce((all, ms) => all + ms);
  expect(clock.now - told).toBeLessThan(100);
});

test('members leave and join during a pass', () => {
  const pass = new Pass<() => void>();
  const leaver = note('leaver');
  const restarts = () => {
    log.push('restarts');
    pass.delete(restarts);
    pass.add(restarts);
    pass.delete(leaver);
    pass.add(joiner);
  };
  const joiner = note('joiner');
  for (const member of [restarts, leaver]) pass.add(member);
  pass.run((member) => member());
  expect(log).toEqual(['restarts']);
  pass.run((member) => member());
  expect(log).toEqual(['restarts', 'restarts', 'joiner']);
});

test('what throws is told, and everything else of the frame still runs', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('no');
  };
  clock.next(fail);
  clock.after(1, fail);
  clock.after(2, note('timer'));
  clock.tween({ x: 0 }).call(fail);
  clock.tween({ x: 0 }).call(note('tween'));
  for (const pass of [clock.logic, clock.frame]) {
    pass.add(fail);
    pass.add(note('member'));
  }
  clock.step(100);
  expect(log).toEqual(['timer', 'tween', 'member', 'member']);
  expect(told).toHaveBeenCalledTimes(5);
  expect(clock.pending).toBe(0);
});

test('a tween changes several numbers step by step and ends exactly', () => {
  const box = { x: 10, alpha: 1, name: 'box' };
  clock.tween(box).to({ x: 110, alpha: 0 }, 100).wait(50).call(note('waited')).to({ x: 0 }, 100, ease.quadIn);
  clock.step(50);
  expect(box).toMatchObject({ x: 60, alpha: 0.5 });
  clock.step(90);
  expect([box.x, box.alpha, log]).toEqual([110, 0, []]);
  // 10 ms of the wait are left; what remains of the frame goes into the next step.
  clock.step(60);
  expect(log).toEqual(['waited']);
  expect(box.x).toBeCloseTo(110 * (1 - 0.25));
  clock.step(500);
  expect(box.x).toBe(0);
  expect(clock.pending).toBe(0);
});

test('a loop repeats what the first round did; a new tween goes on from where the old one was stopped', () => {
  const wheel = { rotation: 0 };
  clock.tween(wheel).to({ rotation: 360 }, 100).loop();
  clock.step(250);
  expect(wheel.rotation).toBeCloseTo(180);
  clock.stopTweens(wheel);
  clock.step(50);
  expect(wheel.rotation).toBeCloseTo(180);
  clock.tween(wheel).to({ rotation: 0 }, 100);
  clock.step(50);
  expect(wheel.rotation).toBeCloseTo(90);
});

test('tweens stopped or started by a tween of the same target', () => {
  const box = { x: 0, y: 0 };
  clock
    .tween(box)
    .to({ x: 1 }, 10)
    .call(() => {
      clock.stopTweens(box);
      clock.tween(box).to({ y: 5 }, 10);
    })
    .to({ x: 100 }, 10);
  frames(4, 10);
  expect(box).toEqual({ x: 1, y: 5 });
  expect(clock.pending).toBe(0);
  clock.tween(box).call(note('once')).loop();
  frames(2);
  expect(log).toEqual(['once']);
});

test.each(Object.entries(ease))('%s goes from 0 to 1 without a jump', (_name, curve) => {
  expect(curve(0)).toBeCloseTo(0);
  expect(curve(1)).toBeCloseTo(1);
  for (let i = 0; i < 200; i++) expect(Math.abs(curve((i + 1) / 200) - curve(i / 200))).toBeLessThan(0.12);
});
