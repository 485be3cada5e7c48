// What a number over somebody's head stands for: the `type` of hurts, and of changes of life and magic.
export const HurtKind = { plain: 0, critical: 1, miss: 2, heal: 3, magic: 4, poison: 5 } as const;
export type HurtKind = (typeof HurtKind)[keyof typeof HurtKind];
