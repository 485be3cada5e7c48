// Settings that belong to one run of the game. A test starts many runs in one thread, so each run begins with `freshen()`.
import { assign } from '../engine/assign.ts';

const renewals: (() => void)[] = [];

/** A record that `freshen()` sets back to what `make` gives. */
export function fresh<T extends object>(make: () => T): T {
  const record = make();
  renewals.push(() => {
    for (const key of Object.keys(record)) delete record[key as keyof T];
    assign(record, make());
  });
  return record;
}
export function freshen(): void {
  for (const renew of renewals) renew();
}
