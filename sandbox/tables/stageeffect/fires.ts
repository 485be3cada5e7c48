import { FIRES, GROUND_FIRE } from '../../maps/fires.ts';
import { town } from '../../maps/town.ts';
import { war } from '../../maps/war.ts';
import type { Rows } from '../../tables.ts';

/** From the foot of a brazier to its bowl. */
const BOWL = -40;
const all = [...FIRES.town.map((at) => ({ stageid: town.id, ...at })), ...FIRES.war.map((at) => ({ stageid: war.id, ...at }))];
export const rows: Rows<'stageeffect'> = Object.fromEntries(all.map((row, i) => [i + 1, { ...row, eid: GROUND_FIRE, offsetY: BOWL }]));
