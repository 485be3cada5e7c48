// The gallery looks at the player as others do.
import { Chat } from '../../src/net/modules/chat.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';
import { look } from '../roles/seen.ts';

const view = (player: Player) => player.send(Chat, 6007, look(player, 1));

export const asked = {
  [UIType.otherPomo]: view,
  [UIType.otherPlayer]: view,
  [UIType.otherZodiac]: view,
  [UIType.otherShishen]: view,
  [UIType.otherArtifacts]: view,
};
