// Names that players choose, for roles and guilds. They travel inside packed texts and stand beside markup.
/** Control characters and line breaks could make a second line that looks like somebody else's. */
export const oneLine = (text: string): string => text.replace(/[\s\p{C}]+/gu, ' ').trim();
/** Signs that nobody sees, or that hang on another one, could make a second name that looks like the first. U+2800 is a blank among the visible. */
export const isLegalName = (name: string): boolean => !/[#&|<>\s\u2800\p{C}\p{M}\p{Default_Ignorable_Code_Point}]/u.test(name);
