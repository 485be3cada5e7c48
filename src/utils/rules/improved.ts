// What a player has built into a single piece. Bulk choices and prices leave such pieces alone, and comparisons count it.
import { Extra, type Extras, extraOf } from '../../data/items/records.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import type { Tables } from '../../tables/tables.ts';
import { careerPart, multiplied, pairs } from '../packed.ts';
import { PARTNER } from './better.ts';

type Part<T> = { readonly [K in keyof T]?: T[K] | null | undefined } | null | undefined;
type Hole = Part<{ mingWenId: number }>;
/** A piece as the client or the server keeps it. */
export type Improvable = {
  readonly itemStarBean?: Part<{ level: number }>;
  readonly jingLianLevel?: number | null | undefined;
  readonly refineSoulLevel?: number | null | undefined;
  readonly jiPinBean?: Part<{ attributeType: readonly number[] }>;
  readonly extraType?: Extras;
  readonly extraValue?: Extras;
  readonly mingWenListBean?: Part<{ mingwen1: Hole; mingwen2: Hole; mingwen3: Hole }>;
};

/** What the forge has given it. */
export const forgedInto = (piece: Improvable) => ({
  stars: piece.itemStarBean?.level ?? 0,
  refined: piece.jingLianLevel ?? 0,
  soul: piece.refineSoulLevel ?? 0,
  /** Attributes that were washed into it. */
  washed: piece.jiPinBean?.attributeType?.length ?? 0,
});
/** That much of it can go over to another piece. */
export function handedOn<T extends Improvable>(
  piece: T,
): Partial<Pick<T, 'itemStarBean' | 'jingLianLevel' | 'refineSoulLevel' | 'jiPinBean'>> {
  const { stars, refined, soul, washed } = forgedInto(piece);
  const { itemStarBean, jingLianLevel, refineSoulLevel, jiPinBean } = piece;
  return {
    ...(stars && { itemStarBean }),
    ...(refined && { jingLianLevel }),
    ...(soul && { refineSoulLevel }),
    ...(washed && { jiPinBean }),
  };
}
/** What goes over to its heir: what the forge gave (1), or what was built into it (2). */
export const heritage = <T extends Improvable>(piece: T, kind: number) => {
  const { extraType, extraValue } = piece;
  return kind === 1 ? handedOn(piece) : kind === 2 && extraType?.length ? { extraType, extraValue } : {};
};
/** Other things that have become part of it, and the holes that were opened for inscriptions. */
export function fusedInto(piece: Improvable) {
  const extra = (kind: number) => extraOf(piece.extraType, piece.extraValue, kind);
  const holes = Object.values(piece.mingWenListBean ?? {}).filter((hole) => !!hole);
  return { starArm: extra(Extra.starArm), enchant: extra(Extra.enchant), weapon: extra(Extra.divineBox), holes: holes.length };
}
const hasAny = (levels: Record<string, number>): boolean => Object.values(levels).some((level) => level > 0);
export const isFused = (piece: Improvable): boolean => hasAny(fusedInto(piece));
export const isImproved = (piece: Improvable): boolean => isFused(piece) || hasAny(forgedInto(piece));

/** As what the item has become part of the piece: its star arm, its enchant, or not at all. */
export function builtAs({ star }: Pick<Tables, 'star'>, { extraType, extraValue }: Improvable, itemId: number): number {
  const extra = (kind: number) => extraOf(extraType, extraValue, kind);
  return star[extra(Extra.starArm)]?.itemid === itemId ? Extra.starArm : extra(Extra.enchant) === itemId ? Extra.enchant : 0;
}
/** The extras of the piece once that one is taken out. */
export function withoutExtra({ extraType, extraValue }: Improvable, kind: number): { extraType: number[]; extraValue: number[] } {
  const at = extraType?.indexOf(kind) ?? -1;
  const rest = (list: Extras) => (list ?? []).filter((_, i) => i !== at);
  return { extraType: rest(extraType), extraValue: rest(extraValue) };
}
type Lying = Improvable & { readonly itemId: number; readonly gridIndex: number };
/** Other pieces of which the item has become part, in this order: those of the bag, then those that somebody wears where it belongs. */
export function holdersOf<T extends Lying, U extends Improvable & { readonly itemId?: number }>(
  cm: Pick<Tables, 'item' | 'star'>,
  itemId: number,
  bag: readonly T[],
  worn: readonly Readonly<Record<number, U | undefined>>[],
): (T | U)[] {
  const slot = cm.item[itemId]?.[ItemCol.slot] ?? 0;
  const own = worn.flatMap((pieces) => [slot, PARTNER[slot] ?? 0].flatMap((at) => pieces[at] ?? []));
  const holds = (piece: T | U) => piece.itemId !== itemId && builtAs(cm, piece, itemId) > 0;
  return [...bag.filter(holds).sort((a, b) => a.gridIndex - b.gridIndex), ...own.filter(holds)];
}

type Gains = Pick<Tables, 'upStar' | 'jinglian' | 'lianhun' | 'star'>;
/** The attributes that the forge and a star arm add, as lists by career. What was washed into it is rolled for each piece. */
export function forgedAttributes({ upStar, jinglian, lianhun, star }: Gains, slot: number, piece: Improvable): (string | undefined)[] {
  const { stars, refined, soul } = forgedInto(piece);
  return [
    upStar[slot]?.[stars]?.attributeShow,
    jinglian[slot]?.[refined]?.attribute,
    lianhun[slot]?.[soul]?.attribute,
    star[fusedInto(piece).starArm]?.attribute1,
  ];
}
/** How much stronger all that makes the piece. */
export function improvedPower(
  cm: Gains & Pick<Tables, 'attribute_score' | 'mohun' | 'mingwen' | 'shenbin'>,
  row: ItemRow,
  piece: Improvable,
): number {
  const { enchant, weapon } = fusedInto(piece);
  const share = extraOf(piece.extraType, piece.extraValue, Extra.divineShare) / 10_000;
  const lists = [
    ...forgedAttributes(cm, row[ItemCol.slot] ?? 0, piece),
    cm.mohun[enchant]?.attribute,
    weapon ? multiplied(cm.shenbin[weapon]?.attribute, share) : '',
    ...Object.values(piece.mingWenListBean ?? {}).map((hole) => cm.mingwen[hole?.mingWenId ?? 0]?.attribute),
  ];
  const career = row[ItemCol.career] || row[ItemCol.attributeCareer] || 1;
  const added = lists.flatMap((list) => pairs(careerPart(list, career), '|'));
  return Math.round(added.reduce((sum, [id, value]) => sum + value * (cm.attribute_score[id]?.score ?? 0), 0));
}
/** Where only the kind of a piece is named, the one goes first into which least was built. */
export function leastFirst<T extends Improvable & { readonly itemId: number }>(
  cm: Parameters<typeof improvedPower>[0] & Pick<Tables, 'item'>,
  pieces: readonly T[],
): T[] {
  const builtInto = (piece: T) => {
    const row = cm.item[piece.itemId];
    return row && isImproved(piece) ? 1 + improvedPower(cm, row, piece) : 0;
  };
  return pieces.toSorted((a, b) => builtInto(a) - builtInto(b));
}
