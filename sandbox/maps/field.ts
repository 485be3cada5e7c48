// 荒原猎场: the hunting field. The road from the town winds north past ever stronger beasts to the dragon's waste.
import { fence, plant } from './plant.ts';
import type { SampleMap } from './types.ts';

const land = plant(
  {
    name: '荒原猎场',
    width: 4800,
    height: 3040,
    base: 'grass',
    areas: [
      { kind: 'forest', path: 'M-80 1500 Q400 1380 900 1560 Q1240 1700 1180 2060 Q1080 2440 560 2520 Q200 2560 -80 2400 Z' },
      { kind: 'forest', path: 'M3700 1640 Q4160 1460 4900 1600 L4900 2500 Q4300 2560 3900 2360 Q3540 2100 3700 1640 Z' },
      { kind: 'forest', path: 'M-80 -80 L1500 -80 Q1440 200 1100 260 Q500 320 -80 700 Z' },
      { kind: 'sand', path: 'M2700 -80 L4900 -80 L4900 1180 Q4300 1280 3780 1100 Q3300 980 3060 620 Q2760 360 2700 -80 Z' },
      { kind: 'dirt', path: 'M3620 420 Q3900 260 4240 380 Q4440 520 4300 720 Q4020 880 3720 760 Q3480 600 3620 420 Z' },
      {
        kind: 'water',
        path: `M1560 1100 Q1760 900 2060 960 Q2360 1020 2320 1240 Q2260 1440 1940 1420 Q1600 1400 1570 1250
          C1300 1230 1100 1360 800 1300 S300 1100 -120 1180 L-120 1070 C300 990 520 1130 800 1190 S1300 1110 1560 1100 Z`,
      },
      {
        kind: 'dirt',
        road: 60,
        path: `M2424 3120 L2424 2960 C2400 2640 2500 2460 2420 2240 S2180 1900 2420 1700 S2820 1500 2760 1280 S2500 900 2520 700 S2340 420 2352 260
          M2430 2260 C2000 2200 1700 2320 1400 2180 S1100 1960 900 1960 M2440 1690 C2900 1800 3300 1960 3700 1900 S4080 1960 4200 2020
          M2740 1180 C3000 1100 3180 1000 3440 820 M2520 740 C2100 700 1700 760 1300 640 S900 520 700 560`,
      },
    ],
  },
  [
    { kind: 'gate', x: 2352, y: 256, size: 1.2 },
    // the hunters' huts by the entrance
    { kind: 'clay', x: 2160, y: 2592, size: 1.1, yaw: 12 },
    { kind: 'slate', x: 2688, y: 2576, size: 1.05, yaw: -12 },
    { kind: 'blossom', x: 2328, y: 2528 },
    // a ring of stones where the roads part
    { kind: 'rock', x: 2568, y: 1552, size: 1.3 },
    { kind: 'rock', x: 2280, y: 1584, size: 1.3 },
    { kind: 'rock', x: 2256, y: 1776, size: 1.15 },
    { kind: 'rock', x: 2568, y: 1840, size: 1.15 },
    { kind: 'blossom', x: 2400, y: 1040 },
    { kind: 'blossom', x: 2376, y: 1344, size: 1.15 },
    { kind: 'blossom', x: 1896, y: 1520 },
    ...fence(2136, 2684, 3),
    ...fence(2592, 2684, 3),
    { kind: 'lily', x: 1800, y: 1120 },
    { kind: 'lily', x: 2088, y: 1264 },
    { kind: 'lily', x: 1920, y: 1328, size: 0.85 },
    { kind: 'rock', x: 3576, y: 448, size: 1.5 },
    { kind: 'rock', x: 3768, y: 304, size: 1.5 },
    { kind: 'rock', x: 4152, y: 288, size: 1.5 },
    { kind: 'rock', x: 4368, y: 464, size: 1.5 },
    { kind: 'rock', x: 4344, y: 736, size: 1.5 },
    { kind: 'rock', x: 4032, y: 864, size: 1.5 },
  ],
  [
    { x: 2400, y: 20, rx: 2600, ry: 80, kinds: ['pine', 'pine', 'rock'], count: 70 },
    { x: 600, y: 100, rx: 760, ry: 260, kinds: ['pine', 'pine', 'oak'], count: 70 },
    { x: 30, y: 1440, rx: 110, ry: 1500, kinds: ['pine', 'oak'], count: 60 },
    { x: 4780, y: 2000, rx: 110, ry: 900, kinds: ['maple', 'oak'], count: 44 },
    { x: 4780, y: 600, rx: 90, ry: 600, kinds: ['rock'], count: 16 },
    { x: 1100, y: 2930, rx: 1200, ry: 150, kinds: ['oak', 'oak', 'bush'], count: 60 },
    { x: 3700, y: 2930, rx: 1200, ry: 150, kinds: ['oak', 'maple', 'bush'], count: 60 },
    { x: 560, y: 1980, rx: 640, ry: 420, kinds: ['oak', 'pine', 'bush', 'pine'], count: 50, apart: 170 },
    { x: 4260, y: 2020, rx: 620, ry: 400, kinds: ['maple', 'maple', 'oak', 'bush'], count: 50, apart: 170 },
    { x: 3900, y: 560, rx: 1000, ry: 560, kinds: ['rock'], count: 26, apart: 260 },
    { x: 2900, y: 2340, rx: 1200, ry: 400, kinds: ['oak', 'bush', 'bush', 'rock', 'blossom'], count: 30, apart: 240 },
    { x: 1700, y: 1800, rx: 700, ry: 300, kinds: ['oak', 'bush', 'rock'], count: 14, apart: 240 },
    { x: 1500, y: 500, rx: 900, ry: 380, kinds: ['oak', 'pine', 'bush', 'rock'], count: 24, apart: 220 },
    { x: 3300, y: 1400, rx: 700, ry: 240, kinds: ['bush', 'rock', 'oak'], count: 14, apart: 220 },
    { x: 700, y: 900, rx: 600, ry: 200, kinds: ['oak', 'bush', 'rock'], count: 14, apart: 220 },
  ],
);

export const field: SampleMap = {
  id: 2,
  name: '荒原猎场',
  cls: 1,
  land,
  safe: 'M2160 2600 L2700 2600 L2700 3040 L2160 3040 Z',
  born: { x: 50, y: 84 },
  portals: [
    { x: 50, y: 88, to: { mapId: 1, x: 36, y: 12 } },
    { x: 49, y: 8, to: { mapId: 3, x: 32, y: 58 } },
  ],
  haunts: [
    { monsterId: 101, x: 62, y: 74, count: 14, radius: 8 },
    { monsterId: 108, x: 34, y: 80, count: 12, radius: 5 },
    { monsterId: 102, x: 38, y: 62, count: 10, radius: 8 },
    { monsterId: 109, x: 56, y: 48, count: 10, radius: 6 },
    { monsterId: 103, x: 18, y: 62, count: 10, radius: 8 },
    { monsterId: 116, x: 14, y: 76, count: 6, radius: 5 },
    { monsterId: 104, x: 87, y: 60, count: 10, radius: 7 },
    { monsterId: 117, x: 86, y: 71, count: 6, radius: 4 },
    { monsterId: 105, x: 26, y: 20, count: 10, radius: 8 },
    // From the old battlefield, through the gate; so far from it that nobody is led out by a fight.
    { monsterId: 106, x: 45, y: 18, count: 10, radius: 7 },
    { monsterId: 110, x: 82, y: 18, count: 1, radius: 2 },
    { monsterId: 111, x: 72, y: 42, count: 1, radius: 2 },
    { monsterId: 112, x: 60, y: 24, count: 1, radius: 2 },
    { monsterId: 113, x: 92, y: 31, count: 1, radius: 2 },
    { monsterId: 115, x: 12, y: 42, count: 1, radius: 2 },
    { monsterId: 211, x: 56, y: 76, count: 5, radius: 9 },
    { monsterId: 212, x: 74, y: 58, count: 5, radius: 9 },
    { monsterId: 213, x: 34, y: 26, count: 4, radius: 9 },
  ],
  strollers: [
    { name: '林小满', career: 1, sex: 2, level: 9, x: 60, y: 76, radius: 12 },
    { name: '陆九针', career: 2, sex: 1, level: 16, x: 40, y: 64, radius: 12, member: 5 },
  ],
};
