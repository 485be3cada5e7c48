import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, MAIN } from '../gains.ts';

const STONE = 92001;
export const rows: Rows<'upStar'> = bySlot(MAIN, (slot) =>
  levels(30, (star) => ({
    attributeShow: gains(slot, 4 * star + (star * star) / 5),
    cost: `${STONE}#${1 + Math.floor(star / 3)}&1#${star * 500}`,
    chance: Math.max(1500, 10_000 - Math.max(0, star - 3) * 450),
    buyCost: '2#20',
    addChance: 500,
    addCost: '2#50',
    addMost: 6,
  })),
);
