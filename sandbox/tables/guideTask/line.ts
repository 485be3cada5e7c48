import { LINE } from '../../story/line.ts';
import type { Rows } from '../../tables.ts';
import { rows as guides, mainGuide } from '../guide/line.ts';

const ACCEPTED = 2;
const ALWAYS = -1;
export const rows: Rows<'guideTask'> = Object.fromEntries(
  LINE.flatMap((_, at) => (guides[mainGuide(at + 1)] ? [[at + 1, { [ACCEPTED]: { id: mainGuide(at + 1), num: ALWAYS } }] as const] : [])),
);
