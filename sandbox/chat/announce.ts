// What runs over everybody's screen: rows of `announce`, with a value for each placeholder.
import { Chat } from '../../src/net/modules/chat.ts';
import type { Game } from '../game/Game.ts';

export const Announcement = { find: 1001, guildWon: 1002, firstFall: 1003, nationWon: 1004, leaderFell: 1005 } as const;
export function announce(game: Game, id: number, ...values: string[]): void {
  for (const one of game.players.values()) one.send(Chat, 6008, [String(id), ...values]);
}
