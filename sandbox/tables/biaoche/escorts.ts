import type { Rows } from '../../tables.ts';

/** Carts on the own server and across servers, from the simple one on. There each says what the next better one costs. */
export const rows: Rows<'biaoche'> = {
  0: { id: 0, type: 1, biaolv: 1, name: '低级镖车', reward: '1#20000&3041#5' },
  1: { id: 1, type: 1, biaolv: 2, name: '高级镖车', cost: '2#20', reward: '1#60000&3041#15&3042#5' },
  2: { id: 2, type: 2, biaolv: 1, name: '低级镖车', cost: '2#50', reward: '1#50000&3041#8' },
  3: { id: 3, type: 2, biaolv: 2, name: '高级镖车', reward: '1#80000&3041#10&3042#4' },
};
