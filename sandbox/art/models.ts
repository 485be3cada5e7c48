// What the numbers of models stand for: who wears what, which beast in which colours.
//
//   9003, 9004   the default body of a man and of a woman
//   9CTS         clothes of career C (1 warrior, 2 mage, 3 monk), tier T (1 to 4) and sex S (1, 2)
//   94NS, 95NS   robes of the wardrobe, see robes.ts
//   M0000        a mount: 2 a tiger, 3 a wolf, 4 a tiger of fire; with any of the above added, whoever wears that rides it
//   8CT0         weapons of career C and tier T; 88N0: those of the wardrobe; 8910, 8920, 8930: star arms
//   7CT0, 910N   hats: nothing to draw, clothes bring their own
//   4MNN         monster NN in colours M (0, 1, some 2): 01 slime, 02 hare, 03 bat, 04 mushroom, 05 wolf, 06 spider, 07 imp, 08 bones, 09 golem, 10 dragon, 11 pig, 12 demon, 13 tiger, 14 phoenix, 15 turtle, 16 wolf of flames
//   43NN         what can be gathered or dug up: 01 herb, 02 ore, 03 crystal, 04 a mound with a stake; 05 a gate
//   45NN         what strikes of leaders leave on the ground, see strikes.ts
//   60NN         people who stand about: 01 guard, 02 elder, 03 merchant, 04 herbalist, 05 smith, 06 scribe, 07 armourer, 08 hunter, 09 weaver of formations
//   1C0NN        effects in colour C (0 its own, then as qualities): the list stands in effectSheets.ts
//   5000N        wings: 1 feather, 2 flame, 3 jade, 4 night
//   5100N        sparks round a weapon: 1 of fire, 2 of jade, 3 of gold
//
// Any other number is a stable choice among those of its kind.
import { CAREERS } from '../../src/utils/careers.ts';
import { body, type Hair, type Person, type Sex } from './body.ts';
import { COSTUMES, type Colors, type Costumes } from './costumes.ts';
import type { Film } from './film.ts';
import { MOTES, motes, spear, WEAPONS, WINGS, wings } from './gear.ts';
import { GROWN } from './grown.ts';
import { fourLegs, MONSTERS, MOUNTS, type Monsters, saddle, WAGONS } from './monsters.ts';
import { type Action, gait, joints, pose } from './movement.ts';
import { type Color, choose } from './numbers.ts';
import { ROBES } from './robes.ts';
import { Place } from './space.ts';

/** The game's numbers of actions. Weapons and wings of a rider have theirs 100 higher. */
export const NUMBERS: Record<number, Action> = { 0: 'stand', 2: 'walk', 4: 'attack', 5: 'cast', 6: 'hit', 10: 'die' };

export const FIGURES = CAREERS.map(({ figure }) => figure);
export type Career = (typeof FIGURES)[number];
type Looks = { hair: Record<Sex, Color>; style: Record<Sex, Hair>; tiers: Colors[]; her?: Partial<Colors>[] };
const LOOKS: Record<Career, Looks> = {
  warrior: {
    hair: { m: '#33221a', f: '#7c3a1e' },
    style: { m: 'short', f: 'tail' },
    tiers: [
      { main: '#8a5a38', dark: '#54382a', trim: '#c9a36a', metal: '#9a938a' },
      { main: '#3a6a96', dark: '#26405c', trim: '#d8e2ec', metal: '#8fa6c0' },
      { main: '#a02c2e', dark: '#5b2024', trim: '#dcae58', metal: '#7f8da2' },
      { main: '#f0e6d2', dark: '#7a2a28', trim: '#c8352c', metal: '#e0ac48', jewel: '#5ad0ff' },
    ],
  },
  mage: {
    hair: { m: '#4a4650', f: '#e6def2' },
    style: { m: 'short', f: 'long' },
    tiers: [
      { main: '#5d7a9a', dark: '#3a4f68', trim: '#cfc6a8', metal: '#dbe4f2' },
      { main: '#b8442c', dark: '#6e2420', trim: '#f2b45a', metal: '#ffdca0', jewel: '#ffb84a' },
      { main: '#2d5cab', dark: '#1d3768', trim: '#e8c979', metal: '#dbe4f2' },
      { main: '#4a2f8a', dark: '#24184e', trim: '#f4dc7a', metal: '#c8b8ff', jewel: '#fff07a' },
    ],
    her: [{ main: '#7a6a9a', dark: '#4c4268' }, { main: '#c8506a', dark: '#7a2840' }, { main: '#6450b4', dark: '#382c74' }, {}],
  },
  monk: {
    hair: { m: '#231a18', f: '#2b1d22' },
    style: { m: 'short', f: 'buns' },
    tiers: [
      { main: '#5f8a8a', dark: '#37585c', trim: '#e6e0cc', metal: '#6d4326' },
      { main: '#3f7a4a', dark: '#24502f', trim: '#e8e4c0', metal: '#8a5a2c' },
      { main: '#d48f2e', dark: '#8a4d1c', trim: '#f2e7cc', metal: '#6d4326' },
      { main: '#34468a', dark: '#1c2654', trim: '#f4f0e4', metal: '#caa04a', jewel: '#ffe68a' },
    ],
  },
};
type Wearer = { costume: Costumes; colors: Colors; rank: number; who: Person };
/** How somebody of a career looks in the clothes of a tier from 1 to 4. */
export function dressed(career: Career, sex: Sex, tier: number): Wearer {
  const { hair, style, tiers, her } = LOOKS[career];
  const colors = { ...(tiers[tier - 1] as Colors), ...(sex === 'f' && her?.[tier - 1]) };
  return { costume: career, colors, rank: tier, who: { sex, hair: hair[sex], style: style[sex] } };
}

const PEOPLE: (Wearer & { arm?: (f: Film, grip: Place) => void })[] = [
  { ...dressed('warrior', 'm', 2), arm: spear },
  {
    costume: 'villager',
    colors: { main: '#7a6a8a', dark: '#4a3f5a', trim: '#e8c979', metal: '#8f80a0' },
    rank: 1,
    who: { sex: 'm', hair: '#e8e4dc', style: 'short', beard: '#f2efe8' },
  },
  {
    costume: 'villager',
    colors: { main: '#2f7a6a', dark: '#6d3a24', trim: '#f0cf8a', metal: '#e0b060' },
    rank: 1,
    who: { sex: 'm', hair: '#2b1a10', style: 'short', beard: '#2b1a10' },
  },
  {
    costume: 'villager',
    colors: { main: '#7fa85a', dark: '#3f6a38', trim: '#f4b8c8', metal: '#f4efdc' },
    rank: 1,
    who: { sex: 'f', hair: '#4a2c1a', style: 'long' },
  },
  {
    costume: 'villager',
    colors: { main: '#8a4a34', dark: '#3a2c26', trim: '#c8a070', metal: '#4a3a30' },
    rank: 1,
    who: { sex: 'm', hair: '#1a1412', style: 'short', beard: '#3a2418', skin: '#d8a078' },
    arm: WEAPONS.warrior[0],
  },
  {
    costume: 'villager',
    colors: { main: '#c86a7a', dark: '#7a3448', trim: '#ffe0b0', metal: '#f8e8e0' },
    rank: 1,
    who: { sex: 'f', hair: '#1f1820', style: 'buns' },
    arm: WEAPONS.star[2],
  },
  {
    costume: 'villager',
    colors: { main: '#4a5a78', dark: '#2a3246', trim: '#f2a04a', metal: '#6a7488' },
    rank: 1,
    who: { sex: 'm', hair: '#d8d2c8', style: 'short', beard: '#c8c0b4', skin: '#d8a078' },
    arm: WEAPONS.warrior[0],
  },
  {
    costume: 'villager',
    colors: { main: '#5a6a34', dark: '#4a3420', trim: '#c8a070', metal: '#7a6a4a' },
    rank: 1,
    who: { sex: 'm', hair: '#8a4a20', style: 'tail', beard: '#8a4a20' },
    arm: spear,
  },
  {
    costume: 'villager',
    colors: { main: '#5a4a9a', dark: '#2c2456', trim: '#8ae0f0', metal: '#d8d0f8' },
    rank: 1,
    who: { sex: 'f', hair: '#c8d0e8', style: 'tail' },
  },
];

/** What lies in which layer of the film. */
export const LAYER = { mount: 1, body: 2, cloth: 3, weapon: 4, wings: 5 } as const;
const slim = (sex: Sex) => (sex === 'm' ? 1 : 0.88);
export type Rider = keyof typeof MOUNTS;
/** Someone in a pose: lies down on the side, sits on a mount if there is one. */
export function stance(action: Action, t: number, sex: Sex, mount?: Rider) {
  const seated = mount !== undefined && action !== 'die';
  const p = pose(action, t, seated);
  const ground = new Place()
    .at(0, p.fall * 0.07)
    .yaw(66)
    .pitch(-p.fall)
    .yaw(-66);
  return joints(p, ground, slim(sex), seated ? saddle(MOUNTS[mount]) : 0);
}
function steed(f: Film, mount: Rider, action: Action, t: number): void {
  f.layer = LAYER.mount;
  fourLegs(f, new Place().at(0, 0, 8), MOUNTS[mount], gait(action === 'walk' ? 'walk' : 'stand', t));
}
export function person(f: Film, { costume, colors, rank, who }: Wearer, action: Action, t: number, mount?: Rider): void {
  const b = stance(action, t, who.sex, mount);
  f.layer = LAYER.cloth;
  if (rank) COSTUMES[costume](f, b, colors, who.sex, rank);
  f.layer = LAYER.body;
  body(f, b, who);
  if (mount && action !== 'die') steed(f, mount, action, t);
}

/** Draws a model at `t`, from 0 to 1, of an action. `room` is the side of its pictures. */
export type Model = { kind: 'figure' | 'weapon' | 'wings' | 'monster'; room: number; draw(f: Film, action: Action, t: number): void };
const PERSON = 272;
/** Of monsters that are larger than most. */
const ROOMS: Partial<Record<Monsters, number>> = { dragon: 400, golem: 300, demon: 300, tiger: 272, phoenix: 300, turtle: 300 };
const digit = (id: number, place: number): number => Math.floor(id / 10 ** place) % 10;
const sexOf = (n: number): Sex => (n === 2 ? 'f' : 'm');
const mounts: Record<number, Rider> = { 2: 'tiger', 3: 'wolf', 4: 'fireTiger' };

function clothes(id: number): Wearer {
  const career = FIGURES[digit(id, 2) - 1] ?? choose(`career ${id}`, FIGURES);
  const tier = Math.min(Math.max(1, digit(id, 1)), 4);
  return dressed(career, sexOf(digit(id, 0)), tier);
}
function robe(id: number): Wearer | undefined {
  const found = ROBES[Math.floor(id / 10) - 940];
  if (!found) return undefined;
  const [career, rank, main, dark, trim, metal, jewel] = found;
  return { ...dressed(career, sexOf(digit(id, 0)), rank), colors: { main, dark, trim, metal, ...(jewel && { jewel }) } };
}
/** Nothing over linen and wool. */
const plain = (sex: Sex): Wearer => ({ ...dressed('warrior', sex, 1), rank: 0 });
function figure(id: number, mount?: Rider): Model {
  const wearer = id === 9003 || id === 9004 ? plain(id === 9003 ? 'm' : 'f') : (robe(id) ?? clothes(id));
  return { kind: 'figure', room: PERSON, draw: (f, action, t) => person(f, wearer, action, t, mount) };
}
function weapon(id: number, rider: boolean): Model {
  const rack = WEAPONS[FIGURES[digit(id, 2) - 1] ?? (digit(id, 2) === 8 ? 'wardrobe' : 'star')];
  const arm = rack[digit(id, 1) - 1] ?? choose(`weapon ${id}`, rack);
  return { kind: 'weapon', room: PERSON, draw: (f, action, t) => arm(f, stance(action, t, 'm', rider ? 'tiger' : undefined).grip) };
}
function wing(id: number, rider: boolean): Model {
  const colors = WINGS[(id % 10000) - 1] ?? choose(`wing ${id}`, WINGS);
  return { kind: 'wings', room: PERSON, draw: (f, action, t) => wings(f, stance(action, t, 'm', rider ? 'tiger' : undefined), colors) };
}
function sparks(id: number, rider: boolean): Model {
  const color = MOTES[(id % 1000) - 1] ?? choose(`sparks ${id}`, MOTES);
  const mount = rider ? 'tiger' : undefined;
  return { kind: 'weapon', room: PERSON, draw: (f, action, t) => motes(f, stance(action, t, 'm', mount).grip, color, t) };
}
function monster(id: number): Model {
  const grown = digit(id, 2) === 3 && GROWN[(id % 100) - 1];
  if (grown) return { kind: 'monster', room: 220, draw: grown };
  const wagon = digit(id, 2) === 4 && WAGONS[(id % 100) - 1];
  if (wagon) return { kind: 'monster', room: 400, draw: wagon };
  const names = Object.keys(MONSTERS) as Monsters[];
  const name = names[(id % 100) - 1] ?? choose(`monster ${id}`, names);
  const looks = MONSTERS[name];
  const draw = looks[digit(id, 2)] ?? choose(`monster ${id}`, looks);
  return { kind: 'monster', room: ROOMS[name] ?? 220, draw };
}
function npc(id: number): Model {
  const who = PEOPLE[(id % 100) - 1] ?? choose(`person ${id}`, PEOPLE);
  return {
    kind: 'figure',
    room: PERSON,
    draw(f, action, t) {
      person(f, who, action, t);
      f.layer = LAYER.weapon;
      who.arm?.(f, stance(action, t, who.who.sex).grip);
    },
  };
}
/** None for hats: clothes bring their own. */
export function model(id: number, rider = false): Model | null {
  if (id > 51000) return sparks(id, rider);
  if (id > 50000) return wing(id, rider);
  const mount = mounts[digit(id, 4)];
  if (mount && id % 10000) return figure(id % 10000, mount);
  if (mount) return { kind: 'figure', room: PERSON, draw: (f, action, t) => steed(f, mount, action, t) };
  const kind = Math.floor(id / 1000);
  if (kind === 7 || (id > 9100 && id < 9400 && digit(id, 1) === 0)) return null;
  if (kind === 8) return weapon(id, rider);
  if (kind === 9) return figure(id);
  return kind === 6 ? npc(id) : monster(id);
}
