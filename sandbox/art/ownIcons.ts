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
const INK: Color = '#4a2c18';
const GOLD: Tones = ['#fff6c8', '#d08a24'];
const PAPER: Tones = ['#fffaf0', '#d3a970'];
const JADE: Tones = ['#ecffe4', '#2f9a5c'];
const RED: Tones = ['#ff9a7a', '#b01c14'];
const BRONZE: Tones = ['#ffdcae', '#a85a24'];
const SILVER: Tones = ['#ffffff', '#8ea3bd'];

/** Yellow paper, red ink. */
const talisman = (word: string): Part[] => [
  ['M112 12H400V500H112z', ['#fff0a0', '#e0a02c']],
  ['M134 70H378M134 442H378', CINNABAR, 16],
  ['M256 350C190 366 322 384 256 412M196 40H316', CINNABAR, 18],
  [word, CINNABAR, 250, 256, 216],
];
const tornPage = (sign: string): Part[] => [
  ['M84 30H400L416 110L382 170L422 236L380 300L410 372L356 396L330 470L268 424L212 490L164 436L84 462z', PAPER],
  ['M364 70V280M128 70V400', INK, 20],
  [sign, INK, 230, 246, 220],
];
/** Open, so that it slips over the hand. */
const bangle = (metal: Tones, knobs: Tones): Part[] => [
  ['M310 92A184 184 0 1 1 202 92', metal, 58],
  ['M266 88a42 42 0 1 0 84 0a42 42 0 1 0-84 0zM162 88a42 42 0 1 0 84 0a42 42 0 1 0-84 0z', knobs],
  ['M84 216L124 232M84 316L124 300M428 216L388 232M428 316L388 300M200 450L214 414M312 450L298 414', INK, 12],
];
const cone = (bamboo: Tones): Part[] => [
  ['M256 76L500 340C440 430 72 430 12 340z', bamboo],
  ['M256 90L92 376M256 90L200 400M256 90L312 400M256 90L420 376M166 190C210 222 302 222 346 190M92 276C170 330 342 330 420 276', INK, 12],
];
/** Rows of scales guard the neck. */
const helmet = (bowl?: Tones, trim?: Tones, ...crest: Part[]): Part[] => [
  ['M92 250C88 350 70 420 30 474C90 500 150 496 206 452L190 300H322L306 452C362 496 422 500 482 474C442 420 424 350 420 250z', bowl],
  ['M88 350L188 372M66 418L196 432M424 350L324 372M446 418L316 432', INK, 12],
  ...crest,
  ['M100 256C100 150 170 100 256 100C342 100 412 150 412 256z', bowl],
  ['M78 240H434L420 296C380 280 320 290 256 330C192 290 132 280 92 296zM242 8H270V110H242zM242 130H270V240H242z', trim],
];
const TASSEL: Part = [
  'M256 16C330 24 386 90 380 184C340 130 300 112 256 112C212 112 172 130 132 184C126 90 182 24 256 16z',
  ['#ff5a40', '#5a0804'],
];
const WINGS: Part = ['M110 256C50 226 10 160 4 60C54 100 110 120 150 190zM402 256C462 226 502 160 508 60C458 100 402 120 362 190z', GOLD];
const hairCrown = (metal: Tones, gem: Tones): Part[] => [
  ['M20 352H492', SILVER, 26],
  ['M136 420L110 240L176 270L190 130L236 200L256 40L276 200L322 130L336 270L402 240L376 420z', metal],
  ['M128 400H384V450H128z', GOLD],
  ['M256 250L296 310L256 370L216 310z', gem],
];
const wideRobe = (cloth: Tones, trim: Color): Part[] => [
  ['M196 36L256 96L316 36L404 70L504 350L384 392L366 250L398 490H114L146 250L128 392L8 350L108 70z', cloth],
  ['M204 44L300 226M308 44L256 142M28 330L118 362M484 330L394 362M128 470H384', trim, 22],
  ['M140 220H372V268H140z', trim],
];
const gourd = (skin: Tones): Part[] => [
  ['M228 16H284V90H228zM168 150a88 88 0 1 1 176 0a88 88 0 1 1-176 0zM112 350a144 144 0 1 1 288 0a144 144 0 1 1-288 0z', skin],
  ['M186 226H326M300 230C350 260 360 300 344 350', CINNABAR, 28],
];
const seal = (stone?: Tones): Part[] => [
  ['M156 220C140 100 190 36 256 36C322 36 372 100 356 220z', stone],
  ['M256 100a36 36 0 1 1 0 72a36 36 0 1 1 0-72z', INK],
  ['M80 280L130 206H382L432 280V430H80z', stone],
  ['M80 420H432V480H80z', RED],
];
const roughStone = (vein: Color): Part[] => [
  ['M36 330L96 160L226 60L370 84L476 220L452 372L330 456L140 446z', ['#d8d2c6', '#6a6258']],
  ['M96 160L200 190L226 60M200 190L150 330L140 446M370 84L350 200L476 220', '#5a5248', 10],
  ['M60 300L180 250L240 310L330 240L464 300M240 310L270 450', vein, 50],
];
const soulStone = (tones: Tones): Part[] => [
  ['M256 40C400 40 476 160 456 300C440 420 340 476 230 464C100 450 40 340 60 220C80 110 160 40 256 40z', tones],
  ['M262 268A34 34 0 0 1 194 268A78 78 0 0 1 350 268A122 122 0 0 1 106 268', '#ffffff', 24],
];

export const OWN: Readonly<Record<string, readonly Part[]>> = {
  ...Object.fromEntries([...'敕回救安胜炉刃镜魂'].map((word) => [`talisman-${word}`, talisman(word)])),
  pill: [['M256 56a200 200 0 1 1 0 400a200 200 0 1 1 0-400zM233 126A132 132 0 0 0 125 244L167 232A92 92 0 0 1 225 170z']],
  'fire-pill': [
    ['M256 36a220 220 0 1 1 0 440a220 220 0 1 1 0-440z', RED],
    ['flame', ['#fff6c8', '#ffb03a'], 270, 256, 256],
  ],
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
  'torn-page': tornPage('high-kick'),
  'torn-beast-page': tornPage('paw-print'),
  'jade-ring': [
    ['M256 190a130 130 0 1 1 0 260a130 130 0 1 1 0-260z', GOLD, 46],
    ['M150 120H362L300 226H212z', GOLD],
    ['M200 30H312L364 110L256 210L148 110z', ['#a8ffb0', '#004a1c']],
  ],
  'copper-bangle': bangle(BRONZE, BRONZE),
  'silver-bangle': bangle(SILVER, GOLD),
  'jade-bangle': bangle(JADE, GOLD),
  'bamboo-hat': cone(['#fff0b8', '#b98a3c']),
  'green-bamboo-hat': cone(['#eaf8a8', '#5c8a34']),
  // The tower over a town's gate.
  castle: [
    [
      'M40 492L76 276H436L472 492H322V410A66 66 0 0 0 190 410V492zM8 262C66 248 96 222 116 190H396C416 222 446 248 504 262zM132 180V140H172V180zM212 180V140H300V180zM340 180V140H380V180zM56 130C116 112 136 84 150 52H362C376 84 396 112 456 130zM136 44L128 16L160 26H352L384 16L376 44z',
    ],
  ],
  'leather-helmet': helmet(['#e8b98a', '#7a4a28'], ['#8a5a34', '#4a2c18']),
  'visored-helm': helmet(
    undefined,
    undefined,
    ['M180 280H332L312 430C290 470 222 470 200 430z'],
    ['M212 336H242M270 336H300M232 410H280', INK, 18],
  ),
  'crested-helmet': helmet(undefined, undefined, TASSEL),
  'golden-helmet': helmet(GOLD, ['#ffffff', '#e8b84a'], TASSEL, WINGS),
  'fire-crown': hairCrown(['#fff0a0', '#f0592a'], RED),
  'ice-crown': hairCrown(['#ffffff', '#6ac4ff'], ['#ffffff', '#2a7ad0']),
  'ice-robe': wideRobe(['#ffffff', '#7cc4f0'], '#2a6aa8'),
  'cloud-robe': wideRobe(['#ffffff', '#d0d4dc'], '#3a4a6a'),
  gourd: gourd(['#ffe8a8', '#c07a2c']),
  'jade-gourd': gourd(JADE),
  seal: seal(),
  'jade-seal': seal(JADE),
  'gold-tablet': [
    ['M256 440V500', RED, 44],
    ['M136 110L196 90L256 20L316 90L376 110V440H136z', GOLD],
    ['令', CINNABAR, 230, 256, 270],
  ],
  guqin: [
    [
      'M30 410C10 380 20 350 50 330L350 30C390 0 430 10 460 50C500 90 500 120 470 150L170 460C130 500 100 490 70 460z',
      ['#d88a5a', '#6a2c1a'],
    ],
    ['M86 388L406 68M108 412L430 90M132 434L452 112', '#fff0c8', 10],
    ['M330 70L440 180M90 320L190 420', GOLD, 22],
  ],
  'bronze-lamp': [
    ['M256 10C330 90 330 130 300 180H212C182 130 200 90 256 10z', ['#fff6b8', '#ff7a2a']],
    ['M90 180H422C412 260 340 290 286 294V400C340 410 380 440 392 490H120C132 440 172 410 226 400V294C172 290 100 260 90 180z'],
  ],
  'painted-eye': [
    ['M20 290C120 130 392 130 492 290C392 430 120 430 20 290z', PAPER],
    ['M256 200a84 84 0 1 1 0 168a84 84 0 1 1 0-168z', RED],
    ['M256 250a34 34 0 1 1 0 68a34 34 0 1 1 0-68z', '#1a0e06'],
    ['M40 170C150 40 362 40 472 170', CINNABAR, 40],
  ],
  'face-cloth': [
    ['M256 30C380 30 420 130 412 250C404 380 330 470 256 480C182 470 108 380 100 250C92 130 132 30 256 30z', ['#ffe6cc', '#d89a6a']],
    ['M96 220C80 90 150 16 256 16C362 16 432 90 416 220C390 150 350 120 256 120C162 120 122 150 96 220z', '#2a1c18'],
    ['M160 214H224M288 214H352', '#1a0e06', 24],
    ['M76 250C180 290 332 290 436 250L410 380L256 504L102 380z', ['#7a8ab8', '#2a3458']],
  ],
  ember: [
    ['M50 360L110 250L230 210L370 230L470 330L430 450L280 490L120 470z', ['#8a5a4a', '#1a0c08']],
    ['M110 350L210 320L270 390L370 340L430 370M210 320L240 240M270 390L260 460', '#ff9a3a', 22],
    ['flame', ['#fff0b0', '#ff7a2a'], 280, 256, 150],
  ],
  'tasselled-sword': [
    ['M58 454C130 430 170 450 200 500', RED, 34],
    ['M486 26L455 88L186 358L154 326L424 57z', SILVER],
    ['M104 296L216 408', GOLD, 38],
    ['M150 362L76 436', BRONZE, 38],
    ['M62 416a34 34 0 1 1 0 68a34 34 0 1 1 0-68z', GOLD],
  ],
  'hero-scroll': [
    ['M100 50H412V462H100z', PAPER],
    ['M70 50H442M70 462H442', BRONZE, 50],
    ['英', INK, 270, 256, 246],
  ],
  'green-stone': roughStone('#4ae07a'),
  'purple-stone': roughStone('#c06aff'),
  'golden-stone': roughStone('#ffc03a'),
  'blue-soul-stone': soulStone(['#e0f4ff', '#2a7ad0']),
  'purple-soul-stone': soulStone(['#f4e0ff', '#8a3ad0']),
  'golden-soul-stone': soulStone(['#fff0b0', '#e08a1c']),
  'beast-pendant': [
    ['M60 16C70 150 170 220 256 240C342 220 442 150 452 16', GOLD, 24],
    ['tiger-head', undefined, 330, 256, 340],
  ],
  bundle: [
    ['M36 350C36 250 150 200 256 200C362 200 476 250 476 350C476 440 370 480 256 480C142 480 36 440 36 350z'],
    ['M226 226C180 290 130 330 60 344M286 226C332 290 382 330 452 344', INK, 14],
    ['M256 176C210 80 120 40 40 70C60 170 160 236 256 236C352 236 452 170 472 70C392 40 302 80 256 176z'],
    ['M256 160a40 40 0 1 1 0 80a40 40 0 1 1 0-80z'],
  ],
  'nested-boxes': [
    ['M30 130H330V470H30zM240 270H430V480H240zM390 380H490V482H390z'],
    ['M30 210H240M240 320H390M390 410H490M180 130V210M335 270V320', INK, 16],
  ],
  'coin-jar': [
    ['M130 210C32 270 42 420 140 490H372C470 420 480 270 382 210z'],
    ['M110 130a66 66 0 1 1 132 0a66 66 0 1 1-132 0zM270 130a66 66 0 1 1 132 0a66 66 0 1 1-132 0z'],
    ['M190 80a66 66 0 1 1 132 0a66 66 0 1 1-132 0z'],
    ['M238 62H274V98H238zM130 224H382', INK, 10],
    ['M130 190H382', undefined, 44],
  ],
  'ox-horn': [
    ['M30 90C60 330 210 470 420 476L496 330C330 350 170 260 30 90z', ['#f4e0c0', '#5a3a24']],
    ['M396 476L470 334', GOLD, 48],
    ['M212 392L270 286', GOLD, 34],
    ['M236 336C260 180 380 160 440 370', CINNABAR, 18],
  ],
  coal: [
    ['M30 400L90 250L210 170L330 220L440 260L490 400L420 470H100z', ['#c8ccd8', '#30323c']],
    ['M90 250L190 300L210 170M190 300L160 400L100 470M330 220L300 320L440 260M300 320L330 470M160 400L300 320', '#0a0a0e', 12],
  ],
  qilin: [
    ['lion', undefined, 420, 256, 300],
    ['M300 130C300 70 250 30 190 20M286 84C320 70 340 50 346 14M240 40C250 20 250 16 252 8', GOLD, 26],
  ],
};
