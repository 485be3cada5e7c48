// Places apart from the world, where somebody waits in the middle: dark halls, towers, lairs, the lands of leaders.
import { HUNT_MAP, Revival } from '../../src/tables/maps.ts';
import { cave, crater, darkHalls, domains as domainLands, open, ruin, summoning, towers as towerLands, village, yard } from './lands.ts';
import { town } from './town.ts';
import type { Ground, Kind, Land, SampleMap } from './types.ts';
import { followerOf, wilds as lands, lordsOf } from './wilds.ts';

/** Of the sacred beasts' domains. */
export const GUARDIANS = [251, 252, 253, 254];
const MIDDLE = { x: 15, y: 16 };
const round = (base: Ground, floor: Ground, kind: Kind): Land => open({ base, floor, woods: [kind] });

const hall = (id: number, name: string, land: Land, monsterId?: number): SampleMap => ({
  id,
  name,
  cls: 2,
  apart: true,
  awaits: true,
  land,
  // The whole way in: it is too narrow to fight there.
  safe: 'M600 736 L840 736 L840 1152 L600 1152 Z',
  born: { x: 15, y: 28 },
  // Out again, to wherever one came from.
  portals: [{ x: 15, y: 34, to: { mapId: town.id, ...town.born } }],
  haunts: monsterId ? [{ monsterId, ...MIDDLE, count: 1, radius: 2 }] : [],
  strollers: [],
});

export const halls = (
  [
    [4, '幽冥殿', 121],
    [5, '寒霜殿', 122],
    [6, '流沙殿', 123],
    [7, '焚天殿', 124],
  ] as const
).map(([id, name, monsterId], i) => hall(id, name, darkHalls[i] as Land, monsterId));
/** Round places under the open sky, on which others have theirs. */
const [forest, snow, sand, blaze] = [
  hall(51, '幽林', round('forest', 'stone', 'pine')),
  hall(52, '霜原', round('snow', 'stone', 'snowpine')),
  hall(53, '沙海', round('sand', 'dirt', 'rock')),
  hall(54, '火谷', round('dirt', 'stone', 'maple')),
];
export const rounds = { forest, snow, sand };
/** Whoever guards it gives way a few times a day. */
export const guardedHall = { ...hall(4901, '镇魂殿', (halls[3] as SampleMap).land, 158), set: 7, cls: 90 };
/** The altar of the demons, which several servers share. */
export const altars = [
  { ...hall(11, '恶魔祭坛·外坛', summoning('stone'), 181), revival: Revival.town },
  { ...hall(12, '恶魔祭坛·内坛', summoning('red'), 182), revival: Revival.town },
];
/** The garden of all servers, where two demons take turns, and the gorge with three leaders. */
export const garden: SampleMap = {
  ...hall(13, '世界花园', forest.land),
  set: forest.id,
  haunts: [
    { monsterId: 241, x: 11, y: 14, count: 1, radius: 1 },
    { monsterId: 242, x: 19, y: 14, count: 1, radius: 1 },
  ],
};
export const gorge: SampleMap = {
  ...hall(14, '百雄谷', snow.land),
  set: snow.id,
  haunts: [
    { monsterId: 243, x: 10, y: 13, count: 1, radius: 1 },
    { monsterId: 244, x: 20, y: 13, count: 1, radius: 1 },
    { monsterId: 245, x: 15, y: 20, count: 1, radius: 1 },
  ],
};
/** Where the weekly hunt finds its beast. */
export const huntGround = { ...hall(26, '围猎场', round('grass', 'dirt', 'pine')), cls: HUNT_MAP };
/** Where one trains: easy beasts, close together. */
export const trainings = (
  [
    [21, '初级练功房', 101],
    [22, '中级练功房', 102],
    [23, '高级练功房', 103],
  ] as const
).map(([id, name, monsterId]) => ({ ...hall(id, name, yard), set: 21, haunts: [{ monsterId, ...MIDDLE, count: 16, radius: 6 }] }));

// Whom one meets in these is up to the instance.
export const waiting = (monsterId: number): SampleMap['haunts'] => [{ monsterId, ...MIDDLE, count: 1, radius: 2 }];
export const towers = {
  magic: hall(41, '通天魔塔', towerLands.magic),
  trial: hall(42, '试炼之塔', towerLands.trial),
  dice: hall(43, '玲珑塔', towerLands.dice),
};
export const lair = hall(44, '兽巢', cave);
export const bossLand = hall(45, '焦土', crater);
const temple = hall(55, '断垣', ruin);
/** Where the leaders come from whom one fights alone. */
export const homes: Record<number, SampleMap | undefined> = {
  131: forest,
  132: forest,
  133: snow,
  134: sand,
  135: temple,
  136: blaze,
  159: temple,
};
/** Where a treasure book leads. */
export const digSite = { ...hall(24, '藏宝沙谷', sand.land), set: sand.id, awaits: false };
/** Where the members of guilds meet. */
export const guildYard = { ...hall(116, '行会驻地', village), awaits: false };
/** The sacred beasts' own lands, each with its guardian, and the one where all four wait. */
export const domains = (['青龙领域', '朱雀领域', '玄武领域', '白虎领域', '四圣绝境'] as const).map((name, i) => {
  const land = domainLands[i] as Land;
  if (i < GUARDIANS.length) return hall(31 + i, name, land, GUARDIANS[i]);
  const corners = GUARDIANS.map((monsterId, at) => ({ monsterId, x: at % 2 ? 19 : 11, y: at > 1 ? 20 : 12, count: 1, radius: 1 }));
  return { ...hall(31 + i, name, land), haunts: corners };
});

/** Behind the rows of the world's hub: who leads there waits on the far side, his followers on the way to him. */
export const wilds = lands.map((wild): SampleMap => {
  const lords = lordsOf(wild);
  return {
    ...hall(wild.id, wild.name, wild.land),
    drops: wild.drops,
    haunts: [
      ...lords.map((monsterId, i) => ({ monsterId, x: 15 + 8 * i - 4 * (lords.length - 1), y: 13, count: 1, radius: 1 })),
      ...[11, 19].map((x) => ({ monsterId: followerOf(wild), x, y: 18, count: 3, radius: 2 })),
    ],
  };
});
