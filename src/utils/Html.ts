// Marked-up texts, the game's colours, short numbers. `str` and its like show plain text as it is written; what has tags of its own is `wrap`ped.
import { type Colour, colourOf, INKS } from '../engine/inks.ts';
import { type Run, runsOf } from '../engine/text.ts';
import { escapeMarkup } from './markup.ts';

const hex = (colour: Colour) => `#${colourOf(colour).toString(16).padStart(6, '0')}`;

/** Cut, never rounded up: nobody shall believe to have more than there is. */
const short = (decimals: number) => (value: number) => {
  const size = Math.abs(value);
  const [unit, name] = size >= 1e8 ? [1e8, '亿'] : [1e4, '万'];
  if (size < 1e4) return String(value);
  const part = 10 ** decimals;
  return `${Math.trunc((value / unit) * part) / part}${name}`;
};

export const Html = {
  /** The colour of an item's name by its quality. */
  ITEM_COLORS_ARR: [
    0xfffefe,
    0x00ff00,
    0x00ffff,
    0xff00ff,
    0xff4500,
    0xff0000,
    0xffe400,
    0xfcd132,
    0xe70909,
    0xfcd132,
    0xfffefe,
    0x00ff00,
    0x00ffff,
    0xff00ff,
    0xff4500,
    0xfb65c9,
    0xffe400,
    0xff0000,
    0x007adf,
    ...Array.from({ length: 26 }, () => 0xff0000),
  ] as readonly number[],

  /** The runs of a marked-up text, for `textFlow`. */
  toEle: (text: string | null | undefined): Run[] => (text ? runsOf(text) : []),
  isHtml: (text: string): boolean => text.includes('<font'),
  /** In green what holds, in red what doesn't; a count alone holds unless it is 0. */
  met: (text: string | number, holds: boolean | number = !!text): string => Html.str(text, holds ? 'good' : 'bad'),
  /** How many there are of those that are needed. */
  share: (owned: number, needed: number): string => Html.met(`${owned}/${needed}`, owned >= needed),
  /** Of an item's name. */
  ofQuality: (quality: number | undefined): number => Html.ITEM_COLORS_ARR[quality ?? 0] ?? INKS.plain,
  /** Plain text: names of players and all else that others write need nothing more. */
  str: (text: string | number, colour: Colour, underline = false, size = 0): string =>
    Html.wrap(escapeMarkup(String(text)), colour, underline, size),
  /** The same for markup, whose own colours and sizes stay: descriptions from the tables, texts made by `str`. */
  wrap(markup: string, colour: Colour, underline = false, size = 0): string {
    const inner = underline ? `<u>${markup}</u>` : markup;
    return `<font color='${hex(colour)}'${size ? ` size='${size}'` : ''}>${inner}</font>`;
  },
  getHTML: (text: string | number, colour: Colour, underline = false): Run[] => runsOf(Html.str(text, colour, underline)),

  numToWan: short(1),
  numToWan1: short(1),
  numToWan3: short(2),
  numToWan5: short(2),
};
