import { sites } from '../../battles/sites.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'xiandao'> = Object.fromEntries(sites.map((site) => [site.id, site]));
