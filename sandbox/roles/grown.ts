// How far a role has come beside its level. It stands apart from what makes it grow, which asks what is worn.
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { cardsAt } from './nobility.ts';

const { monthCard } = sampleTables();
const FAR = 80;
/** `rein` is its row of `cm.rein`, `vip` the highest level of nobility that it has reached. */
export const growth = part('growth', ({ role: { level } }) =>
  level < FAR ? { exp: 0, rein: 1, points: 0, vip: 0 } : { exp: 123_456, rein: 25, points: 320, vip: 4 },
);
/** The cards of members that it owns. */
export const cardsOf = (player: Player): number[] => cardsAt(growth(player).vip);
/** Whether one of them lets the pet gather and recycle, or the cloud trader buy by himself. */
export const hasRight = (player: Player, right: 'pet' | 'ronglian'): boolean => cardsOf(player).some((card) => monthCard[card]?.[right]);
