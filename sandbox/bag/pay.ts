import type { Player } from '../game/Player.ts';
import { giveAll } from './giveAll.ts';

/** Pays a cost; nothing else changes in the bag. */
export const spend = (player: Player, cost: string | undefined): void => giveAll(player, undefined, cost);
/** The next step of a line; without a price there is none. */
export const payStep = (player: Player, cost: string | undefined, full = '已满级'): void => spend(player, cost ?? player.refuse(full));
