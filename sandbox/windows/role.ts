// The gallery looks at the player as others do.
import { Chat } from '../../src/net/modules/chat.ts';
import type { Player } from '../game/Player.ts';
import { seen } from '../roles/seen.ts';

const look = (player: Player) => player.send(Chat, 6007, { roleType: 1, roleInfoBean: seen(player, 1), sevenStarBeans: [] });

export const asked = { 328: look, 609: look, 612: look, 618: look, 627: look };
