// Texts and how they look.
export type LangRow = { text: string };
/** `textColor` is hexadecimal. */
export type TextStyleRow = { textColor: string };
/** An alert: its text, its buttons as "cancel#agree", and what agreeing costs. */
export type TipsBoxRow = { zhushi: string; buttons?: string; cost?: string };
