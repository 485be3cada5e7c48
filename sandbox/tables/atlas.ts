// The groups of the monster atlas and their levels; both tables of them are made from here.
import type { TujianRow } from '../../src/tables/atlas.ts';

const MONSTERS = [
  ['草原野兔', 4002, '1', 300],
  ['灰狼', 4005, 'attack', 6],
  ['营地骷髅', 4008, 'defence', 5],
  ['岩石巨像', 4009, 'defence', 9],
  ['风沙毒蛛', 4006, 'attack', 9],
  ['魔族小卒', 4007, 'ward', 8],
  ['魔族石将', 4109, 'attack', 14],
  ['沉睡者', 4010, '1', 900],
] as const;
const MOST = 10;
export const GROUPS = MONSTERS.map((_, i) => i + 1);
/** The last ones are lords: their souls are rarer. */
const LORDS = 6;

const gives = (kind: string, n: number): string =>
  ({
    attack: [4, 92, 94].map((id) => `${id}#${n}|${id + 1}#${n * 2}`).join('&'),
    defence: `6#${n}|7#${n * 2}`,
    ward: `20#${n}|21#${n * 2}`,
  })[kind] ?? `1#${n}`;
export const atlasId = (group: number, level: number): number => group * 100 + level;
export const levelsOf = (group: number): TujianRow[] => {
  const [name, model, kind, strength] = MONSTERS[group - 1] ?? (['', 0, '', 0] as const);
  return Array.from({ length: MOST + 1 }, (_, level) => ({
    id: atlasId(group, level),
    group,
    level,
    name,
    icon: `model/${model}`,
    attribute: level ? gives(kind, strength * level) : '',
    cost: `${group > LORDS ? 93412 : 93411}#${2 + level * 2}`,
    condition: String(10_000 + 20 + group * 5 + level),
    condition2: String(70_000 + 20 + group * 5 + level),
  }));
};
