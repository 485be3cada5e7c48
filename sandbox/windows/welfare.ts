// The invitation code comes before its window.
import { User } from '../../src/net/modules/user.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';

export const asked = { [UIType.invitationCode]: (player: Player) => player.send(User, 1025, 'CG7X2K9A') };
