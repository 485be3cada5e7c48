// What each function's first use begins with; a tap on its task shows the way.
import { splitNum } from '../../../src/utils/packed.ts';
import { isHunt, LINE } from '../../story/line.ts';
import type { Rows } from '../../tables.ts';

export const mainGuide = (task: number): number => 1000 + task;
export const rows: Rows<'guide'> = Object.fromEntries(
  LINE.flatMap((step, at) => {
    if (isHunt(step) || !step.points) return [];
    const id = mainGuide(at + 1);
    const [kind, opened] = splitNum(step.link, '#');
    const home = kind === 1 ? opened : undefined;
    const steps = step.points.map(([target, showText, direction = 1, window = home], i) => ({
      ...{ id: i + 1, target, direction, showText },
      ...(window && { window }),
    }));
    return [[id, { id, steps }] as const];
  }),
);
