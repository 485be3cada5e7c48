// Texts and how they look.
export type LangRow = { text: string };
/** `textColor` is hexadecimal. */
export type TextStyleRow = { textColor: string };
