// What shines round a role: formations, wings and sword arrays. Each is asked for far from its middle, in the world.
import type { Rows } from '../../tables.ts';

const effect = (id: number, model: number, ox: number, oy: number) => ({ id, model, ox, oy, flat: 1 });

export const rows: Rows<'effect'> = {
  653: effect(653, 14020, 160, 150),
  654: effect(654, 13020, 160, 150),
  656: effect(656, 10020, 160, 150),
  10021: effect(10021, 10021, 187, 203),
};
