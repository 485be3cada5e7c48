// Dots of the guide window and of the hub of goals that give VIP levels.
import { gd } from '../../globals.ts';
import type { Rule } from './Rule.ts';

const HUB = 546;
export const GoalVipRadio = { begin: -1, gj: 2, NewFakeVip: 3, libao: 4, wakuang: 5 } as const;

export const checkFuliRetrieve: Rule = {
  keeps: ['retrieve'],
  find: () => ({ retrieve: Number(gd.fuli.fuliRetrieveData.some(({ leftFindCount }) => leftFindCount > 0)) }),
};
/** Members get a wage every day, that of their highest card. */
export const checkcardreward: Rule = {
  keeps: ['cardreward'],
  find() {
    const card = gd.player.TQData[gd.player.getMaxGMTQ()];
    return { cardreward: card && !card.paid ? 0 : 1 };
  },
};
export const checkUnderLine: Rule = {
  keeps: ['underline'],
  gate: [HUB, GoalVipRadio.gj],
  find: () => ({ underline: Number(gd.fuli.offline.rewards.length > 0) }),
};
export const checkWkHint: Rule = {
  keeps: ['wkNumHint'],
  gate: [HUB, GoalVipRadio.wakuang],
  find: () => ({ wkNumHint: (gd.mining.miningdata?.digNum ?? 0) > 0 }),
};
export const checkNewFakeVipHint: Rule = {
  keeps: ['newFakeVipHint'],
  gate: [HUB, GoalVipRadio.NewFakeVip],
  find: () => ({ newFakeVipHint: gd.newFakeVipData.checkHint() }),
};
