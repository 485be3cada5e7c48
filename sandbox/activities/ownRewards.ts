// Activities with rewards of their own, by show type: one thing that is given or sold, or without any goals what their page numbers.
import type { Player } from '../game/Player.ts';

export const ownRewards = new Map<number, (player: Player, activityId: number, type: number, goal: number) => void>();
/** What their page asks for when it opens. */
export const ownNews = new Map<number, (player: Player, activityId: number) => void>();
