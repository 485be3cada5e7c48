import '../../test/renderer.ts';
import { Texture, TextureSource } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bind } from '../globals.ts';
import { Clock } from './clock.ts';
import { GlyphText } from './glyphs.ts';
import { NameMovieClip } from './movie.ts';
import { type GroupEvent, type Kind, resources as only } from './resources.ts';
import { sounds } from './sounds.ts';
import { Stage } from './stage.ts';

let resources: typeof only;
let clock: Clock;
let asked: string[];
let log: unknown[];
let told: ReturnType<typeof vi.spyOn>;
const picture = () => new Texture({ source: new TextureSource({ width: 64, height: 32 }) });
const files: Record<string, string> = {
  'a.json': '{"a":1}',
  'null.json': 'null',
  'b.txt': '文字',
  broken: '{',
  walk: JSON.stringify({
    width: 40,
    height: 50,
    ox: 20,
    oy: 45,
    count: 2,
    time: 100,
    frames: [0, 32].map((x) => ({ x, y: 0, w: 32, h: 32, left: 3, top: 5 })),
  }),
};
beforeEach(() => {
  clock = new Clock();
  bind({ clock });
  told = vi.spyOn(console, 'error').mockImplementation(() => {});
  resources = new (only.constructor as new () => typeof only)();
  asked = [];
  log = [];
  resources.source = {
    image: async (address) => {
      asked.push(address);
      if (address.startsWith('no')) throw new Error('HTTP 404');
      return picture();
    },
    bytes: async (address) => {
      asked.push(address);
      if (!(address in files)) throw new Error('HTTP 404');
      return new TextEncoder().encode(files[address]);
    },
  };
});
afterEach(() => void vi.restoreAllMocks());
const settle = () => new Promise((done) => setTimeout(done));

test('a picture is asked for once, shown at once when it is there, and freed only when nobody shows it', async () => {
  const shown: Texture[] = [];
  const give = ['gem', 'gem'].map((name) => resources.take(name, (texture) => shown.push(texture)));
  await settle();
  expect(asked).toEqual(['gem']);
  expect(shown).toHaveLength(2);
  give.push(resources.take('gem', (texture) => shown.push(texture)));
  expect(shown).toHaveLength(3);
  const [texture] = shown as [Texture];
  give.slice(1).forEach((end) => void end());
  give[1]?.();
  resources.sweep();
  expect(texture.destroyed).toBe(false);
  give[0]?.();
  // There is room for it, or others go first.
  resources.sweep(1e6);
  resources.sweep(0, 0);
  expect(texture.destroyed).toBe(false);
  resources.sweep();
  expect(texture.destroyed).toBe(true);
});

test('one that fails to show a picture keeps it from nobody', async () => {
  resources.take('gem', () => {
    throw new Error('no');
  });
  resources.take('gem', () => log.push('shown'));
  await resources.load('gem', 'image');
  expect(log).toEqual(['shown']);
});

test('whoever gives a picture back before it comes never hears of it', async () => {
  resources.take('gem', () => log.push('late'))();
  await settle();
  expect(log).toEqual([]);
});

test('a sweep frees no more than it may, and first what was asked for longest ago', async () => {
  for (const name of ['a', 'b', 'c', 'a']) resources.take(name, () => {})();
  await settle();
  resources.sweep(0, 1);
  expect(['a', 'b', 'c'].map((name) => !!resources.get(name, 'image'))).toEqual([true, false, true]);
});

test('a failed picture is told once, and asked for again with growing pauses while somebody waits for it', async () => {
  const pass = async (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      clock.step(1000);
      await settle();
    }
  };
  const give = ['first', 'second'].map((who) => resources.take('no gem', () => log.push(who)));
  await pass(8);
  expect(asked).toHaveLength(4);
  expect(told).toHaveBeenCalledTimes(1);
  give[0]?.();
  resources.source.image = picture;
  await pass(15);
  expect([log, clock.pending]).toEqual([['second'], 0]);
  resources.take('no gem', () => log.push('at once'));
  expect(log).toEqual(['second', 'at once']);
  resources.take('no', () => {})();
  await settle();
  expect(clock.pending).toBe(0);
});

test.each<[Kind, string, unknown]>([
  ['json', 'a.json', { a: 1 }],
  ['json', 'null.json', null],
  ['text', 'b.txt', '文字'],
  ['bytes', 'b.txt', new TextEncoder().encode('文字')],
])('%s %s has one answer and is held until it is released', async (kind, name, value) => {
  resources.address = (address) => {
    asked.push(`versioned ${address}`);
    return address;
  };
  expect(await Promise.all([resources.load(name, kind), resources.load(name, kind)])).toEqual([value, value]);
  expect(await resources.load(name, kind)).toEqual(value);
  expect(asked).toEqual([`versioned ${name}`, name]);
  resources.release(name);
  expect([resources.known(name), resources.get(name, kind)]).toEqual([false, undefined]);
});

test.each<[Kind, string]>([
  ['json', 'broken'],
  ['text', 'missing'],
  ['sheet', 'missing'],
  ['image', 'no picture'],
])('%s %s is refused every time it is asked for', async (kind, name) => {
  await expect(resources.load(name, kind)).rejects.toThrow();
  await expect(resources.load(name, kind)).rejects.toThrow();
});

test('a group tells its way, and its failures name it', async () => {
  resources.define(
    [
      { name: 'config', kind: 'json', address: 'a.json' },
      { name: 'lost', kind: 'text' },
    ],
    { good: ['config', 'gem'], bad: ['config', 'lost'] },
  );
  for (const event of ['progress', 'complete', 'groupError', 'itemError'] as const) {
    resources.on(event, ({ group, item, loaded, total }: GroupEvent) => log.push([event, group, item, `${loaded}/${total}`]));
  }
  expect([await resources.loadGroup('good'), await resources.loadGroup('bad'), await resources.loadGroup('none')]).toEqual([
    true,
    false,
    true,
  ]);
  expect(log).toEqual([
    ['progress', 'good', 'gem', '1/2'],
    ['progress', 'good', 'config', '2/2'],
    ['complete', 'good', '', '2/2'],
    ['progress', 'bad', 'config', '1/2'],
    ['itemError', 'bad', 'lost', '1/2'],
    ['groupError', 'bad', '', '1/2'],
    ['complete', 'none', '', '0/0'],
  ]);
});

test('a sheet cuts its frames with their place in the whole, knows its size and is freed whole', async () => {
  const sheet = await resources.load('walk', 'sheet');
  const [frame] = sheet.frames as [Texture];
  const { source } = frame;
  expect([sheet.bytes, frame.width, frame.height, frame.trim?.x, frame.frame.width]).toEqual([64 * 32 * 4, 40, 50, 3, 32]);
  resources.release('walk');
  expect([frame.destroyed, source.destroyed]).toEqual([true, true]);
});

test('an animation plays as often as asked, tells its end once and gives its pictures back', async () => {
  only.source = resources.source;
  const clip = new NameMovieClip();
  clip.complete.on(() => log.push(clock.now));
  clip.source = 'walk';
  clip.play(2);
  clock.step(1000);
  await settle();
  for (let i = 0; i < 10; i++) clock.step(50);
  expect(log).toEqual([1400]);
  clip.setFrame(100);
  clip.gotoAndPlay(1, 1);
  clock.step(10);
  expect(log).toEqual([1400, 1510]);
  clip.play();
  clock.step(100_000);
  expect([clip.playing, clock.frame.size]).toEqual([true, 1]);
  clip.dispose();
  expect(clock.frame.size).toBe(0);
  only.sweep();
  expect(only.known('walk')).toBe(false);
});

test('whoever waits for the end of an animation hears it also when its pictures never come', () => {
  const clip = new NameMovieClip();
  clip.complete.on(() => log.push(clock.now));
  clip.play(2);
  for (let i = 0; i < 10; i++) clock.step(1000);
  expect(log).toEqual([3000]);
  clip.play();
  clock.step(10_000);
  expect([log.length, clip.playing]).toEqual([1, true]);
  clip.dispose();
});

test('music waits for the first tap, a second piece ends the first, and all falls silent at once', async () => {
  const mStage = new Stage();
  bind({ mStage });
  only.source = { image: picture, bytes: () => new Uint8Array(1) };
  sounds.speaker = (name, _bytes, loop) => {
    log.push(`${loop ? 'loop' : 'once'} ${name}`);
    return { stop: () => void log.push(`end ${name}`), setVolume: (share) => void log.push(`${name} at ${share}`) };
  };
  sounds.play('early');
  sounds.music('map 1');
  await settle();
  expect(log).toEqual([]);
  mStage.touched = true;
  mStage.boundary.dispatch.emit('pointerup');
  await settle();
  sounds.music('map 1');
  sounds.music('map 2');
  sounds.play('hit');
  await settle();
  expect(log.splice(0)).toEqual(['loop map 1', 'end map 1', 'loop map 2', 'once hit']);
  sounds.setVolume('music', 0.5);
  expect(log.splice(0)).toEqual(['map 2 at 0.5']);
  sounds.play('coming');
  sounds.stopAll();
  await settle();
  expect(log.splice(0)).toEqual(['end map 2', 'end hit']);
  sounds.music('map 2');
  await settle();
  expect(log).toEqual(['loop map 2']);
  sounds.stopAll();
  sounds.setVolume('music', 1);
});

test('picture letters stand side by side, each with its own width, and change with the text', () => {
  only.source.image = picture;
  const number = Object.assign(new GlyphText(), { font: 'gold_', gap: -1, widths: { '1': 20, ' ': 5 } });
  number.text = '12 1';
  expect(number.children.map(({ x }) => x)).toEqual([0, 19, 82, 86]);
  expect([number.textWidth, number.width]).toEqual([106, 106]);
  number.text = '2';
  expect([number.children.length, number.textWidth]).toEqual([1, 64]);
  expect(only.known('gold_2')).toBe(true);
  number.dispose();
});
