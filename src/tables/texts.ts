// Texts and how they look.
export type LangRow = { text: string };
/** `textColor` is hexadecimal. */
export type TextStyleRow = { textColor: string };
/** An alert: its text, its buttons as "cancel#agree", and what agreeing costs. */
export type TipsBoxRow = { zhushi: string; buttons?: string; cost?: string };
/** Its placeholders take what the announcement names, one after the other: {u} a player, {c} a guild, {i} an item. Channels are joined by "#". */
export type AnnounceRow = { announce: string; channel?: string /** On the touch layout. */; sychannel?: string };
