import { afterEach, expect, test, vi } from 'vitest';
import { GameFile } from './gameFile.ts';

afterEach(() => vi.unstubAllGlobals());

const written = { dataset: { file: 'entry.js', length: '5' } };
test.each([
  ['it comes in parts', written, () => new Response(new Blob(['abc', 'de'])), [0, 5], [5, 5]],
  ['it does not come', written, () => Promise.reject(new TypeError('no network')), [0, 5], [0, 5]],
  ['there is none', null, () => Promise.reject(new TypeError('not asked for')), undefined, undefined],
])('how much of the game has come is told, and nothing fails: %s', async (_what, meta, answer, first, last) => {
  vi.stubGlobal('document', { querySelector: () => meta });
  vi.stubGlobal('fetch', vi.fn(answer));
  const file = new GameFile();
  const told: number[][] = [];
  file.tell((...progress) => told.push(progress));
  await Promise.all([file.read(), file.read()]);
  expect([told[0], told.at(-1)]).toEqual([first, last]);
  expect(fetch).toHaveBeenCalledTimes(meta ? 1 : 0);
});
