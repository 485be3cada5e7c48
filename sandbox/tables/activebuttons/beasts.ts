import type { Rows } from '../../tables.ts';

export const rows: Rows<'activebuttons'> = {
  106: { id: 106, name: '四圣兽', data: '734', icon: 'tiger-head', group: 1, index: 106, tips: '四圣兽', showCondition: '10046' },
};
