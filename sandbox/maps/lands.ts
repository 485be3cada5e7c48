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

type Open = { base: Ground; floor: Ground; woods: Kind[]; sides?: Kind[]; water?: Area[]; things?: Placed[] };
/** Under the open sky, with woods all round it. */
export const open = ({ base, floor, woods, sides = [...woods, ...woods, 'rock'], water = [], things = pillars('rock') }: Open): Land =>
  plant({ ...SIZE, base, areas: [...water, { kind: floor, path: FLOOR }] }, things, [
    { x: 720, y: 20, rx: 780, ry: 70, kinds: woods, count: 40 },
    { x: 60, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 1380, y: 580, rx: 130, ry: 620, kinds: sides, count: 40 },
    { x: 330, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
    { x: 1110, y: 1020, rx: 280, ry: 140, kinds: woods, count: 20 },
  ]);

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

/** Inside a tower: a floor of its own within a round wall, and fires along it. */
const tower = (kind: Ground): Land => {
  const path = 'M668 806 A500 350 0 1 1 772 806 L766 1080 Q720 1124 674 1080 Z';
  const fires: Placed[] = [
    { kind: 'brazier', x: 576, y: 176 },
    { kind: 'brazier', x: 288, y: 464 },
    { kind: 'brazier', x: 600, y: 752 },
  ];
  return plant(
    { ...SIZE, base: 'dark', areas: [{ kind, path }] },
    [...ring('wall', 500, 350), ...both([...along('wall', { yaw: 90 }), ...fires]), ...pillars('column', 1)],
    [],
  );
};
export const towers = { magic: tower('slab'), trial: tower('stone'), dice: tower('jade') };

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

/** Where hell is: rivers of fire, and nobody who burns in them any more. */
const lava = (road: number, path: string): Area => ({ kind: 'lava', road, path });
const hell = open({
  ...{ base: 'ash', floor: 'red', woods: ['deadwood', 'rock', 'rock'], sides: ['deadwood', 'rock'] },
  water: [
    lava(130, 'M-60 960 Q130 800 120 520 Q150 40 720 60 Q1290 40 1320 520 Q1310 800 1500 960'),
    lava(60, 'M330 760 Q440 880 560 1200'),
    lava(60, 'M1110 760 Q1000 880 880 1200'),
  ],
  things: [
    ...both([
      { kind: 'column', x: 432, y: 304 },
      { kind: 'brazier', x: 432, y: 624, size: 1.3 },
      { kind: 'brazier', x: 624, y: 832 },
      { kind: 'bones', x: 528, y: 208, size: 1.3 },
      { kind: 'bones', x: 312, y: 496 },
      { kind: 'crack', x: 576, y: 400, size: 1.6, yaw: 45 },
      { kind: 'crack', x: 360, y: 576, size: 1.2, yaw: 135 },
      { kind: 'crack', x: 600, y: 688, size: 1.2, yaw: 90 },
    ]),
    { kind: 'brazier', x: 720, y: 208, size: 1.8 },
  ],
});
/** Behind the rows of the world's hub. */
export const wilds = { hell } as const;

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
