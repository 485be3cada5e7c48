// The lands of places apart: a round floor, a way in from below, and what surrounds them. The same room to fight in everywhere.
import { plant } from './plant.ts';
import type { Area, Ground, Kind, Land, Placed } from './types.ts';

const SIZE = { width: 1440, height: 1152 };
const FLOOR = 'M260 440 Q300 160 720 150 Q1140 160 1180 440 Q1160 735 765 750 L765 1080 Q720 1124 675 1080 L675 750 Q280 735 260 440 Z';
const CORNERS = [
  [432, 304],
  [1008, 304],
  [432, 624],
  [1008, 624],
] as const;
/** Four on the floor, between which one fights. */
const pillars = (kind: Kind, size = 1.3): Placed[] => CORNERS.map(([x, y]) => ({ kind, x, y, size }));

type Open = { base: Ground; floor: Ground; woods: Kind[]; sides?: Kind[]; water?: Area[]; over?: Area[]; things?: Placed[] };
/** Under the open sky, with woods all round it. */
export const open = ({
  base,
  floor,
  woods,
  sides = [...woods, ...woods, 'rock'],
  water = [],
  over = [],
  things = pillars('rock'),
}: Open): Land =>
  plant({ ...SIZE, base, areas: [...water, { kind: floor, path: FLOOR }, ...over] }, things, [
    { x: 720, y: 20, rx: 780, ry: 70, kinds: woods, count: 40 },
    { x: 60, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 1380, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 330, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
    { x: 1110, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
  ]);

/** Several of a kind. */
const some = (kind: Kind, size: number, ...places: [x: number, y: number, yaw?: number][]): Placed[] =>
  places.map(([x, y, yaw]) => ({ kind, x, y, size, ...(yaw && { yaw }) }));

/** Half as deep as wide, for one looks down on it at an angle. */
const DEPTH = 0.53;
/** The other side is its mirror. */
const both = (things: Placed[]): Placed[] => [
  ...things,
  ...things.map((one) => ({ ...one, x: SIZE.width - one.x, yaw: one.yaw && 180 - one.yaw })),
];
/** Pieces of wall or fence in a ring round the floor, each turned along it, from the way in up to the top. */
function ring(kind: Kind, rx: number, ry: number): Placed[] {
  const PIECE = 64;
  const half: Placed[] = [];
  for (let turn = 100, left = 0; turn <= 270; turn += 0.5) {
    const [c, s] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    left -= (Math.hypot(rx * s, (ry * c) / DEPTH) * Math.PI) / 360;
    if (left > 0) continue;
    left = PIECE;
    const yaw = Math.round((Math.atan2((ry * c) / DEPTH, rx * s) * 180) / Math.PI / 15) * 15;
    half.push({ kind, x: Math.round((720 + rx * c) / 8) * 8, y: Math.round((460 + ry * s) / 8) * 8, yaw: (yaw + 360) % 180 });
  }
  return both(half);
}

const water = (road: number, path: string): Area => ({ kind: 'water', road, path });
const LAKE = water(150, 'M-60 900 Q150 840 140 520 Q150 60 720 40 Q1290 60 1300 520 Q1290 840 1500 900');
const lilies = (...places: [x: number, y: number][]): Placed[] => places.map(([x, y]) => ({ kind: 'lily', x, y }));

/** Where the sacred beasts live: by the water, in the fire's colours, among wet rocks, in the snow; and where all four are at home. */
export const domains = [
  open({
    ...{ base: 'grass', floor: 'grass', woods: ['blossom'], water: [LAKE] },
    things: [...pillars('rock'), ...lilies([144, 496], [168, 656], [1296, 432], [1272, 688], [408, 80], [984, 64], [1080, 96])],
  }),
  open({ base: 'forest', floor: 'red', woods: ['maple'], things: pillars('brazier') }),
  open({ base: 'rock', floor: 'rock', woods: ['rock'], water: [LAKE, water(60, 'M330 860 L420 880'), water(50, 'M1010 900 L1120 880')] }),
  open({ base: 'snow', floor: 'ice', woods: ['snowpine'] }),
  open({ base: 'grass', floor: 'stone', woods: ['pine'], things: pillars('column') }),
] as const;

/** Beside the way in, on its left. */
const along = (kind: Kind, more: Partial<Placed>): Placed[] =>
  Array.from({ length: 10 }, (_, i) => ({ kind, x: 632, y: 848 + i * 32, ...more }));

/** Under a roof: a floor of its own within a round wall, and the dark round it. */
const roofed = (kind: Ground, things: Placed[]): Land => {
  const path = 'M668 806 A500 350 0 1 1 772 806 L766 1080 Q720 1124 674 1080 Z';
  return plant(
    { ...SIZE, base: 'dark', areas: [{ kind, path }] },
    [...ring('wall', 500, 350), ...both(along('wall', { yaw: 90 })), ...things],
    [],
  );
};
const tower = (kind: Ground): Land =>
  roofed(kind, [...both(some('brazier', 1, [576, 176], [288, 464], [600, 752])), ...pillars('column', 1)]);
export const towers = { magic: tower('slab'), trial: tower('stone'), dice: tower('jade') };

/** The dark halls: of the dead, of frost, of sand and of fire. */
export const darkHalls = [
  roofed('stone', [
    ...both([...some('bones', 1.4, [528, 224], [312, 512], [552, 656]), ...some('brazier', 1, [600, 752])]),
    ...some('brazier', 1.3, [720, 176]),
    ...pillars('column'),
  ]),
  roofed('ice', both(some('crystal', 1.6, [432, 304], [576, 192], [288, 464], [432, 624], [600, 752]))),
  roofed('sand', [
    ...both([
      ...some('column', 1.2, [432, 304], [504, 688]),
      ...some('rock', 1.4, [576, 192], [288, 496]),
      ...some('bones', 1.3, [600, 608]),
    ]),
    ...some('hoard', 1, [720, 176]),
  ]),
  roofed(
    'red',
    both([
      ...some('brazier', 1.5, [432, 304], [432, 624], [600, 752]),
      ...some('crack', 1.6, [576, 240, 45], [336, 464, 90], [576, 688, 135]),
    ]),
  ),
];
/** Where demons are called, with fires that wait for them. */
export const summoning = (floor: Ground): Land =>
  open({
    ...{ base: 'ash', floor, woods: ['crag', 'deadwood', 'crag'], sides: ['crag', 'deadwood'] },
    things: [...pillars('brazier', 1.4), ...both(some('column', 1.1, [576, 192], [312, 464])), ...some('altar', 1.2, [720, 176])],
  });
/** Nothing but the sea round it. */
export const islet = open({
  ...{
    base: 'sand',
    floor: 'grass',
    woods: ['oak', 'bush'],
    water: [water(440, 'M720 -60 Q-40 -60 -40 520 Q-40 1240 720 1160 Q1480 1240 1480 520 Q1480 -60 720 -60 Z')],
  },
  things: [...both(some('oak', 1.1, [384, 288], [312, 560])), ...both(some('rock', 1.2, [600, 192], [480, 688]))],
});

/** A cave: rocks close by, bones, and the nest behind its master. */
export const cave = plant(
  { ...SIZE, base: 'dark', areas: [{ kind: 'rock', path: FLOOR }] },
  [
    ...ring('rock', 480, 335).map((one, i) => ({ ...one, yaw: 0, size: i % 3 ? 1.6 : 2 })),
    ...both(along('rock', { x: 616, size: 1.6 })),
    { kind: 'nest', x: 720, y: 320, size: 1.5 },
    ...[
      [528, 288],
      [960, 336],
      [384, 480],
      [1032, 560],
      [552, 672],
      [888, 688],
    ].map(([x = 0, y = 0]): Placed => ({ kind: 'bones', x, y, size: 1.3 })),
  ],
  [],
);

/** A yard to train in: fenced, with posts to strike. */
const POSTS = [
  [336, 368],
  [480, 272],
  [624, 224],
  [312, 528],
  [408, 656],
].map(([x = 0, y = 0]): Placed => ({ kind: 'post', x, y, size: 1.2 }));
export const yard = open({
  ...{ base: 'grass', floor: 'sand', woods: ['oak', 'bush'] },
  things: [
    ...ring('fence', 490, 340),
    ...both([...POSTS, { kind: 'banner', x: 600, y: 816, size: 1.1 }, { kind: 'banner', x: 528, y: 176 }]),
  ],
});

/** Where the boss of all servers has come down: burnt earth that still glows. */
export const crater = open({
  ...{ base: 'ash', floor: 'ash', woods: ['deadwood', 'deadwood', 'rock'] },
  things: [
    ...pillars('rock', 1.6),
    ...[
      [600, 288],
      [864, 240],
      [504, 464],
      [936, 448],
      [624, 640],
      [840, 688],
      [288, 560],
      [1176, 336],
      [720, 896],
      [264, 256],
      [1224, 784],
    ].map(([x = 0, y = 0], i): Placed => ({ kind: 'crack', x, y, size: i % 2 ? 1.6 : 1.2, yaw: (i * 45) % 180 })),
  ],
});

const lava = (road: number, path: string): Area => ({ kind: 'lava', road, path });
const mist = (road: number, path: string): Area => ({ kind: 'mist', road, path });

/** Behind the rows of the world's hub. Their lords stand at the far side, their followers left and right of the middle. */
export const wilds = {
  /** Rivers of fire, and nobody who burns in them any more. */
  hell: open({
    ...{ base: 'ash', floor: 'red', woods: ['deadwood', 'crag', 'crag'], sides: ['deadwood', 'crag'] },
    water: [
      lava(130, 'M-60 960 Q130 800 120 520 Q150 40 720 60 Q1290 40 1320 520 Q1310 800 1500 960'),
      lava(60, 'M330 760 Q440 880 560 1200'),
      lava(60, 'M1110 760 Q1000 880 880 1200'),
    ],
    things: [
      ...both([
        ...some('crag', 1.6, [408, 304]),
        ...some('brazier', 1.3, [432, 624], [624, 832]),
        ...some('bones', 1.3, [528, 208], [312, 496]),
        ...some('crack', 1.6, [576, 400, 45], [360, 576, 135], [600, 688, 90]),
      ]),
      ...some('brazier', 1.8, [720, 208]),
    ],
  }),
  /** Two armies lie under the ice; what they carried looks out of it. */
  frost: open({
    ...{ base: 'snow', floor: 'ice', woods: ['snowpine', 'snowpine', 'crystal'], sides: ['snowpine', 'crystal'] },
    things: [
      ...both([...some('crystal', 1.8, [408, 288], [360, 608]), ...some('sword', 1.5, [528, 208], [576, 448], [312, 448], [504, 688])]),
      ...some('banner', 1.1, [600, 832], [888, 208]),
      ...some('crystal', 2.6, [720, 208]),
    ],
  }),
  /** What beasts have gathered because it shines. */
  relics: open({
    ...{ base: 'forest', floor: 'grass', woods: ['oak', 'pine', 'crystal'], sides: ['oak', 'pine', 'oak'] },
    things: [
      ...both([...some('crystal', 1.3, [408, 304], [528, 208], [336, 576], [600, 832]), ...some('bush', 1, [480, 672], [288, 448])]),
      ...some('nest', 1.6, [720, 224]),
      ...some('hoard', 1, [600, 240], [888, 640]),
    ],
  }),
  /** Tents that two armies left in a hurry. */
  camp: open({
    ...{ base: 'dirt', floor: 'sand', woods: ['oak', 'rock', 'bush'] },
    things: [
      ...ring('fence', 490, 340).filter((_, i) => i % 7 > 1),
      ...both([...some('tent', 1.2, [408, 320], [384, 608]), ...some('banner', 1.1, [504, 240], [600, 832])]),
      ...some('hoard', 1.3, [720, 208]),
      ...some('brazier', 1, [528, 688], [960, 432]),
    ],
  }),
  /** Dry grass and the bones of those who came too near. */
  steppe: open({
    ...{ base: 'sand', floor: 'dirt', woods: ['rock', 'maple', 'rock'], sides: ['rock', 'rock', 'maple'] },
    things: both([
      ...some('rock', 2.2, [384, 320], [360, 624], [624, 192]),
      ...some('nest', 1.2, [504, 224]),
      ...some('bones', 1.5, [576, 352], [312, 480], [552, 672], [648, 896]),
    ]),
  }),
  /** A city that fell, and the pits out of which its masters rose. */
  fallen: open({
    ...{ base: 'dark', floor: 'slab', woods: ['crag'] },
    water: [lava(70, 'M330 780 Q210 640 180 460 Q200 180 460 110'), lava(70, 'M1110 780 Q1230 640 1260 460 Q1240 180 980 110')],
    things: [
      ...ring('wall', 500, 350).filter((_, i) => i % 6 > 1),
      ...both([...some('column', 1.2, [432, 304], [432, 624]), ...some('brazier', 1.3, [600, 192], [624, 832])]),
      ...some('crack', 1.6, [576, 432, 45], [888, 528, 135], [720, 672, 90]),
    ],
  }),
  /** Broken swords as thick as reeds. */
  swords: open({
    ...{ base: 'dirt', floor: 'dirt', woods: ['deadwood', 'sword', 'sword'], sides: ['sword', 'sword', 'rock', 'deadwood'] },
    things: [
      ...both([
        ...some('sword', 2, [408, 288], [552, 224], [336, 416], [600, 432], [360, 608], [480, 704], [624, 832], [624, 960]),
        ...some('sword', 1.4, [480, 352], [288, 512], [456, 512], [576, 640], [648, 272]),
      ]),
      ...some('sword', 3.4, [720, 224]),
    ],
  }),
  /** No door, but a wall that the sand has not buried. */
  vault: open({
    ...{ base: 'sand', floor: 'jade', woods: ['rock'] },
    things: [
      ...ring('wall', 490, 340),
      ...both([...some('hoard', 1.3, [432, 288], [576, 192], [360, 576]), ...some('column', 1, [480, 432], [528, 688], [624, 832])]),
      ...some('hoard', 1.7, [720, 208]),
    ],
  }),
  /** One goes round in circles: the mist lies where the paths should be. */
  mist: open({
    ...{ base: 'forest', floor: 'grass', woods: ['bamboo'] },
    water: [mist(150, 'M-60 900 Q240 640 120 380 Q240 60 720 90 Q1200 60 1320 380 Q1200 640 1500 900')],
    over: [
      mist(80, 'M300 420 Q520 300 720 420 T1140 420'),
      mist(70, 'M340 640 Q560 560 720 640 T1100 620'),
      mist(50, 'M640 880 Q720 840 800 880'),
    ],
    things: both([...some('bamboo', 1.1, [408, 304], [576, 240], [336, 528], [528, 592], [480, 704]), ...some('rock', 1.2, [624, 832])]),
  }),
  /** Its fire never went out, and nobody ever fed it. */
  altar: open({
    ...{ base: 'grass', floor: 'stone', woods: ['maple', 'pine'] },
    things: [
      ...both([...some('column', 1.2, [384, 352], [480, 240], [384, 592], [504, 704]), ...some('brazier', 1.2, [600, 832], [288, 464])]),
      ...some('altar', 1.5, [720, 208]),
    ],
  }),
  /** The hills here breathe. */
  coils: open({
    ...{ base: 'rock', floor: 'forest', woods: ['pine', 'ridge', 'rock'], sides: ['ridge', 'pine', 'rock'] },
    things: [
      ...some('ridge', 1.4, [552, 208, 20], [408, 304, 50], [336, 448, 90], [384, 592, 130], [504, 688, 160]),
      ...some('ridge', 1.4, [1080, 352, 60], [1104, 496, 90], [1032, 624, 40], [888, 704, 20], [912, 216, 160]),
      ...some('bones', 1.4, [600, 448], [888, 416]),
    ],
  }),
} as const;

/** What a war of demons left of a temple. */
export const ruin = open({
  ...{ base: 'forest', floor: 'stone', woods: ['deadwood', 'deadwood', 'rock'] },
  things: [
    ...ring('wall', 500, 350).filter((_, i) => i % 5 > 2),
    ...pillars('column'),
    { kind: 'bones', x: 576, y: 272 },
    { kind: 'bones', x: 912, y: 640 },
    { kind: 'brazier', x: 720, y: 208 },
  ],
});

/** Where the members of a guild live. */
const HOUSES: Placed[] = [
  { kind: 'clay', x: 336, y: 176 },
  { kind: 'slate', x: 552, y: 128 },
  { kind: 'slate', x: 144, y: 352 },
  { kind: 'clay', x: 120, y: 560 },
  { kind: 'slate', x: 168, y: 768 },
  { kind: 'clay', x: 384, y: 928 },
];
export const village = open({
  ...{ base: 'grass', floor: 'stone', woods: ['oak', 'bush', 'blossom'] },
  things: [
    ...both([...HOUSES, { kind: 'banner', x: 432, y: 304, size: 1.1 }, { kind: 'banner', x: 432, y: 624, size: 1.1 }]),
    { kind: 'blossom', x: 720, y: 304, size: 1.7 },
  ],
});
