// What each function's first use begins with; a tap on its task shows the way.
import { isHunt, LINE } from '../../story/line.ts';
import type { Rows } from '../../tables.ts';

export const mainGuide = (task: number): number => 1000 + task;
export const rows: Rows<'guide'> = Object.fromEntries(
  LINE.flatMap((step, at) => {
    const points = isHunt(step) ? undefined : step.points;
    const id = mainGuide(at + 1);
    const steps = points?.map(([target, showText, direction = 1], i) => ({ id: i + 1, target, direction, showText }));
    return steps ? [[id, { id, steps }] as const] : [];
  }),
);
