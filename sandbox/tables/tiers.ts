// Equipment comes in four tiers; each has its ids, needs and strength from here.
import { offered } from './itemRow.ts';

export const TIERS = [
  { level: 1, quality: 0, power: 12 },
  { level: 15, quality: 1, power: 60 },
  { level: 40, quality: 3, power: 180 },
  { level: 80, quality: 4, power: 400 },
] as const;
export type Tier = (typeof TIERS)[number];

/** Career 0 for pieces that everybody may wear; tiers count from 0. */
export const equipmentId = (career: number, tier: number, slot: number): number => 2_000_000 + career * 10_000 + (tier + 1) * 100 + slot;

/** The same piece as another career wears it; what is nobody's stays. */
export function inCareer(itemId: number, from: number, to: number): number {
  const rest = itemId - 2_000_000 - from * 10_000;
  return rest > 0 && rest < 10_000 ? itemId + (to - from) * 10_000 : itemId;
}

/** Clothes differ for men and women, hats and weapons do not. */
export function equipmentModel(career: number, tier: number, slot: number): string | undefined {
  const look = career * 100 + (tier + 1) * 10;
  return { 1: `${8000 + look}`, 4: `${7000 + look}`, 5: `${9000 + look + 1}/${9000 + look + 2}` }[slot];
}

/** What all pieces of a tier have in common. */
export const inTier = (tier: number, slot: number, icon: string, strength: number) => {
  const { level, quality, power } = TIERS[tier] as Tier;
  const price = 10 * (tier + 1) ** 2;
  return {
    rank: tier + 1,
    quality,
    slot,
    needLevel: level,
    power: power * strength,
    icon: `${icon}.${quality}`,
    groundIcon: `${icon}.${quality}`,
    recycleYield: `1#${power * 20}`,
    stack: 1,
    durability: 20 + tier * 10,
    insurable: 1,
    auction: [offered(price), offered(price * 3, { ready: 3600, hours: 24 })].join('|'),
    ...(quality > 3 && { dropEffect: quality }),
  };
};
