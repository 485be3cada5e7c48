// Warrior cards rise by levels and stars, fight in a line-up, and can be reset.
import { Long } from '../../src/net/Long.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { Cardstar } from '../../src/net/modules/cardstar.ts';
import { ItemCol, ItemKind } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { multiplied, splitNum } from '../../src/utils/packed.ts';
import { Bag, ownBags } from '../bag/Bag.ts';
import { payStep, spend } from '../bag/pay.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses, gifts } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';
import { byCareer } from '../roles/lines.ts';
import { SUIT_STARS, SUITS, suitGift } from '../tables/cardSuit/suits.ts';
import { clothOf, MOST_LEVEL, SOUL, warriors } from '../tables/warriors.ts';
import { sampleTables } from '../tables.ts';
import { earned } from './wardrobe.ts';

type Card = { lid: Long; itemId: number; level: number; star: number };
const { cardStar, item, global } = sampleTables();
const FAR = 80;
const PLACES = 5;

const cards = part('cards', ({ role, game }): { owned: Card[]; lineUp: number[] } => {
  const own = role.level < FAR ? warriors.slice(4, 5) : warriors;
  const owned = own.map(({ id }, i) => ({
    lid: game.nextId(),
    itemId: id,
    level: role.level < FAR ? 1 : 1 + i * 2,
    star: role.level < FAR ? 0 : 12 - i * 2,
  }));
  return { owned, lineUp: role.level < FAR ? [] : [0, 1].map((i) => owned[i]?.itemId ?? 0) };
});
const price = (level: number) => level * 40;
const gains = (level: number) => byCareer({ hp: level * 90, attack: level * 5, defence: level * 3 });
const record = ({ lid, itemId, level, star }: Card) => ({
  ...{ lid, itemId, level, star, attribute: gains(level) },
  ...{ nextAttribute: level < MOST_LEVEL ? gains(level + 1) : '', cost: level < MOST_LEVEL ? `${SOUL}#${price(level)}` : '' },
  resetCost: level > 1 ? `${SOUL}#${(level * (level - 1) * 40) / 2}` : '',
});
const cardOf = (player: Player, lid: Long) => cards(player).owned.find((card) => card.lid.equals(lid)) ?? player.refuse('没有这张战将卡');
const lineUp = (player: Player) => {
  const { owned, lineUp: fighters } = cards(player);
  return Array.from({ length: fighters.length }, (_, i) => owned.find(({ itemId }) => itemId === fighters[i])?.lid ?? Long.Zero);
};
const quarter = (attributes: string | undefined) => multiplied(attributes, 1 / 4);
bonuses.push((player, body) => {
  const { owned, lineUp: fighters } = cards(player);
  if (body !== 1) return [];
  return fighters.flatMap((id, i) => {
    const card = owned.find(({ itemId }) => itemId === id);
    const lists = card ? [item[id]?.[40], gains(card.level), cardStar[id]?.[card.star]?.attribute] : [];
    return i ? lists.map(quarter) : lists;
  });
});
/** Of a suit that fights complete the least star counts. */
gifts.push((player, body) => {
  const { owned, lineUp: fighters } = cards(player);
  if (body !== 1) return [];
  return SUITS.flatMap((suit) => {
    const stars = suit.cards.map((id) => {
      const card = fighters.includes(id) && owned.find(({ itemId }) => itemId === id);
      return (card && cardStar[id]?.[card.star]?.star) || 0;
    });
    const star = Math.min(SUIT_STARS.length, ...stars);
    return star ? suitGift(suit, star) : [];
  });
});

/** The main card lends its cloth, and the role keeps it. */
earned.push((player, body, titleId) => {
  const main = cards(player).lineUp[0];
  return body === 1 && !!main && clothOf(main) === titleId;
});

export const warriorAnswers = answers(Cardstar, {
  raiseLevel(player, lid) {
    const card = cardOf(player, lid);
    if (card.level >= MOST_LEVEL) player.refuse('已达最高等级');
    spend(player, `${SOUL}#${price(card.level)}`);
    card.level++;
    player.send(Cardstar, 202003, record(card));
    tellAttributes(player);
  },
  raiseStar(player, lid) {
    const card = cardOf(player, lid);
    payStep(player, cardStar[card.itemId]?.[card.star]?.cost, '已达最高星级');
    card.star++;
    player.send(Cardstar, 202003, record(card));
    tellAttributes(player);
  },
  placeCard(player, lid, place) {
    const { itemId } = cardOf(player, lid);
    if (place < 0 || place >= PLACES) player.refuse('没有这个位置');
    const all = cards(player);
    const fighters = Array.from({ length: PLACES }, (_, i) => (all.lineUp[i] === itemId ? 0 : (all.lineUp[i] ?? 0)));
    fighters[place] = itemId;
    all.lineUp = fighters;
    player.send(Cardstar, 202008, lineUp(player));
    tellAttributes(player);
  },
  resetCard(player, lid) {
    const card = cardOf(player, lid);
    const { resetCost } = record(card);
    const [soul = 0, count = 0] = splitNum(resetCost, '#');
    if (!count) player.refuse('该战将无需重置');
    const bag = new Bag(player);
    bag.spend(global[GlobalId.warriorReset]?.value as string);
    bag.give(soul, count);
    bag.tell();
    card.level = 1;
    player.send(Cardstar, 202010, record(card));
    tellAttributes(player);
  },
});
/** Cards that nobody has called yet lie in a bag of their own. */
const CELLS = 50;
export const spare = part('cardBag', ({ role, game }) =>
  (role.level < FAR ? [5005] : [5001, 5002, 5005]).map((itemId, i) => ({ lid: game.nextId(), itemId, count: 3 - i, gridIndex: i })),
);
/** How many of each the player knows of. */
const told = new WeakMap<Player, Map<string, { lid: Long; count: number }>>();
const remember = (player: Player) => told.set(player, new Map(spare(player).map(({ lid, count }) => [lid.toString(), { lid, count }])));
function tellAllSpare(player: Player): void {
  const all = spare(player);
  remember(player);
  player.send(BagModule, 10060, { emptyGridCount: CELLS - all.length, maxGridCount: CELLS, cardFragList: all });
}
/** Only what has come, changed or gone, so that the player reads it. */
export function tellSpare(player: Player): void {
  const all = spare(player);
  const before = told.get(player) ?? new Map<string, { lid: Long; count: number }>();
  const cardFragList = all.filter(({ lid, count }) => before.get(lid.toString())?.count !== count);
  const removedIdList = [...before.values()].flatMap(({ lid }) => (all.some((card) => card.lid.equals(lid)) ? [] : lid));
  remember(player);
  if (cardFragList.length || removedIdList.length) player.send(BagModule, 10059, { action: 0, cardFragList, removedIdList });
}
export const cardBagAnswers = answers(BagModule, {
  tidyCards(player) {
    const all = spare(player);
    all.sort((a, b) => a.itemId - b.itemId);
    for (const [i, card] of all.entries()) card.gridIndex = i;
    tellAllSpare(player);
  },
});
const tellOwned = (player: Player) => player.send(Cardstar, 202006, cards(player).owned.map(record));
/** A card that nobody has joins the others, a second one is kept for its points. */
ownBags.push({
  holds: (row) => row[ItemCol.kind] === ItemKind.card,
  put(player, itemId, count) {
    const { owned } = cards(player);
    const isNew = !owned.some((card) => card.itemId === itemId);
    if (isNew) owned.push({ lid: player.game.nextId(), itemId, level: 1, star: 0 });
    const more = isNew ? count - 1 : count;
    const all = spare(player);
    const known = all.find((card) => card.itemId === itemId);
    if (known) known.count += more;
    else if (more) all.push({ lid: player.game.nextId(), itemId, count: more, gridIndex: all.length });
  },
  tell(player) {
    tellSpare(player);
    tellOwned(player);
  },
});
export const warriorsEntering = entering('features', (player) => {
  tellAllSpare(player);
  tellOwned(player);
  player.send(Cardstar, 202008, lineUp(player));
});
