// The captions over the columns of a list; nobody needs them by name.
import { group, label, type Part } from '../../kit/skin.ts';

export const headings = (heads: readonly (readonly [x: number, width: number, text: string])[]) =>
  group(
    {},
    Object.fromEntries(
      heads.map(([x, width, text], i) => [`head${i}`, label(text, { x, width, align: i ? 'center' : 'left', size: 14, color: 'caption' })]),
    ) as Record<never, Part>,
  );
