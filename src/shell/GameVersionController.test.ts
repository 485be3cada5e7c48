import { beforeEach, expect, test } from 'vitest';
import { gameVars } from '../host/gameVars.ts';
import { freshen } from '../utils/fresh.ts';
import { getVirtualUrl } from './GameVersionController.ts';
import { ResUrl } from './ResUrl.ts';

beforeEach(() => {
  freshen();
  gameVars.cdnServer = 'https://cdn/';
});

test.each([
  ['https://other/a.png', 'https://other/a.png'],
  ['data/0config.json', 'https://cdn/resource/11/1143712_3613.json'],
  ['art/item%2F%E5%89%91%203.png', 'https://cdn/resource/ab/ab12_7.png'],
  ['toString', 'https://cdn/toString'],
  ['map/103/1913.jpg', 'severResource/map/103/1913.jpg'],
  ['map/103/toString', 'https://cdn/map/103/toString'],
  ['audio/1.mp3', 'severResource/audio/1.mp3'],
  ['audio/2.mp3', 'https://cdn/audio/2.mp3'],
])('%s is fetched from %s', (path, address) => {
  gameVars.allManifast = { 'data/0config.json': { v: '1143712', s: 3613 }, 'art/item/剑 3.png': { v: 'ab12', s: 7 } };
  ResUrl.modelName = { map: { 103: { '1913.jpg': 1 } }, audio: { '1.mp3': 1 } };
  expect(getVirtualUrl(path)).toBe(address);
});

test('what a mini-game brings along is read there, some of it only once', () => {
  Object.assign(gameVars, { isLM: true, MLocalResource: ['a.png'], MLocalResource2: ['b.png'] });
  expect(['a.png', 'a.png', 'b.png', 'b.png'].map(getVirtualUrl)).toEqual(['a.png', 'a.png', 'b.png', 'https://cdn/b.png']);
});
