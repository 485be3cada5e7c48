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
