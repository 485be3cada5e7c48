// Names that players choose, for roles and guilds. They travel inside packed texts and stand beside markup.
/** Control characters and line breaks could make a second line that looks like somebody else's. */
export const oneLine = (text: string): string => text.replace(/[\s\p{C}]+/gu, ' ').trim();
export const isLegalName = (name: string): boolean => !/[#&|<>\s\p{C}]/u.test(name);
