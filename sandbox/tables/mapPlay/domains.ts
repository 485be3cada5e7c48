import { domains } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

/** From here the guild can be called. */
export const DOMAINS = 22;
export const rows: Rows<'mapPlay'> = Object.fromEntries(
  domains.map(({ id, name, haunts: [haunt] }, i) => [
    id,
    { id, name, mapType: DOMAINS, monsterId: haunt?.monsterId ?? 0, nbValue: 50 + i, condition: '10060' },
  ]),
);
