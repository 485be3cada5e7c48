// Guides that lead a new player through the interface.

export type GuideStepRow = {
  /** 39 and 40 end the guide for the player's next way; others point at something. */
  id: number;
  /** The part's name; with ".n" the n-th row of a list, with ".filled" its first cell that holds something, with "|" the first of several that is there. */
  target: string;
  /** The window on which that part stands, of several the one that is open: others may have one of the same name. Without any it is a button of a question. */
  window?: number | readonly number[];
  /** Where the hand is: 1 above, 2 left, 3 below, 4 right. */
  direction: 1 | 2 | 3 | 4;
  showText: string;
  /** Who says it. */
  model?: string;
};
export type GuideRow = { id: number; steps: readonly GuideStepRow[] };
/** Starts guide `id`, `num` times; a negative number sets no limit. */
export type GuideStartRow = { id: number; num: number };
export type RecommendRow = { event: string };
