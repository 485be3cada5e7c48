// 翠谷镇: a town in a green valley between woods and a river; its gate in the north leads to the hunting field, the road south to war.
import { braziers, FIRES } from './fires.ts';
import { fence, plant } from './plant.ts';
import type { SampleMap } from './types.ts';

const land = plant(
  {
    name: '翠谷',
    width: 3456,
    height: 2464,
    base: 'grass',
    areas: [
      { kind: 'forest', path: 'M-80 -80 L1000 -80 Q960 240 620 300 Q420 360 360 640 Q300 820 -80 860 Z' },
      { kind: 'forest', path: 'M2420 -80 L3540 -80 L3540 900 Q3220 860 3120 620 Q3000 340 2680 300 Q2460 240 2420 -80 Z' },
      { kind: 'forest', path: 'M-80 1960 Q320 1900 620 2060 Q840 2180 860 2400 L860 2560 L-80 2560 Z' },
      { kind: 'forest', path: 'M3540 1900 Q3060 1900 2840 2120 Q2760 2240 2740 2400 L2740 2560 L3540 2560 Z' },
      // lanes that meet are one way: edges of their own would cross each other
      {
        kind: 'dirt',
        road: 60,
        path: `M1728 300 C1740 420 1712 520 1728 700 M1728 1100 C1716 1300 1744 1400 1728 1560 S1740 1900 1700 2000 S1728 2180 1728 2560
          M1300 900 C1100 940 960 870 760 890 S420 1010 250 980 M2140 900 C2360 950 2520 870 2760 860 S3120 820 3240 930 S3260 1080 3240 1160
          M960 890 C920 1060 1000 1200 1180 1250 S1560 1290 1728 1280 S2260 1270 2420 1200 S2520 1000 2560 880
          M1716 1960 C1500 1930 1300 1990 1080 1930 M1716 1960 C2000 2010 2180 1960 2420 2000`,
      },
      { kind: 'sand', path: 'M2760 1190 Q2860 1030 3050 1060 Q3270 1080 3260 1260 Q3220 1410 3010 1400 Q2760 1390 2760 1190 Z' },
      { kind: 'water', path: 'M2820 1180 Q2900 1090 3040 1120 Q3200 1140 3190 1250 Q3160 1350 3010 1340 Q2820 1330 2820 1180 Z' },
      {
        kind: 'water',
        road: 130,
        path: 'M-120 1300 C320 1260 520 1560 980 1600 S1500 1700 1740 1680 S2400 1560 2680 1700 S3200 1760 3600 1560',
      },
      { kind: 'stone', road: 84, path: 'M1728 1570 L1728 1790' },
      {
        kind: 'stone',
        path: 'M1330 760 Q1420 640 1580 650 L1880 650 Q2040 640 2120 760 Q2190 900 2110 1020 Q2030 1130 1880 1120 L1580 1120 Q1420 1130 1340 1010 Q1270 890 1330 760 Z',
      },
    ],
  },
  [
    { kind: 'gate', x: 1728, y: 288, size: 1.25 },
    ...braziers(FIRES.town),
    // round the square
    { kind: 'slate', x: 1488, y: 624, size: 1.15 },
    { kind: 'clay', x: 1968, y: 624, size: 1.15 },
    { kind: 'clay', x: 1248, y: 752, size: 1.1, yaw: 16 },
    { kind: 'slate', x: 2208, y: 752, size: 1.1, yaw: -16 },
    { kind: 'slate', x: 1176, y: 1088, size: 1.1, yaw: 14 },
    { kind: 'clay', x: 2280, y: 1088, size: 1.1, yaw: -14 },
    { kind: 'blossom', x: 1728, y: 880, size: 1.5 },
    { kind: 'blossom', x: 1416, y: 800 },
    { kind: 'blossom', x: 2040, y: 800 },
    { kind: 'blossom', x: 1416, y: 1056 },
    { kind: 'blossom', x: 2040, y: 1056 },
    { kind: 'bush', x: 1608, y: 608, size: 0.85 },
    { kind: 'bush', x: 1848, y: 608, size: 0.85 },
    // the lane to the west
    { kind: 'slate', x: 1032, y: 784, size: 1.05 },
    { kind: 'clay', x: 696, y: 784, size: 1.1, yaw: 10 },
    { kind: 'slate', x: 504, y: 880, size: 1.05, yaw: 16 },
    { kind: 'clay', x: 744, y: 1072, size: 1.05, yaw: 10 },
    ...fence(840, 764, 1),
    ...fence(528, 1052, 2),
    // the lane to the east
    { kind: 'clay', x: 2472, y: 784, size: 1.05 },
    { kind: 'slate', x: 2760, y: 768, size: 1.1, yaw: -10 },
    { kind: 'clay', x: 3000, y: 736, size: 1.05, yaw: -14 },
    ...fence(2880, 732, 1),
    ...fence(2664, 1052, 2),
    // gardens before the river
    { kind: 'slate', x: 1488, y: 1424, size: 1.05, yaw: 8 },
    { kind: 'clay', x: 1992, y: 1424, size: 1.05, yaw: -8 },
    ...fence(1296, 1404, 2),
    ...fence(2112, 1404, 2),
    // beyond it
    { kind: 'clay', x: 1176, y: 1872, size: 1.05, yaw: 10 },
    { kind: 'slate', x: 1416, y: 1888, size: 1.05, yaw: 6 },
    { kind: 'slate', x: 2088, y: 1904, size: 1.05, yaw: -8 },
    { kind: 'clay', x: 2328, y: 1920, size: 1.05, yaw: -12 },
    { kind: 'rock', x: 1632, y: 1600 },
    { kind: 'rock', x: 1824, y: 1776 },
    { kind: 'lily', x: 2952, y: 1232 },
    { kind: 'lily', x: 3072, y: 1264 },
    { kind: 'lily', x: 3048, y: 1184, size: 0.85 },
    { kind: 'lily', x: 600, y: 1488 },
    { kind: 'lily', x: 1272, y: 1664, size: 0.85 },
    { kind: 'lily', x: 2472, y: 1648 },
  ],
  [
    { x: 300, y: 260, rx: 620, ry: 420, kinds: ['pine', 'pine', 'oak', 'maple'], count: 90 },
    { x: 3140, y: 260, rx: 620, ry: 420, kinds: ['pine', 'oak', 'maple', 'maple'], count: 90 },
    { x: 1728, y: 60, rx: 1000, ry: 130, kinds: ['pine', 'pine', 'oak'], count: 60 },
    { x: 200, y: 2160, rx: 620, ry: 260, kinds: ['oak', 'pine', 'bush'], count: 50 },
    { x: 3260, y: 2160, rx: 620, ry: 260, kinds: ['oak', 'maple', 'bush'], count: 50 },
    { x: 40, y: 1150, rx: 130, ry: 700, kinds: ['oak', 'pine'], count: 40 },
    { x: 3430, y: 1150, rx: 120, ry: 700, kinds: ['oak', 'pine'], count: 40 },
    { x: 900, y: 2380, rx: 760, ry: 110, kinds: ['oak', 'bush'], count: 30 },
    { x: 2560, y: 2380, rx: 760, ry: 110, kinds: ['oak', 'bush'], count: 30 },
    { x: 1200, y: 460, rx: 380, ry: 110, kinds: ['bush', 'blossom', 'oak'], count: 9, apart: 130 },
    { x: 2260, y: 460, rx: 380, ry: 110, kinds: ['bush', 'blossom', 'oak'], count: 9, apart: 130 },
    { x: 500, y: 1200, rx: 420, ry: 200, kinds: ['bush', 'oak', 'blossom', 'blossom'], count: 16, apart: 130 },
    { x: 2640, y: 1440, rx: 760, ry: 160, kinds: ['bush', 'oak', 'rock', 'blossom'], count: 18, apart: 140 },
    { x: 1000, y: 1440, rx: 420, ry: 130, kinds: ['bush', 'oak', 'rock'], count: 12, apart: 130 },
    { x: 1728, y: 2080, rx: 1000, ry: 150, kinds: ['oak', 'bush', 'bush', 'rock'], count: 22, apart: 150 },
  ],
);

export const town: SampleMap = {
  id: 1,
  name: '翠谷镇',
  cls: 1,
  land,
  safe: 'M0 0 H3456 V2464 H0 Z',
  born: { x: 35, y: 31 },
  portals: [
    { x: 36, y: 9, to: { mapId: 2, x: 50, y: 84 } },
    { x: 36, y: 70, to: { mapId: 3, x: 32, y: 13 } },
  ],
  haunts: [],
  strollers: [],
};
