// The magic tower's floors by its kind: who waits there, and how many keys it takes.
export const KEY = 3000845;
const floors = (first: number, monsters: readonly number[]) =>
  monsters.map((monsterId, i) => ({ id: first + i, monsterId, keys: 1 + (i >> 1), name: `魔塔${'一二三四五六'[i]}层` }));
export const FLOORS = { 1: floors(37001, [102, 103, 104, 105, 111, 112]), 2: floors(37011, [104, 105, 112, 113, 115, 114]) };
export type Kind = keyof typeof FLOORS;
/** What can be won once each, a piece a floor. */
export const PRIZES: Record<Kind, readonly (readonly [itemId: number, count: number])[]> = {
  1: [
    [3042, 10],
    [3041, 40],
    [3044, 2],
    [3008, 5],
    [93901, 5],
    [3044, 5],
  ],
  2: [
    [3042, 20],
    [3041, 80],
    [3044, 4],
    [3008, 10],
    [93901, 10],
    [3044, 10],
  ],
};
/** As the tower's keeper tells them: "kind&floor#name#cost&…|kind&…". */
export const told = Object.entries(FLOORS)
  .map(([kind, all]) => [kind, ...all.map(({ id, name, keys }) => `${id}#${name}#魔塔密匙×${keys}`)].join('&'))
  .join('|');
