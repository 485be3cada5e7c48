// Which pieces of a role are insured.
import type { Long } from '../../src/net/Long.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

export const insured = part('insured', (): { lids: string[] } => ({ lids: [] }));
export const isInsured = (player: Player, lid: Long): boolean => insured(player).lids.includes(lid.toString());
