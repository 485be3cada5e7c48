// What pieces of equipment give together. Lists of items and slots are joined by "#".

/** A pair of pieces. */
export type EquipSuitRow = { equipid: string; name: string; attribute: string /** Suits whose pieces count as well. */; cover?: string };
/** Places of ornaments that belong together, joined by "#". */
export type OrnamentSuitRow = { subType: string };
/** So many (`param`) of these pieces, by their tier. */
export type CountedSuitRow = { equipid: string; name: string; param: number; attribute: string; buff?: number };
/** Steps of a suit; the first one has its pieces and its name. */
export type LongWenSuitRow = { equipid: string; name: string; param: number; attribute: string; txt?: string };
/** So many (`count`) of these slots. */
export type AwakeSuitRow = { group: string; count: number; show: string; attribute: string };
/** Two steps a tier: 2d − 1 and 2d. */
export type WingSuitRow = {
  subType: string;
  describe: string;
  name: string;
  param: number;
  attribute: string;
  special?: number;
  buff?: number;
  buffName?: string;
};
/** Enchants, and what they are called. */
export type MohunSuitRow = { equipid: string; show: string; name: string; attribute: string };
/** A level of a slot. */
export type SmeltingRow = { cost: string; attribute: string; condition?: string };
/** A step of smelted parts (`subType`, joined by "#"): all of them have reached `rank`. */
export type SmeltedSuitRow = { id: number; rank: number; subType: string };
