// Marked-up texts, the game's colours, short numbers. Whatever a player or the server wrote goes through `escapeMarkup` before it joins markup.
import { type Colour, colourOf, INKS } from '../engine/inks.ts';
import { type Run, runsOf } from '../engine/text.ts';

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
  New100: 0xce1af5,
  New101: 0x01f801,
  New102: 0xc7a56d,
  New103: 0xe1ce94,
  New104: 0xaed6b1,
  New105: 0xfcd132,
  New106: 0xe70909,
  New107: 0xa38d70,
  New108: 0x4ba0de,
  New109: 0xa6a6a6,
  New110: 0x766b62,
  New111: 0x958d76,
  New112: 0xb9774b,
  New113: 0xf7d187,
  New114: 0xffe4c7,
  New115: 0xb11010,
  New116: 0x000000,
  New117: 0x483617,
  New118: 0xa41414,
  New119: 0x39db15,
  New120: 0xe1dac0,
  New121: 0x9a805a,
  New122: 0xf0ff45,
  New123: 0xdedeb6,
  New124: 0xffef97,
  New125: 0x9d7521,
  New131: 0xfff1dd,
  New132: 0x958d76,
  New133: 0x594a35,
  New160: 0xe1dac0,
  New161: 0x01f801,
  New162: 0x02afe8,
  New163: 0xdb0bf3,
  New164: 0xe27d07,
  New165: 0xe70909,
  New166: 0xffffff,
  New167: 0xeb0000,
  New168: 0x995c35,
  New169: 0xebeb00,
  New170: 0x3759bf,
  New171: 0xbf5600,
  New172: 0x008800,
  New201: 0xe1dac0,
  New202: 0xd7a53c,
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
  str(text: string | number, colour: Colour, underline = false, size = 0): string {
    const inner = underline ? `<u>${text}</u>` : text;
    return `<font color='${hex(colour)}'${size ? ` size='${size}'` : ''}>${inner}</font>`;
  },
  getHTML: (text: string | number, colour: Colour, underline = false): Run[] => runsOf(Html.str(text, colour, underline)),

  numToWan: short(1),
  numToWan1: short(1),
  numToWan3: short(2),
  numToWan5: short(2),
};
