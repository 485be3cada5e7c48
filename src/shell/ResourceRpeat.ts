// How many windows use each of the resources that only some windows have; the last one frees it.
import { fresh } from '../utils/fresh.ts';

const userCounter = fresh((): Record<string, number> => ({}));

export const ResourceRpeat = {
  addResourceCount(names: readonly string[]): void {
    for (const name of names) userCounter[name] = (userCounter[name] ?? 0) + 1;
  },
  reduceResourceCount(names: readonly string[]): void {
    for (const name of names) if (userCounter[name]) userCounter[name]--;
  },
  /** Whether it may be freed. */
  checkResourceCount(name: string): boolean {
    return !userCounter[name];
  },
};
