// Icons on a square of 512 that the set lacks, or has only as things of another age and land.
import type { Tones } from './icons.ts';
import type { Color } from './numbers.ts';

/** Parts lie one over the other. */
export type Part = readonly [
  /** A path, whose holes run the other way round, or a sign: another icon, or one written character. */
  shape: string,
  /** Flat in one colour, with body in two; otherwise in the colours that are asked for. */
  ink?: Color | Tones,
  /** How wide a path is drawn as a line, or how large a sign is. */
  size?: number,
  /** The sign's middle. */
  x?: number,
  y?: number,
];

const CINNABAR: Color = '#b0201a';

/** Yellow paper, red ink. */
const talisman = (word: string): Part[] => [
  ['M112 12H400V500H112z', ['#fff0a0', '#e0a02c']],
  ['M134 70H378M134 442H378', CINNABAR, 16],
  ['M256 350C190 366 322 384 256 412M196 40H316', CINNABAR, 18],
  [word, CINNABAR, 250, 256, 216],
];

export const OWN: Readonly<Record<string, readonly Part[]>> = {
  ...Object.fromEntries([...'敕回救安胜炉刃镜魂'].map((word) => [`talisman-${word}`, talisman(word)])),
  pill: [['M256 56a200 200 0 1 1 0 400a200 200 0 1 1 0-400zM233 126A132 132 0 0 0 125 244L167 232A92 92 0 0 1 225 170z']],
  pills: [
    [
      'M256 38a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM243 77A74 74 0 0 0 182 144L206 137A52 52 0 0 1 238 102zM138 244a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM125 283A74 74 0 0 0 64 350L88 343A52 52 0 0 1 120 308zM374 244a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM361 283A74 74 0 0 0 300 350L324 343A52 52 0 0 1 356 308z',
    ],
  ],
  ruler: [
    [
      'M10 420L92 502L127 467L91 430L99 421L136 458L170 424L149 403L157 395L178 416L212 382L191 361L199 352L221 373L255 339L218 303L226 294L263 331L297 297L276 276L284 267L305 289L339 255L318 233L327 225L348 246L382 212L345 175L354 167L390 204L424 170L403 149L412 140L433 161L467 127L446 106L454 98L475 119L502 92L420 10z',
    ],
  ],
  // The set's hand has an arm that could be an arrow.
  pointing: [
    [
      'M218 72a38 38 0 0 1 76 0V214a34 34 0 0 1 64 8a34 34 0 0 1 62 14a32 32 0 0 1 56 20V330c0 40-20 66-40 90H242c-24-34-62-78-98-118c-20-24 8-56 36-38l38 30zM234 440H444V500H234z',
    ],
  ],
  'wooden-sword': [
    [
      'M168 296L216 344L471 89L486 26L423 41zM209 294L421 82L430 91L218 303zM99 283L229 413L252 390L122 260zM27 451L61 485L175 371L141 337z',
    ],
  ],
};
