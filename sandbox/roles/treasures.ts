// How far the divine treasures of a role and its hero are.
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { treasureGift } from './divine.ts';

const FAR = 80;
export const treasuresOf = part('shenbao', ({ role }): Record<Body, number> => ({ 1: role.level < FAR ? 0 : 13, 2: 0 }));

const { shenbao } = sampleTables();
bonuses.push((player, body) => [shenbao[treasuresOf(player)[body]]?.attribute]);
gifts.push((player, body) => treasureGift(treasuresOf(player)[body]));
