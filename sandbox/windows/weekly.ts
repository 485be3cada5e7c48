// With what the gallery opens the windows of the weekly hunt.
import { Long } from '../../src/net/Long.ts';
import { acceptStep, found } from '../beastHunt/hunt.ts';
import { instanceOf } from '../beastHunt/steps.ts';
import type { Player } from '../game/Player.ts';

const duplicateId = instanceOf(1);
export const opened = {
  647: [{ duplicateId, teamId: Long.from(1) }],
  651: [{ dupId: duplicateId, lookOtherTeam: false }],
  703: [null, 3],
};
export const asked = {
  651: (player: Player) => found(player, duplicateId),
  703: (player: Player) => acceptStep(player, 1),
};
