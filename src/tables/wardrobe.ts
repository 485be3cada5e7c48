// Growth of the wardrobe: divine outfits, emblems, fame and the halos of formations and footprints.

/** A star level; `condition` is the player's, `condition1` the hero's. */
export type StarLevelRow = {
  attribute: string;
  /** With room for attributes 103 and 105. */
  showText?: string;
  cost: string;
  condition?: string;
  condition1?: string;
};
export type OutfitRow = StarLevelRow & { /** The outfit. */ type: number };
/** What the first level says of showing holds for the emblem. */
export type EmblemRow = StarLevelRow & { title: number; icon: string; showCondition?: string; showCondition1?: string };
export type FameRow = {
  level: number;
  needExp: number /** Combat power. */;
  value: number /** In hundredths. */;
  skillParam: number;
  attribute: string;
};
/** `cost` is the item that brings the halo. */
export type HaloRow = { attribute: string; cost: string };
/** `number`: the stages of formation and footprints that it takes. */
export type FootprintSuitRow = { number: string; name: string; level: number; attribute: string };
