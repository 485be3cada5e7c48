// 神魔战场: two camps in the snow, a frozen river between them, and one field of stone in the middle.
import { Revival } from '../../src/tables/maps.ts';
import { braziers, FIRES } from './fires.ts';
import { plant } from './plant.ts';
import type { SampleMap } from './types.ts';

const land = plant(
  {
    name: '神魔战场',
    width: 3072,
    height: 2208,
    base: 'snow',
    areas: [
      { kind: 'water', road: 110, path: 'M-120 1000 C260 960 420 1100 700 1060 S1000 980 1180 1000' },
      { kind: 'water', road: 110, path: 'M1900 1000 C2100 1020 2240 1100 2480 1040 S2900 960 3200 1020' },
      {
        kind: 'dirt',
        road: 60,
        path: `M1560 2290 L1560 2140 C1540 1860 1500 1700 1536 1300 M1536 760 C1560 600 1520 460 1536 280
          M1516 1680 C1100 1700 900 1600 620 1640 M1516 1680 C1960 1720 2160 1600 2440 1640
          M1536 500 C1200 540 900 460 620 520 M1536 500 C1880 540 2160 460 2440 520`,
      },
      {
        kind: 'stone',
        path: 'M1180 820 Q1320 700 1536 720 Q1780 700 1900 820 Q2000 1000 1900 1190 Q1760 1320 1536 1300 Q1300 1320 1180 1190 Q1080 1000 1180 820 Z',
      },
      { kind: 'stone', path: 'M420 480 Q560 400 720 460 Q800 540 720 620 Q560 680 440 610 Z' },
      { kind: 'stone', path: 'M2350 480 Q2490 400 2650 460 Q2730 540 2650 620 Q2490 680 2370 610 Z' },
    ],
  },
  [
    { kind: 'gate', x: 1536, y: 272, size: 1.25 },
    ...braziers(FIRES.war),
    { kind: 'slate', x: 456, y: 432, size: 1.1, yaw: 12 },
    { kind: 'slate', x: 2616, y: 432, size: 1.1, yaw: -12 },
    { kind: 'clay', x: 504, y: 1568, size: 1.1, yaw: 12 },
    { kind: 'clay', x: 2568, y: 1568, size: 1.1, yaw: -12 },
    { kind: 'rock', x: 1248, y: 848, size: 1.5 },
    { kind: 'rock', x: 1824, y: 848, size: 1.5 },
    { kind: 'rock', x: 1248, y: 1184, size: 1.5 },
    { kind: 'rock', x: 1824, y: 1184, size: 1.5 },
  ],
  [
    { x: 1536, y: 30, rx: 1700, ry: 90, kinds: ['snowpine'], count: 60 },
    { x: 300, y: 120, rx: 460, ry: 220, kinds: ['snowpine'], count: 36 },
    { x: 2780, y: 120, rx: 460, ry: 220, kinds: ['snowpine'], count: 36 },
    { x: 30, y: 1024, rx: 110, ry: 1100, kinds: ['snowpine', 'snowpine', 'rock'], count: 44 },
    { x: 3042, y: 1024, rx: 110, ry: 1100, kinds: ['snowpine', 'snowpine', 'rock'], count: 44 },
    { x: 700, y: 2130, rx: 760, ry: 130, kinds: ['snowpine'], count: 40 },
    { x: 2380, y: 2130, rx: 760, ry: 130, kinds: ['snowpine'], count: 40 },
    { x: 760, y: 800, rx: 600, ry: 170, kinds: ['snowpine', 'rock'], count: 14, apart: 180 },
    { x: 2320, y: 800, rx: 600, ry: 170, kinds: ['snowpine', 'rock'], count: 14, apart: 180 },
    { x: 760, y: 1340, rx: 600, ry: 200, kinds: ['snowpine', 'rock'], count: 16, apart: 180 },
    { x: 2320, y: 1340, rx: 600, ry: 200, kinds: ['snowpine', 'rock'], count: 16, apart: 180 },
  ],
);

export const war: SampleMap = {
  id: 3,
  name: '神魔战场',
  cls: 88,
  revival: Revival.rising,
  land,
  safe: '',
  born: { x: 32, y: 56 },
  portals: [
    { x: 32, y: 62, to: { mapId: 2, x: 49, y: 11 } },
    { x: 32, y: 9, to: { mapId: 1, x: 36, y: 66 } },
  ],
  haunts: [
    { monsterId: 106, x: 20, y: 40, count: 8, radius: 7 },
    { monsterId: 106, x: 44, y: 40, count: 8, radius: 7 },
    { monsterId: 107, x: 32, y: 28, count: 6, radius: 7 },
    { monsterId: 111, x: 14, y: 50, count: 1, radius: 2 },
    { monsterId: 113, x: 12, y: 17, count: 1, radius: 2 },
    { monsterId: 114, x: 52, y: 17, count: 1, radius: 2 },
  ],
  strollers: [],
};
