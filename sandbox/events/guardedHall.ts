// A hall with a guard: his group says how often a day he leaves something.
import { guardedHall } from '../maps/halls.ts';
import { demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letIn, needsFeet } from '../world/entering.ts';

const { mapPlay } = sampleTables();
door(guardedHall.id, (player, mapId) => {
  demand(player, mapPlay[mapId]?.condition);
  needsFeet(player);
  letIn(player, mapId);
});
