// Links of the configuration: to a window, or to someone in the world.

/** "uiType#a#b#c" opens that window. */
export const checkLinkOpen = (_link: string | undefined): void => {};
/** "1#uiType#a#b#c" opens a window, "2#npc" leads to an NPC. */
export const checkLinkOpen2 = (_link: string | undefined): void => {};
/** Teleports towards an NPC; with `check` it only says whether that can be done. */
export const deliverToFindNpc = (_id: number, _check = false): boolean => true;
