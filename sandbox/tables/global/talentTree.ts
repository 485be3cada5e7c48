import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';
import { SEED } from '../talentTree.ts';

export const rows: Rows<'global'> = { [GlobalId.talentTreeReset]: { value: String(SEED) } };
