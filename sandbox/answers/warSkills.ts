// War skills: where a practised book lands is chance, what it may replace is not.
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { Compound } from '../../src/net/modules/compound.ts';
import { Wushu } from '../../src/net/modules/wushu.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { Bag, ownBags } from '../bag/Bag.ts';
import { bodyOf } from '../bag/pieces.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { type Book, bookBag, CELLS, skillPages } from '../roles/books.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { sampleTables } from '../tables.ts';

const { wushu, wushuslot, wushucompose } = sampleTables();
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8];

export function tellBooks(player: Player): void {
  const all = bookBag(player);
  player.send(BagModule, 10063, { emptyGridCount: CELLS - all.length, maxGridCount: CELLS, wuShuList: all });
}
function take(player: Player, itemId: number, count = 1): void {
  const all = bookBag(player);
  const stack = all.find((book) => book.itemId === itemId && book.count >= count) ?? player.refuse('当前背包已无此战技');
  stack.count -= count;
  if (!stack.count) all.splice(all.indexOf(stack), 1);
}
ownBags.push({
  holds: (row) => row[ItemCol.id] in wushu,
  put(player, itemId, count) {
    const all = bookBag(player);
    const stack = all.find((book) => book.itemId === itemId);
    const free = Array.from({ length: CELLS }, (_, i) => i).find((cell) => !all.some(({ gridIndex }) => gridIndex === cell)) ?? 0;
    if (stack) stack.count += count;
    else all.push({ lid: player.game.nextId(), itemId, count, gridIndex: free });
  },
  tell: tellBooks,
});
function tellPages(player: Player, role: number): void {
  const body = bodyOf(player, role);
  const { applied, pages } = skillPages(player)[body];
  const roleWuShuBean = Object.entries(pages).map(([type, slots]) => ({
    type: Number(type),
    wuShuInfoBeans: Object.entries(slots).map(([solt, { id, locked }]) => ({ solt: Number(solt), wuShuId: id, isLocking: Number(locked) })),
  }));
  player.send(Wushu, 80002, { roleType: body, applyType: applied, roleWuShuBean });
}
const pageOf = (player: Player, role: number, page: number) =>
  skillPages(player)[bodyOf(player, role)].pages[page] ?? player.refuse('没有这一页');

export const warSkillAnswers = answers(Wushu, {
  /** The window asks for both, also while there is no hero. */
  ask(player, role) {
    if (role !== 2 || heroOf(player).career) tellPages(player, role);
  },
  practise(player, role, type, itemId) {
    const body = bodyOf(player, role);
    const page = pageOf(player, role, type);
    const book = wushu[itemId] ?? player.refuse('请先选择战技');
    const free = SLOTS.filter((solt) => conditionHolds(player, wushuslot[solt]?.condition) && !page[solt]?.locked);
    if (!free.length) player.refuse('无空余槽位，请提升转生或解锁战技');
    const same = SLOTS.find((solt) => wushu[page[solt]?.id ?? 0]?.cls === book.cls);
    if (same && (page[same]?.locked || page[same]?.id === itemId)) player.refuse('已修炼或者修炼槽已锁定，无法修炼该战技');
    take(player, itemId);
    tellBooks(player);
    // A better book of the same art goes where the old one is.
    const solt = same ?? (free[Math.floor(Math.random() * free.length)] as number);
    const better = (wushu[page[solt]?.id ?? 0]?.lv ?? 0) <= book.lv;
    if (better) page[solt] = { id: itemId, locked: false };
    player.send(Wushu, 80008, { state: Number(better), type, roleType: body, wuShuPracticeBean: { solt, wuShuId: itemId, isLocking: 0 } });
    tellAttributes(player, body);
  },
  lock(player, role, type, solt) {
    const slot = pageOf(player, role, type)[solt] ?? player.refuse('该槽位没有战技');
    slot.locked = !slot.locked;
    player.send(Wushu, 80007, { type, roleType: role, solt });
  },
  use(player, role, type) {
    const body = bodyOf(player, role);
    pageOf(player, role, type);
    skillPages(player)[body].applied = type;
    player.send(Wushu, 80010, { roleType: body, type });
    tellAttributes(player, body);
  },
});
export const bookBagAnswers = answers(BagModule, {
  tidyBooks(player) {
    const all = bookBag(player);
    const rank = ({ itemId }: Book) => -(wushu[itemId]?.lv ?? 0) * 1e7 + itemId;
    all.sort((a, b) => rank(a) - rank(b));
    for (const [i, book] of all.entries()) book.gridIndex = i;
    tellBooks(player);
  },
});
export const exchangeBooks = answers(Compound, {
  composeBook(player, id, chosen) {
    const [level, recipe] = Object.entries(wushucompose).find(([, row]) => row?.id === id) ?? player.refuse('无法兑换');
    const ids = chosen.map((one) => one.toNumber());
    if (ids.length !== 3 || ids.some((one) => wushu[one]?.lv !== Number(level))) player.refuse('请放入三本同级战技');
    const counts = new Map<number, number>();
    for (const one of ids) counts.set(one, (counts.get(one) ?? 0) + 1);
    for (const [one, count] of counts)
      if ((bookBag(player).find(({ itemId }) => itemId === one)?.count ?? 0) < count) player.refuse('当前背包已无此战技');
    const target = recipe?.targetId ?? 0;
    const bag = new Bag(player);
    bag.give(target, 1);
    for (const [one, count] of counts) take(player, one, count);
    bag.tell();
    player.send(Compound, 31007, target);
  },
});
export const booksEntering = entering('features', (player) => {
  tellBooks(player);
  tellPages(player, 1);
});
