import type { Rows } from '../../tables.ts';

/** After how many felled beasts a cloth grows, and how often. */
export const GROWS = { each: 50, most: 20 } as const;
/** What it has grown by in the end. */
export const rows: Rows<'attgrowup'> = {
  1: { name: '星辉渐盛', txt: `穿着它每猎杀${GROWS.each}只怪物，星光更盛一分，至多${GROWS.most}分。`, attribute: '1#1000|6#20|7#40' },
};
