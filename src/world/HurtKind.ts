// What a number over somebody's head stands for: the `type` of hurts, of changes of life and magic, and of what a buff says as it lands.
export const HurtKind = {
  ...{ plain: 0, critical: 1, miss: 2, heal: 3, magic: 4, poison: 5 },
  ...{ poisoned: 6, bleeding: 7, held: 8, disarmed: 9, immune: 10 },
  ...{ burning: 11, thunder: 12, swords: 13, numb: 14 },
} as const;
export type HurtKind = (typeof HurtKind)[keyof typeof HurtKind];
