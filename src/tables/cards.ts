// Warrior cards, and the new talent tree.

/** A step of a card: its stars, the points lit on the way to the next, and the price of the next step. */
export type CardStarRow = { star: number; point: number; attribute: string; cost?: string };
/** Cards that do something together: `cardId` is "id#id#id", `quality` 1 to 3. */
export type CardSuitRow = { cardId: string; quality: number; star: number; name: string; describe: string };
/** A set of card equipment; lower ranks are weaker. */
export type CardEquipRow = { type: number; subType: string; rank: number; attribute: string };
/** A talent; `condition` names those before it, "id|id", and `limit` stands with the first of a tier. */
export type TianfuXinRow = {
  id: number;
  cls: number;
  group: number;
  name: string;
  attribute: string;
  cost: string;
  cost1: string;
  condition?: string;
  condition1?: string;
  condition2?: string;
  limit?: number;
};
