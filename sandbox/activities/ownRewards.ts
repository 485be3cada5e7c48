// Activities that give or sell one thing, by show type.
import type { Player } from '../game/Player.ts';

export const ownRewards = new Map<number, (player: Player, activityId: number) => void>();
