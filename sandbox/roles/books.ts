// War skills of a role and its hero, and the books that it has not practised yet.
import type { Long } from '../../src/net/Long.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf } from '../bag/Bag.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { bookId } from '../tables/books.ts';
import { bonuses } from './attributes.ts';

export type Slot = { id: number; locked: boolean };
type Pages = Record<number, Record<number, Slot>>;
export type Book = { lid: Long; itemId: number; count: number; gridIndex: number };
const FAR = 80;
export const CELLS = 40;

export const skillPages = part('warSkills', ({ role }): Record<Body, { applied: number; pages: Pages }> => {
  const none = () => ({ applied: 1, pages: { 1: {}, 2: {}, 3: {} } as Pages });
  const own = none();
  if (role.level >= FAR)
    own.pages[1] = {
      1: { id: bookId(1, 2), locked: true },
      2: { id: bookId(3, 1), locked: false },
      4: { id: bookId(4, 1), locked: false },
    };
  return { 1: own, 2: none() };
});
export const bookBag = part('books', ({ role, game }): Book[] => {
  const first: [id: number, count: number][] =
    role.level < FAR
      ? [[bookId(2, 1), 1]]
      : [1, 2, 3, 4, 5, 6].flatMap((cls) => [
          [bookId(cls, 1), 4],
          [bookId(cls, 2), 2],
        ]);
  return first.map(([itemId, count], gridIndex) => ({ lid: game.nextId(), itemId, count, gridIndex }));
});
bonuses.push((player, body) => {
  const { applied, pages } = skillPages(player)[body];
  return Object.values(pages[applied] ?? {}).map(({ id }) => rowOf(id)[ItemCol.attributes]);
});
