// The beasts of the sandbox's maps: how they look, what they can take and deal, and what they leave behind.

import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';
import { type Pair, pairs } from '../../src/utils/packed.ts';
import { RAIDER } from '../activities/announced.ts';
import { KEY } from '../activities/ballHunts.ts';
import { GUARDIANS } from '../maps/halls.ts';
import { followerOf, lordsOf, PRIZES, wilds } from '../maps/wilds.ts';
import { beastPieceId, beastSlot, EXTREME } from '../roles/beasts.ts';
import { HERO_SEAL, THUNDER_GROUPS, THUNDER_PARTS, THUNDER_SEAL, THUNDER_STONE, thunderPieceId } from '../roles/thunder.ts';
import { fragmentId } from '../roles/weapons.ts';
import { GOLD_PILL } from '../tables/alchemy.ts';
import { EYE_SLOTS, eyeId } from '../tables/arrayEyes.ts';
import { books } from '../tables/books.ts';
import { gemId } from '../tables/gems.ts';
import { piecesOf, trigramIds } from '../tables/item/families.ts';
import { rows as altarRows } from '../tables/mapPlay/altar.ts';
import { rows as hallRows } from '../tables/mapPlay/halls.ts';
import { equipmentId, TIERS } from '../tables/tiers.ts';
import { SOUL, pieces as warriorPieces } from '../tables/warriors.ts';
import type { Person } from './Person.ts';
import { minuteOf, roleOf, strengthFor } from './suited.ts';

type Range = readonly [least: number, most: number];
/** One thing in so many cases out of a hundred: this, one of these, or a piece of equipment of a tier that suits the one who kills. */
export type Find = { chance: number } & (
  | { itemId: number; count?: number }
  | { oneOf: readonly number[]; count?: number }
  | { tier: number; slots?: readonly number[] }
);
export type Beast = {
  look: MonsterRow;
  level: number;
  hp: number;
  attack: Range;
  defence: Range;
  exp: number;
  /** Cells from which it strikes, and from which it goes for whoever comes near; 0: only for those who hurt it. */
  reach: number;
  sight: number;
  /** Milliseconds between two strikes, and until it is back. */
  pause: number;
  relive: number;
  /** Everybody hears who owns it. */
  leads?: true | undefined;
  /** Who faces it alone has all its force against her. */
  forSeveral?: true;
  /** What it is to somebody else, where it is as strong as suits whoever fights it. */
  suits?: (who: Person) => Beast;
  finds: readonly Find[];
};

const GOLD = 1;
const [POTION, SPRING, STONE, PAGE, FANG] = [3001, 3002, 3041, 3042, 3043];
/** What it may leave to any career, each thing once. */
const dropsOf = (finds: readonly Find[]): string => {
  const things = finds.flatMap((find) => {
    if ('itemId' in find) return [find.itemId];
    if ('oneOf' in find) return find.oneOf.slice(0, 1);
    return [1, 2, 3].map((career) => equipmentId(career, find.tier, find.slots?.[0] ?? 5));
  });
  return [...new Set(things)].join('#');
};
/** What one of that level teaches; a leader is worth ten. */
const lesson = (level: number) => Math.round(1.2 * level ** 2.4 + 30);
const beast = (id: number, name: string, model: number, told: Omit<Beast, 'look' | 'exp'>, more: Partial<MonsterRow> = {}): Beast => ({
  ...told,
  exp: lesson(told.level) * (told.leads ? 10 : 1),
  finds: [...told.finds, ...rarely(...(CRAFTS[id] ?? []))],
  look: {
    id,
    name,
    type: told.leads ? MonsterKind.boss : MonsterKind.plain,
    model,
    head: `${model}`,
    reliveTime: told.relive / 1000,
    reliveDelay: `${told.relive}#9999`,
    showLevel: told.level,
    ...(told.leads && { bossDrop: dropsOf(told.finds), fightRec: '1#20' }),
    // Every kind has a voice of its own, see sandbox/art/sounds.ts.
    attackaudio: 4100 + (model % 100),
    dieaudio: 4200 + (model % 100),
    walkaudio: 4300 + (model % 100),
    ...more,
  },
});
/** Currencies that gold does not buy. */
export const COINS = [13, 39, 20, 41, SOUL, 3022812];
const gold = (count: number, chance = 45): Find => ({ itemId: GOLD, count, chance });

/** What growth lines are paid with. */
const [REBIRTH_STONE, CUTTING_STONE] = [91601, 91604];
const SPIRITS = [91602, 91605];
const TREASURES = [91603, 91607, 91608, 30003, 2016, 2017, 2018];
const ENCHANTS = [2900201, 2900202, 2900203];
const [WHEEL, OLD_MAP, FISHERS_MAP] = [39054, 39055, 39056];
/** Gems, souls, raw stones and what else crafts take, from where the wolves are to the one who sleeps. */
const CRAFTS: Record<number, readonly number[]> = {
  102: [93411, 93404],
  103: [93406, 93421],
  104: [93401, 93410, 93422, gemId(20, 1), gemId(21, 1), OLD_MAP],
  105: [93403, THUNDER_STONE, gemId(22, 1)],
  106: [gemId(23, 1), fragmentId(1, 1)],
  107: [gemId(24, 1), fragmentId(2, 1)],
  110: [93405, 93407, 93408, 93409, 93412, 93414, 93423, ...ENCHANTS, GOLD_PILL, 93503, 93504, THUNDER_SEAL, HERO_SEAL, KEY],
  124: [WHEEL],
};
const rarely = (...ids: number[]): Find[] => ids.map((itemId) => ({ itemId, chance: 15 }));
/** What is orange is a day's luck, unless a leader has it. */
const luckily = (...ids: number[]): Find[] => ids.map((itemId) => ({ itemId, chance: 1 }));

/** Of the wild: the further one has come, the longer it stands and the harder it strikes. It costs one of its level about a tenth of her life, and several at once are felt. */
const wild = (id: number, name: string, model: number, told: Omit<Beast, 'look' | 'exp' | 'hp' | 'attack' | 'defence'>): Beast =>
  beast(id, name, model, { ...told, ...strengthFor(roleOf(told.level), 2 + told.level / 4.5, Math.max(24, 32 - told.level / 2)) });

/** So many minutes a leader stands against one of its level, and so many of its blows she bears: she wins if she drinks. Up to 50 fights grow longer. */
const MINUTES = 1.5;
const bears = (level: number) => 13 + Math.min(level, 50) / 8;
const leading = (level: number) => strengthFor(roleOf(level), MINUTES * minuteOf(level), bears(level));
/** The best equipment that one of that level can wear. */
export const tierOf = (level: number) => TIERS.findLastIndex((tier) => tier.level <= level);
/** What all leaders may leave, beside equipment. */
const LEADERS = [
  { itemId: STONE, count: 2, chance: 80 },
  { itemId: PAGE, chance: 50 },
  { itemId: 93901, count: 2, chance: 60 },
  ...[93902, 93903].map((itemId) => ({ itemId, chance: 30 })),
];
/** What the guardian of a sacred beast's domain surely leaves. */
export const GUARDED = '3005#2&3041#2&93901#2';
/** What pages promise of whom one meets there. */
const promised = new Map<number, string | undefined>([
  ...Object.values({ ...hallRows, ...altarRows }).map((row) => [row?.monsterId ?? 0, row?.showRewards] as const),
  ...GUARDIANS.map((id) => [id, GUARDED] as const),
]);
/** A leader of its level: worth a fight for one who is dressed for it, and a better piece for whoever wins. */
function leader(
  id: number,
  name: string,
  model: number,
  level: number,
  relive: number,
  more: Partial<MonsterRow> = {},
  finds: readonly Find[] = [],
): Beast {
  const tier = tierOf(level);
  const sure = new Map(pairs(promised.get(id)));
  const told = {
    ...{ level, ...leading(level) },
    ...{ reach: 1, sight: 6, pause: 1700, relive: relive * 1000, leads: true as const },
    finds: [
      // What he alone has comes first, also where his loot is shown.
      ...finds,
      ...[...sure].map(([itemId, count]) => ({ itemId, count, chance: 100 })),
      ...[...[3001, 3002, 3005].map((itemId) => ({ itemId, count: 2, chance: 100 })), ...LEADERS].filter(({ itemId }) => !sure.has(itemId)),
      ...[20, 20, 20].map((each) => gold(each * level, 100)),
      { oneOf: COINS, count: level, chance: 100 },
      { tier, slots: [1], chance: 40 },
      { tier, chance: 100 },
    ],
  };
  return beast(id, name, model, told, { scale: 130, talent: '1#2', ...more });
}
const HEIRLOOM = 60;
/** Of each family one piece, more often than not. */
const heirlooms = (...families: (readonly number[])[]): Find[] => families.map((oneOf) => ({ oneOf, chance: HEIRLOOM }));
const STAR_ARMS = [2900101, 2900102, 2900103];
/** The better a piece, the rarer. */
const THUNDER = [0, 0, 0, 0, 1, 1, 2].flatMap((grade) =>
  THUNDER_GROUPS.flatMap((_, group) => THUNDER_PARTS.map((part) => thunderPieceId(group + 1, part, grade))),
);
const INSCRIPTIONS = [3201, 3202, 3203, 3204, 2101010];
/** What a sacred beast lends: a piece for each slot of the equipment, and its pearl. */
const lentBy = (beast: number): number[] =>
  [...Array.from({ length: 10 }, (_, i) => beastSlot(beast, i + 1)), EXTREME + beast].map(beastPieceId);
/** Whom guilds fight for his territory. */
export const LAND_LORD = 183;
/** Before the palace of the castle. */
export const STATUE = 184;
/** Of the wild, of the dark halls, and those who are met alone: these never come back. */
const FOUND = 180;
const HALL = 300;
/** So often a day who leads a land of the hub leaves something. */
const WINS = 3;
const ONCE = 86_400;

/** Of those who are as strong as suits whoever comes: no level tells it. */
const SUITED = { showLevel: 0 };
/** Before the sealed star of the divine weapons. */
export const SEAL_GUARD = 159;
/** Those of the weekly hunt, in its order. */
export const FIRST_HUNTED = 261;
export const HUNTED = [
  ['赤瞳狼王', 4005, 12],
  ['白骨守夜', 4008, 24],
  ['碎岩巨怪', 4009, 36],
  ['沙海织影', 4006, 48],
  ['月下孤狼', 4005, 24],
  ['旧营鬼将', 4208, 48],
  ['裂地石魔', 4009, 62],
  ['风沙之主', 4010, 78],
] as const;
/** Those of the hub's lands are as strong as suits whoever comes. */
const wildBeasts = wilds.flatMap((land): Beast[] => {
  const [name, model] = land.follower;
  const ids = lordsOf(land);
  return [
    wild(followerOf(land), name, model, {
      ...{ level: 50, reach: 1, sight: 2, pause: 1600, relive: 120_000 },
      finds: [gold(800), { itemId: STONE, chance: 40 }, { itemId: 3005, chance: 25 }, { tier: 2, chance: 4 }],
    }),
    ...land.lords.map(({ name, model, prizes, family, look }, i) => {
      const id = ids[i] as number;
      return leader(id, name, model, 60, HALL, { scale: 140, group: `${id}#${WINS}`, ...look }, [
        ...prizes.map((itemId) => ({ itemId, count: PRIZES, chance: 100 })),
        { oneOf: piecesOf(family), chance: 20 },
      ]);
    }),
  ];
});

export const beasts: readonly Beast[] = [
  wild(101, '草原野兔', 4002, {
    level: 1,
    reach: 1,
    sight: 0,
    pause: 1800,
    relive: 9000,
    finds: [gold(20), { itemId: POTION, chance: 25 }, { itemId: SPRING, chance: 15 }, { tier: 0, chance: 8 }],
  }),
  wild(108, '草甸毒菇', 4004, {
    level: 4,
    reach: 1,
    sight: 0,
    pause: 1800,
    relive: 10000,
    finds: [gold(40), { itemId: POTION, chance: 25 }, { itemId: SPRING, chance: 15 }, { tier: 0, chance: 10 }],
  }),
  wild(102, '灰狼', 4005, {
    level: 8,
    reach: 1,
    sight: 2,
    pause: 1500,
    relive: 12000,
    finds: [gold(60), { itemId: FANG, chance: 40 }, { itemId: POTION, chance: 25 }, { tier: 0, chance: 10 }],
  }),
  wild(109, '夜翼', 4003, {
    level: 11,
    reach: 1,
    sight: 0,
    pause: 1400,
    relive: 12000,
    finds: [gold(90), { itemId: FANG, chance: 25 }, { itemId: SPRING, chance: 25 }, { tier: 0, chance: 10 }],
  }),
  wild(103, '营地骷髅', 4008, {
    level: 14,
    reach: 1,
    sight: 2,
    pause: 1500,
    relive: 14000,
    finds: [gold(120), { itemId: STONE, chance: 20 }, { itemId: SPRING, chance: 25 }, { tier: 1, chance: 8 }],
  }),
  wild(116, '地窖黏怪', 4001, {
    level: 17,
    reach: 1,
    sight: 0,
    pause: 1700,
    relive: 14000,
    finds: [gold(150), { itemId: STONE, chance: 25 }, { itemId: POTION, chance: 25 }, { tier: 1, chance: 8 }],
  }),
  wild(104, '岩石巨像', 4009, {
    level: 25,
    reach: 1,
    sight: 2,
    pause: 2000,
    relive: 16000,
    finds: [
      gold(220),
      { itemId: STONE, chance: 35 },
      { itemId: 3003, chance: 20 },
      ...rarely(REBIRTH_STONE, CUTTING_STONE),
      { tier: 1, chance: 8 },
    ],
  }),
  wild(117, '推石小魔', 4107, {
    level: 28,
    reach: 1,
    sight: 0,
    pause: 1500,
    relive: 16000,
    finds: [gold(260), { itemId: STONE, chance: 35 }, { itemId: 3003, chance: 20 }, { tier: 1, chance: 8 }],
  }),
  wild(105, '风沙毒蛛', 4006, {
    level: 34,
    reach: 2,
    sight: 2,
    pause: 1600,
    relive: 16000,
    finds: [
      gold(360),
      { itemId: 3004, chance: 25 },
      { itemId: PAGE, chance: 20 },
      ...rarely(...SPIRITS),
      ...luckily(91606, 93402, 93413, 93501, 93502, 93521),
      { tier: 2, chance: 4 },
    ],
  }),
  wild(106, '魔族小卒', 4007, {
    level: 42,
    reach: 1,
    sight: 2,
    pause: 1600,
    relive: 15000,
    finds: [gold(480), { itemId: STONE, chance: 40 }, { itemId: PAGE, chance: 25 }, ...luckily(FISHERS_MAP), { tier: 2, chance: 8 }],
  }),
  wild(107, '魔族石将', 4109, {
    level: 55,
    reach: 1,
    sight: 2,
    pause: 2000,
    relive: 25000,
    finds: [gold(900), { itemId: 3005, chance: 35 }, ...luckily(3044), { tier: 2, chance: 8 }],
  }),
  beast(
    110,
    '沉睡者·赤鳞',
    4010,
    {
      level: 50,
      ...leading(50),
      reach: 2,
      sight: 7,
      pause: 1800,
      relive: 120000,
      leads: true,
      finds: [
        ...heirlooms(THUNDER, INSCRIPTIONS),
        ...[3005, 3006, 3007, 3011].map((itemId) => ({ itemId, chance: 100 })),
        ...[2000, 2000, 2000].map((count) => gold(count, 100)),
        { oneOf: COINS, count: 100, chance: 100 },
        { itemId: 3044, chance: 60 },
        ...LEADERS,
        ...TREASURES.map((itemId) => ({ itemId, count: 3, chance: 50 })),
        // What everybody comes for: a better weapon.
        { tier: 2, slots: [1], chance: 100 },
        { tier: 2, chance: 60 },
      ],
    },
    { scale: 130, talent: '1#2', group: '1#5' },
  ),
  leader(111, '狼王·啸月', 4205, 18, FOUND),
  leader(112, '石魁·镇岳', 4009, 32, FOUND),
  leader(113, '骨将·无名', 4008, 45, FOUND),
  leader(114, '魔帅·裂天', 4212, 62, FOUND, { scale: 140, group: '2#5' }),
  leader(115, '蛛后·千丝', 4006, 38, FOUND, { group: '3#5' }),
  leader(121, '幽冥狼魂', 4105, 30, HALL, { scale: 140 }),
  leader(122, '寒霜巨像', 4209, 45, HALL),
  leader(123, '流沙蛛母', 4206, 60, HALL, { scale: 150 }, heirlooms(piecesOf('特戒'), piecesOf('生肖'))),
  leader(124, '焚天赤鳞', 4010, 90, HALL, { scale: 140 }, heirlooms(STAR_ARMS)),
  // Of all servers: one stands there, and looks like the career of the day.
  ...(['天魔·破军', '天魔·焚海', '天魔·摄魂'] as const).map((name, i) => ({
    ...leader(161 + i, name, [4212, 4012, 4112][i] ?? 4012, 60, ONCE, { scale: 170 }),
    hp: 60_000_000,
    finds: [],
  })),
  ...[171, 172, 173, 174, 175].map((id) => ({ ...leader(id, '据点守卫', 4007, 45, ONCE), finds: [] })),
  // He is as strong as those who come for his land.
  {
    ...leader(LAND_LORD, '矿原领主·玄铁', 4009, 60, ONCE, { type: MonsterKind.lord, scale: 190, fightRec: '' }),
    level: 0,
    leads: undefined,
    exp: 0,
    finds: [],
  },
  leader(181, '祭坛恶魔', 4012, 42, HALL, { scale: 150 }),
  leader(
    182,
    '祭坛魔君',
    4112,
    75,
    HALL,
    { scale: 150 },
    heirlooms(
      piecesOf('圣灵'),
      piecesOf('时装'),
      piecesOf('法阵'),
      EYE_SLOTS.map((slot) => eyeId(2, slot)),
    ),
  ),
  // It leaves those in peace who only pass by.
  { ...leader(RAIDER, '天外·噬月', 4212, 55, ONCE, { scale: 170 }), sight: 0 },
  // As strong as those who strike it; it stands again two minutes later.
  {
    ...leader(STATUE, '王城石像', 4009, 60, 120, { type: MonsterKind.lord, scale: 200, fightRec: '' }),
    leads: undefined,
    exp: 0,
    finds: [],
  },
  leader(241, '花妖·绛珠', 4104, 45, HALL, { scale: 150 }),
  leader(242, '藤王·缠骨', 4106, 70, HALL, { scale: 150 }, heirlooms(trigramIds)),
  leader(243, '寒谷·银牙', 4105, 40, HALL, { scale: 150, group: '5#5' }, heirlooms(books.map(({ id }) => id))),
  leader(244, '寒谷·石心', 4209, 60, HALL, { scale: 150, group: '5#5' }, heirlooms(piecesOf('弑神'), piecesOf('破魔'))),
  leader(245, '寒谷·霜翼', 4110, 80, HALL, { scale: 150, group: '5#5' }, heirlooms(piecesOf('龙纹'), piecesOf('神器'))),
  ...(
    [
      ['青龙·沧溟', 4110],
      ['朱雀·离火', 4014],
      ['玄武·镇渊', 4015],
      ['白虎·裂霜', 4013],
    ] as const
  ).map(([name, model], i) => {
    return leader(GUARDIANS[i] ?? 0, name, model, 60, FOUND, { scale: 150, group: '6#5' }, heirlooms(lentBy(i + 1)));
  }),
  leader(151, '皇城守将·天策', 4109, 60, FOUND, { scale: 140 }),
  leader(152, '叛将·长戈', 4008, 50, ONCE, { color: 'ff9a3c' }),
  leader(153, '叛将·裂甲', 4109, 60, ONCE, { color: 'ff9a3c' }),
  leader(154, '叛将·焚城', 4010, 70, ONCE, { color: 'ff9a3c' }),
  leader(
    158,
    '守殿将·无咎',
    4108,
    66,
    HALL,
    { scale: 150, group: '4#3' },
    heirlooms(
      piecesOf('战装'),
      warriorPieces.map(({ id }) => id),
      piecesOf('坐骑'),
    ),
  ),
  ...wildBeasts,
  leader(131, '试炼·野狼', 4005, 12, ONCE),
  leader(132, '试炼·骨兵', 4008, 24, ONCE),
  leader(133, '试炼·石像', 4009, 36, ONCE),
  leader(134, '试炼·毒蛛', 4006, 48, ONCE),
  leader(135, '试炼·魔将', 4112, 62, ONCE),
  leader(136, '试炼·赤鳞', 4010, 78, ONCE),
  leader(137, '枯骨巢主', 4008, 24, ONCE, SUITED),
  leader(138, '石像巢主', 4009, 36, ONCE, SUITED),
  leader(139, '毒蛛巢主', 4006, 48, ONCE, SUITED),
  leader(140, '赤鳞巢主', 4010, 78, ONCE, SUITED),
  leader(SEAL_GUARD, '封印守卫', 4112, 80, ONCE, { ...SUITED, color: '9ad0ff' }, [{ itemId: 3044, count: 3, chance: 100 }]),
  ...HUNTED.map(([name, model, level], i) => leader(FIRST_HUNTED + i, name, model, level, ONCE, SUITED)),
];

/** They live nowhere: events bring them, as strong as suits whoever comes. */
function visitor(id: number, name: string, model: number, finds: readonly Find[], sight: number, look: Partial<MonsterRow> = {}): Beast {
  const told = { level: 30, hp: 900, attack: [40, 60], defence: [0, 0], exp: 1000, reach: 1, sight, pause: 1500 } as const;
  return beast(id, name, model, { ...told, relive: ONCE * 1000, finds }, look);
}
export const Visitor = { pig: 221, soul: 222, undead: 223, gate: 224, robber: 225 } as const;
const gifts: readonly Find[] = [gold(2000, 100), ...[3041, 3042, 3005].map((itemId) => ({ itemId, count: 2, chance: 35 }))];
const souls: readonly Find[] = [
  { itemId: 93411, count: 2, chance: 100 },
  { itemId: 93412, chance: 15 },
];
export const visitors: readonly Beast[] = [
  visitor(Visitor.pig, '灵猪', 4011, gifts, 0),
  visitor(Visitor.soul, '游魂灵猪', 4111, souls, 0),
  visitor(Visitor.undead, '行尸', 4108, [gold(200, 60), { itemId: 3041, chance: 12 }], 30),
  // They want the cart, not its guard.
  visitor(Visitor.robber, '拦路劫匪', 4007, [gold(800, 60), { itemId: 3041, chance: 25 }], 0, { color: 'c9a06a' }),
  // Nobody strikes it but those whom it keeps out.
  visitor(Visitor.gate, '城门', 4305, [], 0, { type: MonsterKind.cart }),
];
export const beastOf = (id: number): Beast | undefined => [...beasts, ...visitors].find(({ look }) => look.id === id);
/** What that leader alone leaves. */
export const heirloomsOf = (id: number): number[] =>
  beastOf(id)?.finds.flatMap((find) => ('oneOf' in find && find.chance === HEIRLOOM ? find.oneOf : [])) ?? [];

/** Weapon, hat and clothes are made for a career, the rest fits everybody. */
const OWN = [1, 4, 5];
const ALL = [1, 2, 3, 4, 5, 6, 7, 8];
const anyOf = (from: readonly number[]): number => from[Math.floor(Math.random() * from.length)] ?? 0;
/** Everything that it may be for one of that career. */
export function thingsOf(find: Find, career: number): readonly number[] {
  if ('itemId' in find) return [find.itemId];
  if ('oneOf' in find) return find.oneOf;
  const tier = Math.min(find.tier, TIERS.length - 1);
  return (find.slots ?? ALL).map((slot) => equipmentId(OWN.includes(slot) ? career : 0, tier, slot));
}
/** What it is this time, and how many. */
export const found = (find: Find, career: number): Pair => [anyOf(thingsOf(find, career)), ('count' in find && find.count) || 1];
