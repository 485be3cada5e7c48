// The military ranks of a role and its hero.
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';
import { sights } from './seen.ts';

const FAR = 80;
export const ranksOf = part('ranks', ({ role }): Record<Body, number> => ({ 1: role.level < FAR ? 0 : 5, 2: role.level < FAR ? 0 : 1 }));

const { junxian } = sampleTables();
sights.push((player, body) => ({ fenghao: ranksOf(player)[body] }));
bonuses.push((player, body) => [junxian[ranksOf(player)[body]]?.attribute]);
