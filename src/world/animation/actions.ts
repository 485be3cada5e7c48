// What figures can do, by the number of the action.
export const Action = { stand: 0, walk: 2, attack: 4, cast: 5, hit: 6, die: 10 } as const;
/** Goes round and round; everything else is done once. */
export const isLasting = (action: number): boolean => action === Action.stand || action === Action.walk;
/** After them the figure stands as before. */
export const isPassing = (action: number): boolean => action === Action.attack || action === Action.cast || action === Action.hit;
