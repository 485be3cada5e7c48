// The gallery looks at the player as others do.
import { Chat } from '../../src/net/modules/chat.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';
import { seen } from '../roles/seen.ts';

const look = (player: Player) => player.send(Chat, 6007, { roleType: 1, roleInfoBean: seen(player, 1), sevenStarBeans: [] });

export const asked = {
  [UIType.otherPomo]: look,
  [UIType.otherPlayer]: look,
  [UIType.otherZodiac]: look,
  [UIType.otherShishen]: look,
  [UIType.otherArtifacts]: look,
};
