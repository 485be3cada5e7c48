// Builds marked-up texts. Whatever a player or the server wrote goes through `escapeMarkup` first.
export const Html = {
  str: (text: string | number, colour: number): string => `<font color='#${colour.toString(16).padStart(6, '0')}'>${text}</font>`,
};
