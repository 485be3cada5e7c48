// Divine weapons: which there are, and the numbers that their tables share.
import { gift } from './gifts.ts';

export const WEAPONS = [
  { name: '诛邪神兵', icon: 'winged-sword', slot: 1, recipes: ['诛邪·破军', '诛邪·贪狼', '诛邪·七杀'] },
  { name: '玄天神铠', icon: 'dragon-shield', slot: 5, recipes: ['玄天·不动', '玄天·长生', '玄天·一夫当关万夫莫开'] },
  { name: '九霄神冠', icon: 'crown', slot: 4, recipes: ['九霄·听风', '九霄·观海'] },
  { name: '星河神链', icon: 'gem-chain', slot: 8, recipes: ['星河·碎月'] },
] as const;
export const weaponItem = (weapon: number): number => 2_900_300 + weapon;
export const weaponBox = (weapon: number): number => 2_900_320 + weapon;
/** The recipe, which is also the weapon that lies in the piece. */
export const weaponId = (weapon: number, recipe: number): number => weapon * 10 + recipe;

/** The souls that can be forged into them: what each does to whom it strikes. */
export const SOULS = [2, 4, 6, 8].map(gift.wounds);

/** What is composed, three for one of the next rank. */
export const FRAGMENTS = [
  { kind: 1, name: '神兵残片', icon: 'broken-bone', subKind: 13, recipe: 12 },
  { kind: 2, name: '神兵铭片', icon: 'wax-tablet', subKind: 18, recipe: 14 },
] as const;
export const RANKS = ['一', '二', '三', '四', '五'];
export const fragmentId = (kind: number, rank: number): number => 2_840_000 + kind * 100 + rank;
