// Sizes of a settings page and of the questions over it.
export const PAGE = { width: 848, height: 460 };
export const CONFIRM = { width: 400, height: 200 };
