// Dots of gems, nirvana, inscriptions, compounds, the special fire and the tempered bodies.
import { cm, gd } from '../../globals.ts';
import type { CompoundRow } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { isStepUp } from '../items/compound.ts';
import type { Hints } from './hints.ts';
import type { Rule } from './Rule.ts';

const ARTIFACTS = Array.from({ length: 12 }, (_, i) => 159 + i);
const improves = (role: number): boolean => {
  const [slots] = gd.baoshi.getHintSubtype(role);
  return ARTIFACTS.some((slot) => slots.includes(slot));
};
export const checkBaoshiHint: Rule = {
  keeps: ['baoshiHint', 'baoshiHithero'],
  gate: [UIType.gems, 0],
  find: () => ({ baoshiHint: improves(1), baoshiHithero: improves(2) }),
};

/** The kinds of slots that rise by nirvana, each with the values of player and hero; any other slot is of kind 1. */
export const NIRVANA = {
  1: { from: 0, to: 0, hints: ['forgeNirvana', 'heroforgeNievana'] },
  2: { from: 159, to: 170, hints: ['forgeshengxiao', 'heroforgeshengxiao'] },
  3: { from: 41, to: 44, hints: ['ringEquip', 'heroringEquip'] },
  4: { from: 49, to: 54, hints: ['juexueEquip', 'herojuexueEquip'] },
  5: { from: 408, to: 413, hints: ['wuhunEquip', 'herowuhunEquip'] },
  6: { from: 171, to: 210, hints: ['shenxuanEquip', 'heroshenxuanEquip'] },
} as const;
export type NirvanaKind = keyof typeof NIRVANA;
export const nirvanaKind = (slot: number): NirvanaKind =>
  ([2, 3, 4, 5, 6] as const).find((kind) => slot >= NIRVANA[kind].from && slot <= NIRVANA[kind].to) ?? 1;

export const checkForgeNirvanaAngler: Rule = {
  keeps: [...Object.values(NIRVANA).flatMap(({ hints }) => hints), 'allforgestage'],
  find() {
    const on: Partial<Hints> = {};
    for (const [at, role] of [gd.player, gd.hero].entries())
      for (const [slot, piece] of Object.entries(role.equipInfo)) {
        const kind = nirvanaKind(Number(slot));
        if (!cm.niepanopen[slot] || !role.checkArmNiepanUp({ index: piece.index ?? Number(slot) })) continue;
        on[NIRVANA[kind].hints[at === 0 ? 0 : 1]] = 1;
        if (kind !== 6) on.allforgestage = 1;
      }
    return on;
  },
};

const engravable = ({ equipInfo }: typeof gd.player | typeof gd.hero): number =>
  Number(Object.values(equipInfo).some((piece) => gd.mingwen.checkXiangQianHint(piece)));
export const checkMingWenHint: Rule = {
  keeps: ['mingWenHint', 'heroMingwenHit'],
  gate: [UIType.inscriptions, 0],
  find: () => ({ mingWenHint: engravable(gd.player), heroMingwenHit: engravable(gd.hero) }),
};

/** Groups from here on belong to other windows. */
export const OTHERS = 1000;
/** Groups below this one are forged. */
export const FORGED = 2000;
const recipes = (below = Number.POSITIVE_INFINITY, from = 0): CompoundRow[] =>
  Object.entries(cm.compound)
    .filter(([group]) => Number(group) >= from && Number(group) < below)
    .flatMap(([, groups]) => Object.values(groups ?? {}).flatMap((rows) => rows ?? []));
export const recipeOf = (id: number): CompoundRow | undefined => recipes().find((recipe) => recipe.id === id);

/** What is made by the dozen, like potions, calls nobody, nor does a piece no better than the worn one. */
const isReady = (one: CompoundRow): boolean => !one.prompt2 && isStepUp(one) && gd.bag.checkCompoundInGroup(one);
export const checkForgeCompoundAngler: Rule = {
  keeps: ['forgeCompound', 'forgeCompoundHeroType'],
  gate: [UIType.compound, 0],
  onlyChanges: true,
  find() {
    const can = (mine: boolean) => recipes(OTHERS).some((one) => (one.hero === 1) === mine && isReady(one));
    const forgeCompoundHeroType = { player: can(true), hero: can(false) };
    return forgeCompoundHeroType.player || forgeCompoundHeroType.hero ? { forgeCompoundHeroType, forgeCompound: 1 } : {};
  },
};

export const checkBagHCAngler: Rule = {
  keeps: ['bagHCnumber'],
  gate: [UIType.compound, 0],
  onlyChanges: true,
  find: () => ({ bagHCnumber: recipes(OTHERS).some(isReady) }),
};
export const checkBagHCAngler2: Rule = {
  keeps: ['bagHCnumber2'],
  gate: [UIType.compound, 2],
  onlyChanges: true,
  find: () => ({ bagHCnumber2: recipes(FORGED, OTHERS).some(isReady) }),
};

/** Its next rank is open and can be paid; of more than two materials the first is the fire itself. */
function fireGrows(role: number): boolean {
  const next = cm.xhupgrade[role]?.[gd.yihuo.getYiHuorank(role) + 1];
  if (!next || !Logic.checkCondition(next.condition)) return false;
  const needs = pairs(recipeOf(next.compound)?.itemid1);
  return (needs.length > 2 ? needs.slice(1) : needs).every(([id, count]) => gd.bag.getCount(id, { merge: true }) >= count);
}
export const checkYiHuoHint: Rule = {
  keeps: ['yhHint', 'yhHeroHint'],
  find: () => ({ yhHint: fireGrows(1), yhHeroHint: fireGrows(2) }),
};

export const checkTreasureAnger: Rule = {
  keeps: ['treasureMoAnger', 'treasureShenAnger', '_treasureMoAnger', '_treasureShenAnger'],
  find: () => ({
    treasureMoAnger: gd.trea.checkAngerByType(1),
    treasureShenAnger: gd.trea.checkAngerByType(2),
    _treasureMoAnger: gd.trea.checkAngerByType(1, 2),
    _treasureShenAnger: gd.trea.checkAngerByType(2, 2),
  }),
};
