// How much is left today of what the tracker's guide rows lead to.
import { cm, gd } from '../../globals.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../../utils/packed.ts';

const play = (id: number) => () => gd.boss.arpgMapInfo[id]?.curNum ?? 0;
const trial = (id: number) => () => {
  const { target = 0, progress = 0 } = gd.lilian.dailydic[id] ?? {};
  return target - progress;
};
const valley = (kind: number) => () => gd.boss.getYsValleyCount(kind);
const MATERIAL_BOSSES = [28001, 28002, 28003, 28004];

/** By the type of the guide row. */
const LEFT: Record<number, (() => number) | undefined> = {
  1: () => gd.cangbaotu.cbtLeftCount,
  2: () => gd.yabiao.emsMaxNum - gd.yabiao.emsNum,
  4: play(1),
  5: trial(10),
  6: trial(11),
  7: () => (gd.sprint.checkOver() ? 0 : 1),
  8: play(6),
  9: play(7),
  10: () => gd.yabiao.emsMaxNumKf - gd.yabiao.emsNumKf,
  11: () => gd.boss.brevodupNum,
  14: () => MATERIAL_BOSSES.reduce((sum, id) => sum + (gd.boss.materialbossdic[id]?.count ?? 0), 0),
  15: () => gd.boss.tianGuanData?.leftCount ?? 0,
  16: valley(401),
  17: valley(403),
  18: () => gd.boss.rewardCount,
  20: valley(401),
  21: valley(402),
  25: () => (splitNum(cm.global[GlobalId.lairRewards]?.value, '#')[1] ?? 0) - gd.nest.rewardinfo,
  35: play(35),
  36: () => gd.boss.getBXWDCount(),
};
/** What nobody counts is always there. */
export const attemptsLeft = (type: number): boolean => (LEFT[type]?.() ?? 1) > 0;
