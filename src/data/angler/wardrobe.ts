// Dots of the wardrobe, divine outfits, emblems, formations and footprints.
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Rule } from './Rule.ts';

/** By kind, what a role owns and can raise. */
function raisable(role: number): Record<number, number[]> {
  const found: Record<number, number[]> = {};
  for (const { titleId, level } of Object.values(gd.fame.ownedBy(role))) {
    const { type = 0, needItem, upgrade } = cm.title[titleId] ?? {};
    if (!needItem || !upgrade || level >= upgrade || !gd.bag.getCount(needItem)) continue;
    found[type] ??= [];
    found[type].push(titleId);
  }
  return found;
}
export const checkCosPlay: Rule = {
  keeps: ['cosPlayRedHit', 'cosPlayRedHitHero'],
  find: () => ({ cosPlayRedHit: raisable(1), cosPlayRedHitHero: raisable(2) }),
};

const outfitRises = (role: number) => gd.gmsz.outfits.some((_, i) => gd.gmsz.canRise(i + 1, role));
export const checkShenZhuangHint: Rule = {
  keeps: ['shenzhuangHint', 'shenzhuangHeroHint'],
  gate: [UIType.wardrobe, 8],
  find: () => ({ shenzhuangHint: outfitRises(1), shenzhuangHeroHint: outfitRises(2) }),
};

const emblemRises = (role: number) => Object.keys(cm.titleStreng[1] ?? {}).some((id) => gd.fame.checkOneHuiji(Number(id), role));
export const checkHuijiHint: Rule = {
  keeps: ['huijiHint', 'huijiHeroHint'],
  gate: [UIType.wardrobe, 9],
  find: () => ({ huijiHint: emblemRises(1), huijiHeroHint: emblemRises(2) }),
};

/** Some tab of the wardrobe has a dot. */
export const checkFashionAnger: Rule = {
  keeps: ['fashion'],
  gate: [UIType.wardrobe, 0],
  find: () => {
    const rises = (role: number) =>
      outfitRises(role) || emblemRises(role) || gd.fame.checkTitleCaoAngle(role) || Object.keys(raisable(role)).length > 0;
    return { fashion: Number(rises(1) || (Logic.haveHero() && rises(2))) };
  },
};

const ready = (role: number, cost: string | undefined, condition?: string): number =>
  Number((role === 1 || Logic.haveHero()) && !!cost && Logic.checkCondition(condition) && Logic.checkCostItems(cost));
const wingReady = (role: number) => ready(role, cm.ring[byRole(role, gd.wing.roleWing, gd.wing.heroWing).wingId || 8001]?.cost);
export const checkWingLvlUp: Rule = {
  keeps: ['wingLvlUp', 'wingHeroLvUp'],
  gate: [UIType.formations, 0],
  find: () => ({ wingLvlUp: wingReady(1), wingHeroLvUp: wingReady(2) }),
};
function footReady(role: number): number {
  const row = cm.zuji[byRole(role, gd.foot.roleFoot, gd.foot.heroFoot).footmarkId || 1];
  return ready(role, byRole(role, row?.cost, row?.yxCost), byRole(role, row?.condition, row?.condition1));
}
export const checkFootLvlUp: Rule = {
  keeps: ['footLvlUp', 'footHeroLvUp'],
  gate: [UIType.formations, 2],
  find: () => ({ footLvlUp: footReady(1), footHeroLvUp: footReady(2) }),
};
