import { beforeEach, expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { isCrossSiege, leaveScene, NO_SCENE, sceneOf, HomeRightActiveType as T } from './scenes.ts';

let data: Data;
beforeEach(() => {
  data = new Data({});
});
/** Stands on a map, in an instance of that kind, in a play of that type. */
function stand(mapId: number, duplicateType = 0, mapType = 0, cls = 1, symbol = 1): void {
  const { cm, gd } = data;
  cm.land({
    duplicate: duplicateType ? { 7: { id: 7, mapId, duplicateType } } : {},
    mapPlay: mapType ? { [mapId]: { id: mapId, mapType } } : {},
  });
  Object.assign(gd.map, { curMapId: mapId, config: { id: mapId, cls, symbol } });
  gd.arpgInst.cfgId = duplicateType ? 7 : undefined;
}

test.each([
  ['an ordinary map', [2], NO_SCENE],
  ['a place apart without a page', [900, 0, 0, 1, 0], T.apart],
  ['an instance', [900, T.ostel], T.ostel],
  ['an instance that counts as a map', [900, 22], NO_SCENE],
  ['one on a map with a kind of its own', [6077, 54], T.ysValley],
  ['a play over an instance', [900, T.ostel, 33], T.gangFightingWNFC],
  ['a play without a page', [900, T.ostel, 24], T.ostel],
  ['a map class over all', [900, T.ostel, 33, 90], T.BXWD],
] as const)('%s', (_what, place, kind) => {
  stand(...(place as [number]));
  expect(sceneOf(place[0])).toBe(kind);
});

test('the siege is left as a play across servers, else as an instance', () => {
  stand(1025, T.vosk);
  leaveScene(T.vosk);
  stand(1025, 0, 34);
  expect(isCrossSiege()).toBe(true);
  leaveScene(T.vosk);
  expect(data.sent.map(([name]) => name)).toEqual(['DuplicateModel.leave', 'PlayModel.leave']);
});

test('who leaves while the next dig would cost is asked, and stays when she says no', () => {
  data.cm.land({ baotucost: { 109: { 2: {} } } });
  Object.assign(data.gd.cangbaotu, { bookItemid: 109, bookDugIndexs: [3] });
  data.answer = 'CANCEL';
  leaveScene(T.dugBook);
  expect([data.questions, data.sent]).toEqual([[70], []]);
  data.gd.cangbaotu.bookDugIndexs = [3, 4];
  leaveScene(T.dugBook);
  expect(data.sent.map(([name]) => name)).toEqual(['DuplicateModel.leave']);
});

test('who leaves her cart on its way is asked, and stays when she says no', () => {
  data.answer = 'CANCEL';
  data.gd.yabiao.lid = Long.from(8);
  leaveScene(T.ysValley);
  expect([data.questions, data.sent]).toEqual([[70], []]);
});
