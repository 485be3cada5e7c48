// The monster atlas.

/** A level of a group of monsters; the next one has the next id. Level 0 only tells what the first one costs. */
export type TujianRow = {
  id: number;
  group: number;
  level: number;
  name: string;
  /** The picture of the monster. */
  icon: string;
  /** Of the next level, "id#n". */
  cost?: string;
  attribute: string;
  /** Of the player, and of the hero. */
  condition?: string;
  condition2?: string;
};
/** A step of a suit: so many of its groups, "1#2#3", are active. */
export type TujianSuitRow = { suitGroup: number; tujianGroup: string; number: number; name: string; attribute: string };
