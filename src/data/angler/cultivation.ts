// Dots of talents, attribute pills, war spirits, guardians and the hero's cutting level.
import { cm, gd } from '../../globals.ts';
import type { Table } from '../../tables/tables.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { canRise, type Rule } from './Rule.ts';

const CLASSES = [
  [1, [1, 2, 3, 4, 5, 6, 7, 8]],
  [2, [9, 10, 11, 12, 13, 14, 15, 16]],
] as const;
function talentReady(role: number): number {
  if (!gd.tianfuData.classOf(role)) return Number(gd.tianfuData.points(role) > 0);
  return Number(CLASSES.some(([cls, groups]) => groups.some((group) => gd.tianfuData.checkUpgrade(cls, group, role))));
}
export const checkTianFuAngle: Rule = {
  keeps: ['skill_tf', 'skill_tf_hero'],
  gate: [UIType.talents, 0],
  find: () => ({ skill_tf: talentReady(1), skill_tf_hero: talentReady(2) }),
};

const held = (cost: string | undefined) => !!cost && Logic.checkCostItems(cost);
export const checkQiegeAnger: Rule = { keeps: ['qiegeAnger'], find: () => ({ qiegeAnger: held(cm.qiege[gd.qiege.level]?.cost) }) };

/** The hero can eat another one. */
function pillReady(itemId: number): boolean {
  const row = cm.shuxingdan[itemId];
  return !!row && (gd.shuxingdan.heroDanDic[itemId]?.count ?? 0) < row.limit && held(row.cost);
}
export const checkSxdHint: Rule = {
  keeps: ['sxdHint1', 'sxdHint2', 'sxdHint3'],
  find: () => ({ sxdHint1: pillReady(2016), sxdHint2: pillReady(2017), sxdHint3: pillReady(2018) }),
};

type Owner = typeof gd.player | typeof gd.hero;
/** Whether a war spirit can rise: its talent is active and high enough. */
export function spiritReady({ zhanlingDic, zhanlingTfDic }: Pick<Owner, 'zhanlingDic' | 'zhanlingTfDic'>, id: number): boolean {
  const talent = zhanlingTfDic[id] ?? 0;
  const level = zhanlingDic[id] ?? 0;
  const row = cm.zhanling[id]?.[level];
  return talent > 0 && !!cm.zhanling[id]?.[level + 1] && !!row && row.xianzhi <= talent && held(row.cost);
}
export function spiritTalentReady({ zhanlingTfDic }: Pick<Owner, 'zhanlingTfDic'>, id: number): boolean {
  const level = zhanlingTfDic[id] ?? 0;
  return !!cm.zhanlingTf[id]?.[level + 1] && held(cm.zhanlingTf[id]?.[level]?.cost);
}
const some = (table: Table<unknown>, ready: (id: number) => boolean) => Object.keys(table).some((id) => ready(Number(id)));
export const checkZhanlingHint: Rule = {
  keeps: ['zhanlingHint', 'zhanlingHeroHint'],
  find: () => ({
    zhanlingHint: some(cm.zhanling, (id) => spiritReady(gd.player, id)),
    zhanlingHeroHint: some(cm.zhanling, (id) => spiritReady(gd.hero, id)),
  }),
};
export const checkZhanlingTfHint: Rule = {
  keeps: ['zhanlingTfHint', 'zhanlingTfHeroHint'],
  find: () => ({
    zhanlingTfHint: some(cm.zhanlingTf, (id) => spiritTalentReady(gd.player, id)),
    zhanlingTfHeroHint: some(cm.zhanlingTf, (id) => spiritTalentReady(gd.hero, id)),
  }),
};

export const guardianRises = (type: number): boolean => held(gd.shouhu.rowOf(type)?.cost);
export const guardianLearns = (type: number): boolean => held(cm.shouhutf[gd.shouhu.shouhulist[type]?.talentId ?? 0]?.cost);
export const checkShouHuLvlUp: Rule = {
  keeps: ['ShouHulvUp'],
  find: () => ({ ShouHulvUp: Number(some(gd.shouhu.shouhulist, guardianRises)) }),
};
export const checkShouHuTFLvlUp: Rule = {
  keeps: ['ShouHuTFlvUp'],
  find: () => ({ ShouHuTFlvUp: Number(some(gd.shouhu.shouhulist, guardianLearns)) }),
};

function rankRises(rank: number, isHero: boolean): boolean {
  const [now, next] = [cm.junxian[rank], cm.junxian[rank + 1]];
  const condition = isHero ? now?.condition1 : now?.condition;
  return !!next && !!condition && Logic.checkCondition(condition) && held(isHero ? now?.cost1 : now?.cost);
}
export const checkJunXianAngler: Rule = {
  keeps: ['junxian', 'herojunxian'],
  find: () => ({ junxian: rankRises(gd.lilian.junxian_lev, false), herojunxian: rankRises(gd.lilian.herojunxian_lv, true) }),
};

export const checkLingQiHint: Rule = {
  keeps: ['lingqiHint'],
  find: () => ({ lingqiHint: Number(Object.values(gd.lingqi.lqInfo).some(({ id, state }) => state === 1 && canRise(cm.lingqi[id]))) }),
};
