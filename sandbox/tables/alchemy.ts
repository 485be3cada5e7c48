// The kinds of pills that the cauldron condenses, and what a level of each brings.
export const KINDS = [
  { name: '气血丹', icon: 'heart-bottle', gains: { hp: 90 } },
  { name: '破军丹', icon: 'fire-bottle', gains: { attack: 6 } },
  { name: '金刚丹', icon: 'round-bottom-flask', gains: { defence: 5 } },
  { name: '混元丹', icon: 'magic-potion', gains: { hp: 50, attack: 4, defence: 3 } },
] as const;
export const MOST = 45;
export const DUST = 4766;
export const GOLD_PILL = 4767;
