// Texts and how they look.
export type LangRow = { text: string };
