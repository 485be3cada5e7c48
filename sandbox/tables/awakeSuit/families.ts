import type { Rows } from '../../tables.ts';

export const rows: Rows<'awakeSuit'> = {
  1: { group: '101#102#103', count: 3, show: '三光', attribute: '63#10|1#300' },
  2: { group: '104#105#106#107', count: 4, show: '四象', attribute: '64#10|65#10' },
  3: { group: '101#102#103#104#105#106#107#108#109', count: 9, show: '九灵归一', attribute: '66#30|1#1200' },
};
