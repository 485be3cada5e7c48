// A small window that is one list: a title, headings over their columns, and the rows.
import type { Image } from '../kit/image.ts';
import type { Label } from '../kit/label.ts';
import type { Renderer } from '../kit/renderer.ts';
import { group, image, label, list, type Part, scroller } from '../kit/skin.ts';
import { popSkin } from './popSkin.ts';

const MEDALS = 3;
/** In a row of a ranking: the first three places have a medal, others their number. */
export function showPlace({ img_rank, txt_rank }: { img_rank: Image; txt_rank: Label }, rank: number): void {
  const medal = rank <= MEDALS;
  img_rank.source = medal ? `acti_rank${rank}` : '';
  txt_rank.text = medal ? '' : rank;
}

export const middleOf = (height: number) => ({ height, valign: 'middle' }) as const;
export const ground = (width: number, height: number) => image('cell', { width, height, grid: 8 });
type Heading = readonly [x: number, text: string];
/** Nobody needs them by name. */
const headingsOf = (headings: readonly Heading[]): Record<never, Part> =>
  Object.fromEntries(headings.map(([x, text], i) => [`head${i}`, label(text, { x, size: 14, color: 'caption' })]));
const top = (headings: readonly Heading[]) => (headings.length ? 80 : 56);
export const listPop = <T>(title: string, width: number, height: number, Row: new () => Renderer<T>, headings: readonly Heading[] = []) =>
  popSkin(
    { title, width, height },
    {
      heads: group({ x: 20, y: 54 }, headingsOf(headings)),
      scro: scroller({ x: 20, y: top(headings), width: width - 40, height: height - 18 - top(headings) }, { rows: list(Row, { gap: 4 }) }),
    },
  );
