// A hall with a guard: his group says how often a day he leaves something.
import { guardedHall } from '../maps/halls.ts';
import { door } from '../world/doors.ts';
import { letToLeaders } from '../world/entering.ts';

door(guardedHall.id, (player, mapId) => letToLeaders(player, mapId));
