// What the wardrobe of a role and its hero holds, and how others see it.
import type { Given } from '../../src/net/fields.ts';
import type { Long } from '../../src/net/Long.ts';
import { MapModule, type player as wirePlayer } from '../../src/net/modules/map.ts';
import { ItemCol, Slot } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { careerPart, multiplied, splitNum } from '../../src/utils/packed.ts';
import { type Body, dressed, wornBy } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';
import { heroOf } from './hero.ts';
import { outfits as looked, stageLook } from './looks.ts';
import { isSample } from './samples.ts';
import { sights } from './seen.ts';

const { title: titles, titleStreng, gmsz, ring, zuji, zujiSuit, hhzf, hhzj, item, global } = sampleTables();
export const Kind = { cloth: 0, weapon: 1, foot: 2, title: 3, emblem: 4, mount: 9 } as const;
/** On the map, the titles of the three slots have kinds of their own. */
const SLOT_KINDS = [Kind.title, 101, 102];
/** Kinds that are told otherwise than alone: other clothes are a rider's, too. */
const TOLD: Record<number, readonly number[]> = { [Kind.title]: SLOT_KINDS, [Kind.cloth]: [Kind.mount, Kind.cloth] };
/** The model of whoever wears nothing. */
const BARE = 9003;
const FAR = 80;
const [MINUTE, HOUR] = [60, 3600];

/** `timeout` in seconds, 0 for ever. */
type Owned = { level: number; timeout: number };
type Wardrobe = {
  owned: Record<number, Owned>;
  /** By kind; titles stand in `slots`, the first in place 0. */
  worn: Record<number, number>;
  slots: number[];
  slotLevel: number;
  special: number;
  emblems: Record<number, number>;
  outfits: Record<number, number>;
};
const empty = (): Wardrobe => ({ owned: {}, worn: {}, slots: [0, 0, 0], slotLevel: 0, special: 0, emblems: {}, outfits: {} });
const forever = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { level: 1, timeout: 0 }]));
export const wardrobes = part('wardrobe', ({ role, game }): Record<Body, Wardrobe> => {
  if (role.level < FAR) return { 1: { ...empty(), owned: forever(1141) }, 2: empty() };
  const now = Math.floor(game.now / 1000);
  const player: Wardrobe = {
    ...empty(),
    owned: {
      ...forever(102, 109, 1102, 1121, 1141, 1201, 1221, 1241, 1301, 1302, 1401, 1403, 1601, 1603, 1602),
      1101: { level: 2, timeout: 0 },
      1103: { level: 1, timeout: now + 60 * HOUR },
      1402: { level: 1, timeout: now + 20 * HOUR },
      1901: { level: 1, timeout: now + 10 * MINUTE },
    },
    slots: [isSample(role) ? 1401 : 0, 0, 0],
    slotLevel: 3,
    emblems: { 1501: 13, 1502: 3 },
    outfits: { 1: 13, 2: 2 },
  };
  return { 1: player, 2: { ...empty(), owned: forever(1101, 1141, 1201, 1301, 1401, 1603), emblems: { 1503: 1 } } };
});

/** A line that grows by blessing; `look` is the shown row, 0 for the own level's. */
type Line = { row: number; look: number; blessing: number; halo: boolean };
const line = (row = 0, blessing = 0, halo = false): Line => ({ row, look: 0, blessing, halo });
export const linesOf = part('formations', ({ role }): Record<'formation' | 'foot', Record<Body, Line>> => {
  if (role.level < FAR) return { formation: { 1: line(), 2: line() }, foot: { 1: line(), 2: line() } };
  return { formation: { 1: line(8013, 60, true), 2: line(8003, 20) }, foot: { 1: line(9, 30), 2: line() } };
});
/** The row that is shown. */
export const shownOf = ({ row, look }: Line): number => look || row;

export const idOf = (player: Player, body: Body): Long => (body === 1 ? player.role.id : heroOf(player).id);
/** The look of a mount with its rider, who keeps her clothes. The wardrobe's goes before what is worn below. */
function riderOf(player: Player, body: Body): number {
  const { worn } = wardrobes(player)[body];
  const pieces = wornBy(player, body);
  const model = (kind: number, slot: number) => {
    const look = titles[worn[kind] ?? 0]?.model ?? item[pieces[slot]?.itemId ?? 0]?.[ItemCol.model];
    return Number.parseInt(look ?? '0', 10);
  };
  const mount = model(Kind.mount, Slot.mount);
  return mount && mount + (model(Kind.cloth, 5) || BARE);
}
/** What others see under a kind of fashion. */
function shownAs(player: Player, body: Body, kind: number): number {
  const { worn, slots } = wardrobes(player)[body];
  if (kind === Kind.mount) return riderOf(player, body);
  if (SLOT_KINDS.includes(kind)) return slots[SLOT_KINDS.indexOf(kind)] ?? 0;
  const stage = zuji[shownOf(linesOf(player).foot[body])]?.group;
  return worn[kind] || (kind === Kind.foot && stage ? stageLook(stage) : 0);
}
export const looks = (player: Player, body: Body): Pick<Given<typeof wirePlayer>, 'fashions' | 'wing'> => ({
  wing: shownOf(linesOf(player).formation[body]),
  fashions: [...Object.values(Kind), ...SLOT_KINDS.slice(1)].map((fashionType) => ({
    fashionType,
    fashionId: shownAs(player, body, fashionType),
  })),
});
/** How a player stands beside a ranking: pieces, and what the wardrobe lays over them. */
export function figureOf(player: Player) {
  const { sex, career } = player.role;
  const piece = (...slots: number[]) => slots.map((slot) => wornBy(player)[slot]?.itemId).find(Boolean) ?? 0;
  const { worn } = wardrobes(player)[1];
  return {
    ...{ sex, career, weapon: piece(1), cloth: piece(5), shield: piece(402), hat: piece(401, 4), veil: piece(406) },
    ...{ fashionCloth: worn[Kind.cloth] ?? 0, fashionWeapon: worn[Kind.weapon] ?? 0 },
  };
}
/** As the hero's own record tells it. */
export function heroDress(player: Player) {
  const { worn, slots } = wardrobes(player)[2];
  return {
    titleId: slots.find((title) => title),
    fashionId: worn[Kind.cloth],
    huanwu: worn[Kind.weapon],
    fashionFootMark: worn[Kind.foot],
    huiji: worn[Kind.emblem],
    fashionMount: worn[Kind.mount],
  };
}
/** Everybody around sees it. */
export function showKind(player: Player, body: Body, kind: number): void {
  for (const fashionType of TOLD[kind] ?? [kind]) {
    const seen = { objType: body, lid: idOf(player, body), fashionType, fashionId: shownAs(player, body, fashionType) };
    player.game.world.find(player)?.scene.tell(MapModule, 67007, seen);
  }
}
dressed.push((player, body) => showKind(player, body, Kind.mount));
export function showWings(player: Player, body: Body): void {
  const wing = shownOf(linesOf(player).formation[body]);
  player.game.world.find(player)?.scene.tell(MapModule, 67008, { objType: body, lid: idOf(player, body), wing });
}
sights.push((player, body) => {
  const { worn } = wardrobes(player)[body];
  return { fashionCloth: worn[Kind.cloth], fashionWeapon: worn[Kind.weapon], windId: shownOf(linesOf(player).formation[body]) };
});

const SPECIAL_SLOT = 4601;
const ATTRIBUTES = 40;
/** By outfit: what its weapon adds. */
const ARMED = (global[GlobalId.outfitAttributes]?.value ?? '').split('&');
/** The highest that the stages of formation and footprints have reached together. */
const suitOf = (formation: number, foot: number) =>
  Object.values(zujiSuit).findLast((suit) => {
    const [asked = 0, also = 0] = splitNum(suit?.number, '#');
    return formation >= asked && foot >= also;
  });
bonuses.push((player, body) => {
  const { owned, emblems, outfits, special } = wardrobes(player)[body];
  const { formation, foot } = linesOf(player);
  const { career } = body === 1 ? player.role : heroOf(player);
  return [
    ...Object.entries(owned).map(([id, { level }]) => multiplied(titles[id]?.attribute, Math.max(1, level))),
    ...Object.entries(emblems).map(([id, level]) => titleStreng[1]?.[id]?.[level]?.attribute),
    ...Object.entries(outfits).map(([id, level]) => gmsz[id]?.[level]?.attribute),
    ...looked.map(({ weapon }, i) => (owned[weapon] ? ARMED[i] : undefined)),
    suitOf(ring[formation[body].row]?.group ?? 0, zuji[foot[body].row]?.group ?? 0)?.attribute,
    ring[formation[body].row]?.attribute,
    zuji[foot[body].row]?.attribute,
    formation[body].halo ? careerPart(hhzf[body]?.attribute, career) : undefined,
    foot[body].halo ? careerPart(hhzj[body]?.attribute, career) : undefined,
    special ? String(item[SPECIAL_SLOT]?.[ATTRIBUTES] ?? '') : undefined,
  ];
});
