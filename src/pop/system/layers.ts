// Sizes of a settings page and of the questions over it.
export const PAGE = { width: 848, height: 460 };
export const CONFIRM = { width: 400, height: 200 };
export const HEAD = { size: 18, bold: true, color: 'heading' } as const;
/** The lists of a page stand below each other in a scroller: a new line only makes them longer. */
export const LINES = { x: 12, y: 4, columns: 1, gapY: 10 };
