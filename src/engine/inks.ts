// Colours of texts, by what they say.
export const INKS = {
  /** Enough, reached, open, risen. */
  good: 0x01f801,
  /** Lacking, missed, closed. */
  bad: 0xe70909,
  heading: 0xf7d187,
  /** Before a value. */
  caption: 0xd7a53c,
  plain: 0xe1dac0,
  /** Notes, and whatever matters less. */
  quiet: 0x958d76,
  /** Not there yet, or over. */
  faded: 0xa6a6a6,
  golden: 0xfcd132,
  white: 0xffffff,
  blue: 0x02afe8,
  sky: 0x4ba0de,
  orange: 0xe27d07,
  /** What oneself has said. */
  own: 0xaed6b1,
} as const;
export type Ink = keyof typeof INKS;
/** An ink, or a colour that says nothing by itself. */
export type Colour = Ink | number | `#${string}`;
export const colourOf = (colour: Colour): number => {
  if (typeof colour === 'number') return colour;
  return colour in INKS ? INKS[colour as Ink] : Number(colour.replace('#', '0x'));
};
