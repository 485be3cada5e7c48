// Places apart from the world, where a leader waits in the middle: the dark halls, and the ring for those who fight alone.
import { HUNT_MAP } from '../../src/tables/maps.ts';
import { plant } from './plant.ts';
import { town } from './town.ts';
import type { Ground, Kind, Land, SampleMap } from './types.ts';

const MIDDLE = { x: 15, y: 16 };

function round(base: Ground, floor: Ground, kind: Kind): Land {
  const pillar = (x: number, y: number) => ({ kind: 'rock' as const, x, y, size: 1.3 });
  return plant(
    {
      width: 1440,
      height: 1152,
      base,
      areas: [
        { kind: floor, path: 'M260 440 Q300 160 720 150 Q1140 160 1180 440 Q1160 740 720 750 Q280 740 260 440 Z' },
        { kind: floor, road: 90, path: 'M720 700 L720 1080' },
      ],
    },
    [pillar(432, 304), pillar(1008, 304), pillar(432, 624), pillar(1008, 624)],
    [
      { x: 720, y: 20, rx: 780, ry: 70, kinds: [kind], count: 40 },
      { x: 60, y: 580, rx: 130, ry: 620, kinds: [kind, kind, 'rock'], count: 40 },
      { x: 1380, y: 580, rx: 130, ry: 620, kinds: [kind, kind, 'rock'], count: 40 },
      { x: 330, y: 1020, rx: 280, ry: 140, kinds: [kind], count: 20 },
      { x: 1110, y: 1020, rx: 280, ry: 140, kinds: [kind], count: 20 },
    ],
  );
}
const hall = (id: number, name: string, land: Land, monsterId?: number): SampleMap => ({
  id,
  name,
  cls: 2,
  apart: true,
  land,
  safe: 'M600 860 L840 860 L840 1152 L600 1152 Z',
  born: { x: 15, y: 28 },
  // Out again, to wherever one came from.
  portals: [{ x: 15, y: 34, to: { mapId: town.id, ...town.born } }],
  haunts: monsterId ? [{ monsterId, ...MIDDLE, count: 1, radius: 2 }] : [],
  strollers: [],
});

export const halls = [
  hall(4, '幽冥殿', round('forest', 'stone', 'pine'), 121),
  hall(5, '寒霜殿', round('snow', 'stone', 'snowpine'), 122),
  hall(6, '流沙殿', round('sand', 'dirt', 'rock'), 123),
  hall(7, '焚天殿', round('dirt', 'stone', 'maple'), 124),
];
/** Whoever guards it gives way a few times a day. */
export const guardedHall = { ...hall(4901, '镇魂殿', (halls[3] as SampleMap).land, 158), set: 7, cls: 90 };
/** The altar of the demons, which several servers share. */
export const altars = [
  hall(11, '恶魔祭坛·外坛', round('dirt', 'stone', 'rock'), 181),
  hall(12, '恶魔祭坛·内坛', round('sand', 'stone', 'rock'), 182),
];
/** The garden of all servers, where two demons take turns, and the gorge with three leaders. */
export const garden: SampleMap = {
  ...hall(13, '世界花园', (halls[0] as SampleMap).land),
  set: 4,
  haunts: [
    { monsterId: 241, x: 11, y: 14, count: 1, radius: 1 },
    { monsterId: 242, x: 19, y: 14, count: 1, radius: 1 },
  ],
};
export const gorge: SampleMap = {
  ...hall(14, '百雄谷', (halls[1] as SampleMap).land),
  set: 5,
  haunts: [
    { monsterId: 243, x: 10, y: 13, count: 1, radius: 1 },
    { monsterId: 244, x: 20, y: 13, count: 1, radius: 1 },
    { monsterId: 245, x: 15, y: 20, count: 1, radius: 1 },
  ],
};
/** Whom one meets here is up to the instance. */
export const ring = hall(8, '试炼场', round('grass', 'dirt', 'pine'));
/** Where the weekly hunt finds its beast. */
export const huntGround = { ...hall(26, '围猎场', ring.land), set: ring.id, cls: HUNT_MAP };
export const ringHaunt = (monsterId: number): SampleMap['haunts'] => [{ monsterId, ...MIDDLE, count: 1, radius: 2 }];
/** Where one trains: easy beasts, close together. */
export const trainings = (
  [
    [21, '初级练功房', 101],
    [22, '中级练功房', 102],
    [23, '高级练功房', 103],
  ] as const
).map(([id, name, monsterId]) => ({
  ...hall(id, name, ring.land),
  set: ring.id,
  haunts: [{ monsterId, ...MIDDLE, count: 16, radius: 6 }],
}));
/** Where a treasure book leads. */
export const digSite = { ...hall(24, '藏宝沙谷', (halls[2] as SampleMap).land), set: 6 };
/** Where the members of guilds meet. */
export const guildYard = hall(116, '行会驻地', round('grass', 'stone', 'maple'));
