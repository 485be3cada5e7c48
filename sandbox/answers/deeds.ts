// Goals of activities that nothing else counts: beasts that were killed, and rebirths.
import { counts, goalsMoved } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { part } from '../game/answers.ts';
import { growth } from '../roles/growth.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';

const { rein } = sampleTables();
const kills = part('kills', ({ role }) => ({ count: role.level < 80 ? 0 : 260 }));
hunts.push((player) => {
  kills(player).count++;
  goalsMoved(player, GoalType.kills);
});
counts.set(GoalType.kills, (player) => kills(player).count);
counts.set(GoalType.rebirth, (player) => rein[growth(player).rein]?.reinLevel ?? 0);
