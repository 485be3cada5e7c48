// What figures can do, by the number of the action.
/** `posed`: it stands in a window, half turned and in the finest pictures there are; no other side of it is drawn. */
export const Action = { stand: 0, walk: 2, attack: 4, cast: 5, hit: 6, die: 10, posed: 20 } as const;
/** Goes round and round; everything else is done once. */
export const isLasting = (action: number): boolean => action === Action.stand || action === Action.walk;
/** After them the figure stands as before. */
export const isPassing = (action: number): boolean => action === Action.attack || action === Action.cast || action === Action.hit;
