// Names that players choose, for roles and guilds. They travel inside packed texts and stand beside markup.
export const isLegalName = (name: string): boolean => !/[#&|<>\s\p{C}]/u.test(name);
