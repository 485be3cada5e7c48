import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, MAIN } from '../gains.ts';

const LEGENDS = ['凡', '凡', '凡', '神', '仙', '圣', '神', '仙', '圣'];
const SHINES = 656;
export const rows: Rows<'niepanZengfu'> = bySlot(MAIN, (slot) =>
  levels(LEGENDS.length, (level) => ({
    condition: String(10_000 + 50 + level * 5),
    condition1: String(70_000 + 50 + level * 5),
    cost: `93521#${level * 3}`,
    heroCost: `93521#${level * 3}`,
    attribute: gains(slot, level * 8),
    text: `<br><font color='#f7d187'>传说·${LEGENDS[level - 1]}境</font>`,
    ...(level > 6 && { effect: SHINES }),
  })),
);
