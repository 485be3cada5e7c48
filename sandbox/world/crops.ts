// What grows or lies somewhere to be gathered, and is there again a minute later.
import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';
import type { Pair } from '../../src/utils/packed.ts';
import { MOUND } from '../events/digSites.ts';
import type { Beast } from './beasts.ts';

const MINUTE = 60_000;
const crop = (id: number, name: string, model: number, ...[itemId, count]: Partial<Pair>): Beast => {
  const look: MonsterRow = { id, name, type: MonsterKind.gathering, model, head: `${model}`, fixHurt: 2 };
  const still = { level: 1, hp: 1, attack: [0, 0], defence: [0, 0], exp: 0, reach: 0, sight: 0, pause: 0 } as const;
  return { look, ...still, relive: MINUTE, finds: itemId && count ? [{ itemId, count, chance: 100 }] : [] };
};
/** The ore in the field. */
export const ORE = 212;
const [IRON, DUST, LOTUS] = [3041, 3045, 93405];
export const crops: readonly Beast[] = [
  crop(211, '火莲', 4301, LOTUS, 1),
  crop(ORE, '精铁矿', 4302, IRON, 3),
  crop(213, '灵尘晶簇', 4303, DUST, 2),
  crop(MOUND, '藏宝点', 4304),
];
