// The steps of the weekly hunt: whose beast, and where the wandering NPC waits who knows the way to it.
import { field } from '../maps/field.ts';
import { FIRST_HUNTED, HUNTED } from '../world/beasts.ts';

/** The steps of a ring. */
export const RING = 4;
/** One steps out of the teleport right beside the hunter. */
const at = (deliver: number, x: number, y: number) => ({ map: field.id, deliver, x, y });
/** In the south, at the camp, among the stones, in the sands. */
const PLACES = [at(3, 39, 69), at(4, 19, 69), at(5, 85, 69), at(6, 27, 27)];
export const STEPS = HUNTED.map(([name], i) => ({ name, monsterId: FIRST_HUNTED + i, place: PLACES[i % RING] as (typeof PLACES)[number] }));
/** The instance of a step. */
export const instanceOf = (step: number): number => 40000 + step;
