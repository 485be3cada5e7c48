// The lands of places apart: a round floor, a way in from below, and what surrounds them. The same room to fight in everywhere.
import { plant } from './plant.ts';
import type { Area, Ground, Kind, Land, Placed } from './types.ts';

const SIZE = { width: 1440, height: 1152 };
const FLOOR = 'M260 440 Q300 160 720 150 Q1140 160 1180 440 Q1160 735 765 750 L765 1080 Q720 1124 675 1080 L675 750 Q280 735 260 440 Z';
const CORNERS = [
  [432, 304],
  [1008, 304],
  [432, 624],
  [1008, 624],
] as const;
/** Four on the floor, between which one fights. */
const pillars = (kind: Kind, size = 1.3): Placed[] => CORNERS.map(([x, y]) => ({ kind, x, y, size }));

type Open = { base: Ground; floor: Ground; woods: Kind[]; sides?: Kind[]; water?: Area[]; things?: Placed[] };
/** Under the open sky, with woods all round it. */
export const open = ({ base, floor, woods, sides = [...woods, ...woods, 'rock'], water = [], things = pillars('rock') }: Open): Land =>
  plant({ ...SIZE, base, areas: [...water, { kind: floor, path: FLOOR }] }, things, [
    { x: 720, y: 20, rx: 780, ry: 70, kinds: woods, count: 40 },
    { x: 60, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 1380, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 330, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
    { x: 1110, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
  ]);

const water = (road: number, path: string): Area => ({ kind: 'water', road, path });
const LAKE = water(150, 'M-60 900 Q150 840 140 520 Q150 60 720 40 Q1290 60 1300 520 Q1290 840 1500 900');
const lilies = (...places: [x: number, y: number][]): Placed[] => places.map(([x, y]) => ({ kind: 'lily', x, y }));

/** Where the sacred beasts live: by the water, in the fire's colours, among wet rocks, in the snow; and where all four are at home. */
export const domains = [
  open({
    ...{ base: 'grass', floor: 'grass', woods: ['blossom'], water: [LAKE] },
    things: [...pillars('rock'), ...lilies([144, 496], [168, 656], [1296, 432], [1272, 688], [408, 80], [984, 64], [1080, 96])],
  }),
  open({ base: 'forest', floor: 'red', woods: ['maple'], things: pillars('brazier') }),
  open({ base: 'rock', floor: 'rock', woods: ['rock'], water: [LAKE, water(60, 'M330 860 L420 880'), water(50, 'M1010 900 L1120 880')] }),
  open({ base: 'snow', floor: 'ice', woods: ['snowpine'] }),
  open({ base: 'grass', floor: 'stone', woods: ['pine'], things: pillars('column') }),
] as const;
