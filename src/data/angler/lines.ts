// Dots of dragon-emperor and thunder-god equipment, the sword array, and what amplifies worn pieces.
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import type { HeroLongHuangData } from '../dragonKing.ts';
import { checkOneLeishenHint } from '../ThorEquipData.ts';
import type { Hints } from './hints.ts';
import { canRise, type Rule } from './Rule.ts';

const numbers = (table: object) => Object.keys(table).map(Number);

const DRAGON = [UIType.dragonEquipment, 0] as const;
function dragonRises(data: HeroLongHuangData): [any: boolean, empowers: boolean] {
  const parts = numbers(cm.longhuang);
  const empowers = parts.some((part) => data.checkFuLingHintByPart(part));
  const rises = parts.some((part) => data.checkCanUpByPart(part)) || data.checkLongHuangPuUp() || data.checkLongHuangJfUp();
  return [empowers || rises, empowers];
}
function heroDragon(): Partial<Hints> {
  const [HerolongHuangHint, HerolongHuangFuLingHint] = dragonRises(gd.herolonghuang);
  return { HerolongHuangHint, HerolongHuangFuLingHint };
}
export const checkHeroLongHuangHint: Rule = {
  keeps: ['HerolongHuangHint', 'HerolongHuangFuLingHint'],
  gate: DRAGON,
  find: heroDragon,
};
export const checkLongHuangHint: Rule = {
  keeps: ['longHuangHint', 'longHuangFuLingHint', ...checkHeroLongHuangHint.keeps],
  gate: DRAGON,
  find() {
    const [longHuangHint, longHuangFuLingHint] = dragonRises(gd.longhuang);
    return { longHuangHint, longHuangFuLingHint, ...heroDragon() };
  },
};

const eyeRises = (role: number) => gd.ronglian.slots.some((slot) => gd.ronglian.canRise(slot, role));
export const checkWingEquipUp: Rule = {
  keeps: ['WingEquipUp', 'heroWingEquipUp'],
  gate: [UIType.formations, 1],
  find: () => ({ WingEquipUp: eyeRises(1), heroWingEquipUp: eyeRises(2) }),
};

const thunder = (role: number) => gd.thor.haveUpgradeHint(role) || gd.thor.haveDissolveHint(role, 1);
const THUNDER = { gate: [UIType.magicTower, 0], onlyChanges: true } as const;
export const updateThorEquipHint: Rule = { ...THUNDER, keeps: ['thorEquip'], find: () => ({ thorEquip: thunder(1) }) };
export const updateThorEquipHeroHint: Rule = { ...THUNDER, keeps: ['thorEquip_hero'], find: () => ({ thorEquip_hero: thunder(2) }) };

const someGroup = (role: number) => numbers(cm.leishen).some((group) => checkOneLeishenHint(role, group));
export const checkLeishenHint: Rule = { keeps: ['doushenHint'], find: () => ({ doushenHint: someGroup(1) }) };
export const checkLeishenHeroHint: Rule = { keeps: ['doushenHint_hero'], find: () => ({ doushenHint_hero: someGroup(2) }) };

const swordRises = (role: number) =>
  numbers(cm.qixingjianzhen).some((part) => gd.jianzhen.checkCanUpByPart(part, role) || gd.jianzhen.checkCanStrgthByPart(part, role));
export const checkZJlHint: Rule = {
  keeps: ['zjHint', 'zjHeroHint'],
  find: () => ({ zjHint: swordRises(1), zjHeroHint: swordRises(2) }),
};

/** Whether what amplifies a slot can rise; bound twins of the material don't count. */
export function amplifies(slot: number, role: number): boolean {
  const next = gd.niepan.nextGain(slot, role);
  if (!next || !canRise({ condition: next.condition })) return false;
  const [itemId, count] = next.cost;
  return gd.bag.getCount(itemId) >= count;
}
const someSlot = (role: number) => numbers(byRole(role, gd.player, gd.hero).equipInfo).some((slot) => amplifies(slot, role));
export const checkLianhunHint: Rule = {
  keeps: ['lianhunHint', 'lianhunHeroHint'],
  find: () => ({ lianhunHint: someSlot(1), lianhunHeroHint: someSlot(2) }),
};
