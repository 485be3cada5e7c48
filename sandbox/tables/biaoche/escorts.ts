import type { Rows } from '../../tables.ts';

/** Carts on the own server, from the simple one on. */
export const rows: Rows<'biaoche'> = {
  0: { id: 0, type: 1, biaolv: 1, name: '低级镖车', reward: '1#20000&3041#5' },
  1: { id: 1, type: 1, biaolv: 2, name: '高级镖车', cost: '2#20', reward: '1#60000&3041#15&3042#5' },
};
