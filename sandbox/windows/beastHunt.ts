// With what the gallery opens the windows of the weekly hunt.
import { Long } from '../../src/net/Long.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { acceptStep, found } from '../beastHunt/hunt.ts';
import { instanceOf } from '../beastHunt/steps.ts';
import type { Player } from '../game/Player.ts';

const duplicateId = instanceOf(1);
export const opened = {
  [UIType.huntReady]: [{ duplicateId, teamId: Long.from(1) }],
  [UIType.huntTeam]: [{ dupId: duplicateId, lookOtherTeam: false }],
  [UIType.diceTower]: [null, 3],
};
export const asked = {
  [UIType.huntTeam]: (player: Player) => found(player, duplicateId),
  [UIType.diceTower]: (player: Player) => acceptStep(player, 1),
};
