// Names that players choose, for roles and guilds. They travel inside packed texts and stand beside markup.
/** Control characters and line breaks could make a second line that looks like somebody else's. */
export const oneLine = (text: string): string => text.replace(/[\s\p{C}]+/gu, ' ').trim();
/**
 * Signs that nobody sees, or that hang on another one, could make a second name that looks like the first. U+2800 and U+FFFC are blanks
 * among the visible; radicals, from U+2E80 on, are drawn like characters.
 */
export const isLegalName = (name: string): boolean =>
  !/[#&|<>\s\u2800\u2E80-\u2FDF\uFFFC\p{C}\p{M}\p{Default_Ignorable_Code_Point}]/u.test(name);
/** The same for names that read the same: many a character has a second number, and letters come in several widths. */
export const plainName = (name: string): string => name.normalize('NFKC');
