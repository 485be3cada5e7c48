// A hall with a guard: his group says how often a day he leaves something.
import { guardedHall } from '../maps/halls.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letIn, needsFeet } from '../world/entering.ts';

const { mapPlay } = sampleTables();
door(guardedHall.id, (player, mapId) => {
  if (!conditionHolds(player, mapPlay[mapId]?.condition)) player.refuse('尚未满足进入条件');
  needsFeet(player);
  letIn(player, mapId);
});
