import type { Rows } from '../../tables.ts';

export const rows: Rows<'monstertalent'> = {
  1: { id: 1, name: '赤鳞', icon: 'dragon-head', desc: '鳞甲厚重，远比同类难以击倒' },
  2: { id: 2, name: '苏醒', icon: 'awareness', desc: '无人挑战时会恢复全部生命' },
};
