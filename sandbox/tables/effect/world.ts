// Effects of the scene. Those of skills have the numbers of their pictures (see sandbox/art/effects.ts); the others are asked for by the game.
import type { EffectRow } from '../../../src/tables/looks.ts';
import type { Rows } from '../../tables.ts';
import { HIGH, RANKS, rows as ranks } from '../junxian/ranks.ts';

/** In its own colour, then in those of the qualities. */
const COLORS = 10;
const PICTURES = 30;
/** Stands with what else shines round a role. */
const FORMATION = 10021;
const pictures = Array.from({ length: COLORS * PICTURES }, (_, i): EffectRow => {
  const model = 10001 + Math.floor(i / PICTURES) * 1000 + (i % PICTURES);
  // A blade goes where it is swung.
  return { id: model, model, ...(i % PICTURES === 0 && { turns: 1 }) };
});
/** Sounds of a new level, and of a hero who is called or sent back. */
const [GROWN, COMING] = [11, 10];
/** The game puts some effects at a distance, which their `ox` and `oy` take back. */
const asked: EffectRow[] = [
  { id: 1, model: 10007, flat: 1 },
  { id: 333, model: 16019, oy: -100 },
  { id: 334, model: 13010 },
  { id: 335, model: 14010 },
  { id: 384, model: 10005, sound: GROWN },
  { id: 450, model: 12005 },
  { id: 451, model: 12005, ox: -40, oy: 130 },
  { id: 452, model: 10009 },
  { id: 460, model: 10008, flat: 1 },
  { id: 500, model: 10011, ox: 280, oy: 150 },
  { id: 701, model: 10019, ox: 160, oy: 150, flat: 1 },
  { id: 702, model: 15019, ox: 160, oy: 150, flat: 1 },
  { id: 711, model: 10018, ox: 215, oy: 185, flat: 1 },
  { id: 10450, model: 12026, sound: COMING },
  { id: 10451, model: 12005, ox: 460, oy: 270, sound: COMING },
];
/** The names of high ranks, below the feet. */
const named = Object.keys(ranks).flatMap((lv): EffectRow[] =>
  Number(lv) < HIGH ? [] : [{ id: RANKS + Number(lv), model: RANKS + Number(lv), oy: -34 }],
);
export const rows: Rows<'effect'> = Object.fromEntries(
  [...pictures.filter(({ id }) => id !== FORMATION), ...asked, ...named].map((row) => [row.id, row]),
);
