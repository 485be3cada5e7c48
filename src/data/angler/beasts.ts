// Dots of sacred beasts, divine weapons, the divine treasure and soul pets.
import { cm, gd } from '../../globals.ts';
import type { ShenbinRow } from '../../tables/divine.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { EquipGridData } from '../items/EquipGridData.ts';
import { BEASTS, beastFamily, soulAsks, strengtheningIsOpen } from '../sacredBeasts.ts';
import { canRise, type Rule } from './Rule.ts';

const TEN = Array.from({ length: 10 }, (_, position) => position);
/** The ten slots of a beast in the order of its page. */
export const beastSlots = (beast: number): number[] =>
  TEN.map((position) => EquipGridData.getServerIndexByClientIndex(position, beastFamily(beast)));

/** Whether one of its ten slots can be strengthened. */
export const checkallshenxuan = (role: number, beast: number): boolean =>
  beastSlots(beast).some((slot) => gd.shenxuan.checkSXPosHint(beast, slot, role));
const strengthens = (role: number) => BEASTS.some((beast) => strengtheningIsOpen(beast) && checkallshenxuan(role, beast));
export const checkshenxuanqhHint: Rule = {
  keeps: ['shenxuanqhHint', 'shenxuanqhHeroHint'],
  find: () => ({ shenxuanqhHint: strengthens(1), shenxuanqhHeroHint: strengthens(2) }),
};

/** Whether a role can pay for its soul of a beast. */
export function checkOneshenxuan(role: number, beast: number): boolean {
  const row = cm.shenxuanzengfu[beast]?.[gd.shenxuan.getShenxuanZfInfo(role, beast).level + 1];
  const { condition, cost } = soulAsks(row, role);
  return !!row && Logic.checkCondition(condition) && pairs(cost).every(([item, count]) => gd.bag.getCount(item) >= count);
}
const soulRises = (role: number) => BEASTS.some((beast) => checkOneshenxuan(role, beast));
export const checkshenxuanhzHint: Rule = {
  keeps: ['shenxuanhzHint', 'shenxuanhzHeroHint'],
  find: () => ({ shenxuanhzHint: soulRises(1), shenxuanhzHeroHint: soulRises(2) }),
};

/** Whether the bag holds what a divine weapon is made of. */
export const checkOneSbCfg = ({ cost }: ShenbinRow): boolean =>
  pairs(cost).every(([item, count]) => gd.bag.getCount(item, { merge: true }) >= count);
export const checkShenbingRongheHint: Rule = {
  keeps: ['shenbingRongheHint'],
  find: () => ({ shenbingRongheHint: Object.values(cm.shenbin).some((row) => !!row && checkOneSbCfg(row)) }),
};

export const checShenbaoHint: Rule = {
  keeps: ['shenbaoHint', 'shenbaoHeroHint'],
  gate: [UIType.militaryRank, 5],
  find: () => ({
    shenbaoHint: canRise(cm.shenbao[gd.shenbao.level + 1]),
    shenbaoHeroHint: canRise(cm.shenbao[gd.shenbao.heroLevel + 1]),
  }),
};

export const checkSoulPetHint: Rule = {
  keeps: ['soulPetHint'],
  gate: [UIType.soulPets, 0],
  find: () => ({ soulPetHint: Object.values(cm.huaxing).some((row) => !!row && gd.soulPet.checkHintByType(row.type)) }),
};
