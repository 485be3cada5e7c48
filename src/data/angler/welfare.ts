// Dots of the guide window and of the hub of goals that give VIP levels.
import { cm, gd, net } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Missed } from '../FuliData.ts';
import { isForSale } from '../offered.ts';
import type { Hints } from './hints.ts';
import type { Rule } from './Rule.ts';

export const GoalVipRadio = { begin: -1, fuli: 1, gj: 2, NewFakeVip: 3, libao: 4, wakuang: 5 } as const;

/** It was missed, and she has its price, which is no diamonds. */
export function canRetrieve({ index, leftFindCount }: Missed): boolean {
  const cost = cm.retrieve[index]?.cost;
  return leftFindCount > 0 && !isForSale(cost) && Logic.checkCostItems(cost);
}
export const checkFuliRetrieve: Rule = {
  keeps: ['retrieve'],
  find: () => ({ retrieve: Number(gd.fuli.fuliRetrieveData.some(canRetrieve)) }),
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
  gate: [UIType.vip, GoalVipRadio.gj],
  find: () => ({ underline: Number(gd.fuli.offline.rewards.length > 0) }),
};
export const checkWkHint: Rule = {
  keeps: ['wkNumHint'],
  gate: [UIType.vip, GoalVipRadio.wakuang],
  find: () => ({ wkNumHint: (gd.mining.miningdata?.digNum ?? 0) > 0 }),
};
/** A pack of a VIP level is paid for and waits. */
export const checkVipPacks: Rule = {
  keeps: ['vipPackHint'],
  gate: [UIType.vip, GoalVipRadio.fuli],
  find: () => ({ vipPackHint: Object.values(gd.recharge.vipfuliInfo).some((pack) => pack?.state === 1) }),
};
export const checkNewFakeVipHint: Rule = {
  keeps: ['newFakeVipHint'],
  gate: [UIType.vip, GoalVipRadio.NewFakeVip],
  find: () => ({ newFakeVipHint: gd.newFakeVipData.checkHint() }),
};
/** Asks how often the trial of a sealed star can still be fought; the answer lights the dot. */
export const checkshenbinCountHint: Rule = {
  keeps: ['curShenbinDupcateId'],
  gate: [UIType.vip, GoalVipRadio.NewFakeVip],
  find() {
    const { lv = 0, isSealed } = gd.newFakeVipData;
    const trial = isSealed ? cm.killSB[lv]?.duplicateId : undefined;
    if (!trial) return {};
    net.DuplicateModel.ins().askCount(trial);
    return { curShenbinDupcateId: trial };
  },
};
export const checkShenbinDupcateNumHint: Rule = {
  keeps: ['shenbinCountHint'],
  find: () => ({ shenbinCountHint: (gd.boss.dupCountData[gd.angler.curShenbinDupcateId] ?? 0) > 0 }),
};
/** The four entry buttons of the platform's privileges. */
export const checkOperHint: Rule = {
  keeps: ['operTingHint', 'operTeQuanHint', 'operSpecHint', 'operFerroHint'],
  find() {
    const [operTingHint, operTeQuanHint, operSpecHint, operFerroHint] = [0, 1, 2, 3].map((k) => gd.operData.checkOperHint(k));
    return { operTingHint, operTeQuanHint, operSpecHint, operFerroHint } as Partial<Hints>;
  },
};
