// The current map: steps, thrusts, and journeys through portals.
import { beforeEach, expect, test, vi } from 'vitest';
import { bind, type Singletons } from '../globals.ts';
import type { Cell } from '../world/types.ts';
import { MapData } from './MapData.ts';

const block = (...lines: string[]) =>
  Uint8Array.from([0, lines[0]?.length ?? 0, 0, lines.length, ...Array.from(lines.join(''), (sign) => ({ '#': 0, s: 3 })[sign] ?? 1)]);
const transfer = (id: number, mapId: number, x: number, y: number, toMapId: number) => ({ id, mapId, x, y, toMapId, toX: 0, toY: 0 });

type Cells = [x1: number, y1: number, x2: number, y2: number];
let map: MapData;
let player: { gameObject: { gridX: number; gridY: number }; pathArr: Cell[]; _entityAI: object };
const walks: Cell[] = [];
const told: string[] = [];

beforeEach(() => {
  walks.length = 0;
  player = {
    gameObject: { gridX: 0, gridY: 0 },
    pathArr: [[1, 1]],
    _entityAI: { preMovePoint: (x: number, y: number) => walks.push([x, y]), doMovePoint: vi.fn() },
  };
  const open = block('....', '.#s.', '....');
  bind({
    cm: {
      map: { 1: { id: 1 }, 2: { id: 2 }, 3: { id: 3 }, 4: { id: 4 } },
      mapDatas: { 1: open, 2: open, 3: open, 4: open.subarray(0, 9) },
      transfer: { 1: transfer(1, 1, 3, 0, 2), 2: transfer(2, 2, 0, 2, 3), 3: transfer(3, 2, 3, 2, 1) },
      deliver: {},
    },
    emIns: { firstPlayer: player },
    ncm: { err: (text: string) => told.push(text) },
    gd: { arpgInst: { sendNotif: vi.fn() }, player: { sendNotif: vi.fn() } },
  } as unknown as Singletons);
  map = new MapData();
  map.enterMap(1);
});

test('who has chosen to run still runs after a reload', () => {
  // Others may have run on this device.
  if (map.rockerMoveStep === 2) map.updateRockerMoveStep();
  map.updateRockerMoveStep();
  const again = new MapData();
  expect(again.rockerMoveStep).toBe(2);
  again.updateRockerMoveStep();
  expect(new MapData().rockerMoveStep).toBe(1);
});

test.each<[string, Cells, Cell | undefined]>([
  ['a step right', [0, 0, 2, 1], [1, 0]],
  ['a run right', [0, 0, 2, 2], [2, 0]],
  ['a run that a wall cuts short', [1, 2, 2, 2], [3, 2]],
  ['a run to the edge', [2, 0, 2, 2], [3, 0]],
  ['into a wall', [0, 1, 2, 1], undefined],
  ['slanting past a corner', [0, 0, 1, 1], undefined],
  ['off the map', [0, 0, 4, 1], undefined],
])('%s', (_what, from, to) => {
  expect(map.caluOnePath(...from)).toEqual(to);
});

test.each<[string, Cell, heading: number, lean: 1 | -1, Cell | undefined]>([
  ['straight on', [0, 2], 4, 1, [0, 1]],
  ['past a tree on the side to which one leans', [1, 2], 4, -1, [2, 2]],
  ['past it on the other side', [1, 2], 4, 1, [0, 2]],
  ['nowhere against the edge', [3, 2], 0, 1, undefined],
  ['along a wall', [0, 0], 1, 1, [1, 0]],
])('the stick leads %s', (_what, from, heading, lean, to) => {
  expect(map.wayPast(from, heading, lean)).toEqual(to);
});

test.each<[string, Cells, boolean]>([
  ['next to it', [0, 0, 1, 0], true],
  ['two cells on', [0, 0, 2, 0], true],
  ['two cells on, behind a wall', [0, 0, 2, 2], false],
  ['a knight’s move away', [0, 0, 2, 1], false],
  ['three cells on', [0, 0, 3, 0], false],
  ['on the same cell', [0, 0, 0, 0], false],
])('a thrust at somebody %s', (_what, cells, reaches) => {
  expect(map.isCSPos(...cells)).toBe(reaches);
});

test('safe cells, seats, and a map whose data is cut short', () => {
  expect([map.isSafe(2, 1), map.isSafe(0, 0), map.isSafe(-1, 0)]).toEqual([true, false, false]);
  map.addUnWalk(1, 0);
  expect(map.findPath(0, 0, 2, 0)).toHaveLength(6);
  map.removeUnWalk(1, 0);
  expect(map.findPath(0, 0, 2, 0)).toHaveLength(2);
  const told = vi.spyOn(console, 'error').mockReturnValue();
  map.enterMap(4);
  expect(told).toHaveBeenCalled();
  expect([map.findPath(0, 0, 1, 0), map.isSafe(0, 0), map.caluOnePath(0, 0, 2, 1)]).toEqual([[], false, undefined]);
  told.mockRestore();
});

test('to a place on the same map; a closed cell means the nearest open one', () => {
  map.gotoStagePoint(3, 2);
  map.gotoStagePoint(1, 1);
  expect(walks).toEqual([
    [3, 2],
    [1, 0],
  ]);
});

test('to a place two maps away, from portal to portal; a tap on the way ends the journey', () => {
  map.gotoStagePoint(2, 2, 3);
  map.enterMap(2);
  map.goOn();
  map.enterMap(3);
  map.goOn();
  expect(walks).toEqual([
    [3, 0],
    [0, 2],
    [2, 2],
  ]);
  walks.length = 0;
  map.enterMap(1);
  map.gotoStagePoint(2, 2, 3);
  map.lastTouchedPoint = [0, 1];
  map.enterMap(2);
  map.goOn();
  expect(walks).toEqual([[3, 0]]);
  // Where no portal leads nobody sets out.
  map.gotoStagePoint(0, 0, 9);
  expect([walks.length, told]).toEqual([1, ['无法自动前往该地图']]);
});
