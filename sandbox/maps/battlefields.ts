// Where players fight each other: each battle has a map of its own class on land that lies elsewhere, without safe ground or ways out.
import { Battlefield } from '../../src/tables/maps.ts';
import { SITES } from '../crossServer/plays.ts';
import { huntGround, rounds } from './halls.ts';
import { islet } from './lands.ts';
import { fence, plant } from './plant.ts';
import { town } from './town.ts';
import type { Land, Placed, SampleMap } from './types.ts';
import { valleys } from './valley.ts';
import { war } from './war.ts';

const battlefield = (id: number, name: string, cls: number, like: SampleMap, more: Partial<SampleMap> = {}): SampleMap => ({
  ...{ id, name, cls, apart: true, battle: true, land: like.land, set: like.set ?? like.id, born: like.born },
  ...{ safe: '', portals: [], haunts: [], strollers: [], ...more },
});

export const arena = battlefield(7400, '王者擂台', Battlefield.ladder, huntGround, { born: { x: 15, y: 16 } });
/** The town as it was once, without anybody to talk to. */
export const oldTown = battlefield(418, '起始镇', Battlefield.town, town);
/** Guilds fight for the prize in its middle. */
export const summit = battlefield(8600, '灵气之巅', Battlefield.prize, huntGround);
/** Snow and blossoms in the middle of the sea, with a terrace for each stronghold. */
const TERRACES = ['M1536 1000', 'M600 560', 'M2520 560', 'M648 1648', 'M2472 1648'];
const isleLand = plant(
  {
    ...{ width: war.land.width, height: war.land.height, base: 'snow' },
    areas: [
      {
        ...{ kind: 'water', road: 560 },
        path: `M100 -20 Q800 -90 1536 -30 Q2300 -100 2980 -20 Q3120 700 2960 1100 Q3080 1700 2950 2190
          Q2300 2290 1536 2200 Q700 2290 110 2190 Q-40 1500 110 1100 Q-20 600 100 -20 Z`,
      },
      {
        kind: 'stone',
        road: 56,
        path: TERRACES.slice(1)
          .map((to) => `M1536 1000 ${to.replace('M', 'L')}`)
          .join(' '),
      },
      { kind: 'stone', road: 56, path: 'M1536 400 L1536 1840 M700 1200 L1536 1000 L2400 880' },
      { kind: 'jade', road: 330, path: TERRACES.map((at) => `${at} l1 0`).join(' ') },
    ],
  },
  [],
  [{ x: 1536, y: 1100, rx: 1150, ry: 820, kinds: ['blossom', 'snowpine', 'snowpine', 'crystal'], count: 120, apart: 120 }],
);
/** Guilds hold its strongholds. */
export const island = battlefield(9100, '浮雪仙岛', Battlefield.race, war, { land: isleLand, set: 16 });
/** Guilds fight for it against its lord. */
export const territory = battlefield(6900, '玄铁矿原', Battlefield.territory, huntGround);
/** The statue stands in the gate of the palace. */
export const PALACE_GATE = { x: 32, y: 22 };
/** Who lets the conquerors in. */
export const GATEKEEPER = { x: 29, y: 24 };
/** The land of the old battlefield in summer. The palace stands behind its wall, which has a gap at the gate. */
const castleLand: Land = {
  ...{ width: war.land.width, height: war.land.height, base: 'grass', areas: war.land.areas },
  get things() {
    const y = (PALACE_GATE.y - 1) * 32 + 16;
    const [left, right] = [(PALACE_GATE.x - 1) * 48, (PALACE_GATE.x + 2) * 48];
    const far = war.land.things.filter((thing) => thing.kind !== 'gate' && Math.abs(thing.y - y) > 48);
    const green = far.map((thing): Placed => (thing.kind === 'snowpine' ? { ...thing, kind: thing.x % 96 ? 'oak' : 'pine' } : thing));
    const wall = [...fence(left - 40 - 21 * 64, y, 22, 'wall'), ...fence(right + 40, y, 22, 'wall')];
    const palace: Placed = { kind: 'palace', x: 1536, y: 368 };
    return [...green, ...wall, palace].sort((a, b) => a.y - b.y);
  },
};
/** Guilds fight for the throne in its palace: the castle of the own server, and that of all servers. */
export const castles = [
  battlefield(1025, '主城', Battlefield.castle, war, { land: castleLand, set: 10 }),
  battlefield(1027, '跨服主城', Battlefield.castle, war, { land: castleLand, set: 10 }),
];
const { forest, snow, sand } = rounds;
/** Of several servers. */
export const crossServer = {
  island: battlefield(7057, '孤岛', Battlefield.island, huntGround, { land: islet, set: 17 }),
  contest: battlefield(7058, '决战台', Battlefield.contest, snow),
  canyon: battlefield(7061, '勇者峡谷', Battlefield.canyon, sand, {
    haunts: SITES.map(({ x, y, monsterId }) => ({ monsterId, x, y, count: 1, radius: 0 })),
  }),
  guilds: battlefield(7050, '逐鹿原', Battlefield.guilds, forest),
};

/** Where players stand together against beasts; the undead have a class of their own. */
const [PLAIN, UNDEAD] = [2, 82];
export const defences = [
  battlefield(7010, '翠谷关', PLAIN, valleys[0] as SampleMap, { awaits: true }),
  battlefield(8010, '翠谷关·英雄', PLAIN, valleys[0] as SampleMap, { awaits: true }),
];
const middle = { born: { x: 15, y: 16 }, awaits: true } as const;
export const pigLand = battlefield(10010, '灵猪坡', PLAIN, huntGround, middle);
export const soulLand = battlefield(11010, '游魂原', PLAIN, snow, middle);
export const undeadLand = battlefield(34010, '枯骨林', UNDEAD, forest, middle);
export const battlefields = [
  // One a line.
  arena,
  oldTown,
  summit,
  island,
  territory,
  ...Object.values(crossServer),
  ...castles,
  ...defences,
  pigLand,
  soulLand,
  undeadLand,
];
