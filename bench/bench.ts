// What a measurement is: `bench/NAME.page.ts` runs in a browser, `bench/first-NAME.page.ts` also on a host that has drawn nothing yet,
// `bench/NAME.node.ts` in Node; each exports one `bench`.
export type Figure = {
  /** What was measured; more than `limit` is a failure. */
  value: number;
  unit: string;
  limit: number;
  /** The yardstick of the same run, or whatever else helps to read the figure. */
  beside: string;
};
/** Throws when something that must hold does not. */
export type Bench = { name: string; run: () => Figure | Promise<Figure> };

/** The mean of the middle half: as steady as a median, and finer than the page's coarse clock. */
export function typical(values: readonly number[]): number {
  const half = [...values].sort((a, b) => a - b).slice(values.length >> 2, values.length - (values.length >> 2));
  return half.reduce((all, value) => all + value, 0) / half.length;
}

/** Milliseconds of the processor: what else runs on the machine does not count. Only in Node. */
export function cost(work: () => unknown): number {
  const before = process.cpuUsage();
  work();
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}

const COUNT = 4001;
type Link = { step: number; last: Link | null };
/** Objects that hold others, found by their names, in no order of the memory. */
function work(): number {
  const all = new Map<string, Link>();
  let last: Link | null = null;
  for (let step = 0; step < COUNT; step++) {
    last = { step, last };
    all.set(`n${(step * 7919) % COUNT}`, last);
  }
  let sum = 0;
  for (let i = 0; i < 5 * COUNT; i++) sum += all.get(`n${i % COUNT}`)?.last?.step ?? 0;
  return sum;
}
/** Milliseconds for a piece of work such as the game does all day: the yardstick where nothing plainer does the same as what is measured. */
export function yardstick(): number {
  const times = Array.from({ length: 40 }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return typical(times);
}
