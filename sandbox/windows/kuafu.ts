// The boss of all servers: its state, and how a fight with it has ended.
import { Long } from '../../src/net/Long.ts';
import { tellBoss, tellRanking } from '../crossServer/worldBoss.ts';
import type { Player } from '../game/Player.ts';

const itemBean = [1, 3041, 3042, 3005, 93901, 3001, 3002, 3011, 3044].map((itemId, i) => ({ itemId, count: 5 + i }));
export const opened = {
  677: [{ duplicateId: 42001, itemBean, hurt: Long.from(1_234_567) }],
  769: [{ group: 80 }],
};
const known = (player: Player): void => {
  tellBoss(player);
  tellRanking(player, 1);
};
export const asked = { 318: known, 585: known };
