// What a role was told by others: whoever reloads the page reads it again. It outlives no server.
import type { Reply } from '../../src/net/module.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import type { Player } from '../game/Player.ts';

export type Line = NonNullable<Reply<typeof Chat, 6004>>;

const MOST = 20;
const lines = new WeakMap<Player['role'], readonly Line[]>();
export const linesOf = ({ role }: Player): readonly Line[] => lines.get(role) ?? [];
export function tellLine(player: Player, line: Line): void {
  player.send(Chat, 6004, line);
  lines.set(player.role, [...linesOf(player), line].slice(-MOST));
}
