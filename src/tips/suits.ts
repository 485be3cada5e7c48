// The suit of a piece: its other pieces, how many of them are worn, and what they give together.
import { From } from '../controls/worn.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import type { CountedSuitRow } from '../tables/suits.ts';
import { byRole } from '../utils/byRole.ts';
import { getAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import { isHeroOnly, type Piece } from './piece.ts';

const IDLE = 0xf8e6c6;
const NAME = 0x01d1ff;
const active = () => Logic.getCol(50);
const slotOf = (row: ItemRow | undefined): number => row?.[ItemCol.slot] ?? 0;
const rankOf = (row: ItemRow | undefined): number => row?.[ItemCol.rank] ?? 0;

/** The row of what is worn in a slot. */
type Worn = (slot: number) => ItemRow | undefined;
const wornBy =
  (pieces: { [slot: number]: { itemId?: number | undefined } | undefined } | undefined): Worn =>
  (slot) =>
    cm.item[pieces?.[slot]?.itemId ?? 0];
const own = (role: number): Worn => wornBy(byRole(role, gd.player, gd.hero).equipInfo);
/** Nothing is counted where the piece is not worn. */
function wearerOf(from: number): Worn {
  if (from === From.player || from === From.hero) return own(from === From.hero ? 2 : 1);
  return wornBy({ [From.viewedPlayer]: gd.player.otherPlayerEquip, [From.viewedHero]: gd.hero.otherHeroEquip }[from]);
}
const isOwn = ({ from }: Piece) => from === From.player || from === From.hero;
/** A worn piece counts when its tier is high enough. */
const counts = (worn: Worn, slot: number, rank: number) => {
  const row = worn(slot);
  return !!row && rankOf(row) >= rank;
};

const attributes = (list: string | undefined, color: number, isHero: boolean) =>
  getAttr(list, { nameColor: color, valueColor: color, isHero });
const lines = (...all: (string | undefined | false)[]) => all.filter(Boolean).join('\n');
/** Two names a line. */
const inPairs = (names: readonly string[], gap = '   ') =>
  names.flatMap((name, at) => (at % 2 ? [] : [[name, names[at + 1]].filter(Boolean).join(gap)])).join('\n');

/** What a counted suit gives, green once it is complete; of others' suits the count is not told. */
export function getSXSuitInfo(suit: CountedSuitRow, from: number, count: number): string {
  const mine = from === From.player || from === From.hero;
  const done = mine && count >= suit.param;
  const color = done ? active() : IDLE;
  const shown = done ? suit.param : mine ? count : 0;
  const buff = cm.buff[suit.buff ?? 0]?.txt1;
  return lines(
    Html.str(`${suit.name} (${shown}/${suit.param})`, color),
    attributes(suit.attribute, color, from === From.hero),
    buff && Html.wrap(buff, color),
  );
}

const ENCHANTED = [...Array.from({ length: 10 }, (_, i) => i + 1), ...Array.from({ length: 6 }, (_, i) => i + 49)];
/** The suit of an enchant; `startsLine` puts it below something else. */
export function getMohunSuitLang(enchant: number, startsLine: boolean, role: number): string | undefined {
  const suit = Object.values(cm.mohunSuit).find((row) => splitNum(row?.equipid, '#').includes(enchant));
  if (!suit) return undefined;
  const { equipInfo } = byRole(role, gd.player, gd.hero);
  const has = (id: number) =>
    ENCHANTED.some((slot) => {
      const piece = equipInfo[slot];
      return !!piece && (piece.itemId === id || gd.bag.getMohunId(piece.extraType, piece.extraValue) === id);
    });
  const worn = splitNum(suit.equipid, '#').map(has);
  const names = suit.show.split('#').map((name, at) => `${Html.str(name, worn[at] ? 'heading' : 'bad')} `);
  const color = Logic.getCol(74);
  const text = lines(
    Html.str(suit.name, NAME),
    names.join(''),
    Html.str(`${worn.length}件套(${worn.filter(Boolean).length}/${worn.length})`, color),
    attributes(suit.attribute, color, role === 2),
  );
  return (startsLine ? '\n' : '') + text;
}

function pair(piece: Piece): string | undefined {
  const { row, data, place, from } = piece;
  const suit = cm.equipsuit[splitNum(row[ItemCol.useParam]?.split('&')[0], '#')[0] ?? 0];
  const ids = splitNum(suit?.equipid, '#');
  const partner = ids.find((id) => id !== row[ItemCol.id]);
  if (!suit || !cm.item[partner ?? 0]) return undefined;
  const complete = SuitUtil.ifSuit(place, data.lid, from === From.hero);
  const name = (id: number) => Html.str(cm.item[id]?.[ItemCol.name] ?? '', complete || id === row[ItemCol.id] ? active() : IDLE);
  const color = complete ? active() : IDLE;
  return lines(
    Html.str('套装属性', active()),
    ...ids.map(name),
    Html.str(`${suit.name}(${complete ? 2 : 1}/${ids.length})`, color),
    attributes(suit.attribute, color, from === From.hero),
  );
}

function counted(piece: Piece, suit: CountedSuitRow | undefined, enchant = 0): string | undefined {
  if (!suit) return undefined;
  const { row, from } = piece;
  const worn = wearerOf(from);
  const pieces = splitNum(suit.equipid, '#').map((id) => cm.item[id]);
  const on = pieces.map((one) => counts(worn, slotOf(one), rankOf(row)));
  const names = pieces.map((one, at) => Html.str(one?.[ItemCol.name] ?? '', on[at] ? active() : IDLE));
  const text = lines(Html.str('套装属性', active()), inPairs(names), getSXSuitInfo(suit, from, on.filter(Boolean).length));
  return enchant ? text + (getMohunSuitLang(enchant, true, from === From.hero ? 2 : 1) ?? '') : text;
}

function dragonPattern(piece: Piece): string | undefined {
  const { row, from } = piece;
  const steps = cm.longWenSuit[rankOf(row)];
  const [first] = steps ?? [];
  if (!steps || !first) return undefined;
  const isHero = from === From.hero || (from === From.bag && isHeroOnly(row));
  const pieces = splitNum(first.equipid, '#').map((id) => cm.item[id]);
  const on = pieces.map((one) => counts(own(isHero ? 2 : 1), slotOf(one), rankOf(row)));
  const count = on.filter(Boolean).length;
  const names = pieces.map((one, at) => Html.str(one?.[ItemCol.name] ?? '', on[at] && isOwn(piece) ? active() : IDLE));
  const told = steps.map(({ param, attribute, txt }) => {
    const done = count >= param;
    const color = done ? active() : IDLE;
    const title = Html.str(`${param}件套(${done ? param : count}/${param})`, color);
    return lines(title, attributes(attribute, color, isHero), txt && Html.wrap(txt, color));
  });
  return lines(Html.str(first.name, active()), inPairs(names), ...told);
}

function awakening(piece: Piece): string {
  const { row, from } = piece;
  const suits = splitNum(row[ItemCol.useParam], '#').flatMap((id) => cm.awakeSuit[id] ?? []);
  const told = suits.map(({ group, count, show, attribute }) => {
    const worn = isOwn(piece) ? splitNum(group, '#').filter((slot) => counts(wearerOf(from), slot, rankOf(row))).length : 0;
    const color = worn >= count ? active() : Logic.getCol(47);
    return lines(Html.str(`　${show}(${Math.min(worn, count)}/${count})`, color), attributes(attribute, color, from === From.hero));
  });
  return lines(Html.str('【套装属性】', active()), ...told);
}

const ARRAY_EYES = [45, 46, 47, 48, 69, 70];
function arrayEye(piece: Piece): string | undefined {
  const { row, from } = piece;
  const rank = rankOf(row);
  const steps = [cm.wingSuit[2 * rank - 1], cm.wingSuit[2 * rank]];
  const [first] = steps;
  if (!first) return undefined;
  const role = from === From.player ? 1 : 2;
  const on = splitNum(first.subType, '#').map((slot) => counts(own(role), slot, rank));
  const count = on.filter(Boolean).length;
  const names = first.describe.split('#').map((name, at) => Html.str(`${name} `, on[at] ? active() : IDLE));
  const gold = Logic.getCol(57);
  const told = steps.map((step, at) => {
    if (!step) return undefined;
    const done = count >= step.param;
    const color = done ? active() : IDLE;
    const buff = at === 1 && step.buff ? cm.buff[step.buff] : undefined;
    const special = cm.skillSpecial[step.special ?? 0]?.desc;
    return lines(
      Html.str(`  ${step.name}`, done ? color : gold) + Html.str(` (${done ? step.param : count}/${step.param})`, color),
      buff && Html.wrap(`  ${step.buffName ?? buff.name}\n  ${buff.txt ?? ''}`, color),
      attributes(step.attribute, color, role === 2),
      special && Html.wrap(`　${special}`, color),
    );
  });
  return lines(Html.str('【套装属性】', gold), inPairs(names), ...told);
}

/** The text of the panel beside the tooltip; the first kind that fits counts. */
export function suitOf(piece: Piece): string | undefined {
  const { row, slot, enchant, from } = piece;
  const rank = rankOf(row);
  const soul = cm.mohun[row[ItemCol.id]] ? row[ItemCol.id] : (enchant?.id ?? 0);
  if (Logic.isZhanZhuang(slot) && row[ItemCol.useParam]) return pair(piece);
  if (Logic.isShenQi159_170(slot)) return counted(piece, cm.shenqisuit[rank], soul);
  if (Logic.isWangzi(slot)) return counted(piece, cm.shengxiaoSuit[rank], soul);
  if (Logic.isShenQi301_306(slot)) return dragonPattern(piece);
  if (Logic.isShiShenEquip(slot)) return counted(piece, cm.shishensuit[rank]);
  if (soul) return getMohunSuitLang(soul, false, from === From.hero ? 2 : 1);
  if (Logic.isType430(slot)) return undefined;
  if (Logic.isAwakeEquip(slot)) return awakening(piece);
  return ARRAY_EYES.includes(slot) ? arrayEye(piece) : undefined;
}
