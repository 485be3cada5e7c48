import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels } from '../gains.ts';

const JADE = 92006;
/** In the order of the list: what wakes, and what it does then. */
const WAKES: readonly (readonly [slot: number, icon: string, tips: (level: number) => string])[] = [
  [1, 'tasselled-sword', (n) => `出手时有${n * 2}%几率追加一击`],
  [5, 'armor-upgrade', (n) => `受到的伤害降低${n}%`],
  [4, 'brain-freeze', (n) => `抵抗眩晕的几率提高${n * 3}%`],
  [8, 'heart-necklace', (n) => `每秒恢复${n * 40}点生命`],
  [2, 'shield-echoes', (n) => `格挡几率提高${n * 2}%`],
  [3, 'fire-ring', (n) => `暴击几率提高${n}%`],
  [6, 'belt', (n) => `生命上限提高${n}%`],
  [7, 'wingfoot', (n) => `移动速度提高${n}%`],
  [11, 'relic-blade', (n) => `击败敌人后恢复${n * 50}点生命`],
  [31, 'dragon-orb', (n) => `受到的法术伤害降低${n}%`],
];
export const rows: Rows<'zhuhun'> = bySlot(
  WAKES.map(([slot]) => slot),
  (slot) => {
    const sort = WAKES.findIndex(([one]) => one === slot);
    const [, specialIcon, tips] = WAKES[sort] as (typeof WAKES)[number];
    return levels(8, (level) => {
      const needs = level > 1 ? Math.min(100, 50 + level * 5) : 25;
      return {
        ...{ type: slot, level, sort, attribute: gains(slot, 12 * level), cost: `${JADE}#${level * 2}` },
        ...{ condition: `${10000 + needs}`, condition1: `${70000 + needs}`, specialIcon, specialTips: tips(level) },
      };
    });
  },
);
