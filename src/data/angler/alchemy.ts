// Dots of alchemy: a pill can be condensed, or a gold one fused.
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Rule } from './Rule.ts';

/** What a role could do now with a kind of pill that it has an entry of. */
export function pillHint(type: number, isHero: boolean): boolean {
  const pill = (isHero ? gd.liandan.LiandanInfoHero : gd.liandan.LiandanInfo)[type];
  if (!pill || !Logic.checkOpenLevel(UIType.alchemy, type, 0, false, isHero)) return false;
  const rows = cm.liandan[type];
  const [now, next] = [rows?.[pill.level], rows?.[pill.level + 1]];
  const [gold = 0, most = 0] = splitNum(isHero ? now?.jindanmax1 : now?.jindanmax, '#');
  if (pill.level && pill.goldUsedNum < most && gd.bag.getCount(gold, { merge: true }) > 0) return true;
  return !!next && Logic.checkCostItems(isHero ? next.cost1 : next.cost);
}
export const someHint = (isHero: boolean): boolean =>
  (!isHero || Logic.haveHero()) && Object.keys(cm.liandan).some((type) => pillHint(Number(type), isHero));
export const checkNingDanHint: Rule = { keeps: ['ningDanHint'], find: () => ({ ningDanHint: someHint(false) || someHint(true) }) };
