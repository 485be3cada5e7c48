// What lies in the casket's boxes, and the special prizes to choose from; higher up there is more of it.
export const CASKET = 2401;
type Prize = readonly [itemId: number, count: number];
const ordinary: readonly Prize[] = [
  [1, 5000],
  [3041, 5],
  [3042, 2],
  [3005, 10],
  [3006, 10],
  [3045, 3],
  [3031, 1],
  [6, 20],
];
const special: readonly Prize[] = [
  [3032, 2],
  [3044, 3],
  [39051, 1],
  [39052, 1],
  [3042, 20],
  [2, 100],
];
/** The last one holds for all that follow. */
export const storeys = [1, 2, 3].map((times, i) => ({
  from: 1 + 3 * i,
  to: i === 2 ? 999 : 3 + 3 * i,
  ordinary: { group: 2401 + 10 * i, prizes: ordinary.map(([id, count]): Prize => [id, count * times]) },
  special: { group: 2402 + 10 * i, prizes: special.map(([id, count]): Prize => [id, count * times]) },
}));
export const storeyOf = (at: number): (typeof storeys)[number] | undefined => storeys.find(({ from, to }) => from <= at && at <= to);
/** The number of a prize within its group. */
export const prizeId = (group: number, at: number): number => group * 100 + at;
