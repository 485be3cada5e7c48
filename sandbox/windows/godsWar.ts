// The war of gods and demons is near.
import { Long } from '../../src/net/Long.ts';
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';

export const asked = {
  [UIType.godsWarCountdown]: (player: Player) => player.send(Shenmo, 194001, { state: 2, overTime: Long.from(player.game.now + 300_000) }),
};
