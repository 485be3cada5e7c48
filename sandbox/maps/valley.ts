// 翠谷商路 and 跨服商路: long roads, one between woods for this server, one through dry land for all. Carts go from its south to its north.
import { plant } from './plant.ts';
import { town } from './town.ts';
import type { Ground, Kind, Land, SampleMap, Spot } from './types.ts';

type Look = { name: string; base: Ground; beside: Ground; road: Ground; woods: Kind[]; grove: Kind[] };
const road = ({ name, base, beside, road, woods, grove }: Look): Land =>
  plant(
    {
      name,
      width: 1920,
      height: 3072,
      base,
      areas: [
        { kind: beside, path: 'M-80 1900 Q500 1800 620 2200 Q560 2600 -80 2700 Z' },
        { kind: beside, path: 'M2000 900 Q1400 860 1340 1200 Q1400 1600 2000 1700 Z' },
        { kind: road, road: 110, path: 'M960 3140 L960 2800 C960 2500 700 2300 760 2000 S1240 1600 1180 1300 S800 900 900 600 L960 300' },
        { kind: 'stone', path: 'M760 220 Q960 140 1160 220 Q1200 340 1100 420 Q960 460 820 420 Q720 340 760 220 Z' },
      ],
    },
    [{ kind: 'gate', x: 960, y: 256, size: 1.2 }],
    [
      { x: 960, y: 20, rx: 1060, ry: 90, kinds: woods, count: 50 },
      { x: 40, y: 1500, rx: 150, ry: 1600, kinds: woods, count: 110 },
      { x: 1880, y: 1500, rx: 150, ry: 1600, kinds: [...woods, ...grove], count: 110 },
      { x: 340, y: 2300, rx: 260, ry: 380, kinds: [...woods, 'rock'], count: 30, apart: 150 },
      { x: 1600, y: 1250, rx: 240, ry: 360, kinds: [...grove, 'rock'], count: 30, apart: 150 },
    ],
  );
const green = road({ name: '翠谷', base: 'grass', beside: 'forest', road: 'dirt', woods: ['pine', 'oak'], grove: ['maple'] });
/** Beyond the valley it is dry, but for two groves. */
const dry = road({
  name: '跨服商路',
  base: 'sand',
  beside: 'forest',
  road: 'dirt',
  woods: ['rock', 'deadwood', 'rock'],
  grove: ['maple', 'bush', 'maple'],
});
const START = { x: 20, y: 86 };
/** The cells by which carts go. */
export const ROAD: readonly Spot[] = [
  { x: 16, y: 64 },
  { x: 24, y: 42 },
  { x: 18, y: 22 },
  { x: 20, y: 11 },
];
/** What grows beside the road. */
const crops = [
  { monsterId: 211, x: 20, y: 74, count: 3, radius: 5 },
  { monsterId: 212, x: 22, y: 36, count: 3, radius: 5 },
  { monsterId: 213, x: 18, y: 18, count: 3, radius: 5 },
];
const valley = (id: number, name: string, land: Land, set: number, haunts: SampleMap['haunts']): SampleMap => ({
  ...{ id, name, cls: 1, apart: true, set, land, born: START, haunts: [...haunts, ...crops], strollers: [] },
  safe: 'M720 2600 L1200 2600 L1200 3072 L720 3072 Z',
  portals: [{ x: 20, y: 94, to: { mapId: town.id, ...town.born } }],
});
export const valleys = [
  valley(5279, '翠谷商路', green, 9, [
    { monsterId: 103, x: 24, y: 52, count: 3, radius: 4 },
    { monsterId: 104, x: 17, y: 30, count: 3, radius: 4 },
  ]),
  valley(6077, '跨服商路', dry, 15, [
    { monsterId: 105, x: 24, y: 52, count: 4, radius: 4 },
    { monsterId: 106, x: 17, y: 30, count: 4, radius: 4 },
  ]),
];
