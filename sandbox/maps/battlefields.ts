// Where players fight each other: each battle has a map of its own class on land that lies elsewhere, without safe ground or ways out.
import { Battlefield } from '../../src/tables/maps.ts';
import { SITES } from '../crossServer/plays.ts';
import { halls, huntGround } from './halls.ts';
import { fence } from './plant.ts';
import { town } from './town.ts';
import type { Land, SampleMap } from './types.ts';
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
/** Guilds hold its strongholds. */
export const island = battlefield(9100, '浮雪仙岛', Battlefield.race, war);
/** Guilds fight for it against its lord. */
export const territory = battlefield(6900, '玄铁矿原', Battlefield.territory, huntGround);
/** The statue stands in the gate of the palace. */
export const PALACE_GATE = { x: 32, y: 22 };
/** The palace begins behind a fence with a gap at the gate. */
const castleLand: Land = {
  ...{ width: war.land.width, height: war.land.height, base: war.land.base, areas: war.land.areas },
  get things() {
    const y = (PALACE_GATE.y - 1) * 32 + 16;
    const [left, right] = [(PALACE_GATE.x - 1) * 48, (PALACE_GATE.x + 2) * 48];
    const far = war.land.things.filter((thing) => Math.abs(thing.y - y) > 48);
    return [...far, ...fence(left - 40 - 21 * 64, y, 22), ...fence(right + 40, y, 22)].sort((a, b) => a.y - b.y);
  },
};
/** Guilds fight for the throne in its palace: the castle of the own server, and that of all servers. */
export const castles = [
  battlefield(1025, '主城', Battlefield.castle, war, { land: castleLand, set: 10 }),
  battlefield(1027, '跨服主城', Battlefield.castle, war, { land: castleLand, set: 10 }),
];
const [forest = huntGround, snow = huntGround, sand = huntGround] = halls;
/** Of several servers. */
export const crossServer = {
  island: battlefield(7057, '孤岛', Battlefield.island, huntGround),
  contest: battlefield(7058, '决战台', Battlefield.contest, snow),
  canyon: battlefield(7061, '勇者峡谷', Battlefield.canyon, sand, {
    haunts: SITES.map(({ x, y, monsterId }) => ({ monsterId, x, y, count: 1, radius: 0 })),
  }),
  guilds: battlefield(7050, '逐鹿原', Battlefield.guilds, forest),
};

/** Where players stand together against beasts; the undead have a class of their own. */
const [PLAIN, UNDEAD] = [2, 82];
export const defences = [
  battlefield(7010, '翠谷关', PLAIN, valleys[0] as SampleMap),
  battlefield(8010, '翠谷关·英雄', PLAIN, valleys[0] as SampleMap),
];
const middle = { born: { x: 15, y: 16 } };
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
